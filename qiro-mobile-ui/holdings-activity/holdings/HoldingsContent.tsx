import { Tabs } from '@zek/responsive-common-ui';
import { BANNER_CONSTANTS, PersistentBannerPreloader } from '@zek/responsive-common-ui/banner';
import { lazy, Suspense } from 'react';
import { shallowEqual } from 'react-redux';
import { Navigate, Route, Routes, useNavigate } from 'react-router';
import { HOLDINGS_ROUTE, HOLDINGS_TAB } from '../../core/holdings/holdingsRoutes.ts';
import { EmptyList } from '../../core/lists/EmptyList.tsx';
import { useAppSelector } from '../../core/store/mobileStore.ts';
import { useTexts } from '../../core/texts/index.ts';
import { line } from '../../line.ts';
import { PageTransition } from '../transitions/PageTransition.tsx';

import { DownloadVeil } from './DownloadVeil.tsx';
import { SummarySkeleton } from './HoldingsSkeleton.tsx';
import { holdingsTabs } from './holdingsTabs.ts';
import { useHoldingsPath } from './useHoldingsPath.ts';

const SummaryTotal = lazy(async () => ({
  default: (await import('../../core/banner/SummaryTotal.tsx')).SummaryTotal,
}));
const AwardPages = lazy(() => import('./AwardPages.tsx'));
const SharePages = lazy(() => import('./SharePages.tsx'));

/** What the participant holds, by tab, with the total above. */
export function HoldingsContent() {
  const t = useTexts();
  const navigate = useNavigate();
  const { tab } = useHoldingsPath();
  const ids = useAppSelector(
    ({ holdings }) => Object.values(HOLDINGS_TAB).filter((id) => holdingsTabs[id].hasRecords(holdings)),
    shallowEqual,
  );
  const [firstId] = ids;
  if (!firstId) return <EmptyList label={t('common.type.holdings')} />;

  return (
    <>
      <DownloadVeil />
      <Suspense fallback={<PersistentBannerPreloader showTotal />}>
        <SummaryTotal appName={BANNER_CONSTANTS.APP_NAMES.HOLDINGS} />
      </Suspense>
      <Tabs
        variant="scrollable"
        data={ids.map((id) => ({ id, displayName: t(holdingsTabs[id].label) }))}
        selectedId={tab}
        handleOnChange={(_, id) => navigate(holdingsTabs[id].route)}
      />
      <PageTransition>
        <Suspense fallback={line.fillsLoadingTabs && <SummarySkeleton />}>
          <Routes>
            <Route index element={<Navigate to={holdingsTabs[firstId].route} replace />} />
            <Route path="awards/:listingId/*" element={<AwardPages />} />
            <Route path="shares/:listingId/*" element={<SharePages />} />
            {ids.map((id) => {
              const { Summary } = holdingsTabs[id];
              return <Route key={id} path={`${id}/*`} element={<Summary />} />;
            })}
            <Route path="*" element={<Navigate to={HOLDINGS_ROUTE.HOLDINGS} replace />} />
          </Routes>
        </Suspense>
      </PageTransition>
    </>
  );
}
