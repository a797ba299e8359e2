/*
 * Lists a transaction's steps in a panel with a toggle below them. Whether it is open is the
 * component's own state, which it hands to the styles as `data-open`; the steps are drawn either
 * way. The status of a step decides between its settled lines with a button to change them, and a
 * placeholder for each line.
 */
import { type HTMLAttributes, useState } from 'react';
import { TRANSACTION_STATUS } from '../../tokens/elementConstants.ts';
import { IconButton } from '../buttons/IconButton.tsx';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './TransactionSummary.module.css';

interface TransactionStep {
  /**
   * Need not be unique, since the steps are keyed by their index.
   */
  title: string;
  /**
   * Only PENDING is asked for: whatever else stands here is drawn as done.
   */
  status: (typeof TRANSACTION_STATUS)[keyof typeof TRANSACTION_STATUS];
  /** What the step has settled, a line each. */
  progress: readonly string[];
  /**
   * Reached only from a step that is not pending, as the others have no button.
   */
  handleChangeClick: () => void;
}

export interface TransactionSummaryProps extends HTMLAttributes<HTMLDivElement> {
  data: readonly TransactionStep[];
  header: string;
  /** The texts of the toggle: `onClose` while the panel is open, `onOpen` while it is closed. */
  btnText?: { onClose: string; onOpen: string };
  /**
   * Stands in for each entry of a pending step: three entries show it three times, and an empty
   * `progress` shows it not at all.
   */
  pendingStatusText?: string;
  changeBtnText?: string;
}

/** A panel that drops down from the top to list a transaction's steps. */
export function TransactionSummary({
  data,
  header,
  btnText = { onClose: 'Close', onOpen: 'Open' },
  pendingStatusText = 'Pending',
  changeBtnText = 'Change',
  className,
  ...rest
}: TransactionSummaryProps) {
  // Starts closed, and the caller neither sets it nor hears of a change.
  const [isOpen, setOpen] = useState(false);
  // `undefined` leaves the attribute out, where `false` would be written as a text and still match
  // `[data-open]`.
  return (
    <div {...rest} className={classes(styles.layer, className)} data-open={isOpen || undefined}>
      <div className={styles.panel}>
        <div className={styles.steps}>
          <div className={styles.header}>{header}</div>
          {data.map(({ title, status, progress, handleChangeClick }, index) => {
            const isPending = status === TRANSACTION_STATUS.PENDING;
            return (
              <div key={index} className={styles.step} data-pending={isPending || undefined}>
                <div className={styles.title}>
                  {title}
                  {!isPending && (
                    <IconButton className={styles.change} onClick={handleChangeClick}>
                      {changeBtnText}
                    </IconButton>
                  )}
                </div>
                {progress.map((entry, line) => (
                  <div key={line} className={styles.line}>
                    {!isPending && <img src={Icon.IconOk} alt="ok" />}
                    {isPending ? pendingStatusText : entry}
                  </div>
                ))}
              </div>
            );
          })}
        </div>
        <button
          type="button"
          aria-expanded={isOpen}
          className={styles.toggle}
          onClick={() => setOpen(!isOpen)}
        >
          <img src={Icon.ArrowDown} alt="arrow down" aria-hidden />
          {isOpen ? btnText.onClose : btnText.onOpen}
        </button>
      </div>
    </div>
  );
}
