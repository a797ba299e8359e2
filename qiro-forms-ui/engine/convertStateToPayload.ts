import { isField, isGroup } from './field.ts';

/**
 * A copy of a record with every field replaced by its value, at any depth; an empty text becomes null. Everything
 * else stays as it is.
 */
export function convertStateToPayload(record: object): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(record).map(([name, part]) => {
      if (isField(part)) return [name, part.value === '' ? null : part.value];
      return [name, isGroup(part) ? convertStateToPayload(part) : part];
    }),
  );
}
