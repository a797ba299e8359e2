/*
 * Draws a column of steps, each with a marker button and a label, and derives their states from a
 * single index. Only a finished step that allows going back gets a click handler, which reports
 * its id; moving the index is left to the owner. While loading, rows of placeholders stand in and
 * the data is not read.
 */
import { type CSSProperties, useState } from 'react';
import { innerTestId } from '../innerTestId.ts';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import styles from './VStepProgressBar.module.css';

/**
 * One row; its id is both the React key and the value reported, so it must be unique.
 */
export interface ProgressStep {
  id: string;
  label: string;
  ariaLabel: string;
  /** Whether a press on the finished step leads back to it. */
  allowBack?: boolean;
}

export interface VStepProgressBarProps {
  /**
   * In the order of progress, as the position in the array decides each step's state.
   */
  data: ProgressStep[];
  /** The index of the current step. */
  step: number;
  onChange: (id: string) => void;
  /**
   * How many placeholder rows to draw while loading.
   */
  numOfPreloadEl?: number;
  isLoading?: boolean;
  dataTestId?: string;
  /** The style of each step's label. */
  style?: CSSProperties;
}

/** Steps one below the other; those that are done lead back. */
export function VStepProgressBar({
  data,
  step,
  onChange,
  numOfPreloadEl = 3,
  isLoading = false,
  dataTestId,
  style,
}: VStepProgressBarProps) {
  if (isLoading) {
    return (
      <div data-testid={dataTestId}>
        {Array.from({ length: numOfPreloadEl }, (_, index) => (
          <div key={index} data-testid={innerTestId(dataTestId, '-skeleton-preloader')}>
            <StepPlaceholder isLast={index === numOfPreloadEl - 1} />
          </div>
        ))}
      </div>
    );
  }
  return (
    <div data-testid={dataTestId}>
      {data.map(({ id, label, ariaLabel, allowBack = true }, index) => {
        // With step 2, rows 0 and 1 are done, 2 is current and later ones are pending. An index
        // past the end makes every row done.
        const state = index < step ? 'done' : index === step ? 'current' : 'pending';
        // Neither the current step nor a pending one leads anywhere, whatever its allowBack says.
        const leadsBack = state === 'done' && allowBack;
        // Markers that lead nowhere get aria-disabled, not disabled, so done and current ones can
        // still be reached by keyboard. Pending ones leave the tab order through tabIndex -1.
        return (
          <div key={id} className={styles.row} data-state={state}>
            <button
              type="button"
              className={styles.marker}
              tabIndex={state === 'pending' ? -1 : 0}
              aria-label={ariaLabel}
              aria-current={state === 'current' ? 'step' : undefined}
              aria-disabled={!leadsBack}
              data-testid={innerTestId(dataTestId, `-${index}`)}
              onClick={leadsBack ? () => onChange(id) : undefined}
            />
            <div className={styles.label} style={style}>
              {label}
            </div>
          </div>
        );
      })}
    </div>
  );
}

/**
 * A round marker and a label, with a thin connecting line below unless the row is the last. Being
 * its own component gives each row its own label width.
 */
function StepPlaceholder({ isLast }: { isLast: boolean }) {
  // Picks a whole number from 50 to 149. Held in state and drawn by an initializer, it stays the
  // same across renders; otherwise the label would change width each time.
  const [labelWidth] = useState(() => 50 + Math.floor(Math.random() * 100));
  return (
    <>
      <div className={styles.placeholder}>
        <SkeletonPreloader style={{ width: 20, height: 20, borderRadius: '50%' }} />
        <SkeletonPreloader style={{ width: labelWidth, height: 15, borderRadius: 3 }} />
      </div>
      {!isLast && <SkeletonPreloader style={{ width: 2, height: 24, marginLeft: 9 }} />}
    </>
  );
}
