/*
 * Puts a title, free content and a row of buttons into a FormModal, which is given the modal id.
 * The content is tied to the dialog as its description, and the buttons appear in the order given.
 * A press only runs the button's own onClick, so whoever passes it also decides whether the dialog
 * closes.
 */
import { Button } from '@zek/responsive-common-ui';
import { type ReactNode, useId } from 'react';
import { FormModal } from '../open-form/FormModal.tsx';
import type { ModalId } from '../open-form/sessionVariables.ts';
import styles from './WizardDialog.module.css';

interface DialogButton {
  /**
   * Also serves as the React key, so no two buttons of one dialog may share a label.
   */
  label: string;
  onClick: () => void;
  primary?: boolean;
}

export interface WizardDialogProps {
  modalId: ModalId;
  title: string;
  children: ReactNode;
  buttons: readonly DialogButton[];
  onClose?: () => void;
}

/** Tells or asks the participant something before the wizard goes on. */
export function WizardDialog({ modalId, title, children, buttons, onClose }: WizardDialogProps) {
  const textId = useId();
  return (
    <FormModal
      modalId={modalId}
      title={title}
      aria-describedby={textId}
      onClose={onClose}
      styleModal={{ maxWidth: 480 }}
    >
      <div id={textId} className={styles.text}>
        {children}
      </div>
      <div className={styles.buttons}>
        {buttons.map((button) => (
          <Button key={button.label} {...button} className={styles.button} />
        ))}
      </div>
    </FormModal>
  );
}
