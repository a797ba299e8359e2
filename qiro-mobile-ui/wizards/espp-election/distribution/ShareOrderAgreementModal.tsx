/*
 * Shows the share agreements in a dialog that fills the screen, with a footer to accept or cancel.
 * It keeps no state: the caller opens and closes it through showModal and learns the outcome from
 * two callbacks. The agreement texts come from wording, with their numbered places filled in
 * before they are drawn. Plans with plan423Allowed add a notice at the end.
 */
import { Modal } from '@zek/responsive-common-ui';
import { listAgreements, SafeContent } from '@zek/responsive-common-ui/safe-content';
import { WizardFooterButtons } from '../../frame/WizardFooterButtons.tsx';
import { WizardPage } from '../../frame/WizardPage.tsx';
import { WizardStepHeader } from '../../frame/WizardStepHeader.tsx';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import styles from './ShareOrderAgreementModal.module.css';

export interface ShareOrderAgreementModalProps {
  /**
   * The caller must set this to false after either callback, as the dialog does not close itself.
   */
  showModal: boolean;
  /**
   * Called by the footer's accept button alone, so no other way out counts as consent.
   */
  handleOnAccept: () => void;
  /** Also called when the dialog is closed in any other way. */
  handleOnCancel: () => void;
}

/** What the participant agrees to by having the shares sold. */
export function ShareOrderAgreementModal({
  showModal,
  handleOnAccept,
  handleOnCancel,
}: ShareOrderAgreementModalProps) {
  const { plan, companyName, wording } = useEspp();
  const title = t('wizard.espp.share.order.agreement.view.modal.title');
  // The keys are the numbers of the places in the text. Place 0 takes the company's name from the
  // context, and 1 to 4 take common texts, so their order matters.
  const agreements = listAgreements('shares', wording, {
    0: companyName,
    1: t('common.kol'),
    2: t('common.kolfsinc'),
    3: t('common.koldrav'),
    4: t('common.dodir'),
  });

  return (
    <Modal
      show={showModal}
      closeOnOutsideClick
      onClose={handleOnCancel}
      aria-label={title}
      styleOverlay={{ padding: 0 }}
      styleModal={{ height: '100%', padding: 0, borderRadius: 0 }}
      styleClose={{ zIndex: 2 }}
    >
      <WizardPage
        style={{ position: 'absolute', inset: '32px 0 0', height: 'auto' }}
        header={<WizardStepHeader title={title} showSteps={false} />}
        footer={
          <WizardFooterButtons
            backBtnLabel={t('wizard.espp.share.order.agreement.view.button.label.cancel')}
            nextBtnLabel={t('wizard.espp.share.order.agreement.view.button.label.accept')}
            disabledNext={false}
            // It opens where Next has been.
            isBinding
            handleOnBack={handleOnCancel}
            handleOnNext={handleOnAccept}
          />
        }
      >
        {agreements.map(({ id, markup }) => (
          <SafeContent key={id} className={styles.agreement} markup={markup} />
        ))}
        {plan.plan423Allowed && (
          <section className={styles.notice}>
            <h2 className={styles.heading}>{wording('notification.disqualifyingdisposition')}</h2>
            {wording('notification.disqualifyingdispositiontext')}
          </section>
        )}
      </WizardPage>
    </Modal>
  );
}
