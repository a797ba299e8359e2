import { number } from '@zek/responsive-common-ui/records';
import type { Draw, FieldContext } from './field.ts';

/** Converts an amount to the currency that the participant prefers. */
export const converted =
  (draw: Draw): Draw =>
  (value, context, record) =>
    draw(typeof value === 'number' ? value * context.rate : value, context, record);

const preferredCurrency = ({ preferredCurrency: code }: FieldContext) => ` (${code})`;
/** Empty where the stock quote names no currency. */
export const stockCurrency = ({ stockCurrency: code }: FieldContext) => code && ` (${code})`;

/** An amount in the preferred currency. */
export const amount = { draw: converted(number(2)), unit: preferredCurrency } as const;

/** A price, which stays in the currency of the share price. */
export const price = { draw: number(2), unit: stockCurrency } as const;

/**
 * Puts the share price, in the preferred currency, behind the label of an amount that was worked out with it. Where
 * the price is not known, the currency stands there alone.
 */
export const atSharePrice =
  (write: (price: string, currency: string) => string) =>
  ({ stockPrice, rate, preferredCurrency: code }: FieldContext) =>
    stockPrice === undefined ? ` (${code})` : write((stockPrice * rate).toFixed(2), code);
