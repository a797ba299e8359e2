/*
 * Draws the awards tab from the summaries selected in the store, with the back-to-top option that
 * `TypeSummaries` leaves off by default.
 */
import { useAppSelector } from '#core/state.ts';
import { selectAwardSummaries } from './selectSummaries.ts';
import { awardSummaryFields } from './summaryFields.ts';
import { TypeSummaries } from './TypeSummaries.tsx';

export const AwardsSummaryTab = () => (
  <TypeSummaries
    tab="awards"
    fields={awardSummaryFields}
    summaries={useAppSelector(selectAwardSummaries)}
    backToTop
  />
);
