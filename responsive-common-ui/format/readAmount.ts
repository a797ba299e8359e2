/** "12 shares" and "1,234.50", but not "1.234,50", which would be read as 1, and no number that is masked. */
const LEADING_NUMBER =
  /^\s*([-+]?(?:\d{1,3}(?:,\d{2,3})*,\d{3}(?:\.\d*)?|\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?)(?![\d.,*])/i;

/** The number that a value is, or that its text begins with. */
export function readAmount(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isNaN(value) ? undefined : value;
  const [, digits] = (typeof value === 'string' && LEADING_NUMBER.exec(value)) || [];
  return digits === undefined ? undefined : Number(digits.replaceAll(',', ''));
}
