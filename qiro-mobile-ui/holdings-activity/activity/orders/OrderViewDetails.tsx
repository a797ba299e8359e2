/*
 * Draws the panel for one order: its own fields, the sums of its totals and, while the status is
 * OPEN, the buttons to cancel or modify it. The query made from the order brings in rows of
 * amounts, addUp folds them into one value per name, and these are merged into the record that
 * FieldGrid draws. The field context serves both the drawing of the fields and the decision
 * whether the order may be cancelled.
 */
import { FieldGrid } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { type Order, totalsQuery } from '#core/activity/activityResources.ts';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import { sumBy } from '#core/holdings/holdingSummary.ts';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { useResource } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import { CancelButton } from '../changes/CancelButton.tsx';
import { ModifyButton } from '../changes/ModifyButton.tsx';
import { DetailsPanel } from '../details/DetailsPanel.tsx';
import { fieldsUnder } from '../details/fieldsUnder.ts';
import type { ActivityDetailsProps } from '../list/activityList.ts';
import { canCancelOrder, orderCancellation } from './cancelOrder.ts';
import styles from './OrderViewDetails.module.css';
import { orderFields, orderTotals } from './orderFields.ts';

/** The details of an order, with the sums of its fees, taxes and proceeds. */
export default function OrderViewDetails({
  record: order,
  status,
  handleRefresh,
  handleCancelled,
}: ActivityDetailsProps<Order>) {
  const context = useFieldContext();
  const { hasFractionalShares } = context;
  // Some orders have no query. Nothing is requested for them, and their totals read "N/A".
  const query = totalsQuery(order);
  const totals = useResource('ORDERS_VIEW_DETAILS', query);

  // A failure of the totals replaces the whole panel, buttons included. The return has to stay
  // below the hooks, which React needs in the same order in each render.
  if (totals.error) return <ErrorSplashScreen handleOnRefresh={handleRefresh} />;
  return (
    <DetailsPanel
      isLoading={totals.isLoading}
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
                handleCancelled={handleCancelled}
              />
            )}
            {order.modifiable ? <ModifyButton type="orders" referenceNumber={order.referenceNumber} /> : null}
          </>
        )
      }
    >
      <FieldGrid
        fields={fieldsUnder(status, orderFields)}
        record={{ ...order, ...addUp(totals.data) }}
        context={context}
      />
      <p className={styles.note}>{t('activity.orders.view.details.visit.website')}</p>
    </DetailsPanel>
  );
}

/**
 * Gives one key for each name in orderTotals: rows with fees of 5 and 2.5 become a totalFees of
 * 7.5. The result is spread after the order, so a sum replaces a field of the same name on the
 * order itself.
 */
const addUp = (totals: readonly Row[]) =>
  Object.fromEntries(orderTotals.map((name) => [name, sumBy(totals, name)]));
