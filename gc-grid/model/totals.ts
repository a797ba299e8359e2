import { readAmount, sumOf } from '@zek/responsive-common-ui/format';
import { MASKING_PATTERN } from '../constants.ts';
import type { GcGridRecord } from './record.ts';

/**
 * The sum of a column. Amounts below 0 are not known yet and add nothing; where one is masked, the sum is masked
 * too.
 */
export function reduceRecordsByKey(key: string, records: readonly GcGridRecord[]): string | number {
  const amounts: number[] = [];
  for (const { [key]: value } of records) {
    if (typeof value === 'string' && value.includes(MASKING_PATTERN)) return value;
    const amount = readAmount(value) ?? 0;
    if (amount > 0) amounts.push(amount);
  }
  return sumOf(amounts);
}
