import type { NotificationItem } from '@zek/responsive-common-ui';
import type { AppThunk } from './mobileStore.ts';
import { dismissNotification, showNotification } from './uiActions.ts';

/** Shows a notice until it is tapped or its time is up. */
export const notify =
  (notice: Omit<NotificationItem, 'onClick'>): AppThunk =>
  (dispatch) =>
    dispatch(showNotification({ ...notice, onClick: () => dispatch(dismissNotification(notice.id)) }));
