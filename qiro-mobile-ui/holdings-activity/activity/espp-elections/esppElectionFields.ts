/*
 * Describes, as data, which values of an election its list row and its details show, and how each
 * is drawn. A field without `value` shows the record's property named by its `id`; the others
 * compute theirs, partly through `electionTexts`. The order of the arrays is the order on screen.
 */
import { code, date } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import type { EsppElection } from '#core/activity/activityResources.ts';
import { ESPP_EVENT_TYPE } from '#core/activity/recordTypes.ts';
import type { Field } from '#core/records/field.ts';
import { contributionText, formCode } from './electionTexts.ts';

/** The lines of an election in its list. */
export const esppElectionRowFields: readonly Field<EsppElection>[] = [
  { id: 'purchaseDate', label: 'activity.espp.elections.summary.purchase.date', draw: date() },
  { id: 'environmentCode', label: 'activity.espp.elections.summary.method.of.election', draw: code },
  { id: 'electionMade', label: 'activity.espp.elections.summary.election.made', draw: code },
];

/**
 * Separate from the row fields because the list takes it as the `end` of a row.
 */
export const esppElectionDate: Field<EsppElection> = {
  id: 'electionDate',
  label: 'activity.espp.elections.summary.date.of.election',
  draw: date(),
};

/** An election that only says what is contributed has no distribution to show. */
const isContribution = ({ eventType }: Row) => eventType === ESPP_EVENT_TYPE.CONTRIBUTIONS;

/** The fields of an election's details. */
export const esppElectionFields: readonly Field[] = [
  { id: 'eventType', label: 'activity.espp.elections.view.details.event.type', draw: code },
  { id: 'purchaseDate', label: 'activity.espp.elections.view.details.purchase.date', draw: date() },
  { id: 'electionDate', label: 'activity.espp.elections.view.details.election.date', draw: date() },
  {
    id: 'environmentCode',
    label: 'activity.espp.elections.view.details.method.of.election',
    draw: code,
  },
  { id: 'electionMade', label: 'activity.espp.elections.view.details.election.made', draw: code },
  {
    id: 'contributionElection',
    label: 'activity.espp.elections.view.details.contribution.election',
    // Yields readable text already: "10 notification.percentperpaycheck" becomes "10% per
    // paycheck" before it is drawn. A missing contribution becomes empty text, which shows as
    // "N/A".
    value: ({ contributionElection }) => contributionText(contributionElection),
    draw: code,
  },
  {
    id: 'distributionMethod',
    label: 'activity.espp.elections.view.details.share.distribution',
    draw: code,
    isHidden: isContribution,
  },
  {
    id: 'cashDistributionMethod',
    label: 'activity.espp.elections.view.details.cash.distribution',
    draw: code,
    isHidden: isContribution,
  },
  {
    id: 'carryForward',
    label: 'activity.espp.elections.view.details.carry.forward',
    // The record holds this flag as `enrollCarryForward`, not under the field's id. A missing flag
    // counts as no, so this field never reads "N/A".
    value: ({ enrollCarryForward }, { t }) =>
      enrollCarryForward
        ? t('activity.espp.elections.view.details.carry.forward.yes')
        : t('activity.espp.elections.view.details.carry.forward.no'),
  },
  {
    id: 'distributionFormType',
    label: 'activity.espp.elections.view.details.form.used',
    value: formCode,
    draw: code,
    isHidden: isContribution,
  },
];
