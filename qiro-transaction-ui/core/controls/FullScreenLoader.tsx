import styles from './FullScreenLoader.module.css';

/** Covers the wizard while it waits. */
export const FullScreenLoader = () => (
  <div className={styles.layer} data-testid="loader-spinner">
    <div className={styles.ring} />
  </div>
);
