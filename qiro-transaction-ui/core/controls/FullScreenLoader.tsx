/*
 * Draws a ring on a covering layer and reports to the shared status hook that the wizard is
 * waiting.
 */
import { useWaiting } from '@zek/responsive-common-ui/status';
import styles from './FullScreenLoader.module.css';

/** Covers the wizard while it waits. */
export function FullScreenLoader() {
  useWaiting(true);
  return (
    <div className={styles.layer} data-testid="loader-spinner">
      <div className={styles.ring} />
    </div>
  );
}
