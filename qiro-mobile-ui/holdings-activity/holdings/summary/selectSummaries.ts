import { createSelector } from '@reduxjs/toolkit';
import { buildHoldingSummary, type HoldingSummary } from '#core/holdings/holdingSummary.ts';
import type { AwardResourceKey } from '#core/holdings/holdingsResources.ts';
import { resources } from '#core/resources.ts';
import type { MobileState } from '#core/state.ts';

const awardTypes: readonly AwardResourceKey[] = [
  'AWARDS_RSA',
  'AWARDS_OPTIONS',
  'AWARDS_SAR',
  'AWARDS_RC',
  'AWARDS_PSA',
  'AWARDS_PC',
];

/** The summary rows of the awards, one for each type that the participant has. */
export const selectAwardSummaries = createSelector(
  awardTypes.map((type) => (state: MobileState) => resources.select(state, type).data),
  (...lists) => lists.flatMap((awards, index) => buildHoldingSummary(awards, awardTypes[index])),
);

/** The summary rows of the shares: those purchased, then those from awards. Other types have none. */
export const selectShareSummaries = createSelector(
  (state: MobileState) => resources.select(state, 'SHARES_SUMMARY').data,
  (shares): HoldingSummary[] =>
    (['SHARES_ESPP', 'SHARES_AWARDS'] as const).flatMap((type) =>
      buildHoldingSummary(
        shares.filter((share) => share.type === type),
        type,
      ),
    ),
);
