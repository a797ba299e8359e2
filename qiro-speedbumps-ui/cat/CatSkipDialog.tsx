import { Modal } from '@zek/responsive-common-ui';
import { Button } from '../kit/index.ts';
import styles from './CatSkipDialog.module.css';
import { t } from './texts.ts';

export interface CatSkipDialogProps {
  show: boolean;
  /** Called by "Skip for Now" and by the dialog's cross. */
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks whether to leave with the identity unconfirmed. */
export function CatSkipDialog({ show, onClose, onConfirm }: CatSkipDialogProps) {
  return (
    <Modal
      show={show}
      styleModal={{ maxWidth: 480 }}
      title={<h2 className={styles.title}>{t('cr:skip.this.action')}</h2>}
      onClose={onClose}
    >
      <p className={styles.content}>{t('cr:skip.confirmation.content')}</p>
      <div className={styles.buttons}>
        <Button
          buttonType="secondary"
          text={t('cr:skip.button.text')}
          dataTestId="btn-close-confirm"
          onClick={onClose}
        />
        <Button text={t('cr:skip.confirm.button.text')} dataTestId="btn-confirm" onClick={onConfirm} />
      </div>
    </Modal>
  );
}
