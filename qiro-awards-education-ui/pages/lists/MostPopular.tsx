import { selectMarking } from '#content/listedArticles.ts';
import { useMostPopular } from '#content/usePageData.ts';
import { useAppSelector } from '#core/app/store.ts';
import { Spinner } from '#core/controls/Spinner.tsx';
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
        path="mostpopular"
        row={mostPopular}
        articles={(data ?? []).map((article) => mark(article))}
      />
    </>
  );
}
