/** How a text marks the places that its caller fills. Blanks around the name do not count. */
export type PlaceholderStyle = '{{name}}' | '%{name}' | '{name}';

export type PlaceholderValues<Name extends string = string> = Readonly<Record<Name, string | number>>;

const PLACEHOLDER = {
  '{{name}}': /\{\{\s*([^{}\s]+)\s*\}\}/g,
  '%{name}': /%\{\s*([^{}\s]+)\s*\}/g,
  '{name}': /\{\s*([^{}\s]+)\s*\}/g,
} satisfies Record<PlaceholderStyle, RegExp>;

/**
 * Puts each value in its places, exactly as given: the result is plain text, never markup.
 * A place without a value stays as it is written.
 */
export function fillPlaceholders(
  text: string,
  values: PlaceholderValues,
  style: PlaceholderStyle = '{name}',
): string {
  return text.replace(PLACEHOLDER[style], (place, name) =>
    Object.hasOwn(values, name) ? String(values[name]) : place,
  );
}
