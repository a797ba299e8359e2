import { isRecord } from '@zek/responsive-common-ui/host';
import type { CatIdentifierRequest } from '../catEntry.ts';
import { ENDPOINTS } from './endpoints.ts';
import { speedbumpsRequest } from './speedbumpsRequest.ts';

export interface Country {
  name: string;
  countryId: number;
}

/** The countries that may have issued a document. */
export async function fetchCountries(): Promise<Country[]> {
  const { data } = await speedbumpsRequest({ url: ENDPOINTS.COUNTRIES('CDB') });
  return Array.isArray(data) ? data.filter(isCountry) : [];
}

export async function saveCatIdentifier(data: CatIdentifierRequest): Promise<void> {
  await speedbumpsRequest({ url: ENDPOINTS.CAT_REPORTING_IDENTIFIER, method: 'PUT', data });
}

/** Anything truthy where the participant's identifier is already on file. */
export async function fetchCatIdentifierAvailable(): Promise<unknown> {
  const { data } = await speedbumpsRequest({ url: ENDPOINTS.CAT_REPORTING_IDENTIFIER_AVAILABLE() });
  return data;
}

function isCountry(value: unknown): value is Country {
  return isRecord(value) && typeof value.name === 'string' && typeof value.countryId === 'number';
}
