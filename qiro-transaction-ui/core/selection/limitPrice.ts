import type { Order } from '#core/order/order.ts';
import type { TextKey } from '#core/texts/index.ts';

/** A typed limit, with a point for a comma. Null where it can become no number, so that the field ignores the key. */
export const keptLimit = (typed: string): string | null =>
  /^\d*[.,]?\d*$/.test(typed) ? typed.replace(',', '.') : null;

/** What is wrong with a limit, in words; null where nothing is, and while nothing is typed. */
export function limitFault(
  { limitPrice, limit }: Pick<Order, 'limitPrice' | 'limit'>,
  marketPrice: number,
): TextKey | null {
  if (limitPrice === '') return null;
  if (limit < marketPrice) return 'detailsViewStep2.infoMessage.limitorderbelow';
  const [, decimals = ''] = limitPrice.split('.');
  return decimals.length > 2 ? 'detailsViewStep2.infoMessage.limitPriceDecimalError' : null;
}
