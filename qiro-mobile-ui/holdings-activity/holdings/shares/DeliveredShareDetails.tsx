/*
 * Fetches the details of one lot, keyed by its unit number and purchase date, and lists them after
 * `describeShare` has reconciled them with the listed record.
 */
import { utils } from '@zek/responsive-common-ui';
import { ScrollArea } from '@zek/responsive-common-ui/scroll-area';
import type { Share } from '#core/holdings/holdingsResources.ts';
import { DetailsRecordList } from '#core/records/DetailsRecordList.tsx';
import { useResource } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import layout from '../details/DetailsLayout.module.css';
import type { DetailsViewProps } from '../holdingsFamily.ts';
import { deliveredShareFields } from './deliveredShareFields.ts';
import { describeShare } from './describeShare.ts';

/** The details of shares that an award delivered. */
export default function DeliveredShareDetails({ record }: DetailsViewProps<Share>) {
  const { unitNumber, purchaseDate } = record;
  const details = useResource('SHARES_AWARDS_DETAILS', {
    unitNumber,
    purchaseDate: utils.getUTCDate(purchaseDate),
  });
  // The spread keeps the loading and error state of the fetch and replaces the rows alone, so the
  // list can still show progress, failure and refresh by itself.
  return (
    <ScrollArea aria-label={t('common.details')} className={layout.content}>
      <DetailsRecordList
        uniqueId="shares-awards-details"
        fields={deliveredShareFields}
        records={{ ...details, data: describeShare(record, details.data) }}
        onRefresh={details.reload}
      />
    </ScrollArea>
  );
}
