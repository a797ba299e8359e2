import type { DateArray } from '../dates/dateArray.ts';
import { isRecord } from '../host/index.ts';

/** A record as a service sends it: nothing is known of its members before they are read. */
export type Row = Readonly<Record<string, unknown>>;

/**
 * A reply that is a list of records. Anything else makes its request fail; an odd place in the list, such as an
 * empty one, costs no more than itself.
 */
export function readList<Item extends object = Row>(reply: unknown): Item[] {
  if (!Array.isArray(reply)) throw new TypeError('The reply is no list');
  return reply.filter((item) => isRecord(item) && !Array.isArray(item)) as Item[];
}

/** The records of a list within a reply; none where it is absent. */
export const readRows = <Item extends object = Row>(value: unknown): Item[] =>
  Array.isArray(value) ? readList<Item>(value) : [];

/**
 * A reply that is a list where there may be none: without a body, `null` or an empty record, it has no records. Anything
 * else makes its request fail.
 */
export const readListIfAny = <Item extends object = Row>(reply: unknown): Item[] =>
  isNothing(reply) ? [] : readList<Item>(reply);

/** A record within a reply. One that is missing or odd is empty, and costs nothing else. */
export const readPart = (value: unknown): Row => readRows([value])[0] ?? {};

/** A reply that is one record. Anything else, also a list, makes its request fail. What it lacks shows as missing. */
export function readRecord<Reply extends object = Row>(reply: unknown): Partial<Reply> {
  if (!isRecord(reply) || Array.isArray(reply)) throw new TypeError('The reply is no record');
  return reply as Partial<Reply>;
}

/** A record that may be missing, as often within a reply. An empty list counts as none, too. */
export const readRecordIfAny = <Reply extends object = Row>(value: unknown): Partial<Reply> =>
  isNothing(value) ? {} : readRecord<Reply>(value);

/** What services send where they have nothing to say. */
const isNothing = (value: unknown): boolean =>
  !value || (typeof value === 'object' && Object.keys(value).length === 0);

/** A text, also one that was sent as a number; empty for anything else. */
export const readText = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** A code, without the blanks that services pad codes with; empty for anything else. */
export const readCode = (value: unknown): string => readText(value).trim();

export type Id = string | number;

/** An identifier as it was sent, because it goes back to the services that way; empty for anything else. */
export const readId = (value: unknown): Id =>
  typeof value === 'string' || typeof value === 'number' ? value : '';

/** A number, also one that was sent as a text such as "1,234.50". */
export function readNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value.replaceAll(',', '')) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/**
 * A calendar date, also one whose parts were sent as texts or with the time behind them; nothing for what is none,
 * such as a text or a list with an empty place.
 */
export function readDate(value: unknown): DateArray | null {
  const [year, month, day] = Array.isArray(value) ? value.map(readNumber) : [];
  return isWhole(year) && isWhole(month) && isWhole(day) ? [year, month, day] : null;
}

const isWhole = (part: number | undefined): part is number => Number.isInteger(part);
