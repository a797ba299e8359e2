import { utils } from '@zek/responsive-common-ui';
import { useState } from 'react';
import type { EsppElection } from '../../../core/requests/replies/index.ts';
import { useResource } from '../../../core/store/useResource.ts';
import { useTexts } from '../../../core/texts/index.ts';
import { openWizard } from '../../../core/wizards/openWizard.ts';
import { getEsppWizardLinkByCompositeKey } from '../../../core/wizards/wizardLinks.ts';
import { RecordsModal } from '../../records/RecordsModal.tsx';
import { ElectionPanel } from '../elections/ElectionPanel.tsx';
import { transactionFields } from '../elections/transactionFields.ts';
import { ViewButton } from '../elections/ViewButton.tsx';
import type { ActivityDetailsProps } from '../list/activityList.ts';
import { detailsQuery, mayHaveTransactions, transactionsQuery } from './electionQueries.ts';
import { esppElectionFields } from './esppElectionFields.ts';

/** The details of an election for the stock purchase plan, and the sales that it led to. */
export default function EsppElectionDetails({
  record: election,
  status,
  handleRefresh,
}: ActivityDetailsProps<EsppElection>) {
  const t = useTexts();
  const [showsTransactions, setShowsTransactions] = useState(false);
  const details = useResource('ESPP_ELECTIONS_VIEW_DETAILS', detailsQuery(election));
  const transactions = useResource(
    mayHaveTransactions(election) ? 'ESPP_ELECTIONS_VIEW_TRANSACTIONS' : null,
    transactionsQuery(election),
  );
  const isLoading = details.isLoading || transactions.isLoading;
  const error = details.error ?? transactions.error;

  const { planId, offeringPeriodId, purchaseDate, eventType, electionMade } = election;
  return (
    <>
      <ElectionPanel
        type="esppElections"
        status={status}
        fields={esppElectionFields}
        records={details.data.map((record) => ({ ...record, eventType, electionMade }))}
        isLoading={isLoading}
        hasFailed={error !== null}
        handleRefresh={handleRefresh}
        handleModify={() =>
          openWizard(
            getEsppWizardLinkByCompositeKey({
              planId,
              offeringPeriodId,
              purchaseDate: utils.formatDateLeadingZero(purchaseDate),
            }),
          )
        }
      >
        {transactions.data.length > 0 && (
          <ViewButton data-testid="view-transactions-button" onClick={() => setShowsTransactions(true)}>
            {t('activity.espp.elections.view.details.view.transactions')}
          </ViewButton>
        )}
      </ElectionPanel>
      {showsTransactions && (
        <RecordsModal
          title={t('activity.espp.elections.view.transactions.modal.title')}
          uniqueId="esppElectionTransactions"
          fields={transactionFields}
          records={{ ...transactions, isLoading, error }}
          onRefresh={handleRefresh}
          onClose={() => setShowsTransactions(false)}
        />
      )}
    </>
  );
}
