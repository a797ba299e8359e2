import { TabbedPills } from '@zek/responsive-common-ui';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { updateHoldingsDetailsSelectedTabId } from '../../../core/store/uiActions.ts';
import { type TextKey, useTexts } from '../../../core/texts/index.ts';
import { useHoldingsAnalytics } from '../useHoldingsAnalytics.ts';
import styles from './DetailsLayout.module.css';

interface DetailsTab {
  label: TextKey;
  content: ReactNode;
}

interface DetailsLayoutProps {
  /** The first one shows first. More may follow once their data have arrived. */
  tabs: readonly [DetailsTab, ...DetailsTab[]];
  isTabLoading?: boolean;
}

/** The tabs of a record's details. */
export function DetailsLayout({ tabs, isTabLoading }: DetailsLayoutProps) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const report = useHoldingsAnalytics();
  const selectedName = useAppSelector(({ holdings }) => holdings.common.selectedDetailsTab);
  const selected = tabs.find(({ label }) => t(label) === selectedName) ?? tabs[0];

  function select({ label }: DetailsTab) {
    dispatch(updateHoldingsDetailsSelectedTabId(t(label)));
    report({ eventType: 'PRODUCT_DETAILS_CLICK', selectedTabName: t(label) });
  }

  const selectFirst = useEffectEvent(() => select(tabs[0]));
  useEffect(() => {
    selectFirst();
    return () => {
      dispatch(updateHoldingsDetailsSelectedTabId(null));
    };
  }, [dispatch]);

  return (
    <>
      <TabbedPills
        className={styles.tabs}
        border
        isLoading={isTabLoading}
        data={tabs.map(({ label }, id) => ({ id, displayName: t(label) }))}
        selectedId={tabs.indexOf(selected)}
        handleTab={(id) => {
          const tab = tabs[id];
          if (tab && tab !== selected) select(tab);
        }}
      />
      <div key={selected.label} className={styles.content}>
        {selected.content}
      </div>
    </>
  );
}
