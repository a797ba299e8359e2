import styles from './StatusRegion.module.css';

export interface StatusRegionProps {
  /** What is said once something takes its time to load, and once it is there. Dialogs take the words of the app. */
  loading?: string;
  loaded?: string;
  /** What is said once a wrong entry is right. */
  corrected?: string;
}

/**
 * The place from which screen readers learn what changes elsewhere on the page, by `say`. They skip one that comes
 * with its text: an app draws it from the start, and each modal dialog has its own, since it silences the page.
 */
export const StatusRegion = ({ loading, loaded, corrected }: StatusRegionProps) => (
  <div className={styles.unseen}>
    <div
      role="status"
      aria-atomic={false}
      data-says
      data-loading={loading}
      data-loaded={loaded}
      data-corrected={corrected}
    />
  </div>
);
