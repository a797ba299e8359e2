import { RDefault } from '@zek/responsive-common-ui';
import styles from './FieldLines.module.css';
import { type Field, type PriceText, showFields } from './field.ts';
import { useFieldContext } from './useFieldContext.ts';

interface FieldLinesProps<Row extends object> {
  fields: readonly Field<Row>[];
  record: Row;
  priceText?: PriceText;
  /** Comes before the id of a field in the test id of its line. */
  testIdPrefix?: string;
}

/** The fields of one record in the row of a list: a line each, the value behind its label. */
export function FieldLines<Row extends object>({
  fields,
  record,
  priceText = (price, currency) => ` @${price} (${currency})`,
  testIdPrefix,
}: FieldLinesProps<Row>) {
  return showFields(fields, record, useFieldContext(), priceText).map(({ id, label, value }) => (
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
