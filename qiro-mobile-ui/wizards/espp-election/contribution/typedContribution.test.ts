/*
 * Pins down validateContribution and NORMALISE with tables of typed text. The first table runs
 * against bounds of 0 to 15 and, unless a row brings its own, an amount of 5 on file. The second
 * leaves the bounds out, and the third shows what is kept of the typed text.
 */
import { expect, test } from 'vitest';
import { readElectionDetails, readPlanConfigs } from '../esppRecords.ts';
import type { TypedElectionType } from './electionTypes.ts';
import { NORMALISE, validateContribution } from './typedContribution.ts';

// Rows hold the typed text, the change method, the expected message and, if needed, what is on
// file. 16 with DECREASE expects the message for the bounds, so these win over the direction. A
// value equal to the 5 on file passes in both directions.
test.each<[string, string | null, string | null, object?]>([
  ['', null, 'minmaxmessage'],
  ['5 %', null, 'minmaxmessage'],
  ['0x5', null, 'minmaxmessage'],
  ['-1', null, 'minmaxmessage'],
  ['15.01', null, 'minmaxmessage'],
  ['15', null, null],
  ['0', 'INCREASE_AND_DECREASE', null],
  ['4.99', 'INCREASE', 'contributionincreaseonly'],
  ['4.99', 'INCREASE  ', 'contributionincreaseonly'],
  ['5', 'INCREASE', null],
  ['5', 'DECREASE', null],
  ['6', 'DECREASE', 'contributiondecreaseonly'],
  ['16', 'DECREASE', 'minmaxmessage'],
  ['1', 'DECREASE', 'contributiondecreaseonly', { enrollmentAmount: 0 }],
  // Nobody can tell an amount from a percentage, or from the maximum.
  ['4.99', 'INCREASE', null, { electionType: 'PERCENT', enrollmentAmount: 5 }],
  ['1', 'DECREASE', null, { electionType: 'ENROLL_AT_MAX', enrollmentAmount: 0 }],
])(
  'a contribution of "%s" where the plan allows %s: %s',
  (typed, contributionChangeMethod, message, onFile = { electionType: 'AMOUNT', enrollmentAmount: 5 }) => {
    const plan = readPlanConfigs({
      minAmountPerPayCheck: 0,
      maxAmountPerPayCheck: 15,
      contributionChangeMethod,
    });
    // A null message stays null through &&, which is the result for a valid contribution.
    expect(validateContribution('AMOUNT', typed, plan, readElectionDetails(onFile))).toBe(
      message && `notification.${message}`,
    );
  },
);

test.each<[TypedElectionType, string, boolean]>([
  ['AMOUNT', '250', true],
  ['AMOUNT', '-1', false],
  ['PERCENT', '20', true],
  ['PERCENT_ANNUAL_BASE', '20', true],
])('without bounds of the plan, %s takes "%s": %s', (type, typed, isTaken) => {
  expect(validateContribution(type, typed, readPlanConfigs({}), readElectionDetails({})) === null).toBe(
    isTaken,
  );
});

// Amounts are rounded to two decimals, and 1.005 has to become 1.01 although its binary number
// lies slightly below the half. PERCENT drops the fraction instead.
test.each<[TypedElectionType, string, string]>([
  ['AMOUNT', '12.50', '12.50'],
  ['AMOUNT', '12.5', '12.5'],
  ['AMOUNT', '12.00', '12'],
  ['AMOUNT', '12.', '12'],
  ['AMOUNT', '12.456', '12.46'],
  ['AMOUNT', '1.005', '1.01'],
  ['AMOUNT', '1250', '1250'],
  ['AMOUNT', '', ''],
  ['PERCENT', '7.9', '7'],
  ['PERCENT', '', ''],
  ['PERCENT_ANNUAL_BASE', '7.90', '7.90'],
])('%s typed as "%s" is kept as "%s"', (type, typed, kept) => {
  expect(NORMALISE[type](typed)).toBe(kept);
});
