/*
 * Describes how a tax election is drawn in the list and in its details, and picks out the orders
 * that paid its taxes. The fields are data: draw formats a value, and statuses limits a field to
 * certain tabs. An election that is not completed shows six fields and a completed one ten.
 */
import { code, date } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import type { TaxPaymentElection } from '#core/activity/activityResources.ts';
import { ELECTION_STATUS_GROUPS } from '#core/activity/activityStatus.ts';
import { TAX_PLAN_TYPE, TAX_TRANSACTION_TYPE } from '#core/activity/recordTypes.ts';
import type { ActivityField, Field } from '#core/records/field.ts';

/** The lines of an election in its list. */
export const taxElectionRowFields: readonly Field<TaxPaymentElection>[] = [
  { id: 'vestDate', label: 'activity.tax.payment.elections.summary.vest.date', draw: date() },
  { id: 'awardDate', label: 'activity.tax.payment.elections.summary.award.date', draw: date() },
  { id: 'eventType', label: 'activity.tax.payment.elections.summary.event.type', draw: code },
];

/**
 * Kept apart from the lines because the list draws it at the end of the row. An election without a
 * method reads "N/A" there.
 */
export const taxPaymentMethod: Field<TaxPaymentElection> = {
  id: 'taxPaymentMethod',
  label: 'activity.tax.payment.elections.summary.tax.payment.method',
  draw: code,
};

/**
 * Takes the first status of the completed group, so the group's order matters here. The method of
 * action is tied to this one status and not to the group as a whole.
 */
const [COMPLETE] = ELECTION_STATUS_GROUPS.COMPLETED;

/** The fields of an election's details. */
export const taxElectionFields: readonly ActivityField[] = [
  { id: 'eventType', label: 'activity.tax.payment.elections.view.details.event.type', draw: code },
  { id: 'vestDate', label: 'activity.tax.payment.elections.view.details.vest.date', draw: date() },
  { id: 'actionDate', label: 'activity.tax.payment.elections.view.details.date.of.action', draw: date() },
  {
    id: 'electionMade',
    label: 'activity.tax.payment.elections.view.details.action',
    draw: code,
    statuses: ['COMPLETED'],
  },
  {
    id: 'actionMethod',
    label: 'activity.tax.payment.elections.view.details.method.of.action',
    // The field stays in place for other statuses but gives false, which reads "N/A". An election
    // with status Open and an action method of 3327 thus shows "N/A", while with status Complete
    // the method itself is drawn.
    value: ({ electionStatus, actionMethod }) => electionStatus === COMPLETE && actionMethod,
    draw: code,
  },
  { id: 'awardDate', label: 'activity.tax.payment.elections.view.details.award.date', draw: date() },
  {
    id: 'awardNumber',
    label: 'activity.tax.payment.elections.view.details.awards.units.number',
    statuses: ['COMPLETED'],
  },
  {
    id: 'taxPaymentMethod',
    label: 'activity.tax.payment.elections.view.details.tax.payment.method',
    draw: code,
  },
  {
    id: 'shareDeliveryCode',
    label: 'activity.tax.payment.elections.view.details.share.delivery.method',
    draw: code,
    statuses: ['COMPLETED'],
  },
  {
    id: 'cashDeliveryCode',
    label: 'activity.tax.payment.elections.view.details.cash.proceeds.method',
    draw: code,
    statuses: ['COMPLETED'],
  },
];

/**
 * The two types that count as paying taxes. A type decides by itself when there is one: an RCA
 * order typed SALE is left out, and an RSA order typed TAX is kept. The plan matters only for
 * orders without a type, where RCA is kept and RSA is not.
 */
const { TAX, SELL_REMAINING } = TAX_TRANSACTION_TYPE;

/** Whether an order of an award paid its taxes. Orders of restricted cash have no type: nothing is sold for them. */
export const isTaxTransaction = ({ planType, transactionType }: Row): boolean =>
  transactionType
    ? transactionType === TAX || transactionType === SELL_REMAINING
    : planType === TAX_PLAN_TYPE.RCA;
