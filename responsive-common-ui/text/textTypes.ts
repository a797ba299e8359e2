import type { PlaceholderStyle, PlaceholderValues } from './fillPlaceholders.ts';

export type TextTable = Readonly<Record<string, string>>;

/** Texts by namespace and key. Keys are flat: a dot in them is a letter like any other. */
export interface TextTables {
  readonly common: TextTable;
  readonly [namespace: string]: TextTable;
}

/** The texts of several tables that are made when they are needed. */
export type LaterTexts<Tables> = Tables extends readonly [() => infer First, ...infer Rest]
  ? First & LaterTexts<Rest>
  : unknown;

/** The tables of an app together with those that it takes in later. */
export type JoinedTables<Tables, More> = {
  readonly [Namespace in keyof Tables | keyof More]: (Namespace extends keyof Tables
    ? Tables[Namespace]
    : unknown) &
    (Namespace extends keyof More ? More[Namespace] : unknown);
} & TextTables;

type Name<Table> = keyof Table & string;

/** Every key that has a text: bare in the namespace "common", else with its prefix ("forms:button.next"). */
export type TextKey<Tables extends TextTables> =
  | Name<Tables['common']>
  | { [Namespace in Name<Tables>]: `${Namespace}:${Name<Tables[Namespace]>}` }[Name<Tables>];

type TextOf<Tables extends TextTables, Key> =
  Key extends Name<Tables['common']>
    ? Tables['common'][Key]
    : Key extends `${infer Namespace}:${infer BareKey}`
      ? Tables[Namespace][BareKey]
      : never;

/** The values that the text of `Key` needs. Of several keys, one of which needs none, nothing is asked. */
export type ValuesOf<Tables extends TextTables, Key, Style extends PlaceholderStyle> =
  TextOf<Tables, Key> extends infer Text
    ? [PlainText<Text, Style>] extends [never]
      ? [values: PlaceholderValues<PlaceholderIn<Text, Style>>]
      : [values?: PlaceholderValues]
    : never;

type PlainText<Text, Style> = Text extends unknown
  ? [PlaceholderIn<Text, Style>] extends [never]
    ? Text
    : never
  : never;

type PlaceholderIn<Text, Style> = Style extends `${infer Open}name${infer Close}`
  ? Text extends `${string}${Open}${infer Placeholder}${Close}${infer Rest}`
    ? Trim<Placeholder> | PlaceholderIn<Rest, Style>
    : never
  : never;

type Trim<Text extends string> = Text extends ` ${infer Rest}` | `${infer Rest} ` ? Trim<Rest> : Text;
