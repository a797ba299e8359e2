import { combineReducers, configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { dialog } from '#core/dialogs/dialog.ts';
import { failure } from '#core/dialogs/failure.ts';
import { toaster } from '#core/dialogs/toaster.ts';
import { order } from '#core/order/orderState.ts';
import { forgetWork } from '#core/requests/busy.ts';
import { resources } from '#core/requests/resources.ts';

/** What was fetched, what was chosen, and what lies over the page. */
const reducer = combineReducers({ resources: resources.reducer, order, dialog, toaster, failure });

const createStore = () =>
  configureStore({
    reducer,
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

export type TransactionState = ReturnType<typeof reducer>;
export type AppThunk<Result = void> = ThunkAction<Result, TransactionState, undefined, UnknownAction>;

export const useAppDispatch = useDispatch.withTypes<ReturnType<typeof createStore>['dispatch']>();
export const useAppSelector = useSelector.withTypes<TransactionState>();
