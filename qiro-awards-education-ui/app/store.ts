import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { dashboard } from '#core/content/dashboard.ts';
import { lastArticle } from '#core/content/lastArticle.ts';
import { resources } from '#core/content/resources.ts';
import { shownArticles } from '#core/content/shownArticles.ts';
import { error } from '#core/errors/portalError.ts';
import { companySettings } from '#core/participant/companySettings.ts';
import { participant } from '#core/participant/participant.ts';
import { quickTour } from '#core/quick-tour/quickTour.ts';
import type { PortalStore } from '#core/state.ts';
import { texts } from '#core/texts/texts.ts';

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
export const createPortalStore = (): PortalStore =>
  configureStore({
    reducer,
    // They would walk through every article at each action.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
    devTools: import.meta.env.DEV,
  });
