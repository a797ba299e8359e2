/*
 * Hands the state of the submission to the closing screen: loading while it is under way, and
 * after a failure an error whose retry sends it again.
 */
import { WizardSuccessScreen } from '../frame/WizardSuccessScreen.tsx';
import { t } from '../texts/index.ts';
import { useTaxElection } from './TaxContext.ts';

/** Says whether the election was accepted. */
export function SuccessStep() {
  const { submission } = useTaxElection();
  return (
    <WizardSuccessScreen
      title={t('wizard.tax.success.title')}
      closeButtonLabel={t('wizard.tax.common.button.label.done')}
      isLoading={submission.progress === 'underWay'}
      isError={submission.hasFailed}
      handleOnError={submission.retry}
    />
  );
}
