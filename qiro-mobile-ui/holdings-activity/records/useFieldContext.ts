/*
 * Gathers from the store, the texts and the preferred currency what showFields and the draws need
 * beside a record. A component that calls it renders again when the selected data change.
 */
import { usePreferredCurrency } from '../../core/banner/usePreferredCurrency.ts';
import { isFractionalShareEnabled } from '../../core/data/dataUtils.ts';
import { useAppSelector } from '../../core/store/mobileStore.ts';
import { useTexts } from '../../core/texts/index.ts';
import type { FieldContext } from './field.ts';

/** The share price, currencies and settings with which records are shown. */
export function useFieldContext(): FieldContext {
  const t = useTexts();
  // The defaults replace undefined only. Until a quote is there, the price counts as 0.
  const { stockPrice = 0, currencyCode = '' } = useAppSelector(({ core }) => core.stockQuote.data);
  const settings = useAppSelector(({ core }) => core.companySettings.data);
  const [preferredCurrency, rate] = usePreferredCurrency();
  // A new object at each render, so it does not suit as a memo key.
  return {
    t,
    stockPrice,
    stockCurrency: currencyCode,
    preferredCurrency,
    rate,
    hasFractionalShares: isFractionalShareEnabled(settings),
  };
}
