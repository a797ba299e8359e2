import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { cancellations } from '#core/activity/cancellations.ts';
import { filters } from '#core/filters/appliedFilters.ts';
import { notifications } from '#core/notifications/notifications.ts';
import { resources } from '#core/resources.ts';
import type { MobileStore } from '#core/state.ts';
import { wizardAnswers } from '#core/wizards/wizardAnswers.ts';

const reducer = combineReducers({
  resources: resources.reducer,
  filters,
  notifications,
  cancellations,
  wizardAnswers,
});

const createStore = (): MobileStore =>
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
