import { type FieldTree, isField, isGroup, newField } from './field.ts';

/**
 * The fields of a form with what a service sent for them. What the participant has written stays. Members that
 * the form does not know are kept beside its fields.
 */
export function withReply<Fields extends FieldTree>(fields: Fields, reply: unknown): Fields {
  const sent = isGroup(reply) ? reply : {};
  const known = Object.entries(fields).map(([name, part]) => {
    const value = sent[name];
    if (isGroup(part)) return [name, withReply(part, value)];
    if (!isField(part) || part.isDirty || isMissing(value) || isGroup(value)) return [name, part];
    return [name, newField(typeof value === 'string' ? value.trim() : value)];
  });
  return { ...sent, ...Object.fromEntries(known) };
}

const isMissing = (value: unknown) => value === undefined || (Array.isArray(value) && value.length === 0);
