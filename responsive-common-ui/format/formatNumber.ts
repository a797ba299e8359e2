/** Making a format takes many times as long as using it, and lists write hundreds of numbers. */
const formats = new Map<string, Intl.NumberFormat>();

/** The number in the locale's writing with exactly `fractionDigits` decimals, halves rounded away from zero. */
export function formatNumber(value: number, fractionDigits = 0, locale = 'en-US'): string {
  const key = `${locale} ${fractionDigits}`;
  let format = formats.get(key);
  if (!format) {
    format = new Intl.NumberFormat(locale, {
      minimumFractionDigits: fractionDigits,
      maximumFractionDigits: fractionDigits,
    });
    formats.set(key, format);
  }
  return format.format(value);
}
