import { BANNER_CONSTANTS } from '@zek/responsive-common-ui/banner';
import { ACTIVITY_TYPE_PAGES, type ActivityType } from '#core/activity/activityTypes.ts';
import { reportClick } from '#core/analytics/analytics.ts';
import { type TextKey, t } from '#core/texts/index.ts';

const { ACTIVITY } = BANNER_CONSTANTS.APP_NAMES;

const titleOf = (type: ActivityType) => t(ACTIVITY_TYPE_PAGES[type].title).toLowerCase();

/** Reports that the participant has gone to another list. */
export const reportTypeSelected = (type: ActivityType) =>
  reportClick(ACTIVITY, t('common.analytics.activity.type.selected', { activityType: titleOf(type) }));

/** Reports the choice of a record under a status tab. */
export const reportRecordClick = (type: ActivityType, tab: TextKey) =>
  reportClick(ACTIVITY, t('common.analytics.activity.click.on.tab', { tabName: t.code(tab) }), {
    activityType: titleOf(type),
  });

/** Reports a tap on a button of a record's details. */
export const reportButtonClick = (type: ActivityType, label: TextKey) =>
  reportClick(ACTIVITY, t('common.analytics.button.click', { name: t.code(label) }), {
    activityType: titleOf(type),
  });
