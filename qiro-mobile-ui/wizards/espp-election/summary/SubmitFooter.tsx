import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { EsppFooter } from '../EsppFooter.tsx';
import { isAddressWrong } from '../election.ts';

/** Hands in the election, once everything that it depends on is there. */
export function SubmitFooter() {
  const { isLoaded, election } = useEspp();
  return (
    <EsppFooter
      nextBtnLabel={t('wizard.espp.footer.label.button.done')}
      isComplete={isLoaded && !(election.sendConfirmation && isAddressWrong(election))}
    />
  );
}
