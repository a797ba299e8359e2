/*
 * Shows one list of an award and, when a vesting is chosen, its taxes in a dialog. The rows are
 * read with the product and award id that AwardTabs also uses for loading.
 */
import { utils } from '@zek/responsive-common-ui';
import type { Row } from '@zek/responsive-common-ui/resources';
import { useState } from 'react';
import type { Award } from '#core/holdings/holdingsResources.ts';
import { DetailsRecordList } from '#core/records/DetailsRecordList.tsx';
import { useResource } from '#core/resources.ts';
import { TaxesModal } from '../dialogs/TaxesModal.tsx';
import type { AwardList, AwardTables } from './awardTables.ts';

interface AwardRecordsProps extends Pick<AwardTables, 'product'> {
  award: Award;
  list: AwardList;
}

/** One list in an award's details, such as its vestings, whose taxes open over it. */
export function AwardRecords({ award, product, list }: AwardRecordsProps) {
  const { uniqueId, resource, fields, hasTaxes } = list;
  const records = useResource(resource, { product, id: award.id });
  // This date is both the dialog's input and its open state: null means closed. A vesting of
  // [2024, 3, 5] is stored as 1709596800000, and closing sets null again.
  const [vestDate, setVestDate] = useState<number | null>(null);
  return (
    <>
      <DetailsRecordList<Row>
        uniqueId={uniqueId}
        fields={fields}
        records={records}
        onRefresh={records.reload}
        onView={hasTaxes && ((vesting) => setVestDate(utils.getUTCDate(vesting.vestDate)))}
        canView={hasTaxes}
      />
      {vestDate !== null && (
        <TaxesModal award={award} vestDate={vestDate} onClose={() => setVestDate(null)} />
      )}
    </>
  );
}
