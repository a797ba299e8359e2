/*
 * Shows a row of tab buttons and one panel for each, with the chosen index as the only state. All
 * panels stay mounted and a class marks those that are not chosen, so contents keep their own
 * state when the user switches.
 */
import { type ReactNode, useId, useState } from 'react';
import './TabBar.css';

export interface TabEntry {
  label: string;
  content: ReactNode;
  /**
   * Also the React key of the button and of its panel, so it must differ between tabs.
   */
  dataUnique: string;
}

export interface TabBarProps {
  tabs: readonly TabEntry[];
  /** The tab that shows at first. */
  activeTabIndex?: number;
}

/** Contents under tabs. */
export function TabBar({ tabs, activeTabIndex = 0 }: TabBarProps) {
  // A prefix unique to this instance, so that panels refer to their own buttons when several tab
  // bars share a page.
  const id = useId();
  // The prop counts at the first render only; a later change of it does not move the selection.
  const [active, setActive] = useState(activeTabIndex);
  return (
    <div className="homepage-tabbar">
      <div className="homepage-tabbar-tabs" role="tablist">
        {tabs.map(({ label, dataUnique }, index) => (
          <button
            key={dataUnique}
            type="button"
            role="tab"
            id={`${id}${index}`}
            aria-selected={index === active}
            className={`homepage-tabbar-tab${index === active ? ' homepage-tabbar-tab--active' : ''}`}
            data-unique={dataUnique}
            onClick={() => setActive(index)}
          >
            {label}
          </button>
        ))}
      </div>
      {tabs.map(({ content, dataUnique }, index) => (
        <div
          key={dataUnique}
          role="tabpanel"
          aria-labelledby={`${id}${index}`}
          className={`homepage-tabbar-content${index === active ? '' : ' homepage-tabbar-content--invisible'}`}
        >
          {content}
        </div>
      ))}
    </div>
  );
}
