import { mobileStore } from '#app/store.ts';
import { loadHoldings } from '../holdings-activity/holdings/holdingsData.ts';

/** Ends when all that the holdings show has come, or has failed. Elsewhere there is nothing to wait for. */
export const started = location.hash.startsWith('#/holdings')
  ? mobileStore.getStore().dispatch(loadHoldings())
  : Promise.resolve();
