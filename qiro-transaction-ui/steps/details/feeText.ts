/*
 * Turns up to two fee entries into one sentence or passage. The institution of the first entry
 * picks the text, and for US and NONUS its tier picks a function from a table, which works out the
 * values and passes them to `fill`. An unknown institution or tier, or a missing value, ends in an
 * empty string instead of an error. Amounts stay strings throughout and become numbers just for
 * adding, rounding or comparing.
 */
import type { DeliveryFees } from '#core/offer/deliveryMethods.ts';
import { t } from '#core/texts/index.ts';

/** What a delivery costs, by the kind of institution that it goes to; empty where nothing is known. */
export function feeText([first, second]: readonly DeliveryFees[]): string {
  if (!first) return '';
  const { institution, tier, fees } = first;
  switch (institution) {
    case 'CHECK':
      // The text names the international fee first, so the two are swapped: ['15', '30'] reads $30
      // for international and $15 for domestic.
      return fill('transaction.details.delivery.sendme.check', { 0: fees[1], 1: fees[0] });
    case 'ACH':
      return t('transaction.details.delivery.nonus.ach');
    case 'US':
      // One entry is enough here. It is passed twice only to fit the shared signature, and the US
      // texts ignore the second argument.
      return TEXTS_OF_TIERS.US[tier]?.(first, first) ?? '';
    case 'NONUS':
      // Both entries are needed, and their order matters: the first is told as the dollar fees,
      // the second as the others. The tier is read from the first alone.
      return second ? (TEXTS_OF_TIERS.NONUS[tier]?.(first, second) ?? '') : '';
    default:
      return '';
  }
}

type TextOfFees = (dollars: DeliveryFees, others: DeliveryFees) => string;

const TEXTS_OF_TIERS: Record<'US' | 'NONUS', Readonly<Partial<Record<string, TextOfFees>>>> = {
  US: {
    TIER2: ({ fees, ranges }) =>
      fill('transaction.details.delivery.us.two', {
        minFee: fees[0],
        maxFee: fees[1],
        range: ranges[0],
        minFeeThreshold: oneAbove(fees[0]),
      }),
    // The first fee is not told. The text starts at the second one, which applies from one dollar
    // above the first range: a range of '500' gives 501.00.
    TIER3: ({ fees, ranges }) =>
      fill('transaction.details.delivery.us.three', {
        middleFee: fees[1],
        maxFee: fees[2],
        maxRange: ranges[1],
        minRangeThreshold: oneAbove(ranges[0]),
      }),
  },
  NONUS: {
    // The thresholds come from the first fees, not from the ranges: a fee of '12.5' gives 13.50.
    TIER2: (dollars, others) =>
      fill('transaction.details.delivery.nonus.two', {
        minUsdFee: dollars.fees[0],
        maxUsdFee: dollars.fees[1],
        minUsdRange: withCents(dollars.ranges[0]),
        minUsdFeeThreshold: oneAbove(dollars.fees[0]),
        minFxwFee: others.fees[0],
        minFxwRange: others.ranges[0],
        maxFxwFee: withCents(others.fees[1]),
        minFxwFeeThreshold: oneAbove(others.fees[0]),
        defaultFee: lowerSecondFee(dollars, others),
      }),
    TIER3: (dollars, others) =>
      fill('transaction.details.delivery.nonus.three', {
        middleUsdFee: dollars.fees[1],
        maxUsdFee: dollars.fees[2],
        middleUsdRange: dollars.ranges[1],
        minUsdRange: oneAbove(dollars.ranges[0]),
        middleFxwFee: others.fees[1],
        maxFxwFee: others.fees[2],
        middleFxwRange: others.ranges[1],
        minFxwRange: oneAbove(others.ranges[0]),
        defaultFee: lowerSecondFee(dollars, others),
      }),
  },
};

/**
 * Fills in a text about fees. It is empty where one of its values is missing: with a gap, it would state a wrong fee.
 */
function fill(key: string, values: Readonly<Record<string, string | undefined>>): string {
  // Only undefined and the empty string count as missing. The string '0' is truthy, so a fee of
  // zero is still a known value.
  const known = Object.entries(values).filter((entry): entry is [string, string] => Boolean(entry[1]));
  return known.length === Object.keys(values).length ? t.code(key, '', Object.fromEntries(known)) : '';
}

/**
 * A missing amount passes through both helpers unchanged, so that `fill` still notices it. Turned
 * into a number first, it would become the text 'NaN' or '0.00' and count as known.
 */
const withCents = (amount: string | undefined) => amount && Number(amount).toFixed(2);
const oneAbove = (amount: string | undefined) => amount && (Number(amount) + 1).toFixed(2);

/**
 * Compares whole dollars, and on a tie takes the fee of the others. Second fees of 10 and 5 give
 * 6.00. Where one of them is missing, the result does not matter, since both are also values of
 * their own in these texts and `fill` then returns nothing.
 */
const lowerSecondFee = (dollars: DeliveryFees, others: DeliveryFees) =>
  oneAbove(
    Math.trunc(Number(dollars.fees[1])) >= Math.trunc(Number(others.fees[1]))
      ? others.fees[1]
      : dollars.fees[1],
  );
