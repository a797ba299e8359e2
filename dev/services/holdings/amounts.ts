import { type DateArray, thisYear } from '../dates.ts';

/** What one share of the sample company is worth today, in US dollars. */
export const STOCK_PRICE = 52.4;

/** Rounds to cents, so that sums of sample amounts show no stray decimals. */
export const cents = (amount: number) => Math.round(amount * 100) / 100;

export interface Vesting {
  vestDate: DateArray;
  quantity: number;
}

/** Spreads what has vested over the yearly vest dates between the grant and this year. */
export function pastVestings([grantYear, month, day]: DateArray, quantity: number): Vesting[] {
  const years = Array.from({ length: thisYear - 1 - grantYear }, (_, index) => grantYear + 1 + index);
  return spread(quantity, years, month, day);
}

/** Spreads what is still to vest over the next two years. */
export function comingVestings([, month, day]: DateArray, quantity: number): Vesting[] {
  return spread(quantity, [thisYear + 1, thisYear + 2], month, day);
}

function spread(quantity: number, years: readonly number[], month: number, day: number): Vesting[] {
  if (quantity === 0) return [];
  const part = Math.floor(quantity / years.length);
  return years.map((year, index) => ({
    vestDate: [year, month, day],
    quantity: index === years.length - 1 ? quantity - part * index : part,
  }));
}

/** The taxes of one vesting worth `value`; some members are zero, text or absent, as the services send them. */
export function vestTaxes(value: number, unitPrice: number) {
  const federalTax = cents(value * 0.22);
  const socialSecurity = cents(value * 0.062);
  const medicare = cents(value * 0.0145);
  const stateTax = cents(value * 0.05);
  const localTax2 = cents(value * 0.01);
  const totalTaxesPaid = cents(federalTax + socialSecurity + medicare + stateTax + localTax2);
  return {
    costBasis: unitPrice,
    taxBasis: unitPrice,
    settlementPaymentMethod: 'Withhold',
    federalTax,
    socialSecurity,
    medicare,
    stateTax,
    localTax1: '0.00',
    localTax2,
    localTax4: 0,
    localTax5: 0,
    localTax6: 0,
    totalTaxesPaid,
    amountOverpaidToFederal: 12.5,
    sharesWithheldForTaxes: Math.ceil(totalTaxesPaid / unitPrice),
  };
}
