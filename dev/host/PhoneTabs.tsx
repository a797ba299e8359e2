import type { OpenPage } from './microFrontends.ts';
import styles from './PhoneTabs.module.css';

/** What the phone app opens from its own tabs. The first two are routes of the page under everything else. */
const TABS: readonly (OpenPage & { label: string; icon: string })[] = [
  { label: 'Holdings', icon: 'M5 20v-8m7 8V4m7 16V9', appName: 'mobileUI', route: '/holdings' },
  { label: 'Activity', icon: 'M3 12h4l3-8 4 16 3-8h4', appName: 'mobileUI', route: '/activity' },
  { label: 'Forms', icon: 'M6 3h9l4 4v14H6zM9 11h7m-7 4h7', appName: 'forms', route: null },
];

interface PhoneTabsProps {
  /** The route on the screen. */
  route: string;
  onOpen: (page: OpenPage) => void;
  onOpenMenu: () => void;
}

/** The phone app's own tabs, under the web view. */
export function PhoneTabs({ route, onOpen, onOpenMenu }: PhoneTabsProps) {
  return (
    <nav className={styles.tabs} aria-label="Phone tabs">
      {TABS.map(({ label, icon, ...page }) => (
        <button
          key={label}
          type="button"
          aria-current={page.route !== null && route.startsWith(page.route) && 'page'}
          onClick={() => onOpen(page)}
        >
          <TabIcon path={icon} />
          {label}
        </button>
      ))}
      <button type="button" onClick={onOpenMenu}>
        <TabIcon path="M4 12h1m6.5 0h1m6.5 0h1" />
        More
      </button>
    </nav>
  );
}

function TabIcon({ path }: { path: string }) {
  return (
    <svg viewBox="0 0 24 24" aria-hidden="true">
      <path d={path} />
    </svg>
  );
}
