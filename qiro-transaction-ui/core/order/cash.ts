/** An amount without what is less than a cent, which no account pays out. */
export function inWholeCents(amount: number): number {
  // Only 15 digits of a number are exact. 1.15 is held as 1.1499999999999999, and would lose a cent.
  const [, cents = '0'] = /^(-?\d+(?:\.\d\d?)?)\d*$/.exec(amount.toPrecision(15)) ?? [];
  return Number(cents);
}

/**
 * The amount in the field after a key was pressed. The field starts with a 0, which gives way to the first figure,
 * whether that was typed before or behind it.
 */
export const typedAmount = (shown: string, text: string, caret: number): string =>
  (shown === '0' ? text.slice(0, caret) : text).replace(/^0+(?=\d)/, '');

/**
 * Whether the amount lies in the account and has no more than two decimals. "12." is fine: its cents are still being
 * typed.
 */
export const isCashAvailable = ({
  moveCashAmount,
  cash,
  availableCash,
}: {
  moveCashAmount: string;
  cash: number;
  availableCash: number;
}): boolean => /^\d*(\.\d{0,2})?$/.test(moveCashAmount) && cash > 0 && cash <= availableCash;
