import type { ComponentProps } from 'react';
import { StatusRegion } from '../status/StatusRegion.tsx';

export interface ModalLayerProps extends Omit<ComponentProps<'dialog'>, 'onClose'> {
  /** Escape was pressed or, where `closeOnOutsideClick` allows it, the layer tapped beside its content. */
  onLeave: () => void;
  closeOnOutsideClick?: boolean;
}

/** A layer over the page. While it shows, it holds the focus; once it is gone, the focus is back where it was. */
export function ModalLayer({ onLeave, closeOnOutsideClick = false, children, ...rest }: ModalLayerProps) {
  return (
    <dialog
      {...rest}
      ref={showWhileDrawn}
      onClick={(event) => {
        // The second tap of a double tap was meant for what opened the dialog.
        const isTap = event.target === event.currentTarget && event.detail < 2;
        if (closeOnOutsideClick && isTap) onLeave();
      }}
      onCancel={(event) => {
        event.preventDefault();
        if (event.target === event.currentTarget) onLeave();
      }}
      // A second Escape in a row closes a dialog whatever `onCancel` says: shown again, it keeps the focus.
      onClose={({ currentTarget: dialog }) => {
        if (dialog.isConnected && !dialog.open) dialog.showModal();
      }}
      // React would pass the keys on to the panel that opened the dialog, and Escape would close both.
      onKeyDown={(event) => event.stopPropagation()}
    >
      <StatusRegion />
      {children}
    </dialog>
  );
}

/** As a modal dialog it holds the focus; closed before it leaves the page, it gives the focus back. */
function showWhileDrawn(dialog: HTMLDialogElement) {
  dialog.showModal();
  return () => dialog.close();
}
