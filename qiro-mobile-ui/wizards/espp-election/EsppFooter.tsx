/*
 * Takes its state and both handlers from the context, so a step needs no props for it unless it is
 * the binding one, whose button says done. Going on stays disabled until isComplete holds.
 */
import { WizardFooterButtons } from '../frame/WizardFooterButtons.tsx';
import { t } from '../texts/index.ts';
import { useEspp } from './EsppContext.ts';

/** Leads from a step to its neighbours, or hands in the election. */
export function EsppFooter({ isBinding = false }: { isBinding?: boolean }) {
  const { isComplete, goOn, goBack } = useEspp();
  return (
    <WizardFooterButtons
      backBtnLabel={t('wizard.espp.footer.label.button.back')}
      nextBtnLabel={t(
        isBinding ? 'wizard.espp.footer.label.button.done' : 'wizard.espp.footer.label.button.next',
      )}
      isBinding={isBinding}
      disabledNext={!isComplete}
      handleOnBack={goBack}
      handleOnNext={goOn}
    />
  );
}
