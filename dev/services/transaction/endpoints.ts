/*
 * Routes the requests of the transaction wizard to the functions that answer them. The handlers
 * hold little logic: they pull texts out of the body or the path and pass the participant on, so
 * that state lives on the participant and not here. A wizard reads preferences, proceeds and lots
 * first, has the order priced by review-transactions, and then places it with POST /order. An
 * order opened by its reference comes back in the shape of the lots answer, with the earlier
 * choices filled in.
 */
import { thisYear } from '../dates.ts';
import { bodyText, endpoints, optionalText } from '../endpoint.ts';
import { STOCK_PRICE } from '../holdings/amounts.ts';
import { exercisableLots } from './lots.ts';
import { openOrder } from './openOrder.ts';
import { placeOrder } from './placeOrder.ts';
import { userPreferences } from './preferences.ts';
import { exerciseType, proceedsOptions } from './proceeds.ts';
import { worksheet } from './worksheet.ts';

/**
 * A missing exerciseCoverCostMethod becomes an empty text, which exerciseType matches to no
 * method, so that proceedMode alone decides the code.
 */
export const transactionEndpoints = endpoints({
  'POST participant-action /participant-action/user-preferences': ({ participant }) =>
    userPreferences(participant),
  'POST participant-action /participant-action/proceed-cover-costs': ({ participant, body }) =>
    proceedsOptions(participant, bodyText(body, 'productIdentifier')),
  'POST participant-action /participant-action/grant-share-exercises': ({ participant, body }) =>
    exercisableLots(participant, bodyText(body, 'productIdentifier')),
  'POST transaction /transaction/exercise-type': ({ body }) => ({
    code: exerciseType(bodyText(body, 'proceedMode'), optionalText(body, 'exerciseCoverCostMethod') ?? ''),
  }),
  'POST transaction /transaction/review-transactions': ({ participant, body }) =>
    worksheet(participant, body),
  'GET transaction /transaction/order/:reference': ({ participant, path }) =>
    openOrder(participant, path('reference')),
  'POST order /order': ({ participant, body }) => placeOrder(participant, body),
  'GET taxes /taxes/w-tax-form': ({ participant }) => ({
    submissionRequired: participant.transactions.needsTaxForm,
  }),
  'GET market /market/stock-indexes': ({ participant }) =>
    [
      [participant.profile.ticker, STOCK_PRICE, 0.84, 1.63],
      ['DJI', 39_412.55, -118.2, -0.3],
      ['COMP', 17_205.09, 60.41, 0.35],
      ['SPX', 5_301.12, 0, 0],
    ].map(([ticker, stockPrice, priceChange, priceChangePercent]) => ({
      ticker,
      stockPrice,
      priceChange,
      priceChangePercent,
      stockQuoteDate: `${thisYear},1,05`,
      stockQuoteTime: '16:00:00',
    })),
});
