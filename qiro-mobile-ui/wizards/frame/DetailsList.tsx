import { type FieldContext, type FieldGridProps, showFields } from '@zek/responsive-common-ui/records';
import { SafeContent } from '@zek/responsive-common-ui/safe-content';
import styles from './DetailsList.module.css';

export interface DetailsListProps<Row extends object> extends FieldGridProps<Row, FieldContext> {
  /** Plans may format the labels that they word themselves. */
  hasFormattedLabels?: boolean;
}

/** The key facts of a record, each behind its label. */
export const DetailsList = <Row extends object>({
  fields,
  record,
  context,
  hasFormattedLabels = false,
}: DetailsListProps<Row>) => (
  <dl className={styles.list}>
    {showFields(fields, record, context).map(({ id, label, value }) => (
      <div key={id} className={styles.row}>
        <dt className={styles.label}>
          {hasFormattedLabels ? <SafeContent as="span" markup={label} /> : label}
          {label && ':'}
        </dt>
        <dd className={styles.value}>{value}</dd>
      </div>
    ))}
  </dl>
);
