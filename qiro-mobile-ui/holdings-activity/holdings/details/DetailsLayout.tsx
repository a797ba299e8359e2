/*
 * Shows a row of pills and, below it, the content of the selected tab. A tap goes through select,
 * which stores the label, tells the parent and reports the click. The scroll area has the label as
 * its key, so another tab gets a fresh one.
 */
import { TabbedPills } from '@zek/responsive-common-ui';
import { ScrollArea } from '@zek/responsive-common-ui/scroll-area';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type TextKey, t } from '#core/texts/index.ts';
import { useHoldingsAnalytics } from '../actions/useHoldingsAnalytics.ts';
import styles from './DetailsLayout.module.css';

interface DetailsTab {
  label: TextKey;
  content: ReactNode;
}

interface DetailsLayoutProps {
  /** The first one shows first. More may follow once their data have arrived. */
  tabs: readonly [DetailsTab, ...DetailsTab[]];
  isTabLoading?: boolean;
  onTab: (name: string) => void;
}

/** The tabs of a record's details. */
export function DetailsLayout({ tabs, isTabLoading, onTab }: DetailsLayoutProps) {
  const report = useHoldingsAnalytics();
  const [selectedLabel, setSelectedLabel] = useState(tabs[0].label);
  // Selecting by label, not by position, keeps the choice when further tabs arrive. If the label
  // has gone, the first tab stands in.
  const selected = tabs.find(({ label }) => label === selectedLabel) ?? tabs[0];

  function select({ label }: DetailsTab) {
    setSelectedLabel(label);
    onTab(t.code(label));
    report({ eventType: 'PRODUCT_DETAILS_CLICK', tabName: t.code(label) });
  }

  const selectFirst = useEffectEvent(() => select(tabs[0]));
  // Runs on mounting only, so that the parent also learns the name of the tab that opens by
  // itself.
  useEffect(() => selectFirst(), []);

  return (
    <>
      <TabbedPills
        className={styles.tabs}
        border
        isLoading={isTabLoading}
        data={tabs.map(({ label }, id) => ({ id, displayName: t.code(label) }))}
        selectedId={tabs.indexOf(selected)}
        handleTab={(id) => {
          const tab = tabs[id];
          if (tab && tab !== selected) select(tab);
        }}
      />
      <ScrollArea key={selected.label} aria-label={t.code(selected.label)} className={styles.content}>
        {selected.content}
      </ScrollArea>
    </>
  );
}
