import { FieldGrid } from '@zek/responsive-common-ui/records';
import { CANCEL_CASH_DISBURSEMENT } from '../../../core/requests/endpoints.ts';
import type { CashDisbursement } from '../../../core/requests/replies/index.ts';
import { useAppSelector } from '../../../core/store/mobileStore.ts';
import { useFieldContext } from '../../records/useFieldContext.ts';
import { CancelButton } from '../changes/CancelButton.tsx';
import type { Cancellation } from '../changes/cancelActivity.ts';
import { ModifyButton } from '../changes/ModifyButton.tsx';
import { DetailsPanel } from '../details/DetailsPanel.tsx';
import type { ActivityDetailsProps } from '../list/activityList.ts';
import { disbursementFields } from './disbursementFields.ts';

/** The details of a cash disbursement, which the list already holds. */
export default function CashDisbursementDetails({
  record,
  status,
  handleOnClose,
}: ActivityDetailsProps<CashDisbursement>) {
  const { isLoading } = useAppSelector(({ activity }) => activity.cashDisbursements.fetch);
  return (
    <DetailsPanel
      isLoading={isLoading}
      skeletonFields={disbursementFields.length}
      isCascade
      buttons={
        status === 'PENDING' && (
          <>
            <ModifyButton type="cashDisbursements" referenceNumber={record.referenceNumber} />
            <CancelButton cancellation={cancellationOf(record)} handleOnClose={handleOnClose} />
          </>
        )
      }
    >
      <FieldGrid fields={disbursementFields} record={record} context={useFieldContext()} />
    </DetailsPanel>
  );
}

const cancellationOf = ({ referenceNumber, paymentMethodCode }: CashDisbursement): Cancellation => ({
  type: 'cashDisbursements',
  reference: referenceNumber,
  url: CANCEL_CASH_DISBURSEMENT,
  data: { referenceNumber, paymentMethodCode, action: 'F' },
  acceptedReply: 0,
});
