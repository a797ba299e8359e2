/*
 * Shows the start of two article lists on the dashboard, both built from one table that pairs each
 * panel's texts, route part and selector. Off the phone, the tab list sets the selected id; both
 * panels stay rendered and the one not chosen is hidden. On a phone neither is hidden, and each
 * gets a heading instead of a tab. A panel reads its articles from the store itself, cuts them to
 * the dashboard's limit and, off the phone, links to the whole list if the cut leaves some out.
 */
import './SavedAndRead.css';
import { useState } from 'react';
import { reportClick } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import { selectFavourites, selectRecent } from '#core/content/listedArticles.ts';
import { TabList } from '#core/controls/TabList.tsx';
import { routes } from '#core/routes.ts';
import { useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import { FadingTeasers } from './FadingTeasers.tsx';

/**
 * The ids return as literals in the first state of the selection, so change them together. The
 * path must be a key of ownLists: that is 'recents', while the qa name is 'recent'.
 */
const panels = [
  {
    id: '0',
    qa: 'favorites',
    path: 'favorites',
    label: 'favorites.tab.label',
    showMore: 'favorites.showmore.label',
    hint: 'favorites.emptylist.hint',
    select: selectFavourites,
  },
  {
    id: '1',
    qa: 'recent',
    path: 'recents',
    label: 'recent.tab.label',
    showMore: 'recent.showmore.label',
    hint: 'recent.emptylist.hint',
    select: selectRecent,
  },
] as const;

type Panel = (typeof panels)[number];

/** The articles that the participant saved last, and those read last: in tabs, or one below the other on phones. */
export function SavedAndRead() {
  const t = useTexts();
  const dashboardName = useAppSelector(({ dashboard }) => dashboard?.name ?? '');
  const hasOnlyRead = useAppSelector(
    (state) => selectFavourites(state).length === 0 && selectRecent(state).length > 0,
  );
  // The store decides only the first selection; saving an article later does not switch tabs. With
  // nothing saved and three read it starts at '1', with both lists empty at '0'.
  const [selected, setSelected] = useState<string>(hasOnlyRead ? '1' : '0');
  return (
    <div className="favorites__base">
      {!isPhone && (
        <TabList
          isFavourites
          dashboardName={dashboardName}
          tabItems={panels.map(({ id, label, qa }) => ({
            id,
            qa,
            label: t(label),
            isSelected: id === selected,
          }))}
          selectTabFn={setSelected}
        />
      )}
      {panels.map((panel) => (
        <FirstArticles key={panel.id} panel={panel} isHidden={!isPhone && panel.id !== selected} />
      ))}
    </div>
  );
}

function FirstArticles({ panel, isHidden }: { panel: Panel; isHidden: boolean }) {
  const t = useTexts();
  const { id, label, hint, select } = panel;
  const articles = useAppSelector(select);
  // With a limit of 3, five articles give three teasers and the link, while exactly three give no
  // link. The phone heading counts all five.
  const limit = useAppSelector(({ dashboard }) => dashboard?.favoritesLimit ?? 0);
  return (
    <>
      {isPhone && (
        <h2 id={`tab-item-${id}`} className="favorites_hl section__headingTitle">
          {t(label)} {articles.length > 0 && `(${articles.length})`}
        </h2>
      )}
      <div role="tabpanel" id={`tab-${id}`} aria-labelledby={`tab-item-${id}`} hidden={isHidden}>
        {articles.length > 0 ? (
          <FadingTeasers articles={articles.slice(0, limit)} />
        ) : (
          <p className="favorites__empty">{t(hint)}</p>
        )}
        {!isPhone && articles.length > limit && <WholeList panel={panel} />}
      </div>
    </>
  );
}

function WholeList({ panel: { path, showMore } }: { panel: Panel }) {
  const text = useTexts()(showMore);
  return (
    <a
      className="favorites__more"
      href={`#${routes.list(path)}`}
      onClick={(event) => {
        window.scrollTo(0, 0);
        // An empty text makes the event name fall back to 'Show more', while the name stays empty.
        // The fields of targetOf come last and win over both.
        reportClick({
          eventName: text || 'Show more',
          name: text,
          ...targetOf(event),
        });
      }}
    >
      {text}
    </a>
  );
}
