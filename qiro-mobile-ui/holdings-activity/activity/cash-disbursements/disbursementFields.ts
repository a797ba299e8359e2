import { code, date, number } from '@zek/responsive-common-ui/records';
import type { CashDisbursement } from '#core/activity/activityResources.ts';
import type { Field } from '#core/records/field.ts';

/** The lines of a cash disbursement in its list. */
export const disbursementRowFields: readonly Field<CashDisbursement>[] = [
  { id: 'entryDate', label: 'activity.cash.disbursements.summary.entry.date', draw: date() },
  { id: 'processDate', label: 'activity.cash.disbursements.summary.processing.date', draw: date() },
  {
    id: 'requestedCash',
    label: 'activity.cash.disbursements.summary.cash.requested',
    draw: number(2, '0.00'),
  },
];

/** The fields of its details, the same under every tab. */
export const disbursementFields: readonly Field<CashDisbursement>[] = [
  { id: 'referenceNumber', label: 'activity.cash.disbursements.view.details.reference.number' },
  { id: 'entryDate', label: 'activity.cash.disbursements.view.details.entry.date', draw: date() },
  { id: 'processDate', label: 'activity.cash.disbursements.view.details.processing.date', draw: date() },
  { id: 'status', label: 'activity.cash.disbursements.view.details.status', draw: code },
  { id: 'enteredUser', label: 'activity.cash.disbursements.view.details.entered.through' },
  {
    id: 'requestedCash',
    label: 'activity.cash.disbursements.view.details.cash.requested',
    draw: number(2),
  },
  { id: 'proceedsMethod', label: 'activity.cash.disbursements.view.details.proceeds.method', draw: code },
];
