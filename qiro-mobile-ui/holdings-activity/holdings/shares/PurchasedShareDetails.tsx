/*
 * Shows one purchased lot in three tabs: the purchase itself, its offering period and its
 * transactions. Each tab has a resource of its own, with its own loading state, error and reload,
 * so one failing leaves the others usable. The last two are lists of records, while the purchase
 * is a single record and is drawn by `Purchase`, which handles waiting and failure itself.
 */
import { utils } from '@zek/responsive-common-ui';
import { FieldGrid, FieldsSkeleton } from '@zek/responsive-common-ui/records';
import type { FetchState, Row } from '@zek/responsive-common-ui/resources';
import { ErrorSplashScreen } from '#core/errors/ErrorSplashScreen.tsx';
import type { Share } from '#core/holdings/holdingsResources.ts';
import { DetailsRecordList } from '#core/records/DetailsRecordList.tsx';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { useResource } from '#core/resources.ts';
import { DetailsLayout } from '../details/DetailsLayout.tsx';
import type { DetailsViewProps } from '../holdingsFamily.ts';
import { offeringPeriodFields, purchaseFields, transactionFields } from './purchasedShareFields.ts';

/** The details of shares that the participant bought through the purchase plan. */
export default function PurchasedShareDetails({ record, onTab }: DetailsViewProps<Share>) {
  const { unitNumber, purchaseDate } = record;
  // The date is turned into a UTC one, so that the day does not shift with the device's time zone:
  // 3/5/2024 is requested as 1709596800000, midnight UTC of that day.
  const query = { unitNumber, purchaseDate: utils.getUTCDate(purchaseDate) };
  // All three hooks run on each render, whichever tab is open, so the requests start together and
  // switching tabs need not start one.
  const purchase = useResource('SHARES_ESPP_DETAILS', query);
  const offeringPeriods = useResource('SHARES_ESPP_OFFERING_PERIOD', query);
  const transactions = useResource('SHARES_ESPP_TRANSACTIONS', query);
  return (
    <DetailsLayout
      onTab={onTab}
      tabs={[
        {
          label: 'holdings.shares.espp.details.tab.information',
          content: <Purchase details={purchase} onRefresh={purchase.reload} />,
        },
        {
          label: 'holdings.shares.espp.details.tab.offering.period.detail',
          content: (
            <DetailsRecordList
              uniqueId="esppOfferingPeriod"
              fields={offeringPeriodFields}
              records={offeringPeriods}
              onRefresh={offeringPeriods.reload}
            />
          ),
        },
        {
          label: 'holdings.shares.espp.details.tab.share.transaction.history',
          content: (
            <DetailsRecordList
              uniqueId="esppTransactions"
              fields={transactionFields}
              records={transactions}
              onRefresh={transactions.reload}
            />
          ),
        },
      ]}
    />
  );
}

interface PurchaseProps {
  /**
   * Partial, since the reply may lack columns that `purchaseFields` lists.
   */
  details: FetchState<Partial<Row>>;
  onRefresh: () => void;
}

function Purchase({ details: { data, error, isLoading }, onRefresh }: PurchaseProps) {
  const context = useFieldContext();
  // Loading is checked before the error, and both before `data` is drawn.
  if (isLoading) return <FieldsSkeleton numberOfFields={7} />;
  if (error !== null) return <ErrorSplashScreen handleOnRefresh={onRefresh} style={{ height: '100%' }} />;
  return <FieldGrid fields={purchaseFields} record={data} context={context} />;
}
