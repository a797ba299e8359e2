/*
 * Collects the words of a search and passes them on by navigating to the page of results; no
 * results are fetched here. The text lives in local state, where each change is checked before it
 * is accepted. Enter and the search button both submit the form, so they take the same path
 * through one handler. Phones have the button before the field and no link to the most popular
 * articles.
 */
import './SearchBar.css';
import { classes } from '@zek/responsive-common-ui/classes';
import { type FormEvent, useRef, useState } from 'react';
import { useNavigate } from 'react-router';
import { eventsTracking } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { routes } from '#core/routes.ts';
import { useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';

/** The search knows letters, digits and blanks. */
const searchable = /^[A-Za-z0-9 ]*$/;

/** Takes the words of a search. */
export function SearchBar() {
  const t = useTexts();
  const navigate = useNavigate();
  // Holds only letters, digits and blanks, because a change with anything else is refused as a
  // whole: pasting "stock&option" leaves the field as it was.
  const [query, setQuery] = useState('');
  const field = useRef<HTMLInputElement>(null);
  // Without a dashboard in the store this is undefined, which counts as no link.
  const hasLink = useAppSelector(({ dashboard }) => dashboard?.enableMostPopular) && !isPhone;
  const placeholder = t('search.placeholder.label');

  function search(event: FormEvent) {
    // Without this, the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // Enter in an empty field does nothing: no event, no navigation.
    if (!query) return;
    eventsTracking(
      {
        eventName: 'search-performed',
        eventAction: 'search',
        type: 'regular_search',
        eventType: 'search',
        subCategory5: 'search',
        ...targetOf(event),
      },
      // The page of results reports it.
      { isReported: false },
    );
    navigate(routes.search(query));
  }

  return (
    <div className={classes('searchBar__base', hasLink && 'searchBar__base--withLink')}>
      <search>
        <form className="searchBar__form" data-unique="frm_searchForm" onSubmit={search}>
          {isPhone && (
            <button type="submit" className="searchBar__button" aria-label={placeholder}>
              <Icon iconType="mobilesearch" unique="ico_searchBarSearch" />
            </button>
          )}
          <input
            ref={field}
            type="text"
            className="searchBar__input"
            data-unique="txt_searchText"
            aria-label={placeholder}
            placeholder={placeholder}
            enterKeyHint="search"
            value={query}
            onChange={({ target: { value } }) => searchable.test(value) && setQuery(value)}
          />
          {query && (
            <button
              type="button"
              className="searchBar__clear"
              aria-label="Clear"
              onClick={() => {
                setQuery('');
                // The clear button vanishes as soon as the query is empty, and the focus would be
                // lost with it. Putting it back into the field lets the user type on at once.
                field.current?.focus();
              }}
            >
              <Icon iconType="mediumclose" unique="ico_clearBarSearch" />
            </button>
          )}
          {!isPhone && (
            <button
              type="submit"
              className="searchBar__button"
              aria-label={placeholder}
              data-unique="btn_searchBarButton"
              data-analytics-linkname="search perform"
              data-analytics-linktype="Search"
            >
              <Icon iconType="search" unique="ico_searchBarSearch" />
            </button>
          )}
        </form>
      </search>
      {hasLink && (
        <div className="searchBar__withLink">
          <a className="searchBar__link" href={`#${routes.list('mostpopular')}`}>
            {t('search.mostpopular.label')}
          </a>
        </div>
      )}
    </div>
  );
}
