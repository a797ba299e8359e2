import { AWARD_TYPES } from './constants.ts';

type Fields = Readonly<Record<string, unknown>>;

/** Orders records by a field, smallest first. */
export const sortByField =
  <Name extends string>(name: Name) =>
  <Value extends string | number>(
    first: Readonly<{ [Key in Name]?: Value }>,
    second: Readonly<{ [Key in Name]?: Value }>,
  ): number => {
    const [one, other] = [first[name], second[name]];
    if (one === undefined || other === undefined || one === other) return 0;
    return one < other ? -1 : one > other ? 1 : 0;
  };

/** Joins records into one. Where several have the same field, the last value counts. */
export const arrayToObject = <Item extends object>(records: readonly Item[]): Item =>
  Object.assign({}, ...records);

export const isAward = (type: string) => type !== AWARD_TYPES.CASH && type !== AWARD_TYPES.OTHER_HOLDING;

/** The value of a holding. Only a cash balance can be overdrawn: an award below 0 counts as 0. */
export const getPositiveNumberForAward = <Value>(type: string, value: Value): Value | 0 =>
  isAward(type) && typeof value === 'number' && value < 0 ? 0 : value;

export const isObject = (value: unknown): value is Fields =>
  Object.prototype.toString.call(value) === '[object Object]';

export const isArrayOfObjects = (value: unknown) => Array.isArray(value) && isObject(value[0]);

/** Whether it is a finite number. A text is none, even one of digits. */
export const isNumeric = (value: unknown): value is number => Number.isFinite(value);

export const isPositiveNumber = (value: unknown) => isNumeric(value) && value > 0;

export const getSign = (value: unknown) => Math.sign(Number(value));

/** Flattens a tree of records: each is followed by the list in its field `name`. */
export function flatArrayOfObjectsByKey<Value>(records: Value, name: string): Value | Fields[] {
  if (!Array.isArray(records)) return records;
  return records.flatMap((record: Fields) => {
    const below = flatArrayOfObjectsByKey(record[name], name);
    return Array.isArray(below) ? [record, ...below] : [record];
  });
}

export const uuid = (): string => crypto.randomUUID();
