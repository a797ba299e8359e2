import type { ActivityStatus } from '../../../core/activity/activityStatus.ts';
import type { Field } from '../../records/field.ts';

/** The fields that show under a status tab. */
export const fieldsUnder = <Row extends object>(status: ActivityStatus, fields: readonly Field<Row>[]) =>
  fields.filter(({ statuses }) => !statuses || statuses.includes(status));
