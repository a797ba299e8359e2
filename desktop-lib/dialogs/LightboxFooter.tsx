/*
 * Draws up to three standard parts and a node of the caller's, in a fixed order, or nothing where
 * none of them is given. A part counts by being there, not by what it holds: `cancelButton: {}`
 * already gives a button that reads "Close" and calls `onClose`. The component keeps no state of
 * its own; clicks go straight to the caller's callbacks.
 */
import { type ReactNode, useId } from 'react';

interface FooterPart {
  title?: string;
  action?: () => void;
}

export interface LightboxFooterParts {
  /** Closes the dialog where it has no action of its own. */
  cancelButton?: FooterPart;
  /**
   * Without an action its click does nothing; it does not fall back to `onClose`.
   */
  actionButton?: FooterPart;
  /** A check box at the left. */
  formControl?: FooterPart;
  customButton?: ReactNode;
}

interface Props extends LightboxFooterParts {
  uniqueKey: string;
  onClose: () => void;
}

/** The footer of a `Lightbox`, where it has any of the parts. */
export function LightboxFooter({
  cancelButton,
  actionButton,
  formControl,
  customButton,
  uniqueKey,
  onClose,
}: Props) {
  // Runs before the early return, because React needs the same hooks in the same order on each
  // render, with or without parts.
  const checkboxId = useId();
  if (!cancelButton && !actionButton && !formControl && !customButton) return null;
  return (
    <div className="KOL-Lightbox__footer">
      {cancelButton && (
        <button
          type="button"
          className="footerBtnCancel"
          data-unique={`btn_closefooter_${uniqueKey}`}
          onClick={() => (cancelButton.action ?? onClose)()}
        >
          {cancelButton.title || 'Close'}
        </button>
      )}
      {actionButton && (
        <button type="button" className="footerBtnCancel" onClick={() => actionButton.action?.()}>
          {actionButton.title || 'Close'}
        </button>
      )}
      {formControl && (
        <div className="KOL-Lightbox__formControl">
          <input
            id={checkboxId}
            type="checkbox"
            name="lightbox__checkbox"
            onClick={() => formControl.action?.()}
          />
          <label htmlFor={checkboxId}>{formControl.title}</label>
        </div>
      )}
      {customButton}
    </div>
  );
}
