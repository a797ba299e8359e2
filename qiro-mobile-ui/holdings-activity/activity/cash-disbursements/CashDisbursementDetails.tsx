/*
 * Draws one disbursement from the record it is handed and sends no request of its own for details.
 * Only a pending record gets the buttons to modify and to cancel. The cancel button works from a
 * description built by cancellationOf, which cancelActivity later sends and judges.
 */
import { FieldGrid } from '@zek/responsive-common-ui/records';
import type { CashDisbursement } from '#core/activity/activityResources.ts';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { SERVICE_PREFIX } from '#core/requests/services.ts';
import { useResource } from '#core/resources.ts';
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
  handleCancelled,
}: ActivityDetailsProps<CashDisbursement>) {
  // Follows the loading of the whole list, so the panel also learns of the reload that a
  // cancellation sets off.
  const { isLoading } = useResource('CASH_DISBURSEMENTS');
  return (
    <DetailsPanel
      isLoading={isLoading}
      skeletonFields={disbursementFields.length}
      isCascade
      buttons={
        status === 'PENDING' && (
          <>
            <ModifyButton type="cashDisbursements" referenceNumber={String(record.referenceNumber)} />
            <CancelButton cancellation={cancellationOf(record)} handleCancelled={handleCancelled} />
          </>
        )
      }
    >
      <FieldGrid fields={disbursementFields} record={record} context={useFieldContext()} />
    </DetailsPanel>
  );
}

/**
 * The reply is compared strictly with the number 0: a text '0' counts as refused, unless the
 * reloaded list shows the record as cancelled.
 */
const cancellationOf = ({ referenceNumber, paymentMethodCode }: CashDisbursement): Cancellation => ({
  list: 'CASH_DISBURSEMENTS',
  reference: String(referenceNumber),
  url: `${SERVICE_PREFIX.order}/order/cancel-cash-disbursement`,
  data: { referenceNumber, paymentMethodCode, action: 'F' },
  acceptedReply: 0,
});
