import { expect, test } from 'vitest';
import { type DeliveryFees, offeredSubOptions, readDeliveryMethods } from '#core/offer/deliveryMethods.ts';
import { deliveryNotes } from './deliveryNotes.ts';
import { feeText } from './feeText.ts';

const CLOSED = 'cash.flow.proceeds.method.disabled.option';
const LATER = 'cash.flow.proceeds.method.form.warning';
const NEXT_STEP = `${LATER}.next.step`;
const chosen = { isChosen: true, isDisabled: false };
const closed = { isChosen: false, isDisabled: true };
const achOff = { platformSettings: [4863] };
const earlier = { hasTransferForms: false };

test.each([
  ['a sale by wire', '3', 'SELLSHARES', chosen, LATER, true],
  ['a withdrawal by wire', '3', 'GETCASH', chosen, NEXT_STEP, true],
  ['a form that is switched off', '8', 'SELLSHARES', { ...chosen, ...achOff }, null, true],
  ['a closed withdrawal', '8', 'GETCASH', { ...closed, ...achOff }, CLOSED, false],
  ['a closed sale', '8', 'SELLSHARES', { ...closed, ...achOff }, null, true],
  ['an account', '1', 'SELLSHARES', chosen, null, true],
  ['an earlier withdrawal', '9', 'GETCASH', { ...closed, ...earlier }, CLOSED, false],
  ['an earlier sale by wire', '3', 'SELLSHARES', { ...chosen, ...earlier }, null, true],
])('%s is explained', (_, code, product, circumstances, warning, hasHelp) => {
  const method = { code, isDirectRegistration: false, fees: [] };
  const notes = deliveryNotes(method, {
    product,
    platformSettings: [],
    hasTransferForms: true,
    ...circumstances,
  });
  expect(notes).toEqual({ warning, hasHelp, hasFees: false });
});

test('direct registration asks for no instructions', () => {
  const method = { code: '8', isDirectRegistration: true, fees: [] };
  const circumstances = { product: 'TRANSFERSHARES', platformSettings: [], hasTransferForms: true };
  expect(deliveryNotes(method, { ...chosen, ...circumstances }).warning).toBeNull();
});

test('cash is not moved to the account that it lies in', () => {
  const [method] = readDeliveryMethods([
    { deliveryMethodCode: '1', subOptionDto: [{ accountNumber: 'AB1' }, { accountNumber: 'AB2 ' }] },
  ]);
  const accounts = [{ accountNumber: 'ab1', primaryAccount: true }];
  const offered = (product: string) =>
    method && offeredSubOptions(method, product, accounts).map(({ value }) => value);
  expect(offered('GETCASH')).toEqual(['ab2']);
  expect(offered('SELLSHARES')).toEqual(['ab1', 'ab2']);
});

const fees = (institution: string, tier: string, amounts: string[], ranges: string[]): DeliveryFees => ({
  institution,
  tier,
  fees: amounts,
  ranges,
});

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
