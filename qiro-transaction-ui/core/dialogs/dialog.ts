import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { buildFormTrackingAnalytics } from '@zek/adobe-analytics';
import type { ReactNode } from 'react';
import type { AppThunk } from '#core/state.ts';

/** What the participant answers to a dialog: nothing where it is closed, or where another one takes its place. */
export type DialogAnswer = string | undefined;

export interface Dialog {
  /** What the window shows. It answers by `useCloseDialog`. */
  content: ReactNode;
  /** The window itself has a close button. */
  hasCloseButton?: boolean;
  closeAnalytics?: ReturnType<typeof buildFormTrackingAnalytics>;
  isFullScreen?: boolean;
  /** Names the dialog where its content has no title. */
  label?: string;
}

/** The ids that the content of a dialog gives to its title and its text, so that the window is heard with them. */
export const DIALOG_TITLE = 'dialog-title';
export const DIALOG_TEXT = 'dialog-text';

export interface OpenDialog extends Dialog {
  id: number;
  answer: (answer: DialogAnswer) => void;
}

const open = createAction<OpenDialog>('OPEN_DIALOG');
const close = createAction<OpenDialog>('CLOSE_DIALOG');

export function dialog(state: OpenDialog | null = null, action: UnknownAction): OpenDialog | null {
  if (open.match(action)) return action.payload;
  return close.match(action) && action.payload === state ? null : state;
}

let lastId = 0;

/**
 * Shows a dialog and ends with its answer, once it is closed. There is one window: a new dialog takes the place of
 * the one that is shown.
 */
export const ask =
  (asked: Dialog): AppThunk<Promise<DialogAnswer>> =>
  (dispatch) =>
    new Promise((resolve) => {
      dispatch(closeDialog());
      lastId += 1;
      const opened: OpenDialog = {
        ...asked,
        id: lastId,
        answer(answer) {
          dispatch(close(opened));
          resolve(answer);
        },
      };
      dispatch(open(opened));
    });

/** Closes the dialog that is shown, with an answer or without. */
export const closeDialog =
  (answer?: DialogAnswer): AppThunk =>
  (_, getState) =>
    getState().dialog?.answer(answer);
