/*
 * Draws the shares tab from the summaries selected in the store; back-to-top stays off, as
 * `TypeSummaries` has it by default.
 */
import { useAppSelector } from '#core/state.ts';
import { selectShareSummaries } from './selectSummaries.ts';
import { shareSummaryFields } from './summaryFields.ts';
import { TypeSummaries } from './TypeSummaries.tsx';

/** The shares by where they come from. */
const SharesSummaryTab = () => (
  <TypeSummaries tab="shares" fields={shareSummaryFields} summaries={useAppSelector(selectShareSummaries)} />
);
export default SharesSummaryTab;
