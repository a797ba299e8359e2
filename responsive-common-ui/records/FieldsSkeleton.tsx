/*
 * Draws a label bar and a value bar for each expected field, in the grid and cell classes of
 * FieldGrid, so that the placeholder shares the layout of what replaces it.
 */
import { SkeletonPreloader } from '../components/loading/SkeletonPreloader.tsx';
import grid from './FieldGrid.module.css';
import styles from './FieldsSkeleton.module.css';

/** The placeholder of a record's fields. */
export function FieldsSkeleton({ numberOfFields }: { numberOfFields: number }) {
  return (
    <div className={grid.grid}>
      {Array.from({ length: numberOfFields }, (_, index) => (
        <div key={index} className={grid.cell} data-testid="record-details-fields-skeleton-item">
          <SkeletonPreloader className={styles.label} />
          <SkeletonPreloader className={styles.value} />
        </div>
      ))}
    </div>
  );
}
