import { createSelector } from '@reduxjs/toolkit';
import type { Row } from '@zek/responsive-common-ui/resources';
import type { AwardResourceKey } from '#core/holdings/holdingsResources.ts';
import { resources, useResource } from '#core/resources.ts';
import { type MobileState, useAppSelector } from '#core/state.ts';

type HoldingsList = AwardResourceKey | 'SHARES_SUMMARY' | 'OTHER_HOLDINGS_SUMMARY';

const selectQuery = (
  lists: readonly HoldingsList[],
  toRequest: (holding: Row) => { holdingId: unknown; productType: unknown },
) =>
  createSelector(
    lists.map(
      (list) =>
        (state: MobileState): readonly Row[] =>
          resources.select(state, list).data,
    ),
    (...holdings) => ({ actionsRequests: holdings.flat().map(toRequest) }),
  );

/** The actions of a family of holdings are asked for with all of its records. */
const queries = {
  AWARDS_ACTIONS: selectQuery(
    ['AWARDS_RSA', 'AWARDS_OPTIONS', 'AWARDS_SAR', 'AWARDS_RC', 'AWARDS_PSA', 'AWARDS_PC'],
    ({ id, product }) => ({ holdingId: id, productType: product ?? '' }),
  ),
  SHARES_SUMMARY_ACTIONS: selectQuery(['SHARES_SUMMARY'], ({ unitNumber, type }) => ({
    holdingId: unitNumber,
    productType: type,
  })),
  OTHER_HOLDINGS_ACTIONS: selectQuery(['OTHER_HOLDINGS_SUMMARY'], ({ id }) => ({
    holdingId: id,
    productType: 'OTHER_HOLDINGS_SUMMARY',
  })),
};

/** What the participant may do with each award, lot of shares or other holding. */
export const useAvailableActions = (resource: keyof typeof queries) =>
  useResource(resource, useAppSelector(queries[resource]));
