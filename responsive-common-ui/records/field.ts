import type { ReactNode } from 'react';

/** What fields are shown with, beside their record: the texts of the app, and whatever else its fields ask for. */
export interface FieldContext {
  t: { code(value: string | number | null | undefined): string };
}

/** Draws a value; the ready-made ones are in draws.tsx. */
export type Draw<Row extends object = object, Context extends FieldContext = FieldContext> = (
  value: unknown,
  context: Context,
  record: Row,
) => ReactNode;

/**
 * One field of a record. Every screen shows its records by a table of fields, which `FieldGrid` and `FieldLines`
 * lay out. An app names its own context once, in a type of its own: `Field<Row, AppContext>`.
 */
export interface Field<Row extends object, Context extends FieldContext = FieldContext> {
  /** Also the record's member that is shown, unless `value` says otherwise. */
  id: string;
  label: LabelOf<Context>;
  /** Stands behind the label, such as the currency of an amount. */
  unit?: (context: Context) => string;
  value?: (record: Row, context: Context) => unknown;
  draw?: Draw<Row, Context>;
  isHidden?: (record: Row) => boolean;
  /** Takes both columns of a grid. */
  isWide?: boolean;
}

/** A key that has a text, as the context's texts know them. */
type LabelOf<Context> = Context extends { t: (key: infer Key extends string, ...values: never) => string }
  ? Key
  : string;

/** A field as its layout shows it. */
export interface ShownField {
  id: string;
  label: string;
  value: ReactNode;
  isWide: boolean;
}

/** The fields that a record shows, in the order of their table. */
export function showFields<Row extends object, Context extends FieldContext>(
  fields: readonly Field<Row, Context>[],
  record: Row,
  context: Context,
): ShownField[] {
  return fields
    .filter(({ isHidden }) => !isHidden?.(record))
    .map(({ id, label, unit, value, draw = asText, isWide = false }) => ({
      id,
      label: context.t.code(label) + (unit?.(context) ?? ''),
      value: draw(value ? value(record, context) : Reflect.get(record, id), context, record),
      isWide,
    }));
}

/** What can be written of a value that comes from a service. */
export const asText = (value: unknown): string | number | null =>
  typeof value === 'string' || typeof value === 'number' ? value : null;
