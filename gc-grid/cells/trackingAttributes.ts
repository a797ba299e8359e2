import { isRecord } from '../model/record.ts';

/** The marks by which the activity log tells what was tapped: a link's address, and what the caller adds. */
export function getDataCollectionAttributes(data: unknown, link?: string): Record<string, unknown> {
  return { ...(link && { 'data-dctype': 'link', 'data-dccontent': link }), ...dataAttributes(data) };
}

export const dataAttributes = (data: unknown): Record<string, unknown> =>
  isRecord(data)
    ? Object.fromEntries(Object.entries(data).map(([name, value]) => [`data-${name}`, value]))
    : {};
