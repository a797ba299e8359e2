/*
 * Draws a button for each entry and, on request, a spinner after them. Which pill is on comes from
 * the caller; a press brings the pill into view and hands over its id.
 */
import type { HTMLAttributes } from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import { useWaiting } from '../status/useWaiting.ts';
import styles from './TabbedPills.module.css';
import type { TabItem } from './TabItem.ts';

export interface TabbedPillsProps<Id extends string | number>
  extends Omit<HTMLAttributes<HTMLDivElement>, 'children'> {
  data: readonly TabItem<Id>[];
  /**
   * Compared strictly, unlike in `Switch`: the number 2 does not match the id "2". Without a
   * match, no pill is on.
   */
  selectedId?: string | number | null;
  handleTab: (id: Id) => void;
  /** Puts the pills into a strip that scrolls sideways. */
  border?: boolean;
  /**
   * The pills can still be pressed meanwhile.
   */
  isLoading?: boolean;
}

/** A row of pills of which one is on. */
export function TabbedPills<Id extends string | number>({
  data,
  selectedId,
  handleTab,
  border = false,
  isLoading = false,
  className,
  ...rest
}: TabbedPillsProps<Id>) {
  const showsLoading = isLoading && kitLine.showsLoadingPills;
  // Without a text, the wait is told in the words of the page's `StatusRegion`.
  useWaiting(showsLoading);
  return (
    <div {...rest} className={classes(styles.pills, className)} data-strip={border || undefined}>
      <div className={styles.row}>
        {data.map(({ id, displayName }) => (
          <button
            key={id}
            type="button"
            className={styles.pill}
            data-testid={`tab-${id}`}
            aria-pressed={id === selectedId}
            onClick={({ currentTarget }) => {
              // With "nearest", a pill that is in full view does not move.
              currentTarget.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'nearest' });
              handleTab(id);
            }}
          >
            {displayName}
          </button>
        ))}
        {showsLoading && (
          <span className={styles.spinner} data-testid="tab-spinner">
            <img src={Icon.Spinner} alt="" />
          </span>
        )}
      </div>
    </div>
  );
}
