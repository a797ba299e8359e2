import type { Order } from './order.ts';

/** An amount without what is less than a cent, which no account pays out. */
export function inWholeCents(amount: number): number {
  // The digits that a number holds for certain: 1.15 is kept as 1.1499999999999999.
  const [, cents = '0'] = /^(-?\d+(?:\.\d\d?)?)\d*$/.exec(amount.toPrecision(15)) ?? [];
  return Number(cents);
}

/**
 * The amount that was typed up to the caret, in a field that has shown another one. The 0 that the field starts with
 * makes way for a figure, on whichever side of it that was typed.
 */
export const typedAmount = (shown: string, text: string, caret: number): string =>
  (shown === '0' ? text.slice(0, caret) : text).replace(/^0+(?=\d)/, '');

/** The amount can be read, also while its cents are still to come, and lies in the account. */
export const isCashAvailable = ({
  moveCashAmount,
  cash,
  availableCash,
}: Pick<Order, 'moveCashAmount' | 'cash' | 'availableCash'>): boolean =>
  /^\d*(\.\d{0,2})?$/.test(moveCashAmount) && cash > 0 && cash <= availableCash;
