/*
 * Builds orders with lots for tests. `prepareLots` puts sample grants and purchases through
 * `prepareOrder`, and `pricedLots` adds a worksheet and the other sources of a submit request. At
 * each stage the caller's values are spread last, so a test names just what differs.
 */
import type { Answers } from '#core/order/answers.ts';
import type { SubmitSources } from '#core/placing/submitOrderRequest.ts';
import { pricedOrder } from '#core/worksheet/reviewRequest.ts';
import { readWorksheet } from '#core/worksheet/worksheet.ts';
import { prepareOrder } from './prepareOrder.ts';

const grant = (grantNumber: string, day: number, more: object = {}) => ({
  grantNumber: `${grantNumber} `,
  option_date: [2024, 3, day],
  option_price: 10,
  total_column: 100.7,
  currency: 'CAD',
  uiOnly: true,
  ...more,
});
/**
 * `day` is written after a fixed 0, so it has to be a single digit: 3 gives 2024-03-03.
 */
const purchase = (purchaseNumber: string, day: number, more: object = {}) => ({
  purchaseNumber,
  purchaseDate: `2024-03-0${day} 00:00:00.0`,
  availableShares: 50.5,
  shareProductId: 'ESPP ',
  ...more,
});

/** An order of grants or purchases, of which two have one number. */
export const prepareLots = (answers: Partial<Answers>, lists?: object) =>
  prepareOrder(answers, {
    exerciseType: 'TYPE',
    grantExercisableDto: [grant('G1', 5), grant('G1', 6), grant('G2', 7)],
    shareExercisableDto: [purchase('P1', 1), purchase('P1', 2), purchase('P2', 3)],
    ...lists,
  });

export const sale = { productIdentifier: 'SELLSHARES', whenToSell: '0', deliveryMethod: '2' };
export const exercise = {
  productIdentifier: 'ESOP',
  proceedsType: 'cash',
  coverCost: '56',
  whenToSell: 'n_a',
} as const;

/** An order that was priced, with its worksheet. */
export function pricedLots(
  answers: Partial<Answers>,
  trades: readonly object[],
  { lists, ...more }: Partial<SubmitSources> & { lists?: object } = {},
): SubmitSources {
  // An order or selection in `more` replaces the prepared one here already, so that the worksheet
  // and `pricedAs` are made from the same pair that is returned.
  const { order, selection } = { ...prepareLots(answers, lists), ...more };
  // The trades take the place of one of the two empty lists below, and the other stays empty.
  const name = selection.kind === 'shares' ? 'shareOrders' : 'grantOrders';
  return {
    order,
    selection,
    worksheet: readWorksheet(
      { fairMarketValue: 50, shareOrders: [], grantOrders: [], [name]: trades },
      selection.kind,
    ),
    pricedAs: pricedOrder(order, selection),
    phoneNumber: '555',
    attestInfo: null,
    exerciseType: '841',
    orderRefNumber: '',
    ...more,
  };
}
