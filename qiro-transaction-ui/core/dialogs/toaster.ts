import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { TextKey } from '#core/texts/index.ts';

/** A message over the page. It stays until the participant leaves the last step. */
export interface Toast {
  messageType: 'warningBox' | 'successBox';
  message: TextKey;
}

export const showToast = createAction<Toast>('SHOW_TOAST');
export const closeToaster = createAction('CLOSE_TOASTER');

export function toaster(state: Toast | null = null, action: UnknownAction): Toast | null {
  if (showToast.match(action)) return action.payload;
  return closeToaster.match(action) ? null : state;
}
