import type { Answers } from '#core/order/answers.ts';
import { completeOrder } from '#core/order/order.ts';
import { readLotsReply } from '#core/selection/lotsReply.ts';
import { selectLots } from '#core/selection/selection.ts';

/** An order as the participant's answers make it, and what it takes of the lots that a service offers. */
export function prepareOrder(answers: Partial<Answers>, offered: object = {}, exerciseType = '') {
  const reply = readLotsReply({
    stockPrice: 50,
    fairMarketValue: 50,
    marketStatus: 'OPEN',
    shareExercisableDto: [],
    grantsSharesDto: [{ grantsSelectionMode: 'SELECTGRANTSMYSELF', selectedGrantOrderTypeMode: null }],
    ...offered,
  });
  const order = completeOrder({
    answers: { transactionType: 'real', grantsSelectionMode: 'SELECTGRANTSMYSELF', ...answers },
    circumstances: undefined,
    proceedsOptions: [],
    accounts: [],
    platformSettings: [],
    openOrder: undefined,
    hasTransferForms: true,
  });
  return {
    order,
    selection: selectLots({ order, reply, isOpenOrder: false, exerciseType, hasFractions: true }),
  };
}
