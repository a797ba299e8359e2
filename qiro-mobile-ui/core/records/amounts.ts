import { number } from '@zek/responsive-common-ui/records';
import type { Draw, FieldContext } from './field.ts';

/** Converts an amount to the currency that the participant prefers. */
export const converted =
  (draw: Draw): Draw =>
  (value, context, record) =>
    draw(typeof value === 'number' ? value * context.rate : value, context, record);

const preferredCurrency = ({ preferredCurrency: code }: FieldContext) => ` (${code})`;
export const stockCurrency = ({ stockCurrency: code }: FieldContext) => ` (${code})`;

/** An amount in the preferred currency. */
export const amount = { draw: converted(number(2)), unit: preferredCurrency } as const;

/** A price, which stays in the currency of the share price. */
export const price = { draw: number(2), unit: stockCurrency } as const;

/** Names the share price from which an amount in the preferred currency follows. */
export const atSharePrice =
  (write: (price: string, currency: string) => string) =>
  ({ stockPrice, rate, preferredCurrency: code }: FieldContext) =>
    write((stockPrice * rate).toFixed(2), code);
