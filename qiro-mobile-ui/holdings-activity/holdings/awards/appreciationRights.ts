import { asText, code, date, number, overflowing } from '@zek/responsive-common-ui/records';
import { price, stockCurrency } from '#core/records/amounts.ts';
import { textsIn } from '#core/records/textsIn.ts';
import type { AwardTables } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';
import { futureVestingFields } from './options.ts';

const details = textsIn('holdings.awards.sar.details');
const exercise = textsIn('holdings.awards.sar.excercise');
const transactions = textsIn('holdings.awards.sar.transactions');

export const appreciationRights: AwardTables = {
  product: GRANT_PRODUCT.SAR,
  informationTab: details('tab.information'),
  information: [
    { id: 'expirationDate', label: details('expiration.date'), draw: date() },
    {
      id: 'grantType',
      label: details('grant.type'),
      value: ({ grantType }, { t }) => t.code(asText(grantType)),
      draw: overflowing,
    },
    { id: 'planID', label: details('plan.id') },
    { id: 'status', label: details('status'), draw: grantStatus },
    { id: 'grantPrice', label: details('grant.price'), draw: number(6), unit: stockCurrency },
    { id: 'sarsGranted', label: details('options.granted'), draw: number(0, '0') },
    { id: 'sarsVested', label: details('options.vested'), draw: number(0, '0') },
    { id: 'sarsCancelled', label: details('options.cancelled'), draw: number() },
    { id: 'sarsExercised', label: details('options.exercised'), draw: number(0, '0') },
    { id: 'sarsPendingExecution', label: details('options.pending.execution'), draw: number(0, '0') },
    { id: 'sarsExercisable', label: details('options.exercisable'), draw: number(0, '0') },
    { id: 'sarsOutstanding', label: details('options.outstanding'), draw: number(0, '0') },
    { id: 'sharesHeld', label: details('shares.held'), draw: number(0, '0') },
  ],
  lists: [
    {
      tab: details('tab.future.vesting'),
      uniqueId: 'sarFutureVesting',
      resource: 'VESTINGS_FUTURE_VESTING',
      fields: futureVestingFields,
    },
    {
      tab: details('tab.exercise.history'),
      uniqueId: 'sarExcercisHistory',
      resource: 'GRANTS_EXERCISE',
      fields: [
        { id: 'exerciseDate', label: exercise('date'), draw: date() },
        { id: 'exerciseType', label: exercise('type') },
        { id: 'exercised', label: exercise('excercised') },
        {
          id: 'exerciseFairMarketValue',
          label: exercise('fair.market.value'),
          draw: number(6),
          unit: stockCurrency,
        },
        { id: 'grossProceeds', label: exercise('fair.gross.proceeds'), ...price },
        { id: 'sharesDelivered', label: exercise('shares.delivered'), draw: number(0, '0') },
      ],
    },
    {
      tab: details('tab.share.transaction.history'),
      uniqueId: 'sarTransactionHistory',
      resource: 'SHARES_TRANSACTIONS',
      fields: [
        { id: 'referenceNumber', label: transactions('reference.number') },
        { id: 'orderDate', label: transactions('order.date'), draw: date() },
        { id: 'quantity', label: transactions('quantity') },
        { id: 'transactionType', label: transactions('transaction.type') },
        { id: 'orderType', label: transactions('order.type') },
        { id: 'limitPrice', label: transactions('limit.price'), ...price },
        { id: 'executionPrice', label: transactions('execution.price'), ...price },
        { id: 'proceedsMethod', label: transactions('proceeds.method'), draw: code },
        { id: 'sharesDelivered', label: transactions('shares.delivered'), draw: number(0, '0') },
      ],
    },
  ],
};
