import { Modal } from '@zek/responsive-common-ui';
import { type ReactNode, useId } from 'react';
import { Button } from '../kit/index.ts';
import styles from './CatSkipDialog.module.css';
import { t } from './texts.ts';

export interface CatSkipDialogProps {
  show: boolean;
  title: string;
  children: ReactNode;
  closeBtnText?: string;
  confirmButtonText?: string;
  /** Called by the close button and by the dialog's cross. */
  onClose: () => void;
  onConfirm: () => void;
  /** Called by Escape, which closes the question without an answer. */
  onDismiss: () => void;
  container?: Element;
}

/** Asks for confirmation before the participant leaves. */
export function CatSkipDialog({
  show,
  title,
  children,
  closeBtnText = t('cancel'),
  confirmButtonText = t('confirm'),
  onClose,
  onConfirm,
  onDismiss,
  container,
}: CatSkipDialogProps) {
  const textId = useId();
  return (
    <Modal
      show={show}
      aria-describedby={textId}
      container={container}
      title={<h2 className={styles.title}>{title}</h2>}
      styleModal={{ maxWidth: 480 }}
      onClose={onClose}
      onDismiss={onDismiss}
    >
      <p id={textId} className={styles.content}>
        {children}
      </p>
      <div className={styles.buttons}>
        <Button buttonType="secondary" text={closeBtnText} dataTestId="btn-close-confirm" onClick={onClose} />
        <Button text={confirmButtonText} dataTestId="btn-confirm" onClick={onConfirm} />
      </div>
    </Modal>
  );
}
