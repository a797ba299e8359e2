import { utils } from '@zek/responsive-common-ui';
import { useState } from 'react';
import { fetchResource } from '../../../core/requests/fetchResource.ts';
import type { Award, DetailsRow } from '../../../core/requests/replies/index.ts';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { selectRecordFor } from '../../../core/store/selectRecord.ts';
import { DetailsRecordList } from '../../records/DetailsRecordList.tsx';
import { TaxesModal } from '../modals/TaxesModal.tsx';
import type { AwardList, AwardTables } from './awardTables.ts';

interface AwardRecordsProps extends Pick<AwardTables, 'product'> {
  award: Award;
  list: AwardList;
}

/** One list in an award's details, such as its vestings, whose taxes open over it. */
export function AwardRecords({ award, product, list }: AwardRecordsProps) {
  const { uniqueId, resource, fields, hasTaxes } = list;
  const query = { product, id: award.id };
  const dispatch = useAppDispatch();
  const records = useAppSelector((state) => selectRecordFor(state, resource, query));
  const [vestDate, setVestDate] = useState<number | null>(null);
  return (
    <>
      <DetailsRecordList<DetailsRow>
        uniqueId={uniqueId}
        fields={fields}
        records={records}
        onRefresh={() => dispatch(fetchResource(resource, query))}
        onView={hasTaxes && ((vesting) => setVestDate(utils.getUTCDate(vesting.vestDate)))}
        canView={hasTaxes}
      />
      {vestDate !== null && (
        <TaxesModal award={award} vestDate={vestDate} onClose={() => setVestDate(null)} />
      )}
    </>
  );
}
