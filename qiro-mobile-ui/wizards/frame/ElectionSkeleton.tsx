import styles from './ElectionSkeleton.module.css';
import { SkeletonRows } from './SkeletonRows.tsx';

/** Stands in for the start of an election while it loads. */
export const ElectionSkeleton = () => (
  <div className={styles.column} data-testid="skeletonpreloader-container-election">
    <SkeletonRows count={1} style={{ width: '70%', height: 18 }} />
    <SkeletonRows count={1} style={{ width: '20%' }} />
    <br />
    <SkeletonRows count={1} style={{ width: '80%', height: 14 }} />
    <br />
    <SkeletonRows count={5} />
    <br />
    <SkeletonRows count={15} style={{ width: '80%' }} />
  </div>
);
