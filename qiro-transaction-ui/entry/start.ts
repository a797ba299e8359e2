import { loadFirstScreen } from '#app/loadFirstScreen.ts';
import { transactionStore } from '#app/store.ts';

/** Ends when all that the first screen shows has come, or has failed. */
export const started = transactionStore.getStore().dispatch(loadFirstScreen());
