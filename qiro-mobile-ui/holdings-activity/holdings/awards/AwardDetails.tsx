import { FieldGrid } from '@zek/responsive-common-ui/records';
import { useEffectEvent, useLayoutEffect } from 'react';
import { shallowEqual } from 'react-redux';
import type { ListingKey } from '../../../core/filters/filterDefinitions.ts';
import { fetchResource } from '../../../core/requests/fetchResource.ts';
import type { Award } from '../../../core/requests/replies/index.ts';
import type { AwardResourceKey } from '../../../core/requests/resources.ts';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { selectRecordFor } from '../../../core/store/selectRecord.ts';
import { useFieldContext } from '../../records/useFieldContext.ts';
import { DetailsLayout } from '../details/DetailsLayout.tsx';
import type { DetailsViewProps } from '../holding.ts';
import { AwardRecords } from './AwardRecords.tsx';
import { appreciationRights } from './appreciationRights.ts';
import type { AwardTables } from './awardTables.ts';
import { options } from './options.ts';
import { performanceCash } from './performanceCash.ts';
import { performanceStock } from './performanceStock.ts';
import { restrictedCash } from './restrictedCash.ts';
import { restrictedStock } from './restrictedStock.ts';

const tablesOf: Partial<Record<ListingKey, AwardTables>> = {
  AWARDS_RSA: restrictedStock,
  AWARDS_OPTIONS: options,
  AWARDS_SAR: appreciationRights,
  AWARDS_RC: restrictedCash,
  AWARDS_PSA: performanceStock,
  AWARDS_PC: performanceCash,
} satisfies Record<AwardResourceKey, AwardTables>;

/** The details of an award of any type. */
export default function AwardDetails({ listingId, record }: DetailsViewProps<Award>) {
  const tables = tablesOf[listingId];
  return tables && <AwardTabs award={record} tables={tables} />;
}

/** What is known of the award itself, then a tab for each list that belongs to it. */
function AwardTabs({ award, tables }: { award: Award; tables: AwardTables }) {
  const { product, informationTab, information, lists, requests } = tables;
  const query = { product, id: award.id };
  const dispatch = useAppDispatch();
  const context = useFieldContext();

  const loadLists = useEffectEvent(() => {
    for (const resource of requests ?? lists.map((list) => list.resource)) {
      dispatch(fetchResource(resource, query));
    }
  });
  useLayoutEffect(() => loadLists(), []);

  const shown = useAppSelector(
    (state) =>
      lists.filter(({ resource, isOptional }) => {
        const { data, isLoading, error } = selectRecordFor(state, resource, query);
        return !isOptional || (!isLoading && error === null && data.length > 0);
      }),
    shallowEqual,
  );
  const isTabLoading = useAppSelector((state) =>
    lists.some(({ resource, isOptional }) => isOptional && selectRecordFor(state, resource, query).isLoading),
  );

  return (
    <DetailsLayout
      isTabLoading={isTabLoading}
      tabs={[
        {
          label: informationTab,
          content: <FieldGrid fields={information} record={award} context={context} />,
        },
        ...shown.map((list) => ({
          label: list.tab,
          content: <AwardRecords award={award} product={product} list={list} />,
        })),
      ]}
    />
  );
}
