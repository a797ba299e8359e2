import { SkeletonPreloader } from '@zek/responsive-common-ui';
import { RecordRow } from '../../../core/lists/RecordRow.tsx';

const bars = [
  [170, 20, 5],
  [100, 16, 6],
  [90, 16, 8],
  [80, 16, 8],
  [100, 16, 8],
  [160, 16, 0],
] as const;

/** Stands in for a row of a listing. */
export function ListingSkeleton() {
  return (
    <RecordRow isListing>
      <div data-testid="listing-skeleton-preloader-container" style={{ paddingLeft: 'var(--space-m)' }}>
        {bars.map(([width, height, marginBottom], index) => (
          <SkeletonPreloader key={index} style={{ width, height, marginBottom, borderRadius: 3 }} />
        ))}
      </div>
    </RecordRow>
  );
}
