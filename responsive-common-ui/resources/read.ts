import { isRecord } from '../host/index.ts';

/**
 * A reply that is a list of records. Anything else makes its request fail; an odd place in the list, such as an
 * empty one, costs no more than itself.
 */
export function readList<Item extends object>(reply: unknown): Item[] {
  if (!Array.isArray(reply)) throw new TypeError('The reply is no list');
  return reply.filter((item) => isRecord(item)) as Item[];
}

/** The same for a reply that is one record. What it lacks shows as missing. */
export function readRecord<Reply extends object>(reply: unknown): Partial<Reply> {
  if (!isRecord(reply) || Array.isArray(reply)) throw new TypeError('The reply is no record');
  return reply as Partial<Reply>;
}
