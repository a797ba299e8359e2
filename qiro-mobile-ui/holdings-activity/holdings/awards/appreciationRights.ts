/*
 * Describes the details page of the AWARDS_SAR listing purely as data, which AwardDetails turns
 * into tabs. The product joins the award's id in the query of each list, the information fields
 * fill the first tab, and each entry of lists becomes a further tab in the order given here. No
 * list is optional, so all three tabs show even when they are empty. The grant type and the future
 * vesting fields come from the options table, so a change to them there reaches this page too.
 */
import { code, date, number } from '@zek/responsive-common-ui/records';
import { price, stockCurrency } from '#core/records/amounts.ts';
import type { AwardTables } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';
import { futureVestingFields, grantType } from './options.ts';

/**
 * With no requests of its own, this table has its lists fetched in the order they stand: future
 * vesting, exercise history, then share transactions. AwardDetails.test.tsx expects exactly that
 * order, so moving a tab changes the requests as well. None of the lists sets hasTaxes, so their
 * rows don't open the tax dialog. Spellings such as excercise belong to text keys and must change
 * together with the texts. Where price is spread into a field it comes last, so a property it
 * shares with the field would win.
 */
export const appreciationRights: AwardTables = {
  product: GRANT_PRODUCT.SAR,
  informationTab: 'holdings.awards.sar.details.tab.information',
  information: [
    { id: 'expirationDate', label: 'holdings.awards.sar.details.expiration.date', draw: date() },
    { id: 'grantType', label: 'holdings.awards.sar.details.grant.type', draw: grantType },
    { id: 'planID', label: 'holdings.awards.sar.details.plan.id' },
    { id: 'status', label: 'holdings.awards.sar.details.status', draw: grantStatus },
    {
      id: 'grantPrice',
      label: 'holdings.awards.sar.details.grant.price',
      draw: number(6),
      unit: stockCurrency,
    },
    { id: 'sarsGranted', label: 'holdings.awards.sar.details.options.granted', draw: number(0, '0') },
    { id: 'sarsVested', label: 'holdings.awards.sar.details.options.vested', draw: number(0, '0') },
    { id: 'sarsCancelled', label: 'holdings.awards.sar.details.options.cancelled', draw: number() },
    { id: 'sarsExercised', label: 'holdings.awards.sar.details.options.exercised', draw: number(0, '0') },
    {
      id: 'sarsPendingExecution',
      label: 'holdings.awards.sar.details.options.pending.execution',
      draw: number(0, '0'),
    },
    { id: 'sarsExercisable', label: 'holdings.awards.sar.details.options.exercisable', draw: number(0, '0') },
    { id: 'sarsOutstanding', label: 'holdings.awards.sar.details.options.outstanding', draw: number(0, '0') },
    { id: 'sharesHeld', label: 'holdings.awards.sar.details.shares.held', draw: number(0, '0') },
  ],
  lists: [
    {
      tab: 'holdings.awards.sar.details.tab.future.vesting',
      uniqueId: 'sarFutureVesting',
      resource: 'VESTINGS_FUTURE_VESTING',
      fields: futureVestingFields,
    },
    {
      tab: 'holdings.awards.sar.details.tab.exercise.history',
      uniqueId: 'sarExcercisHistory',
      resource: 'GRANTS_EXERCISE',
      fields: [
        { id: 'exerciseDate', label: 'holdings.awards.sar.excercise.date', draw: date() },
        { id: 'exerciseType', label: 'holdings.awards.sar.excercise.type' },
        { id: 'exercised', label: 'holdings.awards.sar.excercise.excercised' },
        {
          id: 'exerciseFairMarketValue',
          label: 'holdings.awards.sar.excercise.fair.market.value',
          draw: number(6),
          unit: stockCurrency,
        },
        { id: 'grossProceeds', label: 'holdings.awards.sar.excercise.fair.gross.proceeds', ...price },
        {
          id: 'sharesDelivered',
          label: 'holdings.awards.sar.excercise.shares.delivered',
          draw: number(0, '0'),
        },
      ],
    },
    {
      tab: 'holdings.awards.sar.details.tab.share.transaction.history',
      uniqueId: 'sarTransactionHistory',
      resource: 'SHARES_TRANSACTIONS',
      fields: [
        { id: 'referenceNumber', label: 'holdings.awards.sar.transactions.reference.number' },
        { id: 'orderDate', label: 'holdings.awards.sar.transactions.order.date', draw: date() },
        { id: 'quantity', label: 'holdings.awards.sar.transactions.quantity' },
        { id: 'transactionType', label: 'holdings.awards.sar.transactions.transaction.type' },
        { id: 'orderType', label: 'holdings.awards.sar.transactions.order.type' },
        { id: 'limitPrice', label: 'holdings.awards.sar.transactions.limit.price', ...price },
        { id: 'executionPrice', label: 'holdings.awards.sar.transactions.execution.price', ...price },
        { id: 'proceedsMethod', label: 'holdings.awards.sar.transactions.proceeds.method', draw: code },
        {
          id: 'sharesDelivered',
          label: 'holdings.awards.sar.transactions.shares.delivered',
          draw: number(0, '0'),
        },
      ],
    },
  ],
};
