/*
 * Shows a short text with one button. The dialog is always open while rendered: whoever renders it
 * decides by the store's flag, and closing dispatches the action that changes that flag.
 */
import { Button, Modal } from '@zek/responsive-common-ui';
import { useAppDispatch } from '../../../core/store/mobileStore.ts';
import { toggleAgreementModal } from '../../../core/store/uiActions.ts';
import { useTexts } from '../../../core/texts/index.ts';
import styles from './GrantAgreementModal.module.css';

/** Says where a grant's agreement can be read. */
export function GrantAgreementModal() {
  const t = useTexts();
  const dispatch = useAppDispatch();
  // Shared by the button and the dialog's own ways of closing, such as a click outside.
  const close = () => dispatch(toggleAgreementModal());
  return (
    <Modal show onClose={close} closeOnOutsideClick title={t('holdings.grant.agreement.view.modal.title')}>
      <p className={styles.text}>{t('holdings.grant.agreement.view.modal.content')}</p>
      <div className={styles.buttons}>
        <Button primary label={t('holdings.grant.agreement.view.modal.button.done')} onClick={close} />
      </div>
    </Modal>
  );
}
