/*
 * Takes the record that `everything` builds and puts outsized values over parts of it. A key set
 * here replaces the whole former value, so the share lots, other holdings, settings and orders are
 * entirely new, while keys left out, such as the elections and the email, carry over. Awards are
 * replaced product by product: the restricted list is new, the options list puts one huge grant
 * before the former ones, and the other products stay.
 */
import { order } from '../activity/records.ts';
import { thisYear } from '../dates.ts';
import { options } from '../holdings/exercisableAwards.ts';
import { awardShares, esppShares } from '../holdings/shares.ts';
import { restricted } from '../holdings/stockAwards.ts';
import type { Participant } from '../participant.ts';
import { everything } from './everything.ts';

/**
 * Serves as plan code, grant type and share source, so the same long text turns up in three
 * different fields. It has spaces and can wrap between words, unlike the 18-digit unit numbers
 * below, which offer no place to break.
 */
const LONG_PLAN =
  'Aldermoor International Executive Long-Term Incentive and Retention Plan for Designated Employees outside the United States (as amended and restated)';

/** Everything of `everything`, in sizes that break layouts: long names, huge and negative amounts, long lists. */
export function extreme(): Participant {
  // Called once per participant, so the parts carried over belong to this one alone. `profile` and
  // `awards` need spreads of their own, or the ticker, the tax rate and the untouched products
  // would be lost. The orders follow from their index: 0 is open, with -1 as quantity and limit
  // price, while 13 is executed, dated [thisYear - 5, 2, 14], with a quantity of 13,000,039. Days
  // stop at 28, so each date exists in every month.
  const participant = everything();
  return {
    ...participant,
    profile: {
      ...participant.profile,
      fullName: 'Maximiliana Wolfeschlegelsteinhausenbergerdorff-Papadopoulou de la Concepción',
      preferredCurrency: 'JPY',
    },
    companyName: 'Aldermoor International Holdings and Infrastructure Partnership Group',
    settings: [4822, 4831, 4545],
    awards: {
      ...participant.awards,
      restricted: [
        restricted({
          id: 'X1/8+Kd02Lw9vTq7ZzE0mA==',
          grantDate: [thisYear - 4, 12, 31],
          granted: 9_876_543_210,
          vested: 1_234_567_890,
          planCode: LONG_PLAN,
          status: 'NO_ACTION_TAKEN',
          hasRestrictions: true,
        }),
        restricted({
          id: 'X2',
          grantDate: [thisYear - 2, 1, 1],
          granted: 100,
          odd: { awardsUnitsVested: -1, sharesAvailable: -250, todayValue: -5240 },
        }),
      ],
      options: [
        options({
          id: 'X3',
          grantDate: [thisYear - 3, 12, 31],
          granted: 2_000_000_000,
          vested: 1_000_000_000,
          grantPrice: 0.000001,
          odd: { grantType: LONG_PLAN, expirationDate: null, pendingExercisable: -1 },
        }),
        ...participant.awards.options,
      ],
    },
    shares: [
      esppShares({
        id: 'X4',
        unitNumber: '999999999999999999',
        acquired: [thisYear - 2, 12, 31],
        shares: 123_456_789.125,
        price: 9_999.99,
      }),
      awardShares({
        id: 'X5',
        unitNumber: '999999999999999998',
        acquired: [thisYear - 2, 12, 31],
        shares: 8_888_888,
        price: 0,
        source: LONG_PLAN,
      }),
    ],
    otherHoldings: [
      {
        id: 'X6',
        source: 'homepage.pendingcashdisbursement homepage.othersharedeposits homepage.tradedatebalance',
        amount: 98_765_432_109.87,
      },
      { id: 'X7', source: 'homepage.debitbalance', amount: -1_234_567.89 },
    ],
    orders: Array.from({ length: 1000 }, (_, index) =>
      order({
        referenceNumber: String(90_000_000 + index),
        entryDate: [thisYear - 1 - (index % 9), 1 + (index % 12), 1 + (index % 28)],
        orderStatus: index % 3 === 0 ? 'OPN' : 'EXE',
        planType: index % 2 === 0 ? 'shares' : 'esop',
        quantity: index % 5 === 0 ? -1 : index * 1_000_003,
        limitPrice: index % 7 === 0 ? -1 : 12_345.678,
        executionPrice: 98_765.4321,
      }),
    ),
  };
}
