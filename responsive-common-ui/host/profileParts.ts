import { buildSetting } from './buildSettings.ts';
import { isRecord } from './isRecord.ts';
import { readStorage } from './storage.ts';

/** Pieces from which the profiles of the micro-frontends' clients are put together. */

/** The time in base 32 and a random fraction in base 16, without their dots. */
export function generateId(): string {
  return `${Date.now().toString(32)}${Math.random().toString(16)}`.replaceAll('.', '');
}

/** JSON text, or an empty record where a request has no data. */
export function toJsonBody(data: unknown): unknown {
  return data === undefined || data === null ? {} : JSON.stringify(data);
}

/**
 * Where services or pictures are: at the address that the phone app left in storage under `key`, or else at that of the
 * build's `setting`. Without either, and in a build whose `mockSetting` is "true", they are where the page came from.
 */
export function readBaseUrl(key: string, setting: string, mockSetting = 'MOCK_MODE'): string {
  const given = buildSetting(mockSetting) !== 'true' && (readStorage(key) || buildSetting(setting));
  return given || window.location.origin;
}

/**
 * The headers of direct requests, as storage holds them: the key, which goes under `keyHeader`, and further ones
 * as JSON text. Text that is no JSON record gives none.
 */
export function readHeaders(keyHeader: string): Record<string, string> {
  const key = readStorage('apikey');
  return { ...(key && { [keyHeader]: key }), ...parseHeaders(readStorage('apiHeaders') ?? '{}') };
}

function parseHeaders(text: string): Record<string, string> {
  try {
    const headers: unknown = JSON.parse(text);
    return isRecord(headers) && !Array.isArray(headers)
      ? Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]))
      : {};
  } catch {
    return {};
  }
}
