/*
 * Checks the fee sentences for wires within the U.S. and abroad, from raw schedule to finished
 * text. The comparison is exact, so the spaces and line breaks in the expected texts count as
 * well.
 */
import { expect, test } from 'vitest';
import { domesticWireFeeText, internationalWireFeeText } from './wireFees.ts';

const DEDUCTED = 'applies and will be deducted from the Cash Requested.';

// Equal fees give one flat sentence with two decimals, and the amounts play no part. Two or three
// fees are printed as they were written, and a first fee of 0 adds or selects a text about free
// wires. A single fee, or no schedule at all, gives an empty text.
test.each([
  ['15,15', '1000', `A fee in the amount of $15.00 ${DEDUCTED}`],
  [
    '0,25',
    '1000',
    `A fee in the amount of $25 for requests exceeding $1000 ${DEDUCTED} \nThere will be no additional fee charged for wires under $1000.`,
  ],
  [
    '10,25',
    '1000',
    `A fee in the amount of $10 for requests up to $1000 or $25 for requests exceeding $1000 ${DEDUCTED}`,
  ],
  [
    '0,10,25',
    '500,1000',
    `A fee in the amount of $10 for requests between $500 and $1000 or $25 for requests exceeding $1000 ${DEDUCTED}\nThere will be no additional fee charged for wires under $500.`,
  ],
  [
    '5,10,25',
    '500,1000',
    `A fee in the amount of $5 for requests up to $500 or $10 for requests between $500 and $1000 or $25 for requests exceeding $1000  ${DEDUCTED}`,
  ],
  ['25', '1000', ''],
  [undefined, undefined, ''],
])('a wire within the U.S. with fees of %s from %s', (wireFeesDomestic, wireAmountDomestic, text) => {
  expect(domesticWireFeeText({ wireFeesDomestic, wireAmountDomestic })).toBe(text);
});

const SEE_BELOW = 'A fee will be deducted from your wire. Please see below for the fee structure. ';

// In the second row the lower limit of 500 is shown as 501.00, and the lone Non-US Dollar fee of
// 15 adds nothing. In the last row the Non-US Dollar fees are absent, which empties the whole text
// although the US Dollar fees are complete.
test.each([
  [{ wireFeesUsd: '20,20', wireFeesFxw: '5,10' }, `A fee in the amount of $20.00 ${DEDUCTED}`],
  [
    { wireFeesUsd: '0,10,20', wireAmountUsd: '500,10000', wireFeesFxw: '15' },
    `${SEE_BELOW}\nThe US Dollar wire fee is $10 for wires from $501.00 to $10000. \nThe US Dollar wire fee is $20 for wires greater than $10000.\nThere will be no additional fee charged for wires under $501.00.`,
  ],
  [
    { wireFeesUsd: '5,20', wireAmountUsd: '1000', wireFeesFxw: '0,15', wireAmountFxw: '2000' },
    `${SEE_BELOW}\nThe US Dollar wire fee is $20 for wires greater than $1000.\nThere will be $5 fee charged for wires under $1000.\n\nThe Non-US Dollar wire fee is $15 for wires greater than $2000.\nThere will be no additional fee charged for wires under $2000.`,
  ],
  [
    { wireFeesUsd: '0,10,20', wireAmountUsd: '500,10000', wireFeesFxw: '5,6', wireAmountFxw: '700' },
    `${SEE_BELOW}\nThe US Dollar wire fee is $10 for wires from $501.00 to $10000. \nThe US Dollar wire fee is $20 for wires greater than $10000.\nThere will be no additional fee charged for wires under $501.00.\n\nThe Non-US Dollar wire fee is $6 for wires greater than $700.\nThere will be $5 fee charged for wires under $700.`,
  ],
  [{ wireFeesUsd: '0,10,20', wireAmountUsd: '500,10000' }, ''],
])('a wire abroad with %j', (schedule, text) => {
  expect(internationalWireFeeText(schedule)).toBe(text);
});
