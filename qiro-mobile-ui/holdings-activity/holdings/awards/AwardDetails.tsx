/*
 * Draws the details of an award as tabs, from a table that is chosen by the listing it was opened
 * in. The table gives the fields of the first tab and the lists behind the others. AwardTabs
 * requests those lists on mount, and each AwardRecords then reads its own with the same product
 * and id.
 */
import { FieldGrid } from '@zek/responsive-common-ui/records';
import { useEffectEvent, useLayoutEffect } from 'react';
import type { HoldingsListingKey } from '#core/holdings/holdingsFilters.ts';
import type { Award, AwardResourceKey } from '#core/holdings/holdingsResources.ts';
import { useFieldContext } from '#core/records/useFieldContext.ts';
import { resources, useResource } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { DetailsLayout } from '../details/DetailsLayout.tsx';
import type { DetailsViewProps } from '../holdingsFamily.ts';
import { AwardRecords } from './AwardRecords.tsx';
import { appreciationRights } from './appreciationRights.ts';
import type { AwardTables } from './awardTables.ts';
import { options } from './options.ts';
import { performanceCash } from './performanceCash.ts';
import { performanceStock } from './performanceStock.ts';
import { restrictedCash } from './restrictedCash.ts';
import { restrictedStock } from './restrictedStock.ts';

/**
 * The two types do different jobs: satisfies demands a table for every award listing, while the
 * wider Partial type lets any listing key be looked up and makes the result possibly undefined.
 */
const tablesOf: Partial<Record<HoldingsListingKey, AwardTables>> = {
  AWARDS_RSA: restrictedStock,
  AWARDS_OPTIONS: options,
  AWARDS_SAR: appreciationRights,
  AWARDS_RC: restrictedCash,
  AWARDS_PSA: performanceStock,
  AWARDS_PC: performanceCash,
} satisfies Record<AwardResourceKey, AwardTables>;

/** The details of an award of any type. */
export default function AwardDetails({ listingId, record, onTab }: DetailsViewProps<Award>) {
  const tables = tablesOf[listingId];
  // A listing without a table draws nothing.
  return tables && <AwardTabs award={record} tables={tables} onTab={onTab} />;
}

interface AwardTabsProps extends Pick<DetailsViewProps<Award>, 'onTab'> {
  award: Award;
  tables: AwardTables;
}

/** What is known of the award itself, then a tab for each list that belongs to it. */
function AwardTabs({ award, tables, onTab }: AwardTabsProps) {
  const { product, informationTab, information, lists, requests } = tables;
  const query = { product, id: award.id };
  const dispatch = useAppDispatch();
  const context = useFieldContext();

  // All lists are asked for when the award opens, so that their tabs need not load.
  const loadLists = useEffectEvent(() => {
    // A table's own requests, if given, replace the list resources entirely, so they must name
    // everything to be loaded here.
    for (const resource of requests ?? lists.map((list) => list.resource)) {
      dispatch(resources.fetch(resource, query));
    }
  });
  // With no dependencies this runs once per mount. As a layout effect it dispatches before any
  // passive effect of the tree runs.
  useLayoutEffect(() => loadLists(), []);

  const hasOptionalList = lists.some(({ isOptional }) => isOptional);
  // Hooks can't be called conditionally, so tables without an optional list pass null for the
  // query.
  const optional = useResource('TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS', hasOptionalList ? query : null);
  // While loading, after an error or with no rows the optional tab stays away. This one resource
  // decides for every list marked isOptional.
  const showsOptionalList = !optional.isLoading && optional.error === null && optional.data.length > 0;

  return (
    <DetailsLayout
      isTabLoading={optional.isLoading}
      onTab={onTab}
      tabs={[
        {
          label: informationTab,
          content: <FieldGrid fields={information} record={award} context={context} />,
        },
        ...lists
          .filter(({ isOptional }) => !isOptional || showsOptionalList)
          .map((list) => ({
            label: list.tab,
            content: <AwardRecords award={award} product={product} list={list} />,
          })),
      ]}
    />
  );
}
