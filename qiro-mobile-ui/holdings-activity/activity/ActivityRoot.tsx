import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { Navigate, Route, Routes } from 'react-router';
import { ACTIVITY_TYPE_PAGES } from '../../core/activity/activityTypes.ts';
import { TotalAboveTabs } from '../../core/banner/TotalAboveTabs.tsx';
import { ErrorSplashScreen } from '../../core/errors/ErrorSplashScreen.tsx';
import { InfoMessage } from '../../core/lists/InfoMessage.tsx';
import { fetchResource } from '../../core/requests/fetchResource.ts';
import { loadScreen } from '../../core/screens/loadScreen.tsx';
import { useAppDispatch } from '../../core/store/mobileStore.ts';
import { useResource } from '../../core/store/useResource.ts';
import { useTexts } from '../../core/texts/index.ts';
import { companySettingsQuery } from '../transactions/companySettings.ts';
import { PageTransition } from '../transitions/PageTransition.tsx';
import styles from './ActivityRoot.module.css';
import { ActivityRootPreloader } from './ActivityRootPreloader.tsx';
import { availableActivities } from './availableActivities.ts';

const Orders = loadScreen(async () => (await import('./orders/OrdersContainer.tsx')).default);
const EsppElections = loadScreen(
  async () => (await import('./espp-elections/EsppElectionsContainer.tsx')).default,
);
const CashDisbursements = loadScreen(
  async () => (await import('./cash-disbursements/CashDisbursementsContainer.tsx')).default,
);
const TaxPaymentElections = loadScreen(
  async () => (await import('./tax-elections/TaxPaymentElectionsContainer.tsx')).default,
);

/** The activity tab: the total value above the lists of what the participant has done. */
export default function ActivityRoot() {
  const dispatch = useAppDispatch();
  const availableTypes = useResource('AVAILABLE_TYPES');
  const participant = useResource('PARTICIPANT_SUMMARY');
  useResource('COMPANY_SETTINGS', companySettingsQuery());
  const assetValue = useResource('ASSET_SUMMARY_VALUE');
  useResource('CURRENCY_SUMMARY');

  function loadAgain() {
    dispatch(fetchResource('AVAILABLE_TYPES'));
    dispatch(fetchResource('ASSET_SUMMARY_VALUE'));
    dispatch(fetchResource('PARTICIPANT_SUMMARY'));
    dispatch(fetchResource('CURRENCY_SUMMARY'));
    dispatch(fetchResource('COMPANY_SETTINGS', companySettingsQuery()));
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
      <TotalAboveTabs appName={BANNER_CONSTANTS.APP_NAMES.ACTIVITY} />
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
          <Route path="orders/*" element={<Orders />} />
          <Route path="espp-elections/*" element={<EsppElections />} />
          <Route path="cash-disbursements/*" element={<CashDisbursements />} />
          <Route path="tax-payment-elections/*" element={<TaxPaymentElections />} />
          <Route path="*" element={null} />
        </Routes>
      </PageTransition>
    </div>
  );
}

function NoActivity() {
  const t = useTexts();
  return <InfoMessage label={t('common.empty.activity')} />;
}
