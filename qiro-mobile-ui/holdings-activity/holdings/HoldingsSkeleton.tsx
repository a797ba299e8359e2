import { SkeletonPreloader } from '@zek/responsive-common-ui';
import { PersistentBannerPreloader } from '@zek/responsive-common-ui/banner';
import { line } from '#line';
import styles from './HoldingsSkeleton.module.css';
import { HOLDINGS_TAB } from './holdingsRoutes.ts';
import { SummaryPreloader } from './summary/SummaryRow.tsx';

/** Stands in for the tab while its data load. */
export function HoldingsSkeleton() {
  return (
    <>
      <PersistentBannerPreloader showTotal />
      <div className={styles.tabs} data-testid="loading-holdings-tabs">
        {Object.values(HOLDINGS_TAB).map((tab) => (
          <SkeletonPreloader key={tab} className={styles.tab} />
        ))}
      </div>
      <div className={styles.content} data-testid="loading-holdings-content">
        <SummarySkeleton />
      </div>
    </>
  );
}

/** Stands in for the rows of a tab. */
const SummarySkeleton = () =>
  Array.from({ length: 6 }, (_, index) => (
    // A row is as high as what it stands in: alone in an element, it keeps its own height.
    <div key={index}>
      <SummaryPreloader />
    </div>
  ));

/** Stands in for a tab while its code loads. */
export const LoadingTab = () => line.fillsLoadingTabs && <SummarySkeleton />;
