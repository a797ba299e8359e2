/**
 * The number in English writing with exactly `fractionDigits` decimals, halves rounded away from zero. Written by
 * hand: the first `Intl.NumberFormat` of a page takes a twelfth of its start.
 */
export function formatNumber(value: number, fractionDigits: number): string {
  if (!Number.isFinite(value)) return String(value);
  const sign = value < 0 || Object.is(value, -0) ? '-' : '';
  const [mantissa = '', exponent] = Math.abs(value).toExponential().split('e');
  const digits = mantissa.replace('.', '');
  const kept = Number(exponent) + 1 + fractionDigits;
  const rounding = digits.charAt(kept) >= '5' ? 1n : 0n;
  const rounded = String(BigInt(digits.slice(0, Math.max(0, kept)).padEnd(kept, '0')) + rounding);
  const text = rounded.padStart(fractionDigits + 1, '0');
  const whole = text.slice(0, text.length - fractionDigits).replace(/\B(?=(\d{3})+$)/g, ',');
  return sign + whole + (fractionDigits ? `.${text.slice(-fractionDigits)}` : '');
}
