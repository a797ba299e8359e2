/*
 * Turns a record into a definition list: showFields drops the hidden fields and prepares label and
 * value, and the markup here only places them.
 */
import styles from './FieldGrid.module.css';
import { type Field, showFields } from './field.ts';
import { useFieldContext } from './useFieldContext.ts';

interface FieldGridProps<Row extends object> {
  fields: readonly Field<Row>[];
  record: Row;
}

/** The fields of one record in two columns, each value under its label. */
export function FieldGrid<Row extends object>({ fields, record }: FieldGridProps<Row>) {
  // A field that is not wide gets no data-wide at all, since React would write false out as
  // "false" and a selector for the attribute would still match.
  return (
    <dl className={styles.grid}>
      {showFields(fields, record, useFieldContext()).map(({ id, label, value, isWide }) => (
        <div key={id} className={styles.cell} data-wide={isWide || undefined}>
          <dt className={styles.label}>{label}</dt>
          <dd className={styles.value}>{value}</dd>
        </div>
      ))}
    </dl>
  );
}
