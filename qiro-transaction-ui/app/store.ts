import { combineReducers, configureStore, type Store } from '@reduxjs/toolkit';
import { forgetWork } from '#core/controls/busy.ts';
import { dialog } from '#core/dialogs/dialog.ts';
import { failure } from '#core/dialogs/failure.ts';
import { toaster } from '#core/dialogs/toaster.ts';
import { resources } from '#core/offer/resources.ts';
import { outcomeBefore } from '#core/placing/unknownOutcome.ts';
import type { AppDispatch, TransactionState } from '#core/state.ts';
import { order } from './orderState.ts';

const reducer = combineReducers({ resources: resources.reducer, order, dialog, toaster, failure });

const createStore = (): Store<TransactionState> & { dispatch: AppDispatch } =>
  configureStore({
    reducer,
    preloadedState: { failure: outcomeBefore() },
    // An open dialog holds the function that takes its answer.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
    devTools: import.meta.env.DEV,
  });

let store: ReturnType<typeof createStore> | undefined;

/** The wizard's one store. It is made when the wizard is shown, because the page's address says which order it is. */
export const transactionStore = {
  getStore() {
    store ??= createStore();
    return store;
  },
  clearStore() {
    store = undefined;
    forgetWork();
  },
};
