import { code, date, number } from '@zek/responsive-common-ui/records';
import type { Field } from '#core/records/field.ts';

/** The fields of an order that followed from an election. */
export const transactionFields: readonly Field[] = [
  { id: 'referenceNumber', label: 'activity.espp.elections.view.transactions.reference.number' },
  { id: 'planType', label: 'activity.espp.elections.view.transactions.benefit.plan' },
  { id: 'settlementType', label: 'activity.espp.elections.view.transactions.settlement.type' },
  { id: 'entryDate', label: 'activity.espp.elections.view.transactions.entry.date', draw: date() },
  { id: 'quantity', label: 'activity.espp.elections.view.transactions.quantity' },
  {
    id: 'transactionType',
    label: 'activity.espp.elections.view.transactions.transaction.type',
    value: ({ transactionType }, { t }) => transactionType || t('common.n_a'),
  },
  {
    id: 'executionPrice',
    label: 'activity.espp.elections.view.transactions.execution.price',
    draw: number(2),
  },
  {
    id: 'taxPaymentMethod',
    label: 'activity.espp.elections.view.transactions.settlement.payment.method',
    draw: code,
  },
  { id: 'proceedsMethod', label: 'activity.espp.elections.view.transactions.proceeds.method', draw: code },
  {
    id: 'totalSharesDelivered',
    label: 'activity.espp.elections.view.transactions.total.shares.delivered',
  },
];
