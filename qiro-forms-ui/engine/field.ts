import { isRecord } from '@zek/responsive-common-ui/host';

/** One field of a form. */
export interface FieldState<Value = unknown> {
  value: Value;
  /** The participant, or a rule of the form, has written the field since it was loaded. */
  isDirty: boolean;
  isValid: boolean;
  /** Why it is not valid: a key of the validation texts, perhaps with parameters behind it, or a plain sentence. */
  error: string;
}

/**
 * The fields of a form, in sections and groups as the services have them. Members that a service sent and the
 * form does not know stand among them as they came, and go back with the next save.
 */
export type FieldTree = Readonly<Record<string, unknown>>;

/** The fields for a record of values. */
export type FieldsOf<Values> = {
  [Name in keyof Values]: Values[Name] extends Readonly<Record<string, unknown>>
    ? FieldsOf<Values[Name]>
    : FieldState<Values[Name]>;
};

/** The paths of the fields for a record of values, such as "bankAccount.bankAddress.line1". */
export type PathOf<Values> = {
  [Name in keyof Values & string]: Values[Name] extends Readonly<Record<string, unknown>>
    ? `${Name}.${PathOf<Values[Name]>}`
    : Name;
}[keyof Values & string];

export function newField<Value>(value: Value): FieldState<Value> {
  return { value, isDirty: false, isValid: true, error: '' };
}

/** A field as it is after somebody wrote it. */
export function writtenField<Value>(value: Value, error = ''): FieldState<Value> {
  return { value, isDirty: true, isValid: error === '', error };
}

/** A field that shows an error, or with the empty text none any more. Nobody has written it. */
export function withError(field: FieldState, error: string): FieldState {
  return { ...field, isValid: error === '', error };
}

/** Turns the values of a form that nobody has filled in yet into its fields. */
export function toFields<Values extends object>(values: Values): FieldsOf<Values> {
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, isGroup(value) ? toFields(value) : newField(value)]),
  ) as FieldsOf<Values>;
}

export function isField(part: unknown): part is FieldState {
  return isRecord(part) && 'value' in part && 'isValid' in part;
}

export function isGroup(part: unknown): part is FieldTree {
  return isRecord(part) && !Array.isArray(part) && !isField(part);
}

const missingField = newField('');

/** The field at a path such as "bankAccount.bankAddress.line1". One that no service sent is empty. */
export function fieldAt(fields: FieldTree, path: string): FieldState {
  const part = path
    .split('.')
    .reduce<unknown>((group, name) => (isGroup(group) ? group[name] : undefined), fields);
  return isField(part) ? part : missingField;
}

/** The form with other fields in some places, by their paths. */
export function withFields<Fields extends FieldTree>(
  fields: Fields,
  changes: Readonly<Record<string, FieldState>>,
): Fields {
  return Object.entries(changes).reduce<Fields>(
    (changed, [path, field]) => putAt(changed, path.split('.'), field) as Fields,
    fields,
  );
}

function putAt(group: unknown, [name = '', ...rest]: readonly string[], field: FieldState): FieldTree {
  const known = isGroup(group) ? group : {};
  return { ...known, [name]: rest.length === 0 ? field : putAt(known[name], rest, field) };
}

/** Every field of a form with its path, in the order of the form's data. */
export function listFields(fields: FieldTree, prefix = ''): [path: string, field: FieldState][] {
  return Object.entries(fields).flatMap(([name, part]): [string, FieldState][] => {
    const path = prefix + name;
    if (isField(part)) return [[path, part]];
    return isGroup(part) ? listFields(part, `${path}.`) : [];
  });
}

/** What a control shows of a field's value. */
export const textOf = (value: unknown) => (value === null || value === undefined ? '' : String(value));
