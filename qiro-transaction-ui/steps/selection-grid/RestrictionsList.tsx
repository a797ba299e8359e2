import { readLotDate } from '#core/selection/lots.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import styles from './RestrictionsList.module.css';

export type Restriction = Readonly<Record<string, unknown>>;

const notApplicable = () => t('common.status.notApplicable');

/** A date with two digits for month and day. */
function date(value: unknown): string {
  const [year, month, day] = readLotDate(value) ?? [];
  if (year === undefined) return notApplicable();
  return [String(month).padStart(2, '0'), String(day).padStart(2, '0'), year].join('/');
}

const text = (value: unknown) => t.code(value ? String(value) : notApplicable());

const FIELDS: readonly { label: TextKey; value: (restriction: Restriction) => string }[] = [
  {
    label: 'grid.modal.restrictions.field.restriction.entry.date',
    value: ({ creationDate }) => date(creationDate),
  },
  {
    label: 'grid.modal.restrictions.field.restriction.type',
    value: ({ restrictionType }) => text(restrictionType && `sofcode.glp_${restrictionType}`),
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
