/*
 * Draws a list of tabs between two scroll buttons. The caller holds the choice, and a changed
 * `selectedId` moves the ref `scrollToMiddle` to the new tab, which centres it. The arrow keys
 * only move the focus; a tab is taken by a click, which Enter also causes.
 */
import type { HTMLAttributes, KeyboardEvent, MouseEvent } from 'react';
import { TABS_VARIANT } from '../../tokens/elementConstants.ts';
import { classes } from '../classes.ts';
import { ScrollButton } from './ScrollButton.tsx';
import type { TabItem } from './TabItem.ts';
import styles from './Tabs.module.css';

export interface TabsProps<Id extends string | number>
  extends Omit<HTMLAttributes<HTMLDivElement>, 'children'> {
  data: readonly TabItem<Id>[];
  selectedId: string | number;
  handleOnChange: (event: MouseEvent<HTMLButtonElement>, id: Id) => void;
  variant?: (typeof TABS_VARIANT)[keyof typeof TABS_VARIANT];
}

/** A tab bar. The arrow keys move the focus along it. */
export function Tabs<Id extends string | number>({
  data,
  selectedId,
  handleOnChange,
  variant = TABS_VARIANT.FULL_WIDTH,
  className,
  ...rest
}: TabsProps<Id>) {
  // With no match, the first tab takes the place in the tab order, or the keyboard could not get
  // into the bar.
  const isSomeSelected = data.some(({ id }) => id === selectedId);

  return (
    <div {...rest} className={classes(styles.tabs, className)} data-variant={variant}>
      <ScrollButton side="left" />
      <div role="tablist" className={styles.list}>
        {data.map(({ id, displayName }, index) => {
          const isSelected = id === selectedId;
          return (
            <button
              key={id}
              ref={isSelected ? scrollToMiddle : undefined}
              type="button"
              role="tab"
              className={styles.tab}
              data-testid={`tab-${id}`}
              aria-selected={isSelected}
              tabIndex={isSelected || (!isSomeSelected && index === 0) ? 0 : -1}
              onClick={(event) => handleOnChange(event, id)}
              onKeyDown={moveFocus}
            >
              {displayName}
            </button>
          );
        })}
      </div>
      <ScrollButton side="right" />
    </div>
  );
}

/** Waits until the page is laid out: measuring the tab at once would lay it out twice. */
function scrollToMiddle(tab: HTMLButtonElement) {
  // Being one function for all draws, it is attached only when a tab becomes the chosen one, so a
  // mere redraw leaves the bar where the user has scrolled it.
  const observer = new ResizeObserver(([size]) => {
    // Until the styles have come, there is nothing to measure.
    const bar = size?.contentRect.width ? tab.offsetParent : null;
    // A tab of 100 px at 300 in a bar of 250 px gives 300 - 75 = 225. The browser keeps the value
    // within what can be scrolled. What scrolls has to be the tab's `offsetParent`.
    if (bar) bar.scrollLeft = tab.offsetLeft - (bar.clientWidth - tab.offsetWidth) / 2;
  });
  observer.observe(tab);
  return () => observer.disconnect();
}

/**
 * At either end there is no sibling, and the focus stays. The tabs have to be direct neighbours in
 * the list for this.
 */
function moveFocus({ key, currentTarget }: KeyboardEvent<HTMLButtonElement>) {
  const neighbour =
    (key === 'ArrowLeft' && currentTarget.previousElementSibling) ||
    (key === 'ArrowRight' && currentTarget.nextElementSibling);
  if (neighbour instanceof HTMLElement) neighbour.focus();
}
