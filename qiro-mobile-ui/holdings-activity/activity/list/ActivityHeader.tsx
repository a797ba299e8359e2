import { TabbedPills, type TabItem } from '@zek/responsive-common-ui';
import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import type { ActivityStatus } from '../../../core/activity/activityStatus.ts';
import { buildComponentClickProps } from '../../../core/app/analytics.ts';
import { Picture } from '../../../core/pictures/Picture.ts';
import { useTexts } from '../../../core/texts/index.ts';
import styles from './ActivityHeader.module.css';
import { ActivitySelector } from './ActivitySelector.tsx';

interface ActivityHeaderProps {
  tabs: readonly TabItem<ActivityStatus>[];
  status: ActivityStatus;
  handleTab: (status: ActivityStatus) => void;
  isFilterApplied: boolean;
  handleFilterClick: () => void;
}

/** The top of an activity list: which list it is, its filter and its status tabs. */
export function ActivityHeader({
  tabs,
  status,
  handleTab,
  isFilterApplied,
  handleFilterClick,
}: ActivityHeaderProps) {
  const t = useTexts();
  // A tap is recorded for the very element that it hits.
  const clickProps = buildComponentClickProps({ t, componentName: BANNER_CONSTANTS.APP_NAMES.ACTIVITY });
  return (
    <div className={styles.header}>
      <div className={styles.row}>
        <ActivitySelector />
        <button
          type="button"
          {...clickProps}
          className={styles.filter}
          data-testid="activityheader-filter-wrapper"
          onClick={handleFilterClick}
        >
          {isFilterApplied && (
            <span className={styles.indicator} data-testid="activityheader-filter-indicator" />
          )}
          <img {...clickProps} src={Picture.Filter} alt="filter icon" />
          <span {...clickProps}>{t('common.activity.header.filter.label')}</span>
        </button>
      </div>
      <TabbedPills className={styles.tabs} data={tabs} selectedId={status} handleTab={handleTab} />
    </div>
  );
}
