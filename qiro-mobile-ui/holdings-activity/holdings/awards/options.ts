import { asText, date, number, overflowing } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { amount, price, stockCurrency } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { textsIn } from '#core/records/textsIn.ts';
import type { AwardTables } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';

const details = textsIn('holdings.awards.esop.details');
const vestings = textsIn('holdings.awards.esop.vestings');
const exercise = textsIn('holdings.awards.esop.excercise');

export const futureVestingFields: readonly Field<Row>[] = [
  { id: 'toVest', label: vestings('to.vest') },
  { id: 'canceled', label: vestings('canceled') },
  { id: 'vestDate', label: vestings('vest.date'), draw: date() },
  { id: 'expirationDate', label: vestings('expiration.date'), draw: date() },
];

export const options: AwardTables = {
  product: GRANT_PRODUCT.OPTIONS,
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
    { id: 'grantPrice', label: details('grant.price'), draw: number(2, '0'), unit: stockCurrency },
    { id: 'optionsGranted', label: details('options.granted'), draw: number(0, '0') },
    { id: 'optionsVested', label: details('options.vested'), draw: number(0, '0') },
    { id: 'optionsCancelled', label: details('options.cancelled'), draw: number() },
    { id: 'optionsExercised', label: details('options.exercised'), draw: number(0, '0') },
    { id: 'optionsPendingExecution', label: details('options.pending.execution'), draw: number(0, '0') },
    { id: 'pendingExercisable', label: details('options.exercisable'), draw: number(0, '0') },
    { id: 'optionsOutstanding', label: details('options.outstanding'), draw: number(0, '0') },
    { id: 'sharesHeld', label: details('shares.held'), draw: number(0, '0') },
    { id: 'holdingPeriodEndDate', label: details('holding.period.end.data'), draw: date('') },
  ],
  lists: [
    {
      tab: details('tab.future.vesting'),
      uniqueId: 'esopFutureVesting',
      resource: 'VESTINGS_FUTURE_VESTING',
      fields: futureVestingFields,
    },
    {
      tab: details('tab.exercise.history'),
      uniqueId: 'esopExcerciseHistory',
      resource: 'GRANTS_EXERCISE',
      fields: [
        { id: 'exerciseDate', label: exercise('date'), draw: date() },
        { id: 'exerciseType', label: exercise('type') },
        { id: 'exercised', label: details('options.exercised') },
        { id: 'optionCost', label: exercise('options.cost'), ...amount },
        { id: 'totalTaxesPaid', label: exercise('total.taxes.paid'), ...amount },
        { id: 'exerciseFairMarketValue', label: exercise('fair.market.value'), ...price },
        { id: 'grossProceeds', label: exercise('gross.proceeds'), ...amount },
        { id: 'sharesDelivered', label: exercise('shares.delivered'), draw: number(0, '0') },
        { id: 'qualificationStatus', label: exercise('qualification.status') },
      ],
    },
  ],
};
