import { useData } from '#core/resources.ts';
import { t } from '#core/texts/index.ts';

const US_DOLLAR = 'USD';

/** A currency, how much of it one US dollar is, and its name. */
type PreferredCurrency = [code: string, rate: number, name: string];

/** The currency in which the participant wants to see amounts: US dollars where another one has no usable rate. */
export function usePreferredCurrency(): PreferredCurrency {
  const { preferredCurrency } = useData('PARTICIPANT_SUMMARY');
  const currency = useData('CURRENCY_SUMMARY').find(({ code }) => code === preferredCurrency);
  if (!currency || preferredCurrency === US_DOLLAR || currency.exchangeRate <= 0) {
    return [US_DOLLAR, 1, t('common.us.dollar')];
  }
  const { code, exchangeRate, name } = currency;
  const [, nameAlone = name] = /^.+? - (.*)/.exec(name) ?? [];
  return [code, 1 / exchangeRate, nameAlone];
}
