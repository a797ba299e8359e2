import type * as kit from '@zek/responsive-common-ui/records';
import type { ActivityStatus } from '#core/activity/activityStatus.ts';
import type { t } from '#core/texts/index.ts';

/** What the fields of this app are shown with, beside their record. */
export interface FieldContext {
  t: typeof t;
  stockPrice: number | undefined;
  /** The currency that the share price stands in. */
  stockCurrency: string;
  /** The currency that the participant prefers, and how much of it one US dollar is. */
  preferredCurrency: string;
  rate: number;
  hasFractionalShares: boolean;
}

export type Field<Row extends object = Readonly<Record<string, unknown>>> = kit.Field<Row, FieldContext>;
/** A field of an activity record. */
export interface ActivityField<Row extends object = Readonly<Record<string, unknown>>> extends Field<Row> {
  /** The status tabs in which the field shows; all of them where none is named. */
  statuses?: readonly ActivityStatus[];
}

export type Draw<Row extends object = object> = kit.Draw<Row, FieldContext>;
