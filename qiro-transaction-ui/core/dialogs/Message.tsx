import { Icon } from '@zek/responsive-common-ui/icon';
import { type ReactNode, useEffect, useRef } from 'react';
import { byAnyKey } from '#core/controls/byAnyKey.ts';
import { WizardButton, type WizardButtonProps } from '#core/controls/WizardButton.tsx';
import { DIALOG_TEXT, DIALOG_TITLE } from './dialog.ts';
import styles from './Message.module.css';
import { useCloseDialog } from './useCloseDialog.ts';

export interface MessageProps {
  title?: string;
  /** Keeps its line breaks. */
  content: ReactNode;
  /** Without the cross, a button is the only way on. */
  hasCross?: boolean;
  /** The words of the buttons; a message may have none. */
  submit?: string;
  cancel?: string;
  submitType?: WizardButtonProps['type'];
  /** Marks of the three controls for analytics. */
  submitAnalytics?: object;
  cancelAnalytics?: object;
  closeAnalytics?: object;
}

/** A title, a text and up to two buttons in the modal window. */
export function Message({
  title,
  content,
  hasCross = true,
  submit,
  cancel,
  submitType = 'submit',
  submitAnalytics,
  cancelAnalytics,
  closeAnalytics,
}: MessageProps) {
  const close = useCloseDialog();
  const submitButton = useRef<HTMLButtonElement>(null);
  // The window gives the focus to its first control, the cross. Enter is to press the main button instead, and a long
  // text is still to show from its beginning.
  useEffect(() => submitButton.current?.focus({ preventScroll: true }), []);

  return (
    <>
      {hasCross && (
        <button
          type="button"
          className={styles.close}
          data-touch-area
          {...closeAnalytics}
          onClick={() => close()}
          onKeyDown={byAnyKey(close)}
        >
          <img src={Icon.CloseMark} alt="close icon" />
        </button>
      )}
      {title && (
        <div id={DIALOG_TITLE} className={styles.title}>
          {title}
        </div>
      )}
      <div id={title ? DIALOG_TEXT : DIALOG_TITLE} className={styles.content}>
        {content}
      </div>
      {submit && (
        <WizardButton
          ref={submitButton}
          primary
          type={submitType}
          id="modalSubmitBtn"
          data-qa="btnSubmit"
          dataCollection="btnSubmit"
          className={styles.button}
          {...submitAnalytics}
          onClick={() => close('submit')}
        >
          {submit}
        </WizardButton>
      )}
      {cancel && (
        <WizardButton
          value="cancel"
          id="modalCancelBtn"
          data-qa="btnCancel"
          dataCollection="btnCancel"
          className={styles.button}
          {...cancelAnalytics}
          onClick={() => close('cancel')}
        >
          {cancel}
        </WizardButton>
      )}
    </>
  );
}
