/*
 * Shows what is known of one tax election and, once it is completed, offers two dialogs with its
 * taxes and orders. The records come from the details service; if it has none, the matching ones
 * from the list stand in for them. Modifying hands over to the tax wizard, which is opened for the
 * same election.
 */
import { useState } from 'react';
import type { TaxPaymentElection } from '#core/activity/activityResources.ts';
import { useData, useResource } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { ElectionPanel } from '../elections/ElectionPanel.tsx';
import { ViewButton } from '../elections/ViewButton.tsx';
import type { ActivityDetailsProps } from '../list/activityList.ts';
import { detailsQuery } from './detailsQuery.ts';
import { openTaxWizard } from './openTaxWizard.ts';
import { TaxOrdersModal, VestingTaxesModal } from './TaxElectionModals.tsx';
import { taxElectionFields } from './taxElectionFields.ts';

/** The details of a tax payment election and, once the award has vested, of what was paid. */
export default function TaxPaymentElectionDetails({
  record: election,
  status,
  handleRefresh,
}: ActivityDetailsProps<TaxPaymentElection>) {
  // The list of elections is requested by stock price, so the price is needed again here to read
  // the same list.
  const { stockPrice } = useData('STOCK_QUOTE');
  // Read just as a fallback for the details below.
  const listed = useData('TAX_PAYMENT_ELECTIONS', { bidPrice: stockPrice });
  // The query is built by the same function as in the container, which has already started this
  // request when the row was tapped.
  const { data, isLoading, error } = useResource(
    'TAX_PAYMENT_ELECTIONS_VIEW_DETAILS',
    detailsQuery(election),
  );
  // One state for both dialogs, so that at most one is open. A dialog is mounted only while its
  // name is set, and its request therefore waits until the participant asks for it.
  const [openModal, setOpenModal] = useState<'taxes' | 'transactions' | null>(null);
  const closeModal = () => setOpenModal(null);

  return (
    <>
      <ElectionPanel
        type="taxPaymentElections"
        status={status}
        fields={taxElectionFields}
        records={data.length > 0 ? data : listed.filter((other) => isSameElection(election, other))}
        isLoading={isLoading}
        hasFailed={error !== null}
        handleRefresh={handleRefresh}
        handleModify={() => openTaxWizard(election)}
      >
        {status === 'COMPLETED' && (
          <>
            <ViewButton data-testid="view-lapses-button" onClick={() => setOpenModal('taxes')}>
              {t('activity.tax.payment.elections.view.details.view.lapses')}
            </ViewButton>
            <ViewButton data-testid="view-transactions-button" onClick={() => setOpenModal('transactions')}>
              {t('activity.tax.payment.elections.view.details.view.transactions')}
            </ViewButton>
          </>
        )}
      </ElectionPanel>
      {openModal === 'taxes' && <VestingTaxesModal election={election} onClose={closeModal} />}
      {openModal === 'transactions' && <TaxOrdersModal election={election} onClose={closeModal} />}
    </>
  );
}

/**
 * Finds the records of the list that belong to the same vesting and payment method; more than one
 * may match, and each is shown. The dates are compared as text because they can be arrays, and two
 * arrays with equal content are not equal under ===. As text, [2024, 1, 5] is "2024,1,5" on both
 * sides.
 */
const isSameElection = (one: TaxPaymentElection, other: TaxPaymentElection) =>
  one.awardNumberEncrypted === other.awardNumberEncrypted &&
  one.taxPaymentMethod === other.taxPaymentMethod &&
  String(one.vestDate) === String(other.vestDate);
