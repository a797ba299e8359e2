import { readLotsReply } from '#core/offer/lotsReply.ts';
import { readOpenOrder } from '#core/offer/openOrder.ts';
import { readProceedsOptions } from '#core/offer/proceedsOptions.ts';
import type { Answers } from '#core/order/answers.ts';
import { completeOrder } from '#core/order/order.ts';
import { judgeLots } from '#core/selection/selection.ts';

/** What the wizard has fetched besides the lots. */
const nothingElse = {
  circumstances: undefined,
  proceedsOptions: [],
  accounts: [],
  platformSettings: [],
};

/** An order as the participant's answers make it, and what it takes of what the services offer. */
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
    openOrder: undefined,
    ...nothingElse,
    ...('proceedDeliveryCostDto' in offered && { proceedsOptions: readProceedsOptions(offered) }),
  });
  return {
    order,
    selection: judgeLots({ order, reply, isOpenOrder: false, exerciseType, hasFractions: true }),
  };
}

/** An open order as the service sends it, with the participant's changes. */
export function prepareChange(answers: Partial<Answers>, reply: object) {
  const openOrder = readOpenOrder(reply);
  const order = completeOrder({
    answers,
    openOrder,
    ...nothingElse,
  });
  const sources = { order, reply: openOrder.details, isOpenOrder: true, hasFractions: false };
  return { openOrder, order, selection: judgeLots({ ...sources, exerciseType: openOrder.coverCost }) };
}
