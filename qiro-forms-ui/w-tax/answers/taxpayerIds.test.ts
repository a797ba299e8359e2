/*
 * Checks the U.S. taxpayer number and the foreign ids: when they are valid, when they suffice, and
 * what is sent of them. Which rule applies to a U.S. number depends on the form type together with
 * the kind of number. Foreign ids are rows addressed by index, so a row has to be opened before
 * its country or id can be set.
 */
import { expect, test } from 'vitest';
import { emptyAnswers, readWTaxForm } from './readWTaxForm.ts';
import {
  hasForeignTaxpayerIds,
  taxpayerIdFailure,
  withAnotherCountry,
  withForeignAnswer,
  withForeignCountry,
  withForeignId,
  withTaxpayerId,
  withUsAnswer,
} from './taxpayerIds.ts';
import { withAlienAnswer, withTaxableStatus } from './taxStatus.ts';
import { toWTaxBody } from './toWTaxBody.ts';
import type { WTaxAnswers } from './wTaxAnswers.ts';

const TOO_LONG = 'validation.common.length_between_1_and_9';
const NO_SSN = 'validation.ssn.invalid';
const NO_ITIN = 'validation.itin.invalid';

// The form outranks the kind: `311234567` marked as an ITIN passes on a W-9, which tests it as an
// SSN, but fails on a W-8BEN. Length is tested before the pattern, so ten digits give `TOO_LONG`.
// With no kind chosen on a W-8BEN, even `5` gives no failure.
test.each([
  ['123456789', true, 'W8', ''],
  ['311234567', false, 'W9', ''],
  ['912345678', true, 'W9', NO_SSN],
  ['666123456', true, 'W8', NO_SSN],
  ['123004567', true, 'W8', NO_SSN],
  ['123450000', true, 'W8', NO_SSN],
  ['1234567890', true, 'W9', TOO_LONG],
  ['', true, 'W9', NO_SSN],
  ['501234567', false, 'W8', ''],
  ['311234567', false, 'W8', NO_ITIN],
  ['691234567', false, 'W8', NO_ITIN],
  ['5012345', false, 'W8', NO_ITIN],
  ['5', null, 'W8', ''],
] as const)('the number %j (SSN: %j) on a %s: %j', (taxpayerId, taxpayerIdType, wformType, failure) => {
  expect(taxpayerIdFailure({ taxpayerId, taxpayerIdType, wformType })).toBe(failure);
});

test('a stored ITIN stays one until another number is typed', () => {
  const stored = readWTaxForm(
    { taxableStatus: 'USALIEN', taxpayerIdType: false, taxpayerId: '501234567' },
    'W9',
  );
  expect(toWTaxBody(stored, '')).toMatchObject({ taxpayerIdType: false, taxpayerId: '501234567' });
  expect(toWTaxBody(withTaxpayerId(stored, '123456789'), '')).toMatchObject({ taxpayerIdType: true });
  // A kind that is still null goes out as true on a W-9, while the stored false above is kept.
  expect(toWTaxBody(emptyAnswers, '')).toMatchObject({ taxpayerIdType: true });
});

/**
 * The form type is set by hand because the updaters for tax ids do not work it out again.
 */
const w8: WTaxAnswers = { ...emptyAnswers, wformType: 'W8' };
/**
 * "Yes" opens row 0 and must come first: `Array.prototype.with` throws for an index outside the
 * array.
 */
const withRow = withForeignId(withForeignCountry(withForeignAnswer(w8, 'YES'), 0, 'FRANCE'), 0, '33-1');
const withSecondRow = withForeignId(withForeignCountry(withAnotherCountry(withRow), 1, 'PERU'), 1, '51');

test('a W-8BEN without a U.S. number keeps none that was typed before', () => {
  // On a W-8BEN typing a number does not choose its kind, so the kind is given here.
  const typed = withTaxpayerId({ ...w8, taxpayerIdType: true }, '123456789');
  expect(toWTaxBody(withUsAnswer(typed, 'NO'), '')).toMatchObject({ taxpayerIdType: null, taxpayerId: null });
});

test('a number typed before a W-9 turns into a W-8BEN stays on it, and one emptied again answers nothing', () => {
  // With no question answered yet, a non-resident alien is still on a W-9, so the number is taken
  // as an SSN and `hasUsTaxId` becomes "YES".
  const alien = withTaxpayerId(withTaxableStatus(emptyAnswers, 'NONALIEN'), '123456789');
  const number = { hasUsTaxId: 'YES', taxpayerIdType: true, taxpayerId: '123456789' };
  expect(withAlienAnswer(alien, 'isBornInUs', 'NO')).toMatchObject({ wformType: 'W8', ...number });
  expect(withAlienAnswer(withTaxpayerId(alien, ''), 'isBornInUs', 'NO').hasUsTaxId).toBeNull();
});

// The first row must be whole, and no row may be half filled with an error. An untouched second
// row has neither content nor error and does no harm, but Peru with its id emptied carries an
// error and fails the check.
test.each<[string, WTaxAnswers, isEnough: boolean]>([
  ['no answer', w8, false],
  ['an empty row', withForeignAnswer(w8, 'YES'), false],
  ['a country without an id', withForeignCountry(withForeignAnswer(w8, 'YES'), 0, 'FRANCE'), false],
  ['a whole row', withRow, true],
  ['a whole row and an empty one', withAnotherCountry(withRow), true],
  ['an id that was emptied again', withForeignId(withRow, 0, ''), false],
  ['a second one, emptied again', withForeignId(withSecondRow, 1, ''), false],
  ['a row whose country was taken away', withForeignCountry(withRow, 0, ''), false],
  ['no id, unattested', withForeignAnswer(w8, 'NO'), false],
  ['no id, attested', { ...withForeignAnswer(w8, 'NO'), w8NotLegallyRequiredTaxpayerId: true }, true],
])('foreign tax ids: %s', (_, answers, isEnough) => {
  expect(hasForeignTaxpayerIds(answers)).toBe(isEnough);
});

test('only whole rows of foreign ids are sent, wherever they stand', () => {
  expect(toWTaxBody(withForeignId(withSecondRow, 0, ''), '').w8ForeignTaxPayerInfo).toEqual([
    { taxpayerCountry: 'PERU', taxpayerId: '51', error: '' },
  ]);
});

test('"Yes" to foreign ids takes the attestation back, and the same answer again keeps the rows', () => {
  const attested = { ...withForeignAnswer(w8, 'NO'), w8NotLegallyRequiredTaxpayerId: true };
  expect(withForeignAnswer(attested, 'YES').w8NotLegallyRequiredTaxpayerId).toBeNull();
  // Starting over would put one empty row in place of the French one.
  expect(withForeignAnswer(withRow, 'YES')).toBe(withRow);
});
