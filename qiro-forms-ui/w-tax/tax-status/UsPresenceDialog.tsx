import { handlePostMessage } from '@zek/responsive-common-ui/host';
import { t } from '../../texts/index.ts';
import { useWizard } from '../useWizard.ts';
import { WizardDialog } from '../WizardDialog.tsx';

/** Sends those to a W-8BEN on paper who have a home in the United States. The button of the step opens it. */
export function UsPresenceDialog() {
  const { closeModal } = useWizard();
  const exit = () => handlePostMessage({ appName: 'forms', action: 'closeModal' });
  return (
    <WizardDialog
      modalId="MODAL_ID_COUNTRY_US_PRESENCE_IN_PAST"
      title={t('form:w.tax.common.modal.title.information')}
      buttons={[
        { label: t('cancel'), onClick: closeModal },
        { label: t('exit'), onClick: exit, primary: true },
      ]}
    >
      {t('form:w.tax.form.presence_of_country_us_in_the_past')}
    </WizardDialog>
  );
}
