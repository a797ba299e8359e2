import { createAction, type UnknownAction } from '@reduxjs/toolkit';

/** The window that shows a newcomer around. */
export interface QuickTour {
  isOpen: boolean;
  /** The participant closed it: it does not open by itself again before the next visit. */
  wasDismissed: boolean;
  /** The tour of one award type in place of the page's own. */
  ofAwardType: { name: string; htmlContent: string } | null;
}

export const showQuickTour = createAction<QuickTour['ofAwardType']>('TOGGLE_QUICKTOUR');
export const closeQuickTour = createAction('CLOSE_QUICKTOUR');
export const dismissQuickTour = createAction('HIDE_QUICKTOUR_CURRENT_SESSION');

const closed: QuickTour = { isOpen: false, wasDismissed: false, ofAwardType: null };

export function quickTour(state: QuickTour = closed, action: UnknownAction): QuickTour {
  if (showQuickTour.match(action)) return { ...state, isOpen: true, ofAwardType: action.payload };
  if (closeQuickTour.match(action)) return { ...state, isOpen: false, ofAwardType: null };
  if (dismissQuickTour.match(action)) return { ...state, wasDismissed: true };
  return state;
}
