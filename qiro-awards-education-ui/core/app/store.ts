import { combineReducers, configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { dashboard } from '#content/dashboard.ts';
import { lastArticle } from '#content/lastArticle.ts';
import { resources } from '#content/resources.ts';
import { shownArticles } from '#content/shownArticles.ts';
import { error } from '#core/errors/portalError.ts';
import { companySettings } from '#core/participant/companySettings.ts';
import { participant } from '#core/participant/participant.ts';
import { quickTour } from '#core/quick-tour/quickTour.ts';
import { texts } from '#core/texts/texts.ts';

/** What was fetched, what the participant has done, and what is open. */
const reducer = combineReducers({
  companySettings,
  participant,
  texts,
  dashboard,
  resources: resources.reducer,
  shownArticles,
  quickTour,
  lastArticle,
  error,
});

/** The portal's store. A page has one, for as long as it lives. */
export const createPortalStore = () =>
  configureStore({
    reducer,
    // They would walk through every article at each action.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
    devTools: import.meta.env.DEV,
  });

export type PortalStore = ReturnType<typeof createPortalStore>;
export type PortalState = ReturnType<typeof reducer>;
export type AppThunk<Result = void> = ThunkAction<Result, PortalState, undefined, UnknownAction>;

export const useAppDispatch = useDispatch.withTypes<PortalStore['dispatch']>();
export const useAppSelector = useSelector.withTypes<PortalState>();
export const useAppStore = useStore.withTypes<PortalStore>();
