import { selectMarking } from '#core/content/listedArticles.ts';
import { useMostPopular } from '#core/content/usePageData.ts';
import { Spinner } from '#core/controls/Spinner.tsx';
import { useAppSelector } from '#core/state.ts';
import { ArticleList } from './ArticleList.tsx';
import { mostPopular } from './lists.ts';

/** What others read most. Until the newest ranking has come, the one before shows. */
export function MostPopular() {
  const { data, isLoading } = useMostPopular();
  const mark = useAppSelector(selectMarking);
  return (
    <>
      {isLoading && !data && <Spinner />}
      <ArticleList
        name="mostpopular"
        row={mostPopular}
        articles={(data ?? []).map((article) => mark(article))}
      />
    </>
  );
}
