import { classes } from '@zek/responsive-common-ui/classes';
import { useState } from 'react';
import './TabControl.css';

export interface TabControlProps {
  /** Each tab is a link to the route that is its name. */
  tabs: readonly { name: string; label: string }[];
  /** The name of the tab that is active at first. Afterwards, only a tap on a tab changes that. */
  selected: string;
}

/** Tabs that lead to other pages, for the navigation inside another website. */
export function TabControl({ tabs, selected }: TabControlProps) {
  const [active, setActive] = useState(selected);
  return (
    <div className="gc-ui-tabs" data-unique="tabs_container_holdings">
      {tabs.map(({ name, label }) => (
        <a
          key={name}
          className={classes('gc-ui-tab', name === active && 'gc-ui-tab-active')}
          href={`#${name}`}
          data-unique={`tab_holdings_${name}`}
          aria-current={name === active ? 'page' : undefined}
          onClick={() => setActive(name)}
        >
          {label}
        </a>
      ))}
    </div>
  );
}
