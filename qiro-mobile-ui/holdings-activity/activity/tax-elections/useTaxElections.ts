import type { FetchState } from '@zek/responsive-common-ui/resources';
import type { TaxPaymentElection } from '#core/activity/activityResources.ts';
import { resources, useResource } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';

/**
 * The elections, which the services value at the share price, and the function that asks again for both. A quote
 * without a price counts as failed: it must not be asked for over and over.
 */
export function useTaxElections(): [elections: FetchState<TaxPaymentElection[]>, reload: () => void] {
  const dispatch = useAppDispatch();
  const quote = useResource('STOCK_QUOTE');
  const { stockPrice } = quote.data;
  const isPriced = stockPrice > 0 && !quote.isLoading;
  const elections = useResource('TAX_PAYMENT_ELECTIONS', isPriced ? { bidPrice: stockPrice } : null);

  const isLoading = quote.isLoading || elections.isLoading;
  const error = quote.error ?? elections.error ?? (stockPrice > 0 ? null : 'No stock price');
  const reload = () => dispatch(resources.invalidate('STOCK_QUOTE', 'TAX_PAYMENT_ELECTIONS'));
  return [{ ...elections, isLoading, error: isLoading ? null : error }, reload];
}
