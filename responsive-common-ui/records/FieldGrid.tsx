/*
 * Lays out one record as a description list: showFields picks and draws the fields, and this
 * component gives them their cells.
 */
import styles from './FieldGrid.module.css';
import { type Field, type FieldContext, showFields } from './field.ts';

export interface FieldGridProps<Row extends object, Context extends FieldContext> {
  fields: readonly Field<Row, Context>[];
  record: Row;
  context: Context;
}

/** The fields of one record in two columns, each value under its label. */
export function FieldGrid<Row extends object, Context extends FieldContext>({
  fields,
  record,
  context,
}: FieldGridProps<Row, Context>) {
  // A field that is not wide gets undefined, since React would write `false` out as
  // data-wide="false", which a selector for the bare attribute matches too.
  return (
    <dl className={styles.grid}>
      {showFields(fields, record, context).map(({ id, label, value, isWide }) => (
        <div key={id} className={styles.cell} data-wide={isWide || undefined}>
          <dt className={styles.label}>{label}</dt>
          <dd className={styles.value}>{value}</dd>
        </div>
      ))}
    </dl>
  );
}
