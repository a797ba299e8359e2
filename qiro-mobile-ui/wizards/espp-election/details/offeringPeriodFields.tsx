import { date } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { type ElectionField, Period } from '../../frame/ElectionDetailsGrid.tsx';

const period = (id: string, label: string, start: string, end: string): ElectionField<Row> => ({
  id,
  label,
  draw: (_value, _context, record) => (
    <Period start={Reflect.get(record, start)} end={Reflect.get(record, end)} />
  ),
});

const day = (id: string, label: string): ElectionField<Row> => ({ id, label, draw: date() });

const eligibilityDate = day(
  'eligibilityDate',
  'wizard.espp.header.tooltip.details.field.label.eligibility.date',
);
const offeringPeriod = period('offeringPeriod', 'notification.offeringperiod', 'startDate', 'endDate');
const contributionChanges = day(
  'contributionChangesEndDate',
  'wizard.espp.header.tooltip.details.field.label.contribution.changes',
);
const purchaseDate = day('purchaseDate', 'wizard.espp.header.tooltip.details.field.label.purchase.date');

/** The days of an offering period; those of its distribution only where the participant elects one. */
export const offeringPeriodFields = (isOnlineDistribution: boolean): readonly ElectionField<Row>[] => [
  eligibilityDate,
  offeringPeriod,
  contributionChanges,
  ...(isOnlineDistribution
    ? [
        day(
          'distributionChangesEndDate',
          'wizard.espp.header.tooltip.details.field.label.distribution.changes',
        ),
      ]
    : []),
  purchaseDate,
];

/** The dates of a period in a plan that models contributions, with the time in which the participant enrolls. */
export const modelledPeriodFields: readonly ElectionField<Row>[] = [
  eligibilityDate,
  period(
    'enrollmentPeriod',
    'wizard.espp.header.tooltip.details.field.label.enrollment.period',
    'enrollmentStartDate',
    'enrollmentEndDate',
  ),
  offeringPeriod,
  contributionChanges,
  purchaseDate,
];
