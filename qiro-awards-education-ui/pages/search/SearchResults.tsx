/*
 * Turns the search part of the address into a list of articles. The groups that the search hook
 * delivers are merged for the chosen dashboard, marked, sorted and handed to the paged list, which
 * asks for more when it runs out. The address is the source of truth: choosing a tab does not set
 * any state here but navigates, and everything is derived again from the new address. Phones get a
 * header that shrinks on scrolling, other devices a title and tabs.
 */
import '../lists/lists.css';
import './SearchResults.css';
import { say } from '@zek/responsive-common-ui/status';
import { useEffect, useRef } from 'react';
import { useLocation, useNavigate, useParams } from 'react-router';
import { selectMarking } from '#core/content/listedArticles.ts';
import { PageTitle } from '#core/controls/PageTitle.tsx';
import { Spinner } from '#core/controls/Spinner.tsx';
import { TabList } from '#core/controls/TabList.tsx';
import { Icon } from '#core/icons/Icon.tsx';
import { useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import { PagedArticles } from '../lists/PagedArticles.tsx';
import { SortForm } from '../lists/SortForm.tsx';
import { useSorting } from '../lists/useSorting.ts';
import { chooseDashboard, mergeResults } from './foundArticles.ts';
import { SearchHeader } from './SearchHeader.tsx';
import { readSearch, searchLists } from './search.ts';
import { useIsScrolled } from './useIsScrolled.ts';
import { useSearch } from './useSearch.ts';
import { useSearchReport } from './useSearchReport.ts';

/** What a search has found, by words or by a tag. */
export function SearchResults() {
  const t = useTexts();
  const navigate = useNavigate();
  const { search } = useLocation();
  const { query = '' } = useParams();
  const { kind, term } = readSearch(search);
  // The kind of search picks both the wording of the heading and the sortings on offer.
  const { title, sortings } = searchLists[kind];
  const { groups, isLoading, isLoadingMore, askForMore } = useSearch(search);
  const mark = useAppSelector(selectMarking);
  const dashboardName = useAppSelector(({ dashboard }) => dashboard?.name ?? '');

  // The parameter d names the chosen dashboard. Position belongs to this merged view and goes back
  // to the hook when more is wanted.
  const found = mergeResults(groups, new URLSearchParams(search).get('d') ?? '');
  const { count, tabs, position } = found;
  const articles = found.articles.map((article) => mark(article));
  const list = useSorting(articles, sortings, { isSearch: true });
  const hasResults = list.articles.length > 0;
  // The function that comes back is called when the paged list gets shorter.
  const forgetPreviousSearch = useSearchReport({
    isLoading,
    count,
    top: list.articles[0],
    sorting: hasResults ? sortings[0] : '',
  });

  const results = useRef<HTMLDivElement>(null);
  const isScrolled = useIsScrolled(results);
  // A tag is shown with its sign and without a count. For words, 12 results put "12 " before the
  // heading.
  const heading = t(title, kind === 'tags' ? `#${term}` : term);
  const headingWithCount = kind === 'tags' ? heading : `${count} ${heading}`;
  const outcome = hasResults ? headingWithCount : t('aggregated.noresults.label', '');
  // On phones, the heading comes with the results, and is heard by itself.
  const news = isLoading || (isPhone && hasResults) ? '' : outcome;
  // Runs only when the text changes, so other renders do not repeat it. Loading empties the text
  // in between, which lets a second search with the same outcome be heard too.
  useEffect(() => {
    if (news) say(news);
  }, [news]);

  // The paged list is keyed by kind and term: a new search starts it afresh, while changing the
  // dashboard keeps it. The element with the ref stays mounted around both spinner and list, so
  // the scroll hook keeps the same one. The total may exceed the articles at hand, as more are
  // fetched on running out.
  return (
    <div className="aggregatedContent__base">
      {isPhone ? (
        <SearchHeader heading={hasResults ? headingWithCount : ''} isCompact={isScrolled && hasResults} />
      ) : (
        <PageTitle className="aggregatedContent__headline">{heading}</PageTitle>
      )}
      {!isPhone && tabs.length > 0 && (
        <TabList
          fromAC={query}
          dashboardName={dashboardName}
          tabItems={tabs}
          selectTabFn={(id) => navigate(chooseDashboard(search, id))}
        />
      )}
      {hasResults ? <SortForm {...list} /> : <NoResults />}
      <div ref={results}>
        {isLoading ? (
          <Spinner />
        ) : (
          <PagedArticles
            key={`${kind}=${term}`}
            id={query}
            tab={tabs.find(({ isSelected }) => isSelected)?.id}
            place="search"
            articles={list.articles}
            total={count}
            onlyGrows={isPhone}
            onRunOut={() => askForMore(position)}
            onShorten={forgetPreviousSearch}
          />
        )}
        {isLoadingMore && (
          <div className="searchResults__more">
            <Spinner />
          </div>
        )}
      </div>
    </div>
  );
}

/**
 * Shows the text that is also announced when nothing was found: a heading on larger devices, an
 * icon with a paragraph on phones, where the header has no heading in this case.
 */
function NoResults() {
  const text = useTexts()('aggregated.noresults.label', '');
  if (!isPhone) return <h3 className="aggregatedContent__noResults">{text}</h3>;
  return (
    <div className="searchResults__none">
      <span className="searchResults__badge">
        <Icon iconType="info" />
      </span>
      <p>{text}</p>
    </div>
  );
}
