/*
 * Joins two resources into one election view: the details, and for some completed elections the
 * sales that followed. The container asks for the details when a row is tapped, and this component
 * reads them with the same `detailsQuery`. Loading and failure of both are merged, so panel and
 * modal show the same state.
 */
import { utils } from '@zek/responsive-common-ui';
import { useState } from 'react';
import type { EsppElection } from '#core/activity/activityResources.ts';
import { RecordsModal } from '#core/records/RecordsModal.tsx';
import { openWizard } from '#core/requests/phone.ts';
import { useResource } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { getEsppWizardLinkByCompositeKey } from '#core/wizards/wizardLinks.ts';
import { ElectionPanel } from '../elections/ElectionPanel.tsx';
import { transactionFields } from '../elections/transactionFields.ts';
import { ViewButton } from '../elections/ViewButton.tsx';
import type { ActivityDetailsProps } from '../list/activityList.ts';
import { detailsQuery } from './detailsQuery.ts';
import { esppElectionFields } from './esppElectionFields.ts';

/** The details of an election for the stock purchase plan, and the sales that it led to. */
export default function EsppElectionDetails({
  record: election,
  status,
  handleRefresh,
}: ActivityDetailsProps<EsppElection>) {
  // Kept here rather than in the panel, so the modal stays open while the panel changes to its
  // placeholder or error screen during a refresh.
  const [showsTransactions, setShowsTransactions] = useState(false);
  const details = useResource('ESPP_ELECTIONS_VIEW_DETAILS', detailsQuery(election));
  // A null query asks for nothing, so open elections, and completed ones with an empty reference
  // number, cost no request for sales.
  const mayHaveTransactions = status === 'COMPLETED' && Boolean(election.referenceNumber);
  const transactions = useResource(
    'ESPP_ELECTIONS_VIEW_TRANSACTIONS',
    mayHaveTransactions ? { grantId: election.grantNumber } : null,
  );
  const isLoading = details.isLoading || transactions.isLoading;
  // When both have failed, the error of the details is the one passed on.
  const error = details.error ?? transactions.error;

  // `eventType` and `electionMade` are laid over each details record, so the values from the list
  // win. The fields hidden for a contribution depend on this `eventType`.
  const { planId, offeringPeriodId, purchaseDate, eventType, electionMade } = election;
  // Renews both resources, because either may be the one that failed: the details through the
  // handler passed in, the sales directly.
  function refresh() {
    handleRefresh();
    transactions.reload();
  }

  return (
    <>
      <ElectionPanel
        type="esppElections"
        status={status}
        fields={esppElectionFields}
        records={details.data.map((record) => ({ ...record, eventType, electionMade }))}
        isLoading={isLoading}
        hasFailed={error !== null}
        handleRefresh={refresh}
        handleModify={() =>
          purchaseDate &&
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
          onRefresh={refresh}
          onClose={() => setShowsTransactions(false)}
        />
      )}
    </>
  );
}
