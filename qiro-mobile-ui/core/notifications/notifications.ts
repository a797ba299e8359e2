import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { NotificationItem } from '@zek/responsive-common-ui';
import type { AppThunk } from '#core/state.ts';

const showNotification = createAction<NotificationItem>('SHOW_NOTIFICATION');
export const dismissNotification = createAction<NotificationItem['id']>('DISMISS_NOTIFICATION');

/** Shows a notice until it is tapped or its time is up. */
export const notify =
  (notice: Omit<NotificationItem, 'onClick'>): AppThunk =>
  (dispatch) => {
    dispatch(showNotification({ ...notice, onClick: () => dispatch(dismissNotification(notice.id)) }));
  };

/** The notices on show, in their order. */
export function notifications(
  state: readonly NotificationItem[] = [],
  action: UnknownAction,
): readonly NotificationItem[] {
  if (showNotification.match(action)) return [...state, action.payload];
  if (dismissNotification.match(action)) return state.filter(({ id }) => id !== action.payload);
  return state;
}
