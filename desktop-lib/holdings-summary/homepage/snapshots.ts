import { AWARD_TYPES } from './constants.ts';
import { convertNumberToDate } from './dates.ts';

/** What a participant held at a time, before anything is known about it. */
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

/** Saved scenarios, with the milliseconds of their price changes as dates. */
export const updatePriceChangesDatesInScenarios = <Scenario extends { priceChanges?: PriceChange<number>[] }>(
  scenarios: readonly Scenario[],
) =>
  scenarios.map((scenario) => ({
    ...scenario,
    priceChanges: modifyDateInPriceChanges(scenario.priceChanges, convertNumberToDate),
  }));
