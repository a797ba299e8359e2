/*
 * Shows the article that the address names and, below it, up to four others of the same award
 * type. The loaded article passes through a check against the last one viewed, which decides
 * whether it is drawn here or the whole page is loaded anew first. Opening it also records it in
 * the store and reports the page view.
 */
import { useEffect, useEffectEvent } from 'react';
import { useParams } from 'react-router';
import { useReportPageView } from '#core/analytics/usePageView.ts';
import type { Article } from '#core/content/article.ts';
import { articleRows } from '#core/content/articleRows.ts';
import { articleWasViewed, needsNewPage } from '#core/content/lastArticle.ts';
import { selectAwardTypes } from '#core/content/listedArticles.ts';
import { unreadFirst } from '#core/content/orderArticles.ts';
import { useArticle } from '#core/content/usePageData.ts';
import { BackButton } from '#core/controls/BackButton.tsx';
import { SectionBlock } from '#core/sections/SectionBlock.tsx';
import { useAppSelector, useAppStore } from '#core/state.ts';
import { Teaser } from '#core/teaser/Teaser.tsx';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import { ArticleView } from './ArticleView.tsx';
import './article.css';

/** One article or video, with what to read next. */
export function ArticlePage() {
  const { id: awardTypeId = '', articleId = '' } = useParams();
  const { data, isLoading } = useArticle(articleId);
  const article = isLoading ? undefined : data;
  // An article that needs a new page is not drawn before the reload, since mounting its view could
  // already mark it as read and start its players.
  const isLeaving = useAppSelector(({ lastArticle }) => article && needsNewPage(lastArticle, article));
  useViewedArticle(article, awardTypeId);
  // The key gives each article a view of its own, so the work that ArticleView does once on
  // mounting is done again for the next article.
  return (
    <>
      {isPhone && <BackButton className="article__backLink" />}
      {article && !isLeaving && <ArticleView key={article.id} article={article} />}
      <RelatedArticles awardTypeId={awardTypeId} articleId={articleId} />
    </>
  );
}

/** Keeps in mind which article was opened last, and reports it unless it is the same again. */
function useViewedArticle(article: Article | undefined, awardTypeId: string): void {
  const store = useAppStore();
  const report = useReportPageView();
  const open = useEffectEvent(() => {
    if (!article) return;
    const { id, name, awardType, subcategory, subCategoryId } = article;
    // Read before the dispatch below, which records the current article as the last one.
    // Afterwards there would be nothing left to compare with.
    const last = store.getState().lastArticle;
    store.dispatch(articleWasViewed(article));
    if (needsNewPage(last, article)) {
      window.location.reload();
      return;
    }
    if (last.articleId === id) return;
    // With subcategory 'Taxes' and name 'Selling', levels two and three are 'Taxes' and 'Selling'.
    // Without a subcategory, 'Selling' moves up to level two and level three stays empty.
    report({
      pageType: 'Article',
      pageTitle: name,
      awardTypeId,
      awardTypeName: awardType,
      articleId: id,
      articleName: name,
      // With null, the report names the article in place of a sub-category.
      subCategoryId: subCategoryId || null,
      subCategoryName: subcategory,
      subCategory1: awardType,
      subCategory2: subcategory || name,
      subCategory3: subcategory && name,
      currentSubCat: '',
    });
  });
  const shownId = article?.id;
  // Depends on the id alone, so a new object for the same article does not open it again.
  useEffect(() => {
    if (shownId) open();
  }, [shownId]);
}

const MOST = 4;

function RelatedArticles({ awardTypeId, articleId }: { awardTypeId: string; articleId: string }) {
  const t = useTexts();
  const awardType = useAppSelector(selectAwardTypes).find(({ id }) => id === awardTypeId);
  const others = (awardType?.allArticles ?? []).filter(({ id }) => id !== articleId);
  // Sorted before the cut, so that unread articles take the four places first.
  const related = unreadFirst(others).slice(0, MOST);
  return (
    <SectionBlock heading={t('related.title')} index={0}>
      <div className="teaser__grid teaser__grid--featured">
        {articleRows(related).map(({ key, article }) => (
          <Teaser key={key} article={article} place="related" />
        ))}
      </div>
    </SectionBlock>
  );
}
