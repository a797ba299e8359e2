import type { SkeletonBar } from '@zek/responsive-common-ui/records';
import type { ComponentType } from 'react';
import type { activityFilters } from '#core/activity/activityFilters.ts';
import type { ActivityStatus } from '#core/activity/activityStatus.ts';
import type { ActivityType } from '#core/activity/activityTypes.ts';
import type { Field } from '#core/records/field.ts';
import type { TextKey } from '#core/texts/index.ts';

/** What tells one activity list from the others; `ActivityListScreen` does the rest. */
export interface ActivityList<Row extends object> {
  type: ActivityType;
  resource: keyof typeof activityFilters;
  /** The names under which the kit knows the list and the panel of details. */
  listId: string;
  detailsId: string;
  detailsTitle: TextKey;
  row: ActivityRowLayout<Row>;
  /** Names the records in the message of an empty list, behind the name of the tab: "Open Orders". */
  recordsName: TextKey;
  /** Names them under tabs that are not named there: "Cancelled Disbursements". */
  recordsNames?: Partial<Record<ActivityStatus, TextKey>>;
  showsNotifications?: boolean;
  /** Finds a record again after the list was loaded anew. Elections have no reference. */
  referenceOf?: (record: Row) => string | number;
  /** Analytics hear of the choice before the details are asked for, not afterwards. */
  reportsClickFirst?: boolean;
  /** The details of one record. */
  Details: ComponentType<ActivityDetailsProps<Row>>;
}

/** How a record shows as a row: lines on the left, of which the first stands out, and one value on the right. */
export interface ActivityRowLayout<Row extends object> {
  /** In px. */
  height: number;
  fields: readonly Field<Row>[];
  end?: Field<Row>;
  testId: string;
  arrowTestId: string;
  preloaderTestId: string;
  /** Stand in for the lines on the left while the list loads. */
  bars: readonly SkeletonBar[];
}

export interface ActivityDetailsProps<Row extends object> {
  record: Row;
  /** The tab under which the record stands by now. Fields and buttons follow it. */
  status: ActivityStatus;
  /** Chooses the record again, which asks for its details again. */
  handleRefresh: () => void;
  /** Closes the details, and shows the list of what was cancelled. */
  handleCancelled: () => void;
}
