/*
 * Turns a fee schedule into the sentences shown under a wire method. Fees and amounts arrive as
 * comma-separated texts, are split into levels, and the number of levels picks the text. N fees go
 * with N - 1 amounts, which are the limits between them. A schedule that cannot be put into words
 * gives an empty text.
 */
import { type Row, readText } from '@zek/responsive-common-ui/resources';
import { type TextKey, t } from '../../texts/index.ts';

/** The members of a schedule are lists in a text, such as "0,25", from the lowest fee or amount up. */
function readLevels(value: unknown): string[] {
  const text = readText(value);
  // Splitting an empty text would give one empty level and not none, so it is caught first.
  return text === '' ? [] : text.split(',');
}

const isFree = (fee: string) => Number(fee) === 0;
/**
 * The fees are compared as texts, so "20,20" is flat. A single fee is not, as its second place is
 * undefined.
 */
const isFlat = ([first, second]: readonly string[]) => first !== undefined && first === second;
const inCents = (fee: string | undefined) => Number(fee).toFixed(2);

/** What a wire within the U.S. costs. */
export function domesticWireFeeText(schedule: Row | undefined): string {
  const fees = readLevels(schedule?.wireFeesDomestic);
  const amounts = readLevels(schedule?.wireAmountDomestic);
  // This has to come before the count, because "15,15" also has two levels and would be worded as
  // a lower and a higher fee.
  if (isFlat(fees)) {
    return t('wizard.espp.distribution.wire.domestic.flat.fee', { wireFeeDomestic: inCents(fees[0]) });
  }
  if (fees.length < 2) return '';
  if (fees.length === 2) {
    const [minDomFee = '', maxDomFee = ''] = fees;
    // Two fees share one limit: "0,25" with "1000" means free up to 1000 and 25 beyond.
    const [maxDomAmount = ''] = amounts;
    return isFree(minDomFee)
      ? t('wizard.espp.distribution.wire.domestic.fee.free', { maxDomFee, maxDomAmount })
      : t('wizard.espp.distribution.wire.domestic.fee', { minDomFee, maxDomFee, maxDomAmount });
  }
  const [minDomFee = '', middleDomFee = '', maxDomFee = ''] = fees;
  const [minDomAmount = '', maxDomAmount = ''] = amounts;
  // The lowest fee is left out, since the free wording has no amount to name for it; the full
  // wording adds it.
  const levels = { middleDomFee, maxDomFee, minDomAmount, maxDomAmount };
  return isFree(minDomFee)
    ? t('wizard.espp.distribution.wire.domestic.three.level.fee', levels) +
        t('wizard.espp.distribution.wire.domestic.three.level.fee.below.free', { minDomAmount })
    : t('wizard.espp.distribution.wire.domestic.three.level.fee.full', { minDomFee, ...levels });
}

/** What a wire abroad costs. */
export function internationalWireFeeText(schedule: Row | undefined): string {
  const usdFees = readLevels(schedule?.wireFeesUsd);
  const fxwFees = readLevels(schedule?.wireFeesFxw);
  // Both currencies must have fees, even where the flat US Dollar fee below would be the only one
  // named.
  if (usdFees.length === 0 || fxwFees.length === 0) return '';
  if (isFlat(usdFees)) {
    return t('wizard.espp.distribution.wire.intl.flat.fee', { wireFeesUsd: inCents(usdFees[0]) });
  }
  return (
    levelText('Usd', usdFees, readLevels(schedule?.wireAmountUsd)) +
    levelText('Fxw', fxwFees, readLevels(schedule?.wireAmountFxw))
  );
}

/** The places of these texts are named after their currency. */
function levelText(currency: 'Usd' | 'Fxw', fees: readonly string[], amounts: readonly string[]): string {
  // One fee has no limit to describe, so this currency is passed over and the other still gets its
  // text.
  if (fees.length < 2) return '';
  const [minFee = '', middleFee = ''] = fees;
  const [minAmount = ''] = amounts;
  const hasMiddle = fees.length > 2;
  // For Usd, "0,10,20" with "500,10000" gives a middle fee of 10, a highest fee of 20, a highest
  // amount of 10000 and a threshold of 501.00. With "5,20" and "1000" the highest fee is the
  // second one, 20, and the highest amount is the first, 1000.
  const values = {
    [`min${currency}Fee`]: minFee,
    [`middle${currency}Fee`]: middleFee,
    [`max${currency}Fee`]: fees[hasMiddle ? 2 : 1] ?? '',
    [`max${currency}Amount`]: amounts[hasMiddle ? 1 : 0] ?? '',
    [`min${currency}AmountThreshold`]: (Number(minAmount) + 1).toFixed(2),
  };
  const name = currency === 'Usd' ? 'usd' : 'fxw';
  const levels: TextKey = `wizard.espp.distribution.wire.intl.${hasMiddle ? 'three' : 'two'}.level.fee.${name}`;
  // Builds on the key above, so "0,15" for Fxw ends in two.level.fee.fxw.below.free. Renaming a
  // text means changing these parts too.
  const lowest: TextKey = `${levels}.below.${isFree(minFee) ? 'free' : 'cost'}`;
  return t.code(levels, '', values) + t.code(lowest, '', values);
}
