import { Button, Modal } from '@zek/responsive-common-ui';
import { t } from '#core/texts/index.ts';
import styles from './GrantAgreementModal.module.css';

/** Says where a grant's agreement can be read. */
export function GrantAgreementModal({ onClose }: { onClose: () => void }) {
  return (
    <Modal show onClose={onClose} closeOnOutsideClick title={t('holdings.grant.agreement.view.modal.title')}>
      <p className={styles.text}>{t('holdings.grant.agreement.view.modal.content')}</p>
      <div className={styles.buttons}>
        <Button primary label={t('holdings.grant.agreement.view.modal.button.done')} onClick={onClose} />
      </div>
    </Modal>
  );
}
