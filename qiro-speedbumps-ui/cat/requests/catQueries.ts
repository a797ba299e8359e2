import { readCode, readList, readText } from '@zek/responsive-common-ui/resources';
import type { CatIdentifierRequest } from '../catEntry.ts';
import { ENDPOINTS } from './endpoints.ts';
import { speedbumpsRequest } from './speedbumpsRequest.ts';

export interface Country {
  name: string;
  countryId: string;
}

/**
 * The countries that may have issued a document. Nobody gets past the flow without one, so a reply that names
 * none counts as a failure.
 */
export async function fetchCountries(): Promise<Country[]> {
  const { data } = await speedbumpsRequest({ url: ENDPOINTS.COUNTRIES('CDB') });
  const countries = readList(data)
    .map(({ name, countryId }) => ({ name: readText(name).trim(), countryId: readCode(countryId) }))
    .filter(({ name, countryId }) => name && countryId);
  if (countries.length === 0) throw new TypeError('The reply names no country');
  return countries;
}

export async function saveCatIdentifier(data: CatIdentifierRequest): Promise<void> {
  await speedbumpsRequest({ url: ENDPOINTS.CAT_REPORTING_IDENTIFIER, method: 'PUT', data });
}

/**
 * Whether the participant's identifier is on file. Only a plain yes lets an order through without one. Whatever else
 * the reply says, the participant is asked, which shuts nobody out.
 */
export async function fetchCatIdentifierAvailable(): Promise<boolean> {
  const { data } = await speedbumpsRequest({ url: ENDPOINTS.CAT_REPORTING_IDENTIFIER_AVAILABLE() });
  return data === true || data === 'true';
}
