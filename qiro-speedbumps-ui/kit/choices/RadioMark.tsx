/*
 * Draws the visible part of a radio entry as SVG. It is hidden from screen readers, because the
 * real field beside it in `RadioGroup` already tells the state.
 */
import type { CSSProperties } from 'react';
import styles from './RadioMark.module.css';

/**
 * Radii in units of the 24 by 24 view box. Around the centre at 12, the large ring spans 2 to 22.
 */
const RADII = {
  small: { ring: 6, dot: 3 },
  medium: { ring: 9, dot: 5 },
  large: { ring: 10, dot: 6 },
} as const;

export interface RadioMarkProps {
  variant: keyof typeof RADII;
  isChosen: boolean;
  isValid: boolean;
  isDisabled: boolean;
  /**
   * Set on both the wrapper and the drawing, so a size given here applies to each of them.
   */
  style?: CSSProperties;
}

/** The ring before an entry, with a dot when the entry is chosen. */
export function RadioMark({ variant, isChosen, isValid, isDisabled, style }: RadioMarkProps) {
  const { ring, dot } = RADII[variant];
  return (
    <span className={styles.mark} style={style} aria-hidden="true">
      <svg
        viewBox="0 0 24 24"
        className={styles.drawing}
        style={style}
        data-invalid={!isValid || undefined}
        data-disabled={isDisabled || undefined}
        role="presentation"
      >
        <circle className={styles.ring} cx="12" cy="12" r={ring} />
        {isChosen && <circle className={styles.dot} cx="12" cy="12" r={dot} />}
      </svg>
    </span>
  );
}
