import { SkeletonPreloader } from '@zek/responsive-common-ui';
import { PersistentBannerPreloader } from '@zek/responsive-common-ui/banner';
import styles from './ActivityRootPreloader.module.css';

/** The widths of the status tabs that are about to come, in px. */
const TAB_WIDTHS = [55, 84, 105];

/** Stands in for the banner and the head of the list. */
export function ActivityRootPreloader() {
  return (
    <>
      <PersistentBannerPreloader showTotal />
      <div className={styles.controls}>
        <SkeletonPreloader className={styles.selector} />
        <SkeletonPreloader className={styles.filter} />
      </div>
      <div className={styles.tabs}>
        {TAB_WIDTHS.map((width) => (
          <SkeletonPreloader key={width} className={styles.tab} style={{ width }} />
        ))}
      </div>
    </>
  );
}
