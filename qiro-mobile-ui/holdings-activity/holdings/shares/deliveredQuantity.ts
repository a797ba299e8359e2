import { line } from '../../../line.ts';
import { number, shareQuantityBy } from '../../records/draws.tsx';
import type { Draw } from '../../records/field.ts';

const parts = shareQuantityBy('type');
const whole = number();

/** How many shares an award delivered. */
export const deliveredQuantity: Draw = (...given) => (line.splitsAwardShares ? parts : whole)(...given);
