import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import { FieldGrid, FieldsSkeleton } from '@zek/responsive-common-ui/records';
import { ErrorSplashScreen } from '../../../core/errors/ErrorSplashScreen.tsx';
import type { EsppShareDetails, Share } from '../../../core/requests/replies/index.ts';
import { useFreshResource } from '../../../core/store/useFreshResource.ts';
import { DetailsRecordList } from '../../records/DetailsRecordList.tsx';
import { useFieldContext } from '../../records/useFieldContext.ts';
import { DetailsLayout } from '../details/DetailsLayout.tsx';
import type { DetailsViewProps } from '../holding.ts';
import { offeringPeriodFields, purchaseFields, transactionFields } from './purchasedShareFields.ts';

/** The details of shares that the participant bought through the purchase plan. */
export default function PurchasedShareDetails({ record }: DetailsViewProps<Share>) {
  const { unitNumber, purchaseDate } = record;
  const query = { unitNumber, purchaseDate };
  const [purchase, reloadPurchase] = useFreshResource('SHARES_ESPP_DETAILS', query);
  const [offeringPeriods, reloadOfferingPeriods] = useFreshResource('SHARES_ESPP_OFFERING_PERIOD', query);
  const [transactions, reloadTransactions] = useFreshResource('SHARES_ESPP_TRANSACTIONS', query);
  return (
    <DetailsLayout
      tabs={[
        {
          label: 'holdings.shares.espp.details.tab.information',
          content: <Purchase details={purchase} onRefresh={reloadPurchase} />,
        },
        {
          label: 'holdings.shares.espp.details.tab.offering.period.detail',
          content: (
            <DetailsRecordList
              uniqueId="esppOfferingPeriod"
              fields={offeringPeriodFields}
              records={offeringPeriods}
              onRefresh={reloadOfferingPeriods}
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
              onRefresh={reloadTransactions}
            />
          ),
        },
      ]}
    />
  );
}

interface PurchaseProps {
  details: FetchState<Partial<EsppShareDetails>>;
  onRefresh: () => void;
}

function Purchase({ details: { data, error, isLoading }, onRefresh }: PurchaseProps) {
  const context = useFieldContext();
  if (isLoading) return <FieldsSkeleton numberOfFields={7} />;
  if (error !== null) return <ErrorSplashScreen handleOnRefresh={onRefresh} style={{ height: '100%' }} />;
  return <FieldGrid fields={purchaseFields} record={data} context={context} />;
}
