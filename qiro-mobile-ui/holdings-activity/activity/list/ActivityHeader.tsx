/*
 * Draws the head of an activity list from its props and keeps no state of its own. The type
 * decides both what the selector shows and which status tabs there are; the tabs' text keys are
 * translated here, before the pills get them. A chosen tab and a tap on the filter go back to the
 * caller, which passes in the status that is marked as selected.
 */
import { TabbedPills } from '@zek/responsive-common-ui';
import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import type { ActivityStatus } from '#core/activity/activityStatus.ts';
import { ACTIVITY_STATUS_TABS, type ActivityType } from '#core/activity/activityTypes.ts';
import { FilterButton } from '#core/filters/FilterButton.tsx';
import { t } from '#core/texts/index.ts';
import { UnseenTitle } from '#core/titles/ScreenTitle.tsx';
import styles from './ActivityHeader.module.css';
import { ActivitySelector } from './ActivitySelector.tsx';

interface ActivityHeaderProps {
  type: ActivityType;
  status: ActivityStatus;
  /**
   * Gets the id of the tab, not its translated name.
   */
  handleTab: (status: ActivityStatus) => void;
  /**
   * The list screen passes the same flag to its message for an empty list, so the two agree.
   */
  isFilterApplied: boolean;
  handleFilterClick: () => void;
}

/** The top of an activity list: which list it is, its filter and its status tabs. */
export function ActivityHeader({
  type,
  status,
  handleTab,
  isFilterApplied,
  handleFilterClick,
}: ActivityHeaderProps) {
  return (
    <div className={styles.header}>
      <UnseenTitle>{t('common.type.activity')}</UnseenTitle>
      <div className={styles.row}>
        <ActivitySelector type={type} />
        <FilterButton
          className={styles.filter}
          data-testid="activityheader-filter-wrapper"
          indicatorTestId="activityheader-filter-indicator"
          appName={BANNER_CONSTANTS.APP_NAMES.ACTIVITY}
          clickName="common.analytics.activity.filter"
          isFilterApplied={isFilterApplied}
          onClick={handleFilterClick}
        />
      </div>
      <TabbedPills<ActivityStatus>
        className={styles.tabs}
        data={ACTIVITY_STATUS_TABS[type].map(({ id, displayName }) => ({ id, displayName: t(displayName) }))}
        selectedId={status}
        handleTab={handleTab}
      />
    </div>
  );
}
