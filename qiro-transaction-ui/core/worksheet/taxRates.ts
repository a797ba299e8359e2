import { readNumber } from '@zek/responsive-common-ui/resources';
import { type TextKey, t } from '#core/texts/index.ts';
import type { Worksheet } from './worksheet.ts';

/** The two withholding rates that can be raised: the rows of the worksheet that hold them, and their bounds. */
export const TAX_RATES = {
  federalTaxRate: { labelCode: '407', bounds: ['fedmin', 'fedmax'], label: 'order.summary.cashflow.federal' },
  stateTaxRate: { labelCode: '408', bounds: ['statemin', 'statemax'], label: 'order.summary.cashflow.state' },
} as const;

export type TaxRateName = keyof typeof TAX_RATES;

export const TAX_RATE_NAMES = Object.keys(TAX_RATES) as readonly TaxRateName[];

/** A rate with two decimals, as it is applied and sent; empty where there is none. */
export function rateText(rate: string | number): string {
  const number = readNumber(withoutSign(rate));
  return number === undefined ? '' : (Math.round(number * 100) / 100).toFixed(2);
}

/** A rate as it is shown. */
export const shownRate = (rate: string | number): string =>
  rateText(rate) ? `${rateText(rate)}%` : t('common.status.notApplicable');

/** Some rates come as "22%", and go back as the number alone. */
const withoutSign = (rate: string | number) =>
  typeof rate === 'string' ? rate.replace('%', '').trim() : rate;

/** The rate by which the order is priced and what the company allows, as they were sent; absent where the worksheet says neither. */
export function readTaxRate({ trades, disclaimers }: Worksheet, name: TaxRateName) {
  const { labelCode, bounds } = TAX_RATES[name];
  const [min, max] = bounds.map(
    (bound) => disclaimers.find((entry) => entry.name === `reviewpage.disclaimer.${bound}`)?.values[0],
  );
  const { total = '' } = trades[0]?.rows.find((entry) => entry.labelCode === labelCode) ?? {};
  return { rate: rateText(total) ? withoutSign(total) : undefined, min, max };
}

/** Why a typed rate cannot be applied; null where it can. */
export function rateFault(typed: string, { min, max }: ReturnType<typeof readTaxRate>): TextKey | null {
  const rate = typed.trim() === '' ? Number.NaN : Number(typed);
  const isAllowed =
    rate >= (readNumber(min) ?? Number.NEGATIVE_INFINITY) &&
    rate <= (readNumber(max) ?? Number.POSITIVE_INFINITY);
  return isAllowed ? null : 'order.summary.cashflow.field.error.outside.range';
}
