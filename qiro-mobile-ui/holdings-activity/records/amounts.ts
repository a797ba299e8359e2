import { number } from './numbers.tsx';

/** An amount in the currency that the participant prefers, converted to it. */
export const amount = { draw: number(2), currency: 'preferred' } as const;

/** A price, which stays in the currency of the share price. */
export const price = { draw: number(2), currency: 'stock' } as const;
