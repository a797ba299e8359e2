/*
 * Draws a button with the current choice, or a placeholder, and leaves the choosing itself to the
 * owner's click handler.
 */
import type { ButtonHTMLAttributes, MouseEventHandler } from 'react';
import { SELECTOR_DEFAULTS } from '../../tokens/elementConstants.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './Selector.module.css';

export interface SelectorProps extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'children' | 'onClick'> {
  handleSelect: MouseEventHandler<HTMLButtonElement>;
  /**
   * Only undefined brings the placeholder; 0 and an empty string are shown as they are.
   */
  selected?: string | number;
}

/** A row that shows what is chosen and opens the place where to choose. */
export function Selector({
  handleSelect,
  selected = SELECTOR_DEFAULTS.PLACEHOLDER_TEXT,
  className,
  ...rest
}: SelectorProps) {
  // Class and click handler follow the other attributes, so a caller can add a class but replaces
  // the click only through handleSelect.
  return (
    <button
      type="button"
      data-testid="selector-container"
      {...rest}
      className={classes(styles.selector, className)}
      onClick={handleSelect}
    >
      <span className={styles.selected} data-testid="selector-placeholder">
        {selected}
      </span>
      <img src={Icon.SelectorArrowRight} alt="arrow right" aria-hidden />
    </button>
  );
}
