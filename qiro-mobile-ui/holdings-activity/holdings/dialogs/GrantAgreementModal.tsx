/*
 * A dialog with fixed texts that is open for as long as it is mounted. Its button and the modal
 * itself both only call onClose, so the parent has to remove it.
 */
import { Button, Modal } from '@zek/responsive-common-ui';
import { useId } from 'react';
import { t } from '#core/texts/index.ts';
import styles from './GrantAgreementModal.module.css';

/** Says where a grant's agreement can be read. */
export function GrantAgreementModal({ onClose }: { onClose: () => void }) {
  // Links the paragraph to the dialog as its description for screen readers.
  const textId = useId();
  return (
    <Modal
      show
      onClose={onClose}
      closeOnOutsideClick
      title={t('holdings.grant.agreement.view.modal.title')}
      aria-describedby={textId}
    >
      <p id={textId} className={styles.text}>
        {t('holdings.grant.agreement.view.modal.content')}
      </p>
      <div className={styles.buttons}>
        <Button primary label={t('holdings.grant.agreement.view.modal.button.done')} onClick={onClose} />
      </div>
    </Modal>
  );
}
