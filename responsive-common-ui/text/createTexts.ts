import { fillPlaceholders, type PlaceholderStyle, type PlaceholderValues } from './fillPlaceholders.ts';
import type { JoinedTables, TextKey, TextTable, TextTables, ValuesOf } from './textTypes.ts';

/** Gives the texts of one app: those it names itself by `texts(key)`, those a service names by `texts.code(value)`. */
export interface Texts<Tables extends TextTables, Style extends PlaceholderStyle> {
  /** The text of one of the app's own keys. A key without text, or a place without value, is a type error. */
  <Key extends TextKey<Tables>>(key: Key, ...values: ValuesOf<Tables, Key, Style>): string;
  /**
   * The text of a key that comes from a service or is built from a service's code. What is no key comes back
   * as it is, or as `fallback`; an absent or empty value gives an empty text.
   */
  code(value: string | number | null | undefined, fallback?: string, values?: PlaceholderValues): string;
  /** Takes in the tables of a part of the app that loads later. It is the same lookup, which then knows their keys. */
  add<const More extends TextTables>(more: More): Texts<JoinedTables<Tables, More>, Style>;
}

/**
 * The text lookup of one app over its English tables. Texts of the namespace "common" may also stand in `later`
 * tables, which are made when the first of their texts is looked for.
 */
export function createTexts<const Tables extends TextTables, Style extends PlaceholderStyle = '{{name}}'>(
  tables: Tables,
  style?: Style,
  later: readonly (() => TextTable)[] = [],
): Texts<Tables, Style> {
  const added: TextTables[] = [];
  const findIn = (namespace: string, key: string) => {
    let text = own(own(tables, namespace), key);
    for (const more of added) text ??= own(own(more, namespace), key);
    if (namespace === 'common') for (const table of later) text ??= own(table(), key);
    return text;
  };
  const find = (key: string, fallback: string, values: PlaceholderValues = {}) => {
    const end = key.indexOf(':');
    const text = findIn(key.slice(0, end), key.slice(end + 1)) ?? findIn('common', key);
    return text === undefined ? fallback : fillPlaceholders(text, values, style ?? '{{name}}');
  };

  const texts = Object.assign((key: string, values?: PlaceholderValues) => find(key, key, values), {
    code(value: string | number | null | undefined, fallback?: string, values?: PlaceholderValues) {
      const key = String(value ?? '');
      return key && find(key, fallback ?? key, values);
    },
    add(more: TextTables) {
      added.push(more);
      return texts as never;
    },
  });
  return texts;
}

/** Looks up what the table itself has: services send values such as "constructor" too. */
const own = <Value>(table: Readonly<Record<string, Value>> | undefined, key: string): Value | undefined =>
  table && Object.hasOwn(table, key) ? table[key] : undefined;
