import type { DateArray } from '@zek/responsive-common-ui';
import { expect, test } from 'vitest';
import { purchaseDateFault, sharesToAttest } from './attestation.ts';
import { readWorksheet } from './worksheet.ts';

const TOO_NEW = 'swap.purchasedate.month.differnce';

test.each<[DateArray, DateArray, string | null]>([
  [[2024, 9, 15], [2025, 3, 15], null],
  [[2024, 9, 16], [2025, 3, 15], TOO_NEW],
  // On its last day a month is full, however short it is.
  [[2024, 8, 31], [2025, 2, 28], null],
  [[2025, 3, 16], [2025, 3, 15], TOO_NEW],
  [[1899, 12, 31], [2025, 3, 15], 'swap.purchasedate.too.old'],
  [[1900, 1, 1], [2025, 3, 15], null],
])('shares bought on %j can pay for an exercise on %j, or not: %s', (purchased, today, fault) => {
  expect(purchaseDateFault(purchased, today)).toBe(fault);
});

test('shares that cover costs in several trades are attested together', () => {
  const trade = (...rows: [labelCode: string, total: string | number][]) => ({
    worksheetReviewGrantsSummaryDto: rows.map(([labelCode, total]) => ({ labelCode, total })),
  });
  const grantOrders = [trade(['206', 500], ['217', '1,000']), trade(['221', 25])];
  expect(sharesToAttest(readWorksheet({ grantOrders }, 'grants'))).toBe(1025);
});
