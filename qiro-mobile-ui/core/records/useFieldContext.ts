import { COMPANY_SETTING } from '@zek/responsive-common-ui/settings';
import { usePreferredCurrency } from '#core/participant/usePreferredCurrency.ts';
import { useData } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';
import type { FieldContext } from './field.ts';

/** The share price, currencies and settings with which records are shown. */
export function useFieldContext(): FieldContext {
  const { stockPrice, hasPrice, currencyCode } = useData('STOCK_QUOTE');
  const settings = useData('COMPANY_SETTINGS');
  const [preferredCurrency, rate] = usePreferredCurrency();
  return {
    t,
    stockPrice: hasPrice ? stockPrice : undefined,
    stockCurrency: currencyCode,
    preferredCurrency,
    rate,
    // Until the settings are known, no part of a share is rounded away.
    hasFractionalShares: settings?.includes(COMPANY_SETTING.FRACTIONAL_SHARES) ?? true,
  };
}
