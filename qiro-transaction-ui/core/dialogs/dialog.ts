import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { buildFormTrackingAnalytics } from '@zek/adobe-analytics';
import type { ReactNode } from 'react';
import type { AppThunk } from '#core/app/store.ts';

/** What the participant can answer to a dialog. One that is closed, or gives way to another, has no answer. */
export type DialogAnswer = string | undefined;

export interface Dialog {
  /** What the window shows. It calls `answer` once. */
  Content: (props: { answer: (answer?: DialogAnswer) => void }) => ReactNode;
  /** The window itself has a close button. */
  hasCloseButton?: boolean;
  closeAnalytics?: ReturnType<typeof buildFormTrackingAnalytics>;
  /** Fills the screen. */
  isFullScreen?: boolean;
}

export interface OpenDialog extends Dialog {
  answer: (answer?: DialogAnswer) => void;
}

const open = createAction<OpenDialog>('OPEN_DIALOG');
const close = createAction<OpenDialog>('CLOSE_DIALOG');

export function dialog(state: OpenDialog | null = null, action: UnknownAction): OpenDialog | null {
  if (open.match(action)) return action.payload;
  return close.match(action) && action.payload === state ? null : state;
}

/**
 * Shows a dialog and ends with its answer, once it is closed. There is one window: a new dialog takes the place of
 * the one that is shown.
 */
export const ask =
  (asked: Dialog): AppThunk<Promise<DialogAnswer>> =>
  (dispatch, getState) =>
    new Promise((resolve) => {
      getState().dialog?.answer();
      const opened: OpenDialog = {
        ...asked,
        answer(answer) {
          dispatch(close(opened));
          resolve(answer);
        },
      };
      dispatch(open(opened));
    });

/** Closes whatever is shown, as its close button does. */
export const closeDialog = (): AppThunk => (_, getState) => getState().dialog?.answer();
