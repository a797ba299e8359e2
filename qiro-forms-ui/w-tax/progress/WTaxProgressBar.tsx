/*
 * Shows progress as a text and a bar inside one button, with the list of steps below it while
 * open. The component keeps no state: the button and the backdrop both call onToggle, and the
 * caller changes isOpen.
 */
import { Icon } from '@zek/responsive-common-ui/icon';
import type { ReactNode } from 'react';
import { t } from '../../texts/index.ts';
import styles from './WTaxProgressBar.module.css';

export interface WTaxProgressBarProps {
  value: number;
  /**
   * Has to be above zero, as the width of the bar is divided by it: 2 of 5 gives 40%.
   */
  max: number;
  isOpen: boolean;
  /** Opens or closes the list of steps. */
  onToggle: () => void;
  /** The list. */
  children: ReactNode;
}

/** How far the participant has come; a tap shows the steps. */
export function WTaxProgressBar({ value, max, isOpen, onToggle, children }: WTaxProgressBarProps) {
  // A closed list sets data-open to undefined, which leaves the attribute out altogether. The
  // backdrop is skipped by the tab key, as the first button closes the list too.
  return (
    <div className={styles.progress} data-open={isOpen || undefined}>
      <button type="button" className={styles.button} aria-expanded={isOpen} onClick={onToggle}>
        <span className={styles.text} data-testid="progress-bar-container">
          {value} of {max}
          <img src={Icon.ChevronDown} alt="" />
        </span>
        <span className={styles.track}>
          <span className={styles.bar} style={{ width: `${(100 * value) / max}%` }} />
        </span>
      </button>
      {isOpen && (
        <>
          {children}
          <button
            type="button"
            className={styles.backdrop}
            tabIndex={-1}
            aria-label={t('close')}
            data-testid="progress-bar-backdrop"
            onClick={onToggle}
          />
        </>
      )}
    </div>
  );
}
