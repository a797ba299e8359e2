/*
 * Describes the details of an option grant as data: the fields of the information tab and the two
 * lists with tabs of their own. Each field takes the value under its id from the record and passes
 * it through its draw, if it has one, to become text. The draw also settles what a missing value
 * reads as. Two parts are exported on their own as well, the draw for grant types and the fields
 * of future vestings.
 */
import { asText, date, number, overflowing } from '@zek/responsive-common-ui/records';
import { amount, price, stockCurrency } from '#core/records/amounts.ts';
import type { Draw, Field } from '#core/records/field.ts';
import type { AwardTables } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';

/**
 * Looks the code up among the texts, so that 1284 reads "Sell To Cover". An empty result, as for a
 * grant without a type, falls back to N/A before the text goes on to overflowing.
 */
export const grantType: Draw = (value, context, award) =>
  overflowing(context.t.code(asText(value)) || context.t('common.n_a'), context, award);

/**
 * The two amounts have no draw and appear as they are received, without the grouping that number
 * gives.
 */
export const futureVestingFields: readonly Field[] = [
  { id: 'toVest', label: 'holdings.awards.esop.vestings.to.vest' },
  { id: 'canceled', label: 'holdings.awards.esop.vestings.canceled' },
  { id: 'vestDate', label: 'holdings.awards.esop.vestings.vest.date', draw: date() },
  { id: 'expirationDate', label: 'holdings.awards.esop.vestings.expiration.date', draw: date() },
];

/**
 * The order of the fields is the order on the screen. With number(0, '0') a missing count reads 0,
 * with number() it reads N/A, and date('') leaves a missing date empty. The price has two
 * decimals, so 12.5 reads 12.50, with the stock's currency beside the label. Mind two similar ids:
 * pendingExercisable feeds the exercisable options, while optionsPendingExecution feeds those
 * pending execution. No order of requests is given, so the lists are asked for in the order of
 * their tabs.
 */
export const options: AwardTables = {
  product: GRANT_PRODUCT.OPTIONS,
  informationTab: 'holdings.awards.esop.details.tab.information',
  information: [
    { id: 'expirationDate', label: 'holdings.awards.esop.details.expiration.date', draw: date() },
    { id: 'grantType', label: 'holdings.awards.esop.details.grant.type', draw: grantType },
    { id: 'planID', label: 'holdings.awards.esop.details.plan.id' },
    { id: 'status', label: 'holdings.awards.esop.details.status', draw: grantStatus },
    {
      id: 'grantPrice',
      label: 'holdings.awards.esop.details.grant.price',
      draw: number(2, '0'),
      unit: stockCurrency,
    },
    { id: 'optionsGranted', label: 'holdings.awards.esop.details.options.granted', draw: number(0, '0') },
    { id: 'optionsVested', label: 'holdings.awards.esop.details.options.vested', draw: number(0, '0') },
    { id: 'optionsCancelled', label: 'holdings.awards.esop.details.options.cancelled', draw: number() },
    { id: 'optionsExercised', label: 'holdings.awards.esop.details.options.exercised', draw: number(0, '0') },
    {
      id: 'optionsPendingExecution',
      label: 'holdings.awards.esop.details.options.pending.execution',
      draw: number(0, '0'),
    },
    {
      id: 'pendingExercisable',
      label: 'holdings.awards.esop.details.options.exercisable',
      draw: number(0, '0'),
    },
    {
      id: 'optionsOutstanding',
      label: 'holdings.awards.esop.details.options.outstanding',
      draw: number(0, '0'),
    },
    { id: 'sharesHeld', label: 'holdings.awards.esop.details.shares.held', draw: number(0, '0') },
    {
      id: 'holdingPeriodEndDate',
      label: 'holdings.awards.esop.details.holding.period.end.data',
      draw: date(''),
    },
  ],
  lists: [
    {
      tab: 'holdings.awards.esop.details.tab.future.vesting',
      uniqueId: 'esopFutureVesting',
      resource: 'VESTINGS_FUTURE_VESTING',
      fields: futureVestingFields,
    },
    {
      tab: 'holdings.awards.esop.details.tab.exercise.history',
      uniqueId: 'esopExcerciseHistory',
      resource: 'GRANTS_EXERCISE',
      fields: [
        { id: 'exerciseDate', label: 'holdings.awards.esop.excercise.date', draw: date() },
        { id: 'exerciseType', label: 'holdings.awards.esop.excercise.type' },
        { id: 'exercised', label: 'holdings.awards.esop.details.options.exercised' },
        { id: 'optionCost', label: 'holdings.awards.esop.excercise.options.cost', ...amount },
        { id: 'totalTaxesPaid', label: 'holdings.awards.esop.excercise.total.taxes.paid', ...amount },
        {
          id: 'exerciseFairMarketValue',
          label: 'holdings.awards.esop.excercise.fair.market.value',
          ...price,
        },
        { id: 'grossProceeds', label: 'holdings.awards.esop.excercise.gross.proceeds', ...amount },
        {
          id: 'sharesDelivered',
          label: 'holdings.awards.esop.excercise.shares.delivered',
          draw: number(0, '0'),
        },
        { id: 'qualificationStatus', label: 'holdings.awards.esop.excercise.qualification.status' },
      ],
    },
  ],
};
