/*
 * Pins down what a participant reads and may choose for a delivery: the notes below a method, the
 * form that is offered, the accounts that cash can go to, and the text about fees. The first two
 * tables run in the current and in an earlier release, which `startLine` switches before the
 * tested function is called. The account and fee tests switch nothing and rely on the current
 * release. Texts are compared by key in the notes, but by their wording in the fees.
 */
import { afterEach, expect, test } from 'vitest';
import { type DeliveryFees, offeredSubOptions, readDeliveryMethods } from '#core/offer/deliveryMethods.ts';
import { offeredFormOf } from '#core/offer/transferForms.ts';
import { current, earlier, startLine } from '#line';
import { deliveryNotes } from './deliveryNotes.ts';
import { feeText } from './feeText.ts';

// The release is shared by all tests here, so it is set back after each one. Otherwise a row that
// ends in `earlier` would decide what the next test sees.
afterEach(() => startLine(current));

const CLOSED = 'cash.flow.proceeds.method.disabled.option';
const LATER = 'cash.flow.proceeds.method.form.warning';
/**
 * `deliveryNotes` appends this suffix for GETCASH alone, so the same wire warns with LATER in a
 * sale and with NEXT_STEP in a withdrawal.
 */
const NEXT_STEP = `${LATER}.next.step`;
const chosen = { isChosen: true, isDisabled: false };
const withForm = { ...chosen, hasForm: true };
const withoutForm = { ...chosen, hasForm: false };
const closed = { isChosen: false, isDisabled: true, hasForm: false };

// The closed rows differ by product. For GETCASH the closing reason replaces the help, so
// `hasHelp` is false. For SELLSHARES there is no such reason: the warning is null, and being
// disabled is enough to show the help.
test.each([
  ['a sale by wire', current, '3', 'SELLSHARES', withForm, LATER, true],
  ['a withdrawal by wire', current, '3', 'GETCASH', withForm, NEXT_STEP, true],
  ['a form that is switched off', current, '8', 'SELLSHARES', withoutForm, null, true],
  ['a closed withdrawal', current, '8', 'GETCASH', closed, CLOSED, false],
  ['a closed sale', current, '8', 'SELLSHARES', closed, null, true],
  ['an account', current, '1', 'SELLSHARES', withoutForm, null, true],
  ['an earlier withdrawal', earlier, '9', 'GETCASH', closed, CLOSED, false],
  ['an earlier sale by wire', earlier, '3', 'SELLSHARES', withoutForm, null, true],
])('%s is explained', (_, release, code, product, circumstances, warning, hasHelp) => {
  startLine(release);
  // With no fees in the method, `hasFees` has to be false in each row, whatever the circumstances
  // are.
  const notes = deliveryNotes({ code, fees: [] }, { product, ...circumstances });
  expect(notes).toEqual({ warning, hasHelp, hasFees: false });
});

// The same code '8' leads to a form in the first row only. A platform setting, direct registration
// or the earlier release each suffices to give null.
test.each([
  ['a transfer', current, {}, [], 'ach'],
  ['a transfer whose form is switched off', current, {}, [4863], null],
  ['direct registration', current, { isDirectRegistration: true }, [], null],
  ['an earlier transfer', earlier, {}, [], null],
])('where %s goes, the participant can fill in: %s', (_, release, more, platformSettings, form) => {
  startLine(release);
  expect(offeredFormOf({ code: '8', isDirectRegistration: false, ...more }, platformSettings)).toBe(form);
});

test('cash is not moved to the account that it lies in', () => {
  // The second number ends in a space and both are in capitals, while the offered values are
  // trimmed and in lower case. The match with 'ab1' below depends on that.
  const [method] = readDeliveryMethods([
    { deliveryMethodCode: '1', subOptionDto: [{ accountNumber: 'AB1' }, { accountNumber: 'AB2 ' }] },
  ]);
  const accounts = [{ accountNumber: 'ab1', primaryAccount: true }];
  const offered = (product: string) =>
    method && offeredSubOptions(method, product, accounts).map(({ value }) => value);
  expect(offered('GETCASH')).toEqual(['ab2']);
  expect(offered('SELLSHARES')).toEqual(['ab1', 'ab2']);
});

/**
 * Ranges are the bounds between the amounts, so a tier has one range fewer than it has fees: ['0',
 * '10', '25'] goes with ['500', '1000'].
 */
const fees = (institution: string, tier: string, amounts: string[], ranges: string[]): DeliveryFees => ({
  institution,
  tier,
  fees: amounts,
  ranges,
});

// The thresholds lie one dollar above a fee or range: a fee of 10 gives $11.00, a range of 500
// gives $501.00. With two institutions, the last amount is one above the lower second fee: 10 and
// 5 give $6.00, 25 and 30 give $26.00. The last three rows lack a second entry, further fees, or
// everything, and `/^$/` accepts nothing but an empty text.
test.each([
  [
    [fees('US', 'TIER2', ['10', '25'], ['1000'])],
    /fee is \$10 for wires from \$11\.00 to \$1000\..*\$25 for/,
  ],
  [
    [fees('US', 'TIER3', ['0', '10', '25'], ['500', '1000'])],
    /fee is \$10 for wires from \$501\.00 to \$1000\..*\$25 for wires greater than \$1000 [\s\S]*under \$501\.00/,
  ],
  [
    [fees('CHECK', 'TIER1', ['15', '30'], [])],
    /^A fee in the amount of \$30 for international .* \$15 for dom/,
  ],
  [
    [
      fees('NONUS', 'TIER3', ['0', '10', '20'], ['500', '10000']),
      fees('NONUS', 'TIER3', ['0', '5', '15'], ['500', '2500']),
    ],
    /\$10 for wires from \$501\.00 to \$10000\.[\s\S]*under \$6\.00/,
  ],
  [
    [fees('NONUS', 'TIER2', ['10', '25'], ['1000']), fees('NONUS', 'TIER2', ['12.5', '30'], ['2500'])],
    /\$10 for wires from \$11\.00 to \$1000\.00\.[\s\S]*\$25 for[\s\S]*\$12\.5 for wires from \$13\.50 to \$2500\.[\s\S]*\$30\.00 for[\s\S]*under \$26\.00\./,
  ],
  // A fee that is not known is not stated.
  [[fees('NONUS', 'TIER2', ['10', '25'], ['1000'])], /^$/],
  [[fees('US', 'TIER3', ['10'], ['1000'])], /^$/],
  [[], /^$/],
])('the fees %j are told', (ranges, text) => {
  expect(feeText(ranges)).toMatch(text);
});
