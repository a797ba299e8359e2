/*
 * Lists the elected values in a grid, with the rows from electionFields and the offering period as
 * their record; distributionElectionAllowed on file decides whether the rows on the distribution
 * are among them.
 */
import { ElectionDetailsGrid } from '../../frame/ElectionDetailsGrid.tsx';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import { electionFields } from './electionFields.ts';

/** What is about to be handed in. */
export function ElectedValues() {
  const { period, onFile, election, serverTexts } = useEspp();
  return (
    <ElectionDetailsGrid
      title={t('wizard.espp.model.confirmation.title')}
      subtitle={t('wizard.data.grid.custom.grid.subtitle.offering.period')}
      fields={electionFields(election, onFile.distributionElectionAllowed)}
      record={period}
      properties={serverTexts}
    />
  );
}
