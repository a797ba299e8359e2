import type { Participant } from '../participant.ts';

/** `exchangeRate` is what one unit of the currency is worth in US dollars. */
export const CURRENCIES = [
  { code: 'USD', exchangeRate: 1, name: 'USD - U.S. Dollar' },
  { code: 'CAD', exchangeRate: 0.8, name: 'CAD - Canadian Dollar' },
  { code: 'EUR', exchangeRate: 1.25, name: 'EUR - Euro' },
  { code: 'GBP', exchangeRate: 1.28, name: 'GBP - Pound Sterling' },
  { code: 'JPY', exchangeRate: 0.0064, name: 'Japanese Yen' },
];

/** What one unit of the currency that the participant prefers is worth in US dollars. */
export const preferredRate = ({ profile }: Participant): number =>
  CURRENCIES.find(({ code }) => code === profile.preferredCurrency)?.exchangeRate ?? 1;
