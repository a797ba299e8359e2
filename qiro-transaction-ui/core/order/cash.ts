import type { Order } from './order.ts';

/** An amount without what is less than a cent, which no account pays out. */
export function inWholeCents(amount: number): number {
  // The digits that a number holds for certain: 1.15 is kept as 1.1499999999999999.
  const [, cents = '0'] = /^(-?\d+(?:\.\d\d?)?)\d*$/.exec(amount.toPrecision(15)) ?? [];
  return Number(cents);
}

/** The amount can be read, also while its cents are still to come, and lies in the account. */
export const isCashAvailable = ({
  moveCashAmount,
  availableCash,
}: Pick<Order, 'moveCashAmount' | 'availableCash'>): boolean =>
  /^\d*(\.\d{0,2})?$/.test(moveCashAmount) &&
  Number(moveCashAmount) > 0 &&
  Number(moveCashAmount) <= availableCash;
