/** Making a format takes many times as long as using it, and lists write hundreds of numbers. */
const formats = new Map<number, Intl.NumberFormat>();

/** The number in English writing with exactly `fractionDigits` decimals, halves rounded away from zero. */
export function formatNumber(value: number, fractionDigits: number): string {
  let format = formats.get(fractionDigits);
  if (!format) {
    format = new Intl.NumberFormat('en-US', {
      minimumFractionDigits: fractionDigits,
      maximumFractionDigits: fractionDigits,
    });
    formats.set(fractionDigits, format);
  }
  return format.format(value);
}
