/*
 * Checks the two rules for paying an exercise with shares that are already held: which dates of
 * purchase are refused, and which rows of a worksheet count.
 */
import { expect, test } from 'vitest';
import { purchaseDateFault, sharesToAttest } from './attestation.ts';
import { readWorksheet } from './worksheet.ts';

const TOO_NEW = 'swap.purchasedate.month.differnce';

test.each([
  ['2024-09-15', '2025-03-15', null],
  ['2024-09-16', '2025-03-15', TOO_NEW],
  // On its last day a month is full, however short it is.
  ['2024-08-31', '2025-02-28', null],
  ['2025-03-16', '2025-03-15', TOO_NEW],
  ['1899-12-31', '2025-03-15', 'swap.purchasedate.too.old'],
  ['1900-01-01', '2025-03-15', null],
])('shares bought on %s can pay for an exercise on %s, or not: %s', (purchased, today, fault) => {
  // At six months to the day, 10:00 against 09:00 would fall an hour short if the times were not
  // cut off.
  expect(purchaseDateFault(new Date(`${purchased}T10:00`), new Date(`${today}T09:00`))).toBe(fault);
});

test('shares that cover costs in several trades are attested together', () => {
  const trade = (...rows: [labelCode: string, total: string | number][]) => ({
    worksheetReviewGrantsSummaryDto: rows.map(([labelCode, total]) => ({ labelCode, total })),
  });
  const grantOrders = [trade(['206', 500], ['217', '1,000']), trade(['221', 25])];
  // Row 206 is left out: 1,000 + 25.
  expect(sharesToAttest(readWorksheet({ grantOrders }, 'grants'))).toBe(1025);
});
