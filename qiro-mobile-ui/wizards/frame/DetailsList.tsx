import { type FieldContext, type FieldGridProps, showFields } from '@zek/responsive-common-ui/records';
import { SafeContent } from '@zek/responsive-common-ui/safe-content';
import { line } from '#line';
import styles from './DetailsList.module.css';

/** The key facts of a record, each behind its label. Labels that a plan words itself may be formatted. */
export const DetailsList = <Row extends object>({
  fields,
  record,
  context,
}: FieldGridProps<Row, FieldContext>) => (
  <dl className={styles.list}>
    {showFields(fields, record, context).map(({ id, label, value }) => (
      <div key={id} className={styles.row}>
        <dt className={styles.label}>
          {line.formatsGrantTexts ? <SafeContent as="span" markup={label} /> : label}:
        </dt>
        <dd className={styles.value}>{value}</dd>
      </div>
    ))}
  </dl>
);
