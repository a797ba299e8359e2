/*
 * Lists the articles of one award type or of all, as the address says. The articles pass through a
 * filter and the chosen sorting, and the result feeds the empty message, the paged list and the
 * report alike. A tab does not set any state here: it navigates, and the new address selects the
 * award type on the next render.
 */
import './lists.css';
import { useEffect, useEffectEvent } from 'react';
import { useNavigate, useParams } from 'react-router';
import { searchLoad } from '#core/analytics/analytics.ts';
import { usePageFacts } from '#core/analytics/usePageView.ts';
import type { ListedArticle } from '#core/content/article.ts';
import { BackButton } from '#core/controls/BackButton.tsx';
import { PageTitle } from '#core/controls/PageTitle.tsx';
import { TabList } from '#core/controls/TabList.tsx';
import { type ListName, routes } from '#core/routes.ts';
import { useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import { ALL, articlesOf, awardTypeTabs } from './awardTypeTabs.ts';
import type { ListRow } from './lists.ts';
import { PagedArticles } from './PagedArticles.tsx';
import { SortForm } from './SortForm.tsx';
import { useSorting } from './useSorting.ts';

interface ArticleListProps {
  name: ListName;
  row: ListRow;
  /** The articles of all award types. */
  articles: readonly ListedArticle[];
}

/** A page that lists articles, of all award types or of the one in the address. */
export function ArticleList({ name, row, articles }: ArticleListProps) {
  const t = useTexts();
  const navigate = useNavigate();
  // An address without an award type stands for all of them, so tabs, filter and panel need no
  // case of their own for it.
  const { awardTypeId = ALL } = useParams();
  const dashboard = useAppSelector((state) => state.dashboard);
  const tabs = awardTypeTabs(dashboard?.awardTypes ?? [], articles, awardTypeId);
  // Undefined where no tab is selected, also where there are no tabs. The message for an empty
  // list then names no award type.
  const selected = tabs.find(({ isSelected }) => isSelected);
  // Filtered first and sorted after. The whole result is also spread into the form, which thus
  // works on the same sorting as the list.
  const list = useSorting(articlesOf(articles, awardTypeId), row.sortings);
  // Gets the sorted articles, since the report names the first of them.
  useListReport(row, awardTypeId, list.articles);

  return (
    <div className="aggregatedContent__base">
      {isPhone && <BackButton />}
      <PageTitle className="aggregatedContent__headline">{t(row.title, dashboard?.name ?? '')}</PageTitle>
      {tabs.length > 0 && (
        <TabList
          dashboardName={dashboard?.name ?? ''}
          tabItems={tabs}
          selectTabFn={(id) => navigate(routes.list(name, id))}
        />
      )}
      <SortForm {...list} />
      {list.articles.length === 0 && (
        <h3 className="aggregatedContent__noResults">
          {selected
            ? t('aggregated.noresults.category.label', selected.label)
            : t('aggregated.noresults.label', '')}
        </h3>
      )}
      <PagedArticles id={awardTypeId} place="list" articles={list.articles} />
    </div>
  );
}

/** Reports the list when it opens, and again for each other award type. */
function useListReport(
  { type, rule, sortings }: ListRow,
  awardTypeId: string,
  articles: readonly ListedArticle[],
): void {
  const facts = usePageFacts();
  // Reads facts and articles as they are when the report goes out. Were they dependencies of the
  // effect, each new sorting would be reported as if the list had been opened again. The unused
  // parameter only shows what a report belongs to.
  const report = useEffectEvent((_awardTypeId: string) =>
    searchLoad(
      {
        ...facts,
        searchTerm: '',
        searchResults: articles.length,
        searchTopResult: articles[0]?.headline ?? '',
        searchSortType: sortings[0],
        searchQuery: [],
        type,
      },
      rule,
    ),
  );
  // Going from all to 'RSA' and back gives three reports with the first one; a new sorting in
  // between gives none.
  useEffect(() => report(awardTypeId), [awardTypeId]);
}
