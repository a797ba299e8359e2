/*
 * Two tables say which sums a summary row shows, in which order, under which label and how each is
 * drawn. An entry's id names the member of the summary that it reads, so the ids must follow
 * HoldingSummary. One award table serves the different award types: a sum that a type lacks is
 * left out of its row, as with performance cash, which shows today's value alone.
 */
import { formatNumber } from '@zek/responsive-common-ui/format-number';
import { number } from '@zek/responsive-common-ui/records';
import type { HoldingSummary } from '#core/holdings/holdingSummary.ts';
import { amount, atSharePrice } from '#core/records/amounts.ts';
import type { Draw, Field } from '#core/records/field.ts';
import { shareQuantityBy } from '#core/records/shareQuantity.ts';

/** Grouped as the participant's device does it. Asking the device is slow, and not needed for its usual language. */
const wholeNumber: Draw = (value) => {
  // Rounding comes first because toLocaleString would otherwise keep decimals, such as 500.4 where
  // 500 is wanted. Halves go up. Inside this function the name hides the imported number.
  const number = Math.round(Number(value));
  return navigator.language === 'en-US' ? formatNumber(number, 0) : number.toLocaleString();
};

const value = {
  ...amount,
  unit: atSharePrice((price, currency) => `@${price}(${currency})`),
} as const;

/** The sums of an award's row, of which each type has its own. */
export const awardSummaryFields: readonly Field<HoldingSummary>[] = [
  { id: 'awardsUnitsGranted', label: 'holdings.summary.record.label.awards.granted', draw: wholeNumber },
  { id: 'awardsUnitsVested', label: 'holdings.summary.record.label.awards.vested', draw: wholeNumber },
  { id: 'awardsUnitsUnvested', label: 'holdings.summary.record.label.awards.unvested', draw: wholeNumber },
  { id: 'optionsGranted', label: 'holdings.summary.record.label.options.granted', draw: wholeNumber },
  { id: 'optionsOutstanding', label: 'holdings.summary.record.label.options.outstanding', draw: wholeNumber },
  { id: 'optionsVested', label: 'holdings.summary.record.label.options.vested', draw: wholeNumber },
  { id: 'pendingExercisable', label: 'holdings.summary.record.label.options.exercisable', draw: wholeNumber },
  { id: 'sarsGranted', label: 'holdings.summary.record.label.sar.granted', draw: wholeNumber },
  { id: 'sarsOutstanding', label: 'holdings.summary.record.label.sar.outstanding', draw: wholeNumber },
  { id: 'sarsVested', label: 'holdings.summary.record.label.sar.vested', draw: wholeNumber },
  { id: 'sarsExercisable', label: 'holdings.summary.record.label.sar.exercisable', draw: wholeNumber },
  { id: 'unitsGranted', label: 'holdings.summary.record.label.psa.granted', draw: wholeNumber },
  { id: 'unitsCurrentTarget', label: 'holdings.summary.record.label.psa.current.target', draw: wholeNumber },
  { id: 'unitsAttained', label: 'holdings.summary.record.label.psa.attained', draw: wholeNumber },
  { id: 'unitsVested', label: 'holdings.summary.record.label.psa.vested', draw: wholeNumber },
  { id: 'unitsUnvested', label: 'holdings.summary.record.label.psa.unvested', draw: wholeNumber },
  {
    id: 'sharesAvailable',
    label: 'holdings.summary.record.label.common.shares.available',
    draw: number(0, '0'),
  },
  { id: 'todayValue', label: 'holdings.summary.record.label.common.todays.value', ...value },
  { id: 'availableValue', label: 'holdings.summary.record.label.common.available.value', ...value },
];

/**
 * Both quantities use the same draw, so they agree on their decimals: 12.5 and 0 read 12.500 and
 * 0.000 where the company has parts of shares, and 13 and 0 where it has not. A loss keeps its
 * sign, so -20 reads -20.00.
 */
export const shareSummaryFields: readonly Field<HoldingSummary>[] = [
  {
    id: 'sharesAvailable',
    label: 'holdings.shares.summary.record.label.shares.available',
    draw: shareQuantityBy('id'),
  },
  {
    id: 'sharesUnavailable',
    label: 'holdings.shares.summary.record.label.shares.unavailable',
    draw: shareQuantityBy('id'),
  },
  { id: 'availableValue', label: 'holdings.shares.summary.record.label.available.value', ...value },
  { id: 'unrealizedGainLoss', label: 'holdings.shares.summary.record.label.unrealized.gain.loss', ...value },
];
