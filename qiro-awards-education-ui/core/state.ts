/*
 * Gives the state, the thunks and the store one set of types, and hands out the React Redux hooks
 * bound to them. The subjects are imported as types only, so they can import from here without a
 * cycle at run time.
 */
import type { Store, ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Dashboard } from './content/dashboard.ts';
import type { LastArticle } from './content/lastArticle.ts';
import type { resources } from './content/resources.ts';
import type { ShownArticles } from './content/shownArticles.ts';
import type { PortalError } from './errors/portalError.ts';
import type { CompanySettings } from './participant/companySettings.ts';
import type { Participant } from './participant/participant.ts';
import type { QuickTour } from './quick-tour/quickTour.ts';
import type { Texts } from './texts/texts.ts';

/** What was fetched, what the participant has done, and what is open. The store joins it from each subject. */
export interface PortalState {
  companySettings: CompanySettings;
  participant: Participant;
  texts: Texts;
  /** Null until it has come. */
  dashboard: Dashboard | null;
  /**
   * Taken from the reducer, so this type follows any change made there.
   */
  resources: ReturnType<typeof resources.reducer>;
  shownArticles: ShownArticles;
  quickTour: QuickTour;
  lastArticle: LastArticle;
  /** The error whose message shows. */
  error: PortalError | null;
}

export type AppThunk<Result = void> = ThunkAction<Result, PortalState, undefined, UnknownAction>;
type AppDispatch = ThunkDispatch<PortalState, undefined, UnknownAction>;
/**
 * A plain Store accepts only plain actions; the added dispatch type lets thunks such as
 * offerQuickTour() through and gives back their result.
 */
export type PortalStore = Store<PortalState> & { dispatch: AppDispatch };

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<PortalState>();
export const useAppStore = useStore.withTypes<PortalStore>();
