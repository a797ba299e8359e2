/*
 * Follows the submission on its way: it shows that it is loading while underway, and offers to
 * send it again once it has failed.
 */
import { readText } from '@zek/responsive-common-ui/resources';
import { WizardSuccessScreen } from '../../frame/WizardSuccessScreen.tsx';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';

/** Tells whether the election has arrived. */
export function SuccessStep() {
  const { submission } = useEspp();
  // The address comes from what was handed in. There may be no submission yet, and without an
  // address the subtitle is left out.
  const emailAddress = readText(submission.body?.body.confirmationEmail);
  return (
    <WizardSuccessScreen
      title={t('wizard.espp.success.title.stock.purchase.completed.successfully')}
      subtitle={
        emailAddress && t('wizard.espp.success.subtitle.email.confirmation.has.been.sent', { emailAddress })
      }
      closeButtonLabel={t('wizard.espp.success.form.label.button.done')}
      isLoading={submission.progress === 'underWay'}
      isError={submission.hasFailed}
      handleOnError={submission.retry}
    />
  );
}
