import { RDefault } from '../components/renderers/RDefault.tsx';
import type { FieldGridProps } from './FieldGrid.tsx';
import styles from './FieldLines.module.css';
import { type FieldContext, showFields } from './field.ts';

export interface FieldLinesProps<Row extends object, Context extends FieldContext>
  extends FieldGridProps<Row, Context> {
  /** Comes before the id of a field in the test id of its line. */
  testIdPrefix?: string;
}

/** The fields of one record in the row of a list: a line each, the value behind its label. */
export function FieldLines<Row extends object, Context extends FieldContext>({
  fields,
  record,
  context,
  testIdPrefix,
}: FieldLinesProps<Row, Context>) {
  return showFields(fields, record, context).map(({ id, label, value }) => (
    <div key={id} className={styles.line} data-testid={testIdPrefix && testIdPrefix + id}>
      <span className={styles.label}>{withColon(label)}</span>
      <div className={styles.value}>
        {typeof value === 'string' || typeof value === 'number' ? <RDefault value={value} /> : value}
      </div>
    </div>
  ));
}

/** Some texts bring their colon along. */
const withColon = (label: string) => `${label.replace(/:$/, '')}:\u00a0`;
