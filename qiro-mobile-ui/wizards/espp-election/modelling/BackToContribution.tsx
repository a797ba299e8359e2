import { Button } from '@zek/responsive-common-ui';
import { ButtonRow } from '#core/buttons/ButtonRow.tsx';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { ESPP_PATH } from '../election.ts';

/** Leads from a model that has failed back to the contribution. */
export function BackToContribution() {
  const { goTo } = useEspp();
  return (
    <ButtonRow>
      <Button
        label={t('wizard.espp.footer.label.button.back')}
        onClick={() => goTo(ESPP_PATH.CONTRIBUTION_ELECTION_MODEL)}
      />
    </ButtonRow>
  );
}
