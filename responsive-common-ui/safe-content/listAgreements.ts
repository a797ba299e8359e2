import type { PlaceholderValues } from '../text/fillPlaceholders.ts';
import { escapeValues } from './escapeMarkup.ts';

export interface Agreement {
  id: string;
  /** The company's text, with its markup. */
  markup: string;
}

/**
 * What a participant agrees to before an order of this kind, such as "shares": the texts that the company lists for it.
 * `wording` gives the company's text of a key, or none.
 */
export const listAgreements = (
  kind: string,
  wording: (key: string, values?: PlaceholderValues) => string,
  values: PlaceholderValues,
): Agreement[] =>
  wording(`orderentryagreements.${kind}.list`)
    .split(',')
    .map((id) => id.trim())
    .map((id) => ({ id, markup: wording(`orderentryagreements.${id}`, escapeValues(values)) }))
    .filter(({ markup }) => markup);
