import { useId } from 'react';
import { pressable } from '../controls/pressable.ts';
import { AlertBody, type AlertBodyProps, type AlertType } from './AlertBody.tsx';
import { ModalBox } from './ModalBox.tsx';

export interface AlertLightboxProps extends Omit<AlertBodyProps, 'size'> {
  open?: boolean;
  /** Actions of the two buttons. A button whose action is null does not show. */
  onDefault?: (() => void) | null;
  onPrimary?: (() => void) | null;
  defaultButtonText?: string;
  primaryButtonText?: string;
}

/** What the icons say to those who don't see them. */
const NAMES = {
  warning: 'Warning',
  error: 'Error',
  success: 'Success',
  info: 'Information',
} satisfies Record<AlertType, string>;

const doNothing = () => {};

/** An alert over the page. It stays until its owner closes it, usually from one of its buttons. */
export function AlertLightbox({
  open = false,
  onDefault = doNothing,
  onPrimary = doNothing,
  defaultButtonText = 'OK',
  primaryButtonText = 'OK',
  ...rest
}: AlertLightboxProps) {
  const contentId = useId();
  if (!open) return null;
  return (
    <ModalBox
      role="alertdialog"
      aria-label={NAMES[rest.type ?? 'success']}
      aria-describedby={contentId}
      className="gc-alert-lightbox"
      onLeave={doNothing}
    >
      <AlertBody {...rest} contentId={contentId} size="flex" />
      {(onDefault || onPrimary) && (
        <div className="gc-alert-buttons" data-unique="gc-alert-buttons">
          {onDefault && (
            <div
              {...pressable(onDefault)}
              className="gc-alert-button gc-default-button"
              data-unique="gc-button-btn-default-button"
            >
              {defaultButtonText}
            </div>
          )}
          {onPrimary && (
            <div
              {...pressable(onPrimary)}
              className="gc-alert-button gc-button-primary"
              data-unique="gc-alert-btn-primary-button"
            >
              {primaryButtonText}
            </div>
          )}
        </div>
      )}
    </ModalBox>
  );
}
