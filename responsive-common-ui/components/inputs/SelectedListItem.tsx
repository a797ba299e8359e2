/*
 * Turns records into a list of buttons, marks the one whose id matches the current choice, and
 * reports the id of a clicked one. The component keeps no choice of its own: the tick moves only
 * when the owner passes a new selectedActivity.
 */
import type { HTMLAttributes, ReactNode } from 'react';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './SelectedListItem.module.css';

interface ListItem<Id> {
  id: Id;
  title: ReactNode;
  description?: ReactNode;
}

export interface SelectedListItemProps<Id> extends Omit<HTMLAttributes<HTMLUListElement>, 'children'> {
  data: readonly ListItem<Id>[];
  /**
   * Wider than Id, so an owner can pass null or undefined for no choice, or an id of another type,
   * which then matches no entry.
   */
  selectedActivity: string | number | null | undefined;
  handleOnClick: (id: Id) => void;
  noBorderLastElement?: boolean;
}

/** A list of choices with a tick on the chosen one. */
export function SelectedListItem<Id extends string | number>({
  data,
  selectedActivity,
  handleOnClick,
  noBorderLastElement = false,
  className,
  ...rest
}: SelectedListItemProps<Id>) {
  return (
    <ul
      {...rest}
      className={classes(styles.list, className)}
      data-open-ended={noBorderLastElement || undefined}
    >
      {data.map(({ id, title, description }) => {
        // Strict comparison without conversion: the id 3 is chosen by 3, but not by '3'.
        const isSelected = id === selectedActivity;
        return (
          <li key={id}>
            <button
              type="button"
              className={styles.item}
              data-testid={`activity-selector-listitem-${id}`}
              aria-current={isSelected}
              onClick={() => handleOnClick(id)}
            >
              <span className={styles.text}>
                <span className={styles.title}>{title}</span>
                {description && <span className={styles.description}>{description}</span>}
              </span>
              {isSelected && <img src={Icon.RedTick} alt="tick icon" />}
            </button>
          </li>
        );
      })}
    </ul>
  );
}
