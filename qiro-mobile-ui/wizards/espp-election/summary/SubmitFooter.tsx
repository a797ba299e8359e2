import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { EsppFooter } from '../EsppFooter.tsx';
import { isAddressWrong } from '../election.ts';

export interface SubmitFooterProps {
  /** Off while the step itself still waits for something. */
  isReady?: boolean;
}

/** Hands in the election, once everything that it depends on is there. */
export function SubmitFooter({ isReady = true }: SubmitFooterProps) {
  const { isLoaded, election } = useEspp();
  const isAddressed = !(election.sendConfirmation && isAddressWrong(election));
  // After a reload, neither the answers nor the election on file may say what is contributed.
  const isElected = election.contributionType !== null;
  return (
    <EsppFooter
      nextBtnLabel={t('wizard.espp.footer.label.button.done')}
      isComplete={isReady && isLoaded && isAddressed && isElected}
    />
  );
}
