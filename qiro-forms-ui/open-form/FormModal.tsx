import { Modal, type ModalProps } from '@zek/responsive-common-ui';
import { updateSession, useFormsState, useFormsStore } from './formsStore.ts';
import type { ModalId } from './sessionVariables.ts';

export interface FormModalProps extends Omit<ModalProps, 'show' | 'onClose'> {
  /** It is open while the session variable `showModalId` names it, so that at most one dialog is. */
  modalId: ModalId;
  /** Closes the dialog, where that takes more than forgetting that it is open. */
  onClose?: () => void;
}

/** A dialog of a form. The cross, or a tap beside it, closes it. */
export function FormModal({ modalId, onClose, ...rest }: FormModalProps) {
  const { dispatch } = useFormsStore();
  const isShown = useFormsState(({ sessionVariable }) => sessionVariable.showModalId === modalId);
  // Closed while the services are busy: it would cover the loader.
  const isBusy = useFormsState(({ form }) => Object.values(form).some(({ isLoading }) => isLoading));
  return (
    <Modal
      closeOnOutsideClick
      {...rest}
      show={isShown && !isBusy}
      onClose={onClose ?? (() => dispatch(updateSession({ showModalId: '' })))}
    />
  );
}
