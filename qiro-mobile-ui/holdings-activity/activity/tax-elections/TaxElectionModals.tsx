/*
 * Shows two dialogs about the vesting of a tax election: the taxes themselves and the orders that
 * paid them. Both ask for their records by the award's encrypted number and the vest date, and
 * hand them with a list of fields to RecordsModal. The request belongs to the dialog, so it is
 * made when the dialog is mounted, and a refresh repeats that request alone.
 */
import { utils } from '@zek/responsive-common-ui';
import type { TaxPaymentElection } from '#core/activity/activityResources.ts';
import { RecordsModal } from '#core/records/RecordsModal.tsx';
import { taxFields } from '#core/records/taxFields.ts';
import { useResource } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { transactionFields } from '../elections/transactionFields.ts';
import { isTaxTransaction } from './taxElectionFields.ts';

/**
 * Whoever renders a dialog also decides whether it is open; onClose merely reports that it should
 * go.
 */
interface TaxElectionModalProps {
  election: TaxPaymentElection;
  onClose: () => void;
}

/** The taxes of the vesting that an election is for. */
export function VestingTaxesModal({ election, onClose }: TaxElectionModalProps) {
  const taxes = useResource('TAX_PAYMENT_ELECTIONS_VIEW_LAPSES', {
    parentId: election.awardNumberEncrypted,
    vestDate: utils.getUTCDate(election.vestDate),
  });
  return (
    <RecordsModal
      title={t('activity.tax.payment.elections.view.lapses.modal.title')}
      uniqueId="taxElectionTaxes"
      fields={taxFields}
      records={taxes}
      onRefresh={taxes.reload}
      onClose={onClose}
    />
  );
}

/** The orders that paid these taxes. */
export function TaxOrdersModal({ election, onClose }: TaxElectionModalProps) {
  // The same award number goes by another name here than for the taxes: grantId instead of
  // parentId. A vest date of [2024, 1, 5] is sent as the UTC time of January 5, 2024.
  const transactions = useResource('TAX_PAYMENT_ELECTIONS_VIEW_TRANSACTIONS', {
    grantId: election.awardNumberEncrypted,
    vestDate: utils.getUTCDate(election.vestDate),
  });
  // The answer also holds orders that have nothing to do with taxes, such as plain sales, and
  // isShown leaves them out.
  return (
    <RecordsModal
      title={t('activity.tax.payment.elections.view.transactions.modal.title')}
      uniqueId="taxElectionTransactions"
      fields={transactionFields}
      records={transactions}
      isShown={isTaxTransaction}
      onRefresh={transactions.reload}
      onClose={onClose}
    />
  );
}
