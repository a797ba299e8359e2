import { type Chosen, SWITCHES as PHONE_SWITCHES, readSwitches } from '../host/situation.ts';

/** The switches of the page. The first option of each is what a plain address means. */
export const SWITCHES = {
  participant: PHONE_SWITCHES.participant,
  currency: { label: 'Currency', options: { USD: 'USD', EUR: 'EUR', CHF: 'CHF', JPY: 'JPY' } },
  amounts: { label: 'Amounts', options: { shown: 'Shown', hidden: 'Hidden' } },
} as const;

export type DesktopSituation = Chosen<typeof SWITCHES>;

export const readSituation = (search: string): DesktopSituation => readSwitches(SWITCHES, search);
