import type { ReactNode } from 'react';
import type { ActivityStatus } from '../../core/activity/activityStatus.ts';
import type { TextKey, Translate } from '../../core/texts/index.ts';

/** What fields are shown with, beside their record. */
export interface FieldContext {
  t: Translate;
  stockPrice: number;
  /** The currency that the share price stands in. */
  stockCurrency: string;
  /** The currency that the participant prefers, and how much of it one US dollar is. */
  preferredCurrency: string;
  rate: number;
  hasFractionalShares: boolean;
}

/** Draws a value; the ready-made ones are in draws.tsx and numbers.tsx. */
export type Draw<Row extends object = object> = (
  value: unknown,
  context: FieldContext,
  record: Row,
) => ReactNode;

/**
 * One field of a record. Every screen shows its records by a table of fields, which the layouts of this
 * folder lay out: as a grid, or as the lines of a list's row.
 */
export interface Field<Row extends object = Readonly<Record<string, unknown>>> {
  /** Also the record's member that is shown, unless `value` says otherwise. */
  id: string;
  label: TextKey;
  value?: (record: Row, context: FieldContext) => unknown;
  draw?: Draw<Row>;
  /** The currency named behind the label: the share price's, or the preferred one with the amount converted. */
  currency?: 'stock' | 'preferred';
  /** Names the share price too, in the same currency. */
  hasPrice?: boolean;
  isHidden?: (record: Row) => boolean;
  /** Takes both columns of a grid. */
  isWide?: boolean;
  /** The status tabs in which the field shows; all of them where none is named. */
  statuses?: readonly ActivityStatus[];
}

/** A field as its layout shows it. */
interface ShownField {
  id: string;
  label: string;
  value: ReactNode;
  isWide: boolean;
}

/** How a label names the share price, which differs from layout to layout. */
export type PriceText = (price: string, currency: string) => string;

/** The fields that a record shows, in the order of their table. */
export function showFields<Row extends object>(
  fields: readonly Field<Row>[],
  record: Row,
  context: FieldContext,
  priceText: PriceText = (price, currency) => ` @${price}(${currency})`,
): ShownField[] {
  return fields
    .filter(({ isHidden }) => !isHidden?.(record))
    .map((field) => ({
      id: field.id,
      label: context.t.code(field.label) + currencySuffix(field, context, priceText),
      value: drawValue(field, record, context),
      isWide: field.isWide ?? false,
    }));
}

function currencySuffix<Row extends object>(
  { currency, hasPrice }: Field<Row>,
  context: FieldContext,
  priceText: PriceText,
): string {
  if (!currency) return '';
  const isPreferred = currency === 'preferred';
  const code = isPreferred ? context.preferredCurrency : context.stockCurrency;
  const price = context.stockPrice * (isPreferred ? context.rate : 1);
  return hasPrice ? priceText(price.toFixed(2), code) : ` (${code})`;
}

function drawValue<Row extends object>(field: Field<Row>, record: Row, context: FieldContext): ReactNode {
  const value = field.value ? field.value(record, context) : Reflect.get(record, field.id);
  const shown = field.currency === 'preferred' && typeof value === 'number' ? value * context.rate : value;
  return field.draw ? field.draw(shown, context, record) : asText(shown);
}

/** What can be written of a value that comes from a service. */
export const asText = (value: unknown): string | number | null =>
  typeof value === 'string' || typeof value === 'number' ? value : null;
