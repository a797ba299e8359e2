import { isRecord, RequestError, sendDirect } from '@zek/responsive-common-ui/host';
import { isPhone } from '#line';
import { getConnection } from './client.ts';

const TIMEOUT = 60_000;

/** Stands in the error where the content service does not have what was asked for. */
export const NOT_FOUND = 'Not found';

/** Asks the content service. Every reply is a record; one with a status code tells of an error. */
export async function askContentService(url: string): Promise<unknown> {
  const settings = { baseUrl: getConnection().contentService, headers: {} };
  const { status, data } = await sendDirect({ url }, TIMEOUT, settings);
  const { statusCode } = isRecord(data) ? data : {};
  if (Number(statusCode) === 404) throw new RequestError(NOT_FOUND, 'REQUEST_ERROR', 404);
  if (statusCode !== undefined || !isRecord(data) || status < 200 || status > 299)
    throw new RequestError(`The content service failed (${statusCode ?? status})`, 'REQUEST_ERROR', status);
  return data;
}

/** The query of a request, in the order of its items. Phones get no content that they cannot show. */
export const contentQuery = (items: QueryItems): string =>
  `?${writeItems({ ...items, ...(isPhone && { restrictForMobile: true }) })}`;

export type QueryItems = Readonly<Record<string, string | number | boolean | undefined>>;

/** Items as the service reads them, such as "awardTypeIds=RSA,ESOP": only what would end an item is encoded. */
export const writeItems = (items: QueryItems): string =>
  Object.entries(items)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${String(value).replaceAll(/[&#%+\s]/g, encodeURIComponent)}`)
    .join('&');
