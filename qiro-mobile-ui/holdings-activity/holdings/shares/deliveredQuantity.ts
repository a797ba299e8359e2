import { number } from '@zek/responsive-common-ui/records';
import { line } from '../../../line.ts';
import type { Draw } from '../../records/field.ts';
import { shareQuantityBy } from '../../records/shareQuantity.ts';

const parts = shareQuantityBy('type');

/** How many shares an award delivered; `missing` is for the release that shows whole ones only. */
export const deliveredQuantity = (missing?: string): Draw => {
  const whole = number(0, missing);
  return (...given) => (line.splitsAwardShares ? parts : whole)(...given);
};
