import { useWaiting } from '@zek/responsive-common-ui/status';
import styles from './FullScreenLoader.module.css';

/** Covers the whole view while a form waits for the services. */
export function FullScreenLoader() {
  useWaiting(true);
  return (
    <div className={styles.panel} data-testid="loader-spinner">
      <div className={styles.ring} />
    </div>
  );
}
