/*
 * Lays out the loaded holdings: total, tabs and the routes below them. The store decides which
 * tabs exist, since a tab without records is left out, and the address decides which one is
 * selected. Choosing a tab only navigates; the routes then pick a summary, the pages of a listing
 * or a filter.
 */
import { ListWrapper, Tabs } from '@zek/responsive-common-ui';
import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import { shallowEqual } from 'react-redux';
import { Navigate, Route, Routes, useNavigate } from 'react-router';
import { SummaryTotal } from '#core/banner/SummaryTotal.tsx';
import { loadScreen } from '#core/errors/loadScreen.tsx';
import { EmptyList } from '#core/lists/EmptyList.tsx';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { PageTransition } from '#core/transitions/PageTransition.tsx';
import { DownloadVeil } from './actions/DownloadVeil.tsx';
import { useAvailableActions } from './actions/useAvailableActions.ts';
import styles from './HoldingsContent.module.css';
import { LoadingTab } from './HoldingsSkeleton.tsx';
import { HOLDINGS_ROUTE, HOLDINGS_TAB } from './holdingsRoutes.ts';
import { holdingsTabs } from './holdingsTabs.ts';
import { useHoldingsPath } from './useHoldingsPath.ts';

/**
 * The three loaders import the same module, so whichever runs first fetches the code for the
 * others too.
 */
const AwardPages = loadScreen(async () => (await import('./laterPages.ts')).AwardPages, LoadingTab);
const SharePages = loadScreen(async () => (await import('./laterPages.ts')).SharePages, LoadingTab);
const FilterPage = loadScreen(async () => (await import('./laterPages.ts')).FilterPage);

/** All of them come in one file. */
const laterPages = [
  AwardPages,
  SharePages,
  FilterPage,
  holdingsTabs.shares.Summary,
  holdingsTabs.other.Summary,
];

/** What the participant holds, by tab, with the total above. */
export function HoldingsContent() {
  const navigate = useNavigate();
  const { tab } = useHoldingsPath();
  // The filter builds a new array on every run. Comparing by content keeps unrelated store changes
  // from rendering the whole tab again.
  const ids = useAppSelector(
    (state) => Object.values(HOLDINGS_TAB).filter((id) => holdingsTabs[id].selectRows(state).length > 0),
    shallowEqual,
  );
  // What may be done with the holdings is asked for as soon as they are known.
  useAvailableActions('OTHER_HOLDINGS_ACTIONS');
  useAvailableActions('SHARES_SUMMARY_ACTIONS');
  useAvailableActions('AWARDS_ACTIONS');
  useLoadAhead(laterPages);

  // The hooks stand above this early return because React needs them to run in the same order on
  // every render. Past it, firstId is a tab that has a route.
  const [firstId] = ids;
  if (!firstId) return <EmptyList label={t('common.type.holdings')} />;

  return (
    <>
      <DownloadVeil />
      <SummaryTotal appName={BANNER_CONSTANTS.APP_NAMES.HOLDINGS} />
      <Tabs
        className={styles.tabs}
        variant="scrollable"
        data={ids.map((id) => ({ id, displayName: t(holdingsTabs[id].label) }))}
        selectedId={tab}
        handleOnChange={(_, id) => navigate(holdingsTabs[id].route)}
      />
      <ListWrapper>
        <PageTransition>
          <Routes>
            <Route index element={<Navigate to={holdingsTabs[firstId].route} replace />} />
            <Route path=":tab/:listingId/filter" element={<FilterPage />} />
            <Route path="awards/:listingId/*" element={<AwardPages />} />
            <Route path="shares/:listingId/*" element={<SharePages />} />
            {ids.map((id) => {
              // The capital letter makes JSX treat it as a component. The router ranks routes by
              // how specific they are, not by order: awards/AWARDS_PC/filter goes to the filter,
              // awards/AWARDS_PC to the award pages and awards to this summary. A tab without
              // records gets no route here, so its address falls to the last one and ends at the
              // first tab offered.
              const { Summary } = holdingsTabs[id];
              return <Route key={id} path={`${id}/*`} element={<Summary />} />;
            })}
            <Route path="*" element={<Navigate to={HOLDINGS_ROUTE.HOLDINGS} replace />} />
          </Routes>
        </PageTransition>
      </ListWrapper>
    </>
  );
}
