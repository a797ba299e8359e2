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
 * Whether the participant's identifier is on file. Only a plain yes lets an order through without one, and what is
 * neither yes nor no, such as the record of an error, fails. An empty reply knows of none.
 */
export async function fetchCatIdentifierAvailable(): Promise<boolean> {
  const { data } = await speedbumpsRequest({ url: ENDPOINTS.CAT_REPORTING_IDENTIFIER_AVAILABLE() });
  if (data === true || data === 'true') return true;
  if (!data || data === 'false') return false;
  throw new TypeError('The reply is neither yes nor no');
}
