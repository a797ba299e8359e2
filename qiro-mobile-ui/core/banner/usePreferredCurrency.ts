import { DEFAULT_CURRENCY } from '../configuration/appConfig.ts';
import type { Currency } from '../requests/replies/index.ts';
import { useAppSelector } from '../store/mobileStore.ts';
import { useTexts } from '../texts/index.ts';

/** A currency, how much of it one US dollar is, and its name. */
type PreferredCurrency = [code: string, rate: number, name: string];

/** The currency in which the participant wants to see amounts. */
export function usePreferredCurrency(): PreferredCurrency {
  const t = useTexts();
  const { preferredCurrency } = useAppSelector(({ core }) => core.participant.data);
  const currencies = useAppSelector(({ core }) => core.currencies.data);
  return findPreferredCurrency(preferredCurrency, currencies) ?? [DEFAULT_CURRENCY, 1, t('common.us.dollar')];
}

/** Nothing where amounts stay in US dollars, which is also so for a currency without a usable rate. */
function findPreferredCurrency(
  code: string | undefined,
  currencies: readonly Currency[],
): PreferredCurrency | undefined {
  const currency = currencies.find((entry) => entry.code === code);
  if (!currency || code === DEFAULT_CURRENCY) return undefined;

  const rate = 1 / currency.exchangeRate;
  if (!Number.isFinite(rate) || rate <= 0) return undefined;

  const { name } = currency;
  const separator = name.indexOf(' - ');
  return [currency.code, rate, separator > 0 ? name.slice(separator + ' - '.length) : name];
}
