/** "12 shares" and "1,234.50", but no number that is masked, nor "1.234,50" or "1 234,50", which would be read as 1. */
const LEADING_NUMBER =
  /^\s*([-+]?(?:[1-9]\d{0,2}(?:,\d{2,3})*,\d{3}(?:\.\d*)?|\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?)(?![\d.,*]|[\s'’]\d)/i;

/**
 * The number that a table shows for a value: the value itself, or what its text begins with. What has to be a number
 * and nothing else, as in the replies of services, is read by `readNumber`.
 */
export function readAmount(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isNaN(value) ? undefined : value;
  const [, digits] = (typeof value === 'string' && LEADING_NUMBER.exec(value)) || [];
  return digits === undefined ? undefined : Number(digits.replaceAll(',', ''));
}
