import { number } from '@zek/responsive-common-ui/records';
import type { Draw } from '#core/records/field.ts';
import { shareQuantityBy } from '#core/records/shareQuantity.ts';
import { line } from '#line';

const parts = shareQuantityBy('type');

/** How many shares an award delivered; `missing` is for the release that shows whole ones only. */
export const deliveredQuantity = (missing?: string): Draw => {
  const whole = number(0, missing);
  return (...given) => (line.splitsAwardShares ? parts : whole)(...given);
};
