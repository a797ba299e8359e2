import { formatNumber } from '@zek/responsive-common-ui/format-number';
import { readNumber } from '@zek/responsive-common-ui/resources';
import type { Selection } from './selection.ts';

/** A count of shares as it is shown: with three decimals where the company knows parts of a share. */
export const formatShares = (quantity: number | string | null, hasFractions: boolean): string =>
  formatNumber(readNumber(quantity) ?? 0, hasFractions ? 3 : 0);

/** Whether an order takes a part of a share. It is sold apart from the whole ones, and the participant is told so. */
export const hasPartOfShare = ({ total, terms }: Pick<Selection, 'total' | 'terms'>): boolean =>
  terms.hasFractions && splitShares(total).part !== '';

/** The whole shares of a quantity, and the part of one that is traded apart; empty where there is none. */
export function splitShares(quantity: number): { whole: string; part: string } {
  const [whole = '', part = ''] = formatShares(quantity, true).split('.');
  return { whole, part: part === '000' ? '' : `0.${part}` };
}
