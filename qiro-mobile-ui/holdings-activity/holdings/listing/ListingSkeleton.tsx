/*
 * Draws six placeholder bars inside the same RecordRow that real rows use. ListingPage shows it
 * while the actions of the menus are loading.
 */
import { type SkeletonBar, SkeletonBars } from '@zek/responsive-common-ui/records';
import { RecordRow } from '#core/lists/RecordRow.tsx';

const bars: readonly SkeletonBar[] = [
  [170, 20, 5],
  [100, 16, 6],
  [90, 16, 8],
  [80, 16, 8],
  [100, 16, 8],
  [160, 16, 0],
];

/** Stands in for a row of a listing. */
export function ListingSkeleton() {
  return (
    <RecordRow isListing>
      <div data-testid="listing-skeleton-preloader-container" style={{ paddingLeft: 'var(--kol-space-m)' }}>
        <SkeletonBars bars={bars} />
      </div>
    </RecordRow>
  );
}
