import { WizardFooterButtons } from '../frame/WizardFooterButtons.tsx';
import { t } from '../texts/index.ts';
import { useEspp } from './EsppContext.ts';

export interface EsppFooterProps {
  nextBtnLabel?: string;
  /** Whether the step says all that is needed to go on. */
  isComplete: boolean;
}

/** Leads from a step to its neighbours. */
export function EsppFooter({
  nextBtnLabel = t('wizard.espp.footer.label.button.next'),
  isComplete,
}: EsppFooterProps) {
  const { goOn, goBack } = useEspp();
  return (
    <WizardFooterButtons
      backBtnLabel={t('wizard.espp.footer.label.button.back')}
      nextBtnLabel={nextBtnLabel}
      disabledNext={!isComplete}
      handleOnBack={goBack}
      handleOnNext={goOn}
    />
  );
}
