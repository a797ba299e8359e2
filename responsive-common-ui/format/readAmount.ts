/** Digits may stand in groups. "1.234,50" and "0,125" do not, though `readNumber` takes them for 1.2345 and 125. */
const NUMBER = /^\s*[-+]?(?:(?:[1-9]\d{0,2}(?:,\d{2,3})*,\d{3}|\d+)(?:\.\d*)?|\.\d+)(?:e[-+]?\d+)?\s*$/i;

/**
 * The number that a table shows for a value: the value itself, or a text such as "1,234.50". A text that says more,
 * such as "10,000 JPY", has none: it would lose its currency, and be added to amounts in another.
 */
export function readAmount(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isNaN(value) ? undefined : value;
  return typeof value === 'string' && NUMBER.test(value) ? Number(value.replaceAll(',', '')) : undefined;
}
