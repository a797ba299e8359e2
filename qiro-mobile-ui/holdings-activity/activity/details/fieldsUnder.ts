import type { ActivityStatus } from '#core/activity/activityStatus.ts';
import type { ActivityField } from '#core/records/field.ts';

/** The fields that show under a status tab. */
export const fieldsUnder = <Row extends object>(
  status: ActivityStatus,
  fields: readonly ActivityField<Row>[],
) => fields.filter(({ statuses }) => !statuses || statuses.includes(status));
