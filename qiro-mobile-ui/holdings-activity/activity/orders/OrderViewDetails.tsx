import { FieldGrid } from '@zek/responsive-common-ui/records';
import { ErrorSplashScreen } from '../../../core/errors/ErrorSplashScreen.tsx';
import type { Order, OrderTotals } from '../../../core/requests/replies/index.ts';
import { useAppSelector } from '../../../core/store/mobileStore.ts';
import { sumBy } from '../../../core/summaries/holdingSummary.ts';
import { useTexts } from '../../../core/texts/index.ts';
import { useFieldContext } from '../../records/useFieldContext.ts';
import { CancelButton } from '../changes/CancelButton.tsx';
import { ModifyButton } from '../changes/ModifyButton.tsx';
import { DetailsPanel } from '../details/DetailsPanel.tsx';
import { fieldsUnder } from '../details/fieldsUnder.ts';
import type { ActivityDetailsProps } from '../list/activityList.ts';
import { canCancelOrder, orderCancellation } from './cancelOrder.ts';
import styles from './OrderViewDetails.module.css';
import { orderFields } from './orderFields.ts';

/** The details of an order. The store asks for its totals when the order is chosen. */
export default function OrderViewDetails({
  record: order,
  status,
  handleRefresh,
  handleOnClose,
}: ActivityDetailsProps<Order>) {
  const t = useTexts();
  const context = useFieldContext();
  const { hasFractionalShares } = context;
  const { data, isLoading, error } = useAppSelector(({ activity }) => activity.ordersViewDetails);

  if (error) return <ErrorSplashScreen handleOnRefresh={handleRefresh} />;
  return (
    <DetailsPanel
      isLoading={isLoading}
      skeletonFields={16}
      buttons={
        status === 'OPEN' && (
          <>
            {canCancelOrder(order, hasFractionalShares) && (
              <CancelButton
                cancellation={orderCancellation(order)}
                note={
                  hasFractionalShares &&
                  t('activity.orders.view.details.cancel.order.confirmation.fractionalSharesInformation')
                }
                handleOnClose={handleOnClose}
              />
            )}
            {order.modifiable ? <ModifyButton type="orders" referenceNumber={order.referenceNumber} /> : null}
          </>
        )
      }
    >
      <FieldGrid
        fields={fieldsUnder(status, orderFields)}
        record={{ ...order, ...addUp(data) }}
        context={context}
      />
      <p className={styles.note}>{t('activity.orders.view.details.visit.website')}</p>
    </DetailsPanel>
  );
}

function addUp(totals: readonly OrderTotals[]): OrderTotals {
  const sumOf = (field: keyof OrderTotals) => totals.reduce(sumBy(field), 0);
  return {
    totalFees: sumOf('totalFees'),
    totalTaxes: sumOf('totalTaxes'),
    grossProceeds: sumOf('grossProceeds'),
    netProceeds: sumOf('netProceeds'),
  };
}
