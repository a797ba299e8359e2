import { classes } from '@zek/responsive-common-ui/classes';
import type { KeyboardEvent, SyntheticEvent } from 'react';
import { eventsTracking } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import './TabList.css';

export interface TabListItem {
  id: string;
  label: string;
  isSelected: boolean;
  /** The end of the tab's test mark. */
  qa: string;
}

export interface TabListProps {
  tabItems: readonly TabListItem[];
  selectTabFn: (id: string) => void;
  dashboardName?: string;
  /** The tabs choose among results of a search, which show in the one panel of this name. */
  fromAC?: string;
  isFavourites?: boolean;
}

/** The step that an arrow key takes through the tabs. */
const steps: Readonly<Record<string, number>> = { ArrowRight: 1, ArrowLeft: -1 };

/**
 * Tabs of which one is selected, by tap or by the arrow keys. The caller keeps which one, and gives what it shows for
 * it the id "tab-" and the tab's own.
 */
export function TabList({
  tabItems,
  selectTabFn,
  dashboardName = '',
  fromAC,
  isFavourites = false,
}: TabListProps) {
  function select(index: number, { label: eventName }: TabListItem, event: SyntheticEvent) {
    const item = tabItems[index];
    if (!item) return;
    selectTabFn(item.id);
    eventsTracking({
      eventName,
      eventAction: isFavourites ? 'Tab Click Fav' : 'Tab Click',
      type: dashboardName,
      ...targetOf(event),
      subCategory5: fromAC ? 'search' : '',
      eventType: isFavourites ? 'tabClickFav' : 'tabClick',
    });
  }

  // The focus is on the selected tab, and ahead of it where keys come faster than the caller draws.
  function onKeyDown(event: KeyboardEvent<HTMLButtonElement>, index: number, item: TabListItem) {
    const step = steps[event.key];
    if (!step) return;
    const next = (index + step + tabItems.length) % tabItems.length;
    select(next, item, event);
    const tab = event.currentTarget.parentElement?.children[next];
    if (tab instanceof HTMLElement) tab.focus();
  }

  return (
    <div className="tabList__base" role="tablist">
      {tabItems.map((item, index) => (
        <button
          key={item.id}
          ref={item.isSelected ? showWhole : undefined}
          type="button"
          id={`tab-item-${fromAC ? `${fromAC}-` : ''}${item.id}`}
          className={classes('tabList__item', item.isSelected && 'tabList__item-is-selected')}
          tabIndex={item.isSelected ? 0 : -1}
          role="tab"
          aria-controls={`tab-${fromAC ?? item.id}`}
          aria-selected={item.isSelected}
          aria-expanded={item.isSelected}
          data-analytics-linktype="Tab"
          data-analytics-linkname="Tab button"
          onClick={(event) => select(index, item, event)}
          onKeyDown={(event) => onKeyDown(event, index, item)}
        >
          <span className="tabList__button" data-unique={`btn_tab${item.id}${item.qa}`}>
            {item.label}
          </span>
        </button>
      ))}
    </div>
  );
}

/** Scrolls the strip, where it is too long for its place, but never the page. */
function showWhole(tab: HTMLElement | null) {
  const strip = tab?.parentElement;
  if (!strip) return;
  const end = tab.offsetLeft + tab.offsetWidth;
  strip.scrollLeft = Math.min(Math.max(strip.scrollLeft, end - strip.clientWidth), tab.offsetLeft);
}
