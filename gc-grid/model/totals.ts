import { MASKING_PATTERN } from '../constants.ts';
import type { GcGridRecord } from './record.ts';

/**
 * The sum of a column. Amounts below 0 are not known yet and add nothing; where one is masked, the sum is masked
 * too.
 */
export function reduceRecordsByKey(key: string, records: readonly GcGridRecord[]): string | number {
  let sum = 0;
  for (const { [key]: value } of records) {
    if (typeof value === 'string' && value.includes(MASKING_PATTERN)) return value;
    const amount = typeof value === 'string' ? Number(value) : value;
    if (typeof amount === 'number' && amount > 0) sum += amount;
  }
  return sum;
}
