import { combineReducers, configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { cancellations } from '#core/activity/cancellations.ts';
import { filters } from './filters.ts';
import { notifications } from './notifications.ts';
import { resources } from './resources.ts';
import { wizardAnswers } from './wizardAnswers.ts';

/** What was fetched and what was chosen. Everything else follows from it and is derived where it shows. */
const reducer = combineReducers({
  resources: resources.reducer,
  filters,
  notifications,
  cancellations,
  wizardAnswers,
});

const createStore = () =>
  configureStore({
    reducer,
    // The state holds functions and dates on purpose.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
    devTools: import.meta.env.DEV,
  });

let store = createStore();

/** The app's one store. Taking the app down replaces it, so that nothing of a participant stays behind. */
export const mobileStore = {
  getStore: () => store,
  clearStore: () => {
    store = createStore();
  },
};

export type MobileStoreState = ReturnType<typeof reducer>;
export type AppDispatch = typeof store.dispatch;
export type AppThunk<Result = void> = ThunkAction<Result, MobileStoreState, undefined, UnknownAction>;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<MobileStoreState>();
