/**
 * The sum as it is on paper: 0.1 and 0.2 are 0.3, and 0.3 less both is 0. Binary fractions leave some noise, which
 * begins behind the 13th digit of all that was added. Cents are always kept.
 */
export function sumOf(amounts: readonly number[]): number {
  const sum = amounts.reduce((total, amount) => total + amount, 0);
  const size = amounts.reduce((total, amount) => total + Math.abs(amount), 0);
  const decimals = 13 - Math.ceil(Math.log10(size));
  // Adding 0 makes 0 of -0.
  return Number(sum.toFixed(Math.min(Math.max(decimals, 2), 100))) + 0;
}
