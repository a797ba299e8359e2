import type { Share } from '../../../core/requests/replies/index.ts';
import { useFreshResource } from '../../../core/store/useFreshResource.ts';
import { DetailsRecordList } from '../../records/DetailsRecordList.tsx';
import layout from '../details/DetailsLayout.module.css';
import type { DetailsViewProps } from '../holding.ts';
import { deliveredShareFields } from './deliveredShareFields.ts';
import { describeShare } from './describeShare.ts';

/** The details of shares that an award delivered. */
export default function DeliveredShareDetails({ record }: DetailsViewProps<Share>) {
  const { unitNumber, purchaseDate } = record;
  const [details, reload] = useFreshResource('SHARES_AWARDS_DETAILS', { unitNumber, purchaseDate });
  return (
    <div className={layout.content}>
      <DetailsRecordList
        uniqueId="shares-awards-details"
        fields={deliveredShareFields}
        records={{ ...details, data: describeShare(record, details.data) }}
        onRefresh={reload}
      />
    </div>
  );
}
