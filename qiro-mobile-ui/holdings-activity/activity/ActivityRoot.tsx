/*
 * Decides what the activity tab draws: an error screen, a preloader, a message that there is
 * nothing, or the banner above the routes of the lists. An effect dispatches loadTab after each
 * commit, and the resources picked by selectNeeded then steer which branch is taken. The order of
 * the checks matters, error before loading before empty, and the routes are reached only once
 * these have passed. An address that names no list is redirected to the first one that
 * availableActivities returns.
 */
import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { Navigate, Route, Routes } from 'react-router';
import { ACTIVITY_TYPE_PAGES } from '#core/activity/activityTypes.ts';
import { SummaryTotal } from '#core/banner/SummaryTotal.tsx';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { useData } from '#core/resources.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import { PageTransition } from '#core/transitions/PageTransition.tsx';
import styles from './ActivityRoot.module.css';
import { ActivityRootPreloader } from './ActivityRootPreloader.tsx';
import { loadTab, reloadTab, selectNeeded } from './activityData.ts';
import { availableActivities } from './availableActivities.ts';
import CashDisbursementsContainer from './cash-disbursements/CashDisbursementsContainer.tsx';
import EsppElectionsContainer from './espp-elections/EsppElectionsContainer.tsx';
import OrdersContainer from './orders/OrdersContainer.tsx';
import TaxPaymentElectionsContainer from './tax-elections/TaxPaymentElectionsContainer.tsx';

/** The activity tab: the total value above the lists of what the participant has done. */
export default function ActivityRoot() {
  const dispatch = useAppDispatch();
  // selectNeeded builds a new array on each call. shallowEqual compares its entries instead, as
  // otherwise every change of the store would draw the tab anew.
  const needed = useAppSelector(selectNeeded, shallowEqual);
  const availableTypes = useData('AVAILABLE_TYPES');

  // After every drawing, because any of it may have been invalidated by anybody.
  useEffect(() => void dispatch(loadTab()));

  if (needed.some(({ error }) => error))
    return <ErrorSplashScreen handleOnRefresh={() => dispatch(reloadTab())} />;
  // Invalidated data counts as loading, so the old lists are not shown while new data is on its
  // way.
  if (needed.some(({ isLoading, dataDidInvalidate }) => isLoading || dataDidInvalidate))
    return <ActivityRootPreloader />;
  if (availableTypes.length === 0) {
    return (
      <div className={styles.screen}>
        <NoActivity />
      </div>
    );
  }

  // Types that are not empty but name none of the known lists leave firstType undefined. The index
  // route then shows the empty message, this time below the banner.
  const [firstType] = availableActivities(availableTypes);
  return (
    <div className={styles.screen}>
      <SummaryTotal appName={BANNER_CONSTANTS.APP_NAMES.ACTIVITY} />
      <PageTransition data-testid="activity-wrapper">
        <Routes>
          <Route
            index
            element={
              firstType ? (
                <Navigate to={ACTIVITY_TYPE_PAGES[firstType].uri.slice(1)} replace />
              ) : (
                <NoActivity />
              )
            }
          />
          <Route path="orders/*" element={<OrdersContainer />} />
          <Route path="espp-elections/*" element={<EsppElectionsContainer />} />
          <Route path="cash-disbursements/*" element={<CashDisbursementsContainer />} />
          <Route path="tax-payment-elections/*" element={<TaxPaymentElectionsContainer />} />
          <Route path="*" element={null} />
        </Routes>
      </PageTransition>
    </div>
  );
}

function NoActivity() {
  return <InfoMessage label={t('common.empty.activity')} />;
}
