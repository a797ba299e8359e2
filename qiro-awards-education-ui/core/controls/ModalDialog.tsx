import { classes } from '@zek/responsive-common-ui/classes';
import { type ComponentProps, type KeyboardEvent, useEffect, useRef } from 'react';
import './ModalDialog.css';

export interface ModalDialogProps extends ComponentProps<'dialog'> {
  isOpen: boolean;
  /** The participant wants to be done with it. */
  onClose: () => void;
  isLarge?: boolean;
  /** Afterwards the focus goes back to what has opened it; otherwise to the beginning of the portal. */
  returnsFocus?: boolean;
}

/** A window over the page, which keeps the focus while it is open and begins anew each time. */
export function ModalDialog({
  isOpen,
  onClose,
  isLarge = false,
  returnsFocus = false,
  className,
  children,
  ...rest
}: ModalDialogProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => {
    if (!isOpen) return;
    const element = dialog.current;
    element?.showModal();
    return () => {
      element?.close();
      if (!returnsFocus) document.getElementById('qirova-kc-ui')?.focus({ preventScroll: true });
    };
  }, [isOpen, returnsFocus]);

  return (
    <dialog
      {...rest}
      ref={dialog}
      className={classes(
        'message__base',
        isLarge && 'message__base--large',
        !isOpen && 'message__base--hidden',
        className,
      )}
      // The Escape key closes the dialog by itself. Our own `close()` ends here, too.
      onClose={({ currentTarget }) => isOpen && !currentTarget.open && onClose()}
      onKeyDown={keepTabInside}
    >
      {isOpen && children}
    </dialog>
  );
}

/** From the last place the tab key leads to the first, and not on to the browser's own controls. */
function keepTabInside(event: KeyboardEvent<HTMLDialogElement>): void {
  if (event.key !== 'Tab') return;
  const places = [
    ...event.currentTarget.querySelectorAll<HTMLElement>(
      'a[href], button:enabled, input:enabled, textarea:enabled, [tabindex="0"]',
    ),
  ];
  const [from, to] = event.shiftKey ? [places[0], places.at(-1)] : [places.at(-1), places[0]];
  if (document.activeElement !== from) return;
  event.preventDefault();
  to?.focus();
}
