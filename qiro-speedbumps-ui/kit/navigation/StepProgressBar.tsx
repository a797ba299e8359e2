/*
 * Draws a horizontal bar in two parts, the steps done earlier and the latest one, whose widths add
 * up to the share done. While loading it draws placeholders instead, sized by the window's width
 * class.
 */
import type { CSSProperties } from 'react';
import { useSizes } from '../layout/useSizes.ts';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import { readingStop } from '../readingStop.ts';
import styles from './StepProgressBar.module.css';

export interface StepProgressBarProps {
  label?: string;
  /** Stands under the bar, on narrow screens only. */
  mobileSubLabel?: string;
  /**
   * Must be above 0, because the full width is divided by it.
   */
  numOfSteps: number;
  /** How many are done. */
  step: number;
  isLoading?: boolean;
  dataTestId?: string;
  style?: CSSProperties;
}

/** How much of the way is done. */
export function StepProgressBar({
  label = '',
  mobileSubLabel = '',
  numOfSteps,
  step,
  isLoading = false,
  dataTestId,
  style,
}: StepProgressBarProps) {
  // Read before the loading branch returns, since hooks must run in the same order on each render.
  const { xsmall } = useSizes();
  if (isLoading) {
    return (
      <div className={styles.bar} style={style} data-testid={dataTestId}>
        <SkeletonPreloader
          style={
            xsmall
              ? { width: 60, height: 22, borderRadius: 3, margin: '0 auto 20px' }
              : { width: 60, height: 18, borderRadius: 3, marginBottom: 8 }
          }
        />
        <SkeletonPreloader style={{ height: 4, marginBottom: xsmall ? 14 : 0 }} />
        {xsmall && mobileSubLabel && (
          <SkeletonPreloader style={{ width: 80, height: 12, borderRadius: 3, margin: '0 auto' }} />
        )}
      </div>
    );
  }
  // With 4 steps each is worth 25 percent.
  const share = 100 / numOfSteps;
  // The cap holds the bar at 100 percent: 9 of 4 steps counts as 4.
  const done = Math.min(step, numOfSteps) * share;
  // The newest step's part: 3 of 4 gives 75 done, split into 50 and 25. With no step done it is 0,
  // so the first part never gets a negative width.
  const latest = Math.min(share, done);
  // The second part has the share done as its key, so React builds a new element when that changes
  // instead of resizing the old one.
  return (
    <div className={styles.bar} style={style} data-testid={dataTestId}>
      {label && (
        <span className={styles.label} {...readingStop}>
          {label}
        </span>
      )}
      <div className={styles.track}>
        <div className={styles.fill} style={{ width: `${done - latest}%` }} />
        <div key={done} className={styles.latestFill} style={{ width: `${latest}%` }} />
      </div>
      {mobileSubLabel && (
        <span className={styles.subLabel} {...readingStop}>
          {mobileSubLabel}
        </span>
      )}
    </div>
  );
}
