import { useAppSelector } from '#core/state.ts';
import { ArticleList } from './ArticleList.tsx';
import { ownLists } from './lists.ts';

/** What is new to the participant, or was saved or read. */
export const OwnList = ({ list }: { list: keyof typeof ownLists }) => (
  <ArticleList name={list} row={ownLists[list]} articles={useAppSelector(ownLists[list].select)} />
);
