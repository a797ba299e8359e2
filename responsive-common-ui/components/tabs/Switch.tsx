import { type HTMLAttributes, useRef } from 'react';
import { useOnResizeHandler } from '../../hooks/useOnResizeHandler.ts';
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
  handleSwitch: (id: Id) => void;
}

/** Segments of which one is on, marked by a bar that slides to it. */
export function Switch<Id extends string | number>({
  data,
  selectedId,
  handleSwitch,
  className,
  ...rest
}: SwitchProps<Id>) {
  const lastSegment = useRef<HTMLButtonElement>(null);
  const [segmentWidth] = useOnResizeHandler(window, lastSegment);
  const selectedIndex = data.findIndex(({ id }) => String(id) === String(selectedId));

  return (
    <div {...rest} className={classes(styles.switch, className)}>
      <div
        className={styles.bar}
        style={{
          minWidth: TAB_MIN_WIDTH,
          width: segmentWidth,
          left: selectedIndex * segmentWidth + ACTIVE_BAR_INIT_LEFT_PADDING,
        }}
        data-testid="active-bar"
      />
      {data.map(({ id, displayName }, index) => (
        <button
          key={id}
          ref={index === data.length - 1 ? lastSegment : undefined}
          type="button"
          className={styles.segment}
          style={{ minWidth: TAB_MIN_WIDTH }}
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
