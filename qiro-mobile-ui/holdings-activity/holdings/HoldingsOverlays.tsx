/*
 * Draws what the store's flags call for on top of the holdings: a spinner while an agreement file
 * loads, and the dialogs. The component holds no state of its own; closing the restrictions
 * dispatches an action that changes the shared flag. The code of the dialogs loads on demand, and
 * the Suspense boundary shows nothing in the meantime.
 */
import { SpinnerIcon } from '@zek/responsive-common-ui';
import { lazy, Suspense } from 'react';
import { HOLDINGS_TAB } from '../../core/holdings/holdingsRoutes.ts';
import { useAppDispatch, useAppSelector } from '../../core/store/mobileStore.ts';
import { toggleRestrictionsModal } from '../../core/store/uiActions.ts';
import { useFreshResource } from '../../core/store/useFreshResource.ts';
import styles from './HoldingsOverlays.module.css';
import { useHoldingsPath } from './useHoldingsPath.ts';

/**
 * React's lazy expects a module with a default export, so the named one is wrapped as such.
 */
const RestrictionsModal = lazy(async () => ({
  default: (await import('./modals/RestrictionsModal.tsx')).RestrictionsModal,
}));
const GrantAgreementModal = lazy(() => import('./actions/GrantAgreementModal.tsx'));

/** What any page of the holdings may open over the screen. */
export function HoldingsOverlays() {
  const { showAgreementModal, showRestrictionsModal } = useAppSelector(({ holdings }) => holdings.common);
  const isDownloading = useAppSelector(({ holdings }) => holdings.ogcAgreementFile.isLoading);
  return (
    <Suspense>
      {isDownloading && (
        <div className={styles.download} data-testid="ogc-agreement-loader">
          <SpinnerIcon />
        </div>
      )}
      {showAgreementModal && <GrantAgreementModal />}
      {showRestrictionsModal && <Restrictions />}
    </Suspense>
  );
}

/**
 * A component of its own, so that the restrictions are requested only while their dialog is shown.
 */
function Restrictions() {
  const dispatch = useAppDispatch();
  const { restrictionId, restrictionGrantDate } = useAppSelector(({ holdings }) => holdings.common);
  const id = restrictionId ?? '';
  // The stored id doesn't say what kind of holding it belongs to, so the tab in the address picks
  // the service.
  const isAward = useHoldingsPath().tab === HOLDINGS_TAB.AWARDS;
  const [restrictions, reload] = useFreshResource(isAward ? 'GRANT_RESTRICTIONS' : 'SHARE_RESTRICTIONS', {
    id,
  });
  return (
    <RestrictionsModal
      record={{ id, grantDate: restrictionGrantDate }}
      restrictions={restrictions}
      onRefresh={reload}
      onClose={() => dispatch(toggleRestrictionsModal())}
    />
  );
}
