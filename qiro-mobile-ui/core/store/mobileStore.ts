import { configureStore, type ThunkAction, type ThunkDispatch } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { AppAction } from '../requests/resourceActions.ts';
import { availableActionsMiddleware, ordersDetailsMiddleware } from './middlewares.ts';
import { type MobileStoreState, rootReducer } from './rootReducer.ts';

export type { MobileStoreState } from './rootReducer.ts';

export type AppDispatch = ThunkDispatch<MobileStoreState, undefined, AppAction>;
export type AppThunk<Result = void> = ThunkAction<Result, MobileStoreState, undefined, AppAction>;

function createStore() {
  return configureStore({
    reducer: rootReducer,
    // The state holds functions, dates and file contents on purpose.
    middleware: (getDefault) =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat(
        ordersDetailsMiddleware,
        availableActionsMiddleware,
      ),
    devTools: import.meta.env.DEV,
  });
}

let store = createStore();

/** The app's one store. Taking the app down replaces it, so that nothing of a participant stays behind. */
export const mobileStore = {
  getStore: () => store,
  clearStore: () => {
    store = createStore();
  },
};

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<MobileStoreState>();
