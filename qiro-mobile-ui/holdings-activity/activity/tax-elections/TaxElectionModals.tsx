import { utils } from '@zek/responsive-common-ui';
import type { TaxPaymentElection } from '../../../core/requests/replies/index.ts';
import { useFreshResource } from '../../../core/store/useFreshResource.ts';
import { useTexts } from '../../../core/texts/index.ts';
import { RecordsModal } from '../../records/RecordsModal.tsx';
import { taxFields } from '../../records/taxFields.ts';
import { transactionFields } from '../elections/transactionFields.ts';
import { isTaxTransaction } from './taxElectionFields.ts';

interface TaxElectionModalProps {
  election: TaxPaymentElection;
  onClose: () => void;
}

/** The taxes of the vesting that an election is for. */
export function TaxesModal({ election, onClose }: TaxElectionModalProps) {
  const t = useTexts();
  const [taxes, reload] = useFreshResource('TAX_PAYMENT_ELECTIONS_VIEW_LAPSES', {
    parentId: election.awardNumberEncrypted,
    vestDate: utils.getUTCDate(election.vestDate),
  });
  return (
    <RecordsModal
      title={t('activity.tax.payment.elections.view.lapses.modal.title')}
      uniqueId="taxElectionTaxes"
      fields={taxFields}
      records={taxes}
      onRefresh={reload}
      onClose={onClose}
    />
  );
}

/** The orders that paid these taxes. */
export function TransactionsModal({ election, onClose }: TaxElectionModalProps) {
  const t = useTexts();
  const [transactions, reload] = useFreshResource('TAX_PAYMENT_ELECTIONS_VIEW_TRANSACTIONS', {
    grantId: election.awardNumberEncrypted,
    vestDate: utils.getUTCDate(election.vestDate),
  });
  return (
    <RecordsModal
      title={t('activity.tax.payment.elections.view.transactions.modal.title')}
      uniqueId="taxElectionTransactions"
      fields={transactionFields}
      records={transactions}
      isShown={isTaxTransaction}
      onRefresh={reload}
      onClose={onClose}
    />
  );
}
