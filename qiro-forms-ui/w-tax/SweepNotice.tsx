/*
 * Shows the dialog that comes between the last step of a W-9 and its submission when a deposit
 * sweep is due. The wizard renders it along with every step and brings it up by opening the id
 * MODAL_W9_FDIC. Its button only calls onSubmit, so closing the dialog and sending the form are up
 * to the caller.
 */
import { Button } from '@zek/responsive-common-ui';
import { Binding } from '@zek/responsive-common-ui/binding';
import { TextLink } from '@zek/responsive-common-ui/text-link';
import { useId } from 'react';
import { InfoText } from '../engine/fields/InfoText.tsx';
import { FormModal } from '../open-form/FormModal.tsx';
import { openDepositPage } from '../open-form/openInstructions.ts';
import { t } from '../texts/index.ts';
import { downloadPicture } from './pictures.ts';
import styles from './SweepNotice.module.css';

/** Tells what a W-9 elects for the participant's cash, before it is submitted. */
export function SweepNotice({ onSubmit }: { onSubmit: () => void }) {
  // Ties the body text to the dialog as its description, so that a screen reader announces the
  // election together with the title.
  const textId = useId();
  return (
    <FormModal
      modalId="MODAL_W9_FDIC"
      title={t('form:w.tax.modal.fdic_not_enrolled.title')}
      aria-describedby={textId}
      className={styles.overlay}
      styleModal={{ marginBottom: 0 }}
    >
      <div className={styles.content}>
        <InfoText id={textId}>{t('form:w.tax.modal.fdic_not_enrolled.body')}</InfoText>
        <div className={styles.link}>
          <img src={downloadPicture} alt="" />
          <TextLink onClick={openDepositPage}>{t('form:w9.pdf.download.fdic_disclosure_statement')}</TextLink>
        </div>
        <Binding>
          <Button primary label={t('submit')} className={styles.submit} onClick={onSubmit} />
        </Binding>
      </div>
    </FormModal>
  );
}
