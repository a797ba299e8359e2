/*
 * Draws four grey rows with the stylesheets of the real menu, so changes to those styles reach
 * both.
 */
import { SkeletonPreloader } from '@zek/responsive-common-ui';
import styles from './FormsMenu.module.css';
import row from './MenuRow.module.css';

/**
 * Widths follow the parts of a row: 170 for the title, 100 for the date, 42 for a button.
 */
const bar = (width: number) => ({ width, height: 24, borderRadius: 4, margin: '0 0 4px' });

/** Stands in for the menu while it loads. */
export function MenuSkeleton() {
  return (
    <div className={styles.list} aria-busy>
      {[1, 2, 3, 4].map((number) => (
        <div key={number} className={row.row}>
          <div className={row.form}>
            <SkeletonPreloader style={bar(170)} />
            <SkeletonPreloader style={bar(100)} />
            <SkeletonPreloader style={bar(42)} />
          </div>
          <SkeletonPreloader style={bar(42)} />
        </div>
      ))}
    </div>
  );
}
