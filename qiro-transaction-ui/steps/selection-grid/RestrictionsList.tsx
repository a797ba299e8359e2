/*
 * Lists the restrictions of a lot, each as a set of labels and values. `FIELDS` fixes which
 * properties are read and in what sequence; each entry turns the raw, unchecked value into text
 * through `date` or `text`. What is missing or cannot be read shows as not applicable, so each
 * restriction has the same rows.
 */
import { readCode } from '@zek/responsive-common-ui/resources';
import { readLotDate, writeLotDate } from '#core/offer/lots.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import styles from './RestrictionsList.module.css';

export type Restriction = Readonly<Record<string, unknown>>;

/**
 * A function, so that the text is looked up when it is drawn and not once when the module loads.
 */
const notApplicable = () => t('common.status.notApplicable');

function date(value: unknown): string {
  const day = readLotDate(value);
  return day ? writeLotDate(day) : notApplicable();
}

const text = (value: unknown) => t.code(readCode(value) || notApplicable());

const FIELDS: readonly { label: TextKey; value: (restriction: Restriction) => string }[] = [
  {
    label: 'grid.modal.restrictions.field.restriction.entry.date',
    value: ({ creationDate }) => date(creationDate),
  },
  {
    label: 'grid.modal.restrictions.field.restriction.type',
    // A type read as 2795 becomes `sofcode.glp_2795`. Without a type no prefix is added, so the
    // value stays empty and falls back to not applicable.
    value: ({ restrictionType }) => text(restrictionType && `sofcode.glp_${readCode(restrictionType)}`),
  },
  {
    label: 'grid.modal.restrictions.field.restriction.start.date',
    value: ({ startDate }) => date(startDate),
  },
  { label: 'grid.modal.restrictions.field.restriction.end.date', value: ({ endDate }) => date(endDate) },
  {
    label: 'grid.modal.restrictions.field.reason.for.restriction',
    value: ({ restrictionReason }) => text(restrictionReason),
  },
  {
    label: 'grid.modal.restrictions.field.description',
    value: ({ restrictionReasonDesc }) => text(restrictionReasonDesc),
  },
];

/** Why a lot is restricted, from when until when. */
export const RestrictionsList = ({ restrictions }: { restrictions: readonly Restriction[] }) =>
  restrictions.map((restriction, index) => (
    <dl key={index} className={styles.restriction}>
      {FIELDS.map(({ label, value }) => (
        <div key={label}>
          <dt>{t(label)}</dt>
          <dd>{value(restriction)}</dd>
        </div>
      ))}
    </dl>
  ));
