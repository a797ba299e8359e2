import { reportNotice } from '#core/phone/analytics.ts';
import type { AppThunk } from '#core/state.ts';
import { ask, type DialogAnswer } from './dialog.ts';
import { Message, type MessageProps } from './Message.tsx';

/**
 * Shows a message. It ends with "submit" or "cancel", by the button that was pressed, or with nothing where the
 * message was closed by its cross.
 */
export const showMessage =
  (message: MessageProps): AppThunk<Promise<DialogAnswer>> =>
  (dispatch) => {
    if (message.title) reportNotice(message.title);
    return dispatch(ask({ content: <Message {...message} /> }));
  };
