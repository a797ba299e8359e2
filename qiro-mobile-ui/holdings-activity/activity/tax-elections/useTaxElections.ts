import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import type { TaxPaymentElection } from '../../../core/requests/replies/index.ts';
import { invalidateResource } from '../../../core/requests/resourceActions.ts';
import { useAppDispatch } from '../../../core/store/mobileStore.ts';
import { useResource } from '../../../core/store/useResource.ts';

/**
 * The elections, which the services value at the share price, and the function that asks again for both. A
 * quote without a price counts as failed: it must not be asked for over and over.
 */
export function useTaxElections(): [elections: FetchState<TaxPaymentElection[]>, reload: () => void] {
  const dispatch = useAppDispatch();
  const quote = useResource('STOCK_QUOTE');
  const { stockPrice = 0 } = quote.data;
  const isPriced = Boolean(stockPrice) && !quote.isLoading;
  const elections = useResource(isPriced ? 'TAX_PAYMENT_ELECTIONS' : null, { bidPrice: stockPrice });

  function reload() {
    dispatch(invalidateResource('STOCK_QUOTE'));
    dispatch(invalidateResource('TAX_PAYMENT_ELECTIONS'));
  }

  const isLoading = quote.isLoading || elections.isLoading;
  const error = quote.error ?? elections.error ?? (stockPrice ? null : 'No stock price');
  return [{ ...elections, isLoading, error: isLoading ? null : error }, reload];
}
