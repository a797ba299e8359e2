import { RDate } from '@zek/responsive-common-ui';
import { type Field, type FieldContext, FieldGrid } from '@zek/responsive-common-ui/records';
import type { ServerTexts } from '@zek/responsive-common-ui/text';
import styles from './ElectionDetailsGrid.module.css';
import { planTexts } from './planTexts.ts';
import { WizardSpacer } from './WizardSpacer.tsx';

/** One labelled value of an election. Its label may be worded by the plan. */
export type ElectionField<Row extends object> = Field<Row, FieldContext>;

export interface ElectionDetailsGridProps<Row extends object> {
  fields: readonly ElectionField<Row>[];
  record: Row;
  title?: string;
  subtitle?: string;
  /** A line above. */
  spacer?: boolean;
  /** The plan's own wording, which comes before that of the app. */
  properties?: ServerTexts;
}

/** What an election says, in two columns. */
export const ElectionDetailsGrid = <Row extends object>({
  fields,
  record,
  title,
  subtitle,
  spacer = true,
  properties = {},
}: ElectionDetailsGridProps<Row>) => (
  <section>
    {spacer && <WizardSpacer />}
    {title && <h2 className={styles.title}>{title}</h2>}
    {subtitle && <p className={styles.subtitle}>{subtitle}</p>}
    <FieldGrid fields={fields} record={record} context={{ t: planTexts(properties) }} />
  </section>
);

/** Two days with what lies between them. */
export const Period = ({ start, end }: { start: unknown; end: unknown }) => (
  <span className={styles.period}>
    <RDate value={start} />
    {'\u00a0-\u00a0'}
    <RDate value={end} />
  </span>
);
