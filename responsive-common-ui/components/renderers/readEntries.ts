import { isRecord } from '../../host/isRecord.ts';

export interface Entry {
  key: string;
  value: string;
}

/**
 * The entries of a list in JSON; none when the text cannot be read as one. An entry without its key or value is left out.
 */
export function readEntries(json: number | string): Entry[] {
  try {
    const entries: unknown = JSON.parse(String(json));
    return Array.isArray(entries)
      ? entries.filter(isEntry).map(({ key, value }) => ({ key: String(key), value: String(value) }))
      : [];
  } catch {
    return [];
  }
}

const isEntry = (entry: unknown): entry is Record<keyof Entry, unknown> =>
  isRecord(entry) && [entry.key, entry.value].every((part) => part !== undefined && part !== null);
