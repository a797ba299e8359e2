import { AWARD_TYPES } from './constants.ts';
import { convertNumberToDate } from './dates.ts';

/** An empty snapshot of what a participant held at some time, to be filled in. */
export const getEmptyNode = (date: number = Date.now()) => ({
  date,
  holdingSnapshots: {
    [AWARD_TYPES.GRANT_OPTIONS]: [{ totalValue: 0, totalQuantity: 0, optionPrice: 0, availableQuantity: 0 }],
  },
});

interface PriceChange<Time> {
  date: Time;
}

/** The price changes with their dates converted. */
export const modifyDateInPriceChanges = <From, To>(
  changes: readonly PriceChange<From>[] | undefined,
  convert: (date: From) => To,
) => changes?.map((change) => ({ ...change, date: convert(change.date) }));

/** Turns the dates of price changes in saved scenarios from milliseconds into `Date` objects. */
export const updatePriceChangesDatesInScenarios = <Scenario extends { priceChanges?: PriceChange<number>[] }>(
  scenarios: readonly Scenario[],
) =>
  scenarios.map((scenario) => ({
    ...scenario,
    priceChanges: modifyDateInPriceChanges(scenario.priceChanges, convertNumberToDate),
  }));
