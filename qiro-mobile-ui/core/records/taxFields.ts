/*
 * Describes the fields of a vesting's taxes in a fixed order, with amounts drawn to two decimals.
 * Taxes that depend on the place are built by `localTax`, which hides them at zero, while the
 * federal ones stay visible even then.
 */
import { number } from '@zek/responsive-common-ui/records';
import type { Field } from './field.ts';

const amount = number(2);

/** Whether the number that a value begins with is zero: 0, "0.00", "0 USD". */
const isZero = (value: unknown) => Number.parseFloat(String(value)) === 0;

/** A tax that only some places raise. */
export const localTax = (id: string, label: Field['label']): Field => ({
  id,
  label,
  draw: amount,
  // The id doubles as the name of the member that is read. A missing value parses to NaN, which is
  // not zero, so the field stays; "0.00" hides it.
  isHidden: (taxes) => isZero(taxes[id]),
});

/** The taxes of one vesting. */
export const taxFields: readonly Field[] = [
  { id: 'costBasis', label: 'taxes.cost.basis', draw: amount },
  { id: 'taxBasis', label: 'taxes.tax.basis', draw: amount },
  { id: 'settlementPaymentMethod', label: 'taxes.settlement.payment.method' },
  { id: 'federalTax', label: 'taxes.federal.tax', draw: amount },
  { id: 'socialSecurity', label: 'taxes.social.security', draw: amount },
  { id: 'medicare', label: 'taxes.medicare', draw: amount },
  localTax('stateTax', 'taxes.state.tax'),
  localTax('localTax1', 'taxes.local.tax.1'),
  localTax('localTax2', 'taxes.local.tax.2'),
  localTax('localTax3', 'taxes.local.tax.3'),
  localTax('localTax4', 'taxes.local.tax.4'),
  localTax('localTax5', 'taxes.local.tax.5'),
  localTax('localTax6', 'taxes.local.tax.6'),
  { id: 'totalTaxesPaid', label: 'taxes.total.taxes.paid', draw: amount },
  {
    id: 'amountOverpaidToFederal',
    label: 'taxes.amount.overpaid.to.federal',
    draw: amount,
    // Stricter than `localTax`: a missing value hides this field too, and only a number other than
    // zero shows it.
    isHidden: ({ amountOverpaidToFederal }) =>
      typeof amountOverpaidToFederal !== 'number' || amountOverpaidToFederal === 0,
  },
];
