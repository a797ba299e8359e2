/*
 * Draws a row of buttons and a bar whose place is measured from the chosen one. The choice belongs
 * to the caller: a press only calls `handleSwitch`, and the bar moves once a new `selectedId`
 * comes back. The ref then goes to another button, whose observer reports its size and sets
 * `place`.
 */
import { type CSSProperties, type HTMLAttributes, useCallback, useState } from 'react';
import { SWITCH_DEFAULT } from '../../tokens/elementConstants.ts';
import { classes } from '../classes.ts';
import styles from './Switch.module.css';
import type { TabItem } from './TabItem.ts';

const { ACTIVE_BAR_INIT_LEFT_PADDING, TAB_MIN_WIDTH } = SWITCH_DEFAULT;

export interface SwitchProps<Id extends string | number>
  extends Omit<HTMLAttributes<HTMLDivElement>, 'children'> {
  data: readonly TabItem<Id>[];
  /** Matches an entry's id when both are the same as texts. */
  selectedId: string | number;
  /**
   * Called for the segment that is already on, too.
   */
  handleSwitch: (id: Id) => void;
}

type Place = Pick<CSSProperties, 'left' | 'top' | 'width' | 'height'>;

/** Segments of which one is on, marked by a bar that slides to it. */
export function Switch<Id extends string | number>({
  data,
  selectedId,
  handleSwitch,
  className,
  ...rest
}: SwitchProps<Id>) {
  const [place, setPlace] = useState<Place>({ left: ACTIVE_BAR_INIT_LEFT_PADDING });
  const selectedIndex = data.findIndex(({ id }) => String(id) === String(selectedId));
  const isChosen = selectedIndex >= 0;

  // Has to stay the same between draws: a new function would be attached on each, its observer
  // would report at once, and `setPlace` would draw again without end. A change of `isChosen` does
  // renew it, so that the bar is placed anew.
  const putBarUnder = useCallback(
    (segment: HTMLButtonElement) => {
      const observer = new ResizeObserver(() => {
        const { offsetLeft, offsetTop: top, offsetWidth: width, offsetHeight: height } = segment;
        // Out of sight where nothing is chosen.
        setPlace({ left: isChosen ? offsetLeft : offsetLeft - width, top, width, height });
      });
      observer.observe(segment);
      return () => observer.disconnect();
    },
    [isChosen],
  );

  return (
    <div {...rest} className={classes(styles.switch, className)}>
      <div className={styles.bar} style={{ minWidth: TAB_MIN_WIDTH, ...place }} data-testid="active-bar" />
      {data.map(({ id, displayName }, index) => (
        <button
          key={id}
          ref={index === Math.max(selectedIndex, 0) ? putBarUnder : undefined}
          type="button"
          className={styles.segment}
          data-testid={`tab-${id}`}
          aria-pressed={index === selectedIndex}
          onClick={() => handleSwitch(id)}
        >
          {displayName}
        </button>
      ))}
    </div>
  );
}
