/*
 * Turns the status of the holdings data into one view: content, an error screen or placeholders.
 * Mounting starts the load if nothing has been loaded yet, and the view follows the status from
 * then on.
 */
import { NotificationContainer } from '@zek/responsive-common-ui';
import { useEffect } from 'react';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { line } from '#line';
import { HoldingsContent } from './HoldingsContent.tsx';
import styles from './HoldingsRoot.module.css';
import { HoldingsSkeleton } from './HoldingsSkeleton.tsx';
import { loadHoldings, reloadHoldings, selectHoldingsStatus } from './holdingsData.ts';

/** The holdings tab of the app. */
export function HoldingsRoot() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectHoldingsStatus);
  const notifications = useAppSelector((state) => state.notifications);

  useEffect(() => {
    // Only missing data are loaded unasked. A failed load waits for the participant to press
    // Refresh; starting it here too would repeat a failing request without end.
    if (status === 'missing') dispatch(loadHoldings());
  }, [dispatch, status]);

  return (
    <div className={styles.screen}>
      {line.notifiesOverHoldings && (
        <NotificationContainer notifications={notifications} style={{ zIndex: 1000 }} />
      )}
      {status === 'ready' && <HoldingsContent />}
      {status === 'failed' && <ErrorSplashScreen handleOnRefresh={() => dispatch(reloadHoldings())} />}
      {(status === 'missing' || status === 'loading') && <HoldingsSkeleton />}
    </div>
  );
}
