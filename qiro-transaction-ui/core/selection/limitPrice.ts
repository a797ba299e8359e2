import type { OpenOrder } from '#core/offer/openOrder.ts';
import type { Order } from '#core/order/order.ts';
import type { TextKey } from '#core/texts/index.ts';
import type { Selection } from './selection.ts';

/** A typed limit, with a point for a comma. Null where it can become no number, so that the field ignores the key. */
export const keptLimit = (typed: string): string | null =>
  /^\d*[.,]?\d*$/.test(typed) ? typed.replace(',', '.') : null;

/**
 * What is wrong with a limit; null where nothing is, and while nothing is typed. That of an open order is fine as it
 * came, even where the market has passed it since.
 */
export function findLimitFault(
  { limitPrice, limit }: Pick<Order, 'limitPrice' | 'limit'>,
  { marketPrice }: Pick<Selection, 'marketPrice'>,
  openOrder?: Pick<OpenOrder, 'limitPrice'>,
): TextKey | null {
  if (limitPrice === '' || limitPrice === openOrder?.limitPrice) return null;
  if (limit < marketPrice) return 'detailsViewStep2.infoMessage.limitorderbelow';
  const [, decimals = ''] = limitPrice.split('.');
  return decimals.length > 2 ? 'detailsViewStep2.infoMessage.limitPriceDecimalError' : null;
}
