/*
 * Checks the complete list of rows on the last step, in order, for a sale, a fractional sale, a
 * model and cash. Each case starts from a participant's answers, which `prepareOrder` turns into
 * an order and a selection, and adds trades read from a worksheet reply. Since whole lists are
 * compared, a row too many fails as well as a missing one.
 */
import { expect, test } from 'vitest';
import type { Answers } from '#core/order/answers.ts';
import { readWorksheet } from '#core/worksheet/worksheet.ts';
import { prepareOrder } from '../../testing/prepareOrder.ts';
import { outcomeRows } from './outcomeRows.ts';

const sale: Partial<Answers> = {
  productIdentifier: 'SELLSHARES',
  deliveryMethod: '2',
  deliveryMethodSubOption: '2',
};
/**
 * Each total becomes a trade of its own with a single row, so totals of 2 and 3 make two trades
 * that add up to 5.000. The label code has to be the one that the product counts by: 223 for the
 * sales, 404 for the transfer.
 */
const tradesOf = (tradeType: string, labelCode: number, ...totals: number[]) =>
  readWorksheet(
    {
      shareOrders: totals.map((total) => ({
        tradeType,
        worksheetReviewGrantsSummaryDto: [{ labelCode, total }],
      })),
    },
    'shares',
  ).trades;

// The first two cases share their answers, and the trade type alone changes the delivery. An empty
// order number reads N/A, while null drops both its row and the delivery.
test.each([
  {
    name: 'whole shares by express',
    answers: sale,
    trades: tradesOf('MARKET', 223, 1234),
    orderNumber: '7',
    rows: [
      'Transaction Type: Sell Shares',
      'Order Number: 7',
      'Number of Shares: 1,234.000',
      'Proceeds: Cash',
      'Delivery Method: Send by Express Delivery (Additional Charges)',
    ],
  },
  {
    name: 'a part of a share, which no check pays',
    answers: sale,
    trades: tradesOf('FSS', 223, 0.375),
    orderNumber: '',
    rows: [
      'Transaction Type: Sell Shares',
      'Order Number: N/A',
      'Number of Shares: 0.375',
      'Proceeds: Cash',
      'Delivery Method: Deposit to my KOL Financial Services Account',
    ],
  },
  {
    name: 'a model, which nobody delivers',
    answers: { ...sale, productIdentifier: 'TRANSFERSHARES' },
    trades: tradesOf('MARKET', 404, 2, 3),
    orderNumber: null,
    rows: ['Transaction Type: Transfer Shares', 'Number of Shares: 5.000', 'Proceeds: Shares'],
  },
  {
    name: 'cash',
    answers: { productIdentifier: 'GETCASH', deliveryMethod: '9', moveCashAmount: '1234.5' },
    trades: [],
    orderNumber: '8',
    rows: [
      'Transaction Type: Get Cash',
      'Order Number: 8',
      'Delivery Method: Include in my paycheck',
      'Amount: 1,234.50',
    ],
  },
])('the last step sums up $name', ({ answers, trades, orderNumber, rows }) => {
  const prepared = prepareOrder(answers);
  expect(
    outcomeRows({ ...prepared, exerciseType: '', trades, orderNumber }).map((row) => row.join(' ')),
  ).toEqual(rows);
});
