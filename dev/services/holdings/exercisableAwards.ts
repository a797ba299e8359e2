/*
 * Builds the holdings of option and stock appreciation grants, which gain value only above their
 * grant price. Both builders derive the outstanding and exercisable quantities from the seed,
 * value them at the current stock price, and add detail rows for future vestings and past
 * exercises. The top-level coming vestings and taxes stay empty, because the rows for these grants
 * stand in their own details lists.
 */
import { type DateArray, thisYear } from '../dates.ts';
import { cents, comingVestings, STOCK_PRICE } from './amounts.ts';
import { type AwardHolding, type AwardSeed, commonMembers } from './award.ts';

/**
 * What these grants need beyond the common seed. The exercised quantity is part of the vested one,
 * so it should not exceed it.
 */
interface Exercisable {
  grantPrice: number;
  exercised?: number;
  /** The id of the grant that this one is connected to. */
  linkId?: string;
}

/**
 * The same seed quantities feed the award record and the details, so the two agree unless odd
 * members replace some in the record.
 */
export function options(seed: AwardSeed & Exercisable): AwardHolding {
  const { granted, vested = 0, cancelled = 0, exercised = 0, grantPrice, linkId = null } = seed;
  // Outstanding includes what has not vested yet. With 1000 granted, 600 vested, 100 cancelled and
  // 200 exercised, 700 are outstanding: 400 exercisable and 300 still to vest.
  const outstanding = granted - cancelled - exercised;
  const exercisable = vested - exercised;
  // The gain stops at zero, so a grant priced above the stock is worth nothing instead of a
  // negative amount. At a grant price of 40 it is 12.40 a share.
  const gain = Math.max(0, STOCK_PRICE - grantPrice);
  return {
    granted,
    award: {
      ...commonMembers(seed, 'GRANT_OPTIONS', outstanding * gain),
      expirationDate: tenYearsAfter(seed.grantDate),
      grantType: 'Nonqualified Stock Options',
      grantPrice,
      linkId,
      optionsGranted: granted,
      optionsVested: vested,
      optionsCancelled: cancelled,
      optionsExercised: exercised,
      optionsPendingExecution: 0,
      pendingExercisable: exercisable,
      optionsOutstanding: outstanding,
      sharesHeld: 0,
      availableValue: cents(exercisable * gain),
      ...seed.odd,
    },
    details: {
      'future-vesting': futureVesting(seed, granted - vested - cancelled),
      exercise: exercises(exercised).map((row) => ({
        ...row,
        optionCost: cents(row.exercised * grantPrice),
        totalTaxesPaid: cents(row.exercised * (STOCK_PRICE - grantPrice) * 0.35),
        qualificationStatus: '(Disqualifying)',
      })),
    },
    coming: [],
    taxes: new Map(),
  };
}

/**
 * Works out its quantities as options does, with member names of its own, and adds the sales of
 * the delivered shares.
 */
export function sar(seed: AwardSeed & Exercisable): AwardHolding {
  const { granted, vested = 0, cancelled = 0, exercised = 0, grantPrice } = seed;
  const outstanding = granted - cancelled - exercised;
  const exercisable = vested - exercised;
  const gain = Math.max(0, STOCK_PRICE - grantPrice);
  // Shared by the exercise and transaction lists. Each exercise yields two sales, one executed and
  // one open, so a grant that was never exercised shows neither.
  const history = exercises(exercised);
  return {
    granted,
    award: {
      ...commonMembers(seed, 'GRANT_SAR', outstanding * gain),
      expirationDate: tenYearsAfter(seed.grantDate),
      grantType: 'Stock Settled SARs',
      grantPrice,
      sarsGranted: granted,
      sarsVested: vested,
      sarsCancelled: cancelled,
      sarsExercised: exercised,
      sarsPendingExecution: 0,
      sarsExercisable: exercisable,
      sarsOutstanding: outstanding,
      sharesHeld: 0,
      availableValue: cents(exercisable * gain),
      ...seed.odd,
    },
    details: {
      'future-vesting': futureVesting(seed, granted - vested - cancelled),
      exercise: history,
      transactions: history.flatMap(({ sharesDelivered, exerciseFairMarketValue }) => [
        {
          referenceNumber: '30481177',
          orderDate: `${thisYear - 1}-06-17`,
          executionDate: `${thisYear - 1}-06-18`,
          quantity: sharesDelivered,
          transactionType: 'SALE',
          orderType: 'MKT',
          limitPrice: 0,
          executionPrice: exerciseFairMarketValue,
          proceedsMethod: '1291',
          sharesDelivered: 0,
        },
        // A sale that the exchange has not executed yet has neither price nor dates.
        {
          referenceNumber: '30481178',
          quantity: 5,
          transactionType: 'SALE',
          orderType: 'GTC',
          limitPrice: cents(STOCK_PRICE * 1.2),
          proceedsMethod: '1292',
          sharesDelivered: 0,
        },
      ]),
    },
    coming: [],
    taxes: new Map(),
  };
}

/**
 * Puts the whole quantity into one exercise in June of last year. 100 exercised at 49.78 give
 * gross proceeds of 4978 and 65 delivered shares; a fraction of a share is dropped.
 */
function exercises(quantity: number) {
  if (quantity === 0) return [];
  return [
    {
      exerciseDate: [thisYear - 1, 6, 17],
      exerciseType: 'SDS',
      exercised: quantity,
      exerciseFairMarketValue: cents(STOCK_PRICE * 0.95),
      grossProceeds: cents(quantity * STOCK_PRICE * 0.95),
      sharesDelivered: Math.floor(quantity * 0.65),
    },
  ];
}

/**
 * Spreads the unvested quantity over the next two years on the grant's month and day: 301 become
 * 150 and 151. A quantity of zero gives no rows.
 */
function futureVesting({ grantDate }: AwardSeed, quantity: number) {
  return comingVestings(grantDate, quantity).map((row) => ({
    vestDate: row.vestDate,
    expirationDate: tenYearsAfter(grantDate),
    toVest: row.quantity,
    canceled: 0,
  }));
}

/**
 * Only the year moves; a grant of 17 June 2020 expires on 17 June 2030.
 */
const tenYearsAfter = ([year, month, day]: DateArray): DateArray => [year + 10, month, day];
