const createFormat = (fractionDigits: number) =>
  new Intl.NumberFormat('en-US', {
    minimumFractionDigits: fractionDigits,
    maximumFractionDigits: fractionDigits,
  });

/**
 * By their decimals. A page's first format takes a hundred times as long to make as the next ones: this way it
 * is made while the page still waits for the numbers.
 */
const formats = new Map([[2, createFormat(2)]]);

/** The number in English writing with exactly `fractionDigits` decimals, halves rounded away from zero. */
export function formatNumber(value: number, fractionDigits: number): string {
  let format = formats.get(fractionDigits);
  if (!format) {
    format = createFormat(fractionDigits);
    formats.set(fractionDigits, format);
  }
  return format.format(value);
}
