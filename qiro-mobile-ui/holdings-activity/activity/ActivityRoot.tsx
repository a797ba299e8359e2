import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { Navigate, Route, Routes } from 'react-router';
import { ACTIVITY_TYPE_PAGES } from '#core/activity/activityTypes.ts';
import { SummaryTotal } from '#core/banner/SummaryTotal.tsx';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { InfoMessage } from '#core/lists/InfoMessage.tsx';
import { useResource } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { PageTransition } from '#core/transitions/PageTransition.tsx';
import styles from './ActivityRoot.module.css';
import { ActivityRootPreloader } from './ActivityRootPreloader.tsx';
import { availableActivities } from './availableActivities.ts';
import CashDisbursementsContainer from './cash-disbursements/CashDisbursementsContainer.tsx';
import EsppElectionsContainer from './espp-elections/EsppElectionsContainer.tsx';
import OrdersContainer from './orders/OrdersContainer.tsx';
import TaxPaymentElectionsContainer from './tax-elections/TaxPaymentElectionsContainer.tsx';

/** The activity tab: the total value above the lists of what the participant has done. */
export default function ActivityRoot() {
  const availableTypes = useResource('AVAILABLE_TYPES');
  const participant = useResource('PARTICIPANT_SUMMARY');
  const settings = useResource('COMPANY_SETTINGS');
  const assetValue = useResource('ASSET_SUMMARY_VALUE');
  const currencies = useResource('CURRENCY_SUMMARY');

  function loadAgain() {
    for (const { reload } of [availableTypes, assetValue, participant, currencies, settings]) reload();
  }

  const needed = [availableTypes, participant, assetValue];
  if (needed.some(({ error }) => error)) return <ErrorSplashScreen handleOnRefresh={loadAgain} />;
  if (needed.some(({ isLoading }) => isLoading)) return <ActivityRootPreloader />;
  if (availableTypes.data.length === 0) {
    return (
      <div className={styles.screen}>
        <NoActivity />
      </div>
    );
  }

  const [firstType] = availableActivities(availableTypes.data);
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
