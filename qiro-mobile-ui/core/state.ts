import type { Store, ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { NotificationItem } from '@zek/responsive-common-ui';
import type { ResourcesState } from '@zek/responsive-common-ui/resources';
import { useDispatch, useSelector } from 'react-redux';
import type { Cancellations } from './activity/cancellations.ts';
import type { AppliedFilters } from './filters/appliedFilters.ts';
import type { WizardAnswers } from './wizards/wizardAnswers.ts';

/**
 * What was fetched and what was chosen; the store joins it from each subject. Everything else follows from it and is
 * derived where it shows.
 */
export interface MobileState extends ResourcesState {
  filters: AppliedFilters;
  /** The notices on show, in their order. */
  notifications: readonly NotificationItem[];
  cancellations: Cancellations;
  wizardAnswers: WizardAnswers;
}

export type AppThunk<Result = void> = ThunkAction<Result, MobileState, undefined, UnknownAction>;
export type AppDispatch = ThunkDispatch<MobileState, undefined, UnknownAction>;
export type MobileStore = Store<MobileState> & { dispatch: AppDispatch };

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<MobileState>();
