import { usePreferredCurrency } from '#core/banner/usePreferredCurrency.ts';
import { hasSetting } from '#core/general/companySettings.ts';
import { useData } from '#core/store/resources.ts';
import { t } from '#core/texts/index.ts';
import type { FieldContext } from './field.ts';

/** The share price, currencies and settings with which records are shown. */
export function useFieldContext(): FieldContext {
  const { stockPrice, currencyCode } = useData('STOCK_QUOTE');
  const settings = useData('COMPANY_SETTINGS');
  const [preferredCurrency, rate] = usePreferredCurrency();
  return {
    t,
    stockPrice,
    stockCurrency: currencyCode,
    preferredCurrency,
    rate,
    hasFractionalShares: hasSetting(settings, 'FRACTIONAL_SHARES'),
  };
}
