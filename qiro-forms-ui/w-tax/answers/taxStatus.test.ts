/*
 * Checks how the answers about tax status decide between a W-9 and a W-8BEN, and what each change
 * of answer takes away. Answers start from `emptyAnswers` or a stored form and pass through the
 * updaters, which work out the form type again on a change. Results are read from the answers or
 * from the body that `toWTaxBody` makes of them.
 */
import { expect, test } from 'vitest';
import { emptyAnswers, readWTaxForm } from './readWTaxForm.ts';
import { withTaxpayerId } from './taxpayerIds.ts';
import {
  askedQuestions,
  isTaxStatusComplete,
  withAlienAnswer,
  withCitizenship,
  withTaxableStatus,
} from './taxStatus.ts';
import { toWTaxBody } from './toWTaxBody.ts';
import type { WTaxAnswers, YesNo } from './wTaxAnswers.ts';

const citizen = withTaxableStatus(emptyAnswers, 'US');
const resident = withTaxableStatus(emptyAnswers, 'USALIEN');

/** A non-resident alien who has given these answers, in the order of the questions. */
const alien = (...given: YesNo[]) =>
  given.reduce(
    (answers, answer) => {
      // The last question on show is the first one not answered "Yes", so `alien('YES', 'NO')`
      // answers `isBornInUs`, then `isRenouncedUSCitizenship`. After a "No" nothing new opens, and
      // one more answer would overwrite that "No".
      const question = askedQuestions(answers).at(-1);
      return question ? withAlienAnswer(answers, question.name, answer) : answers;
    },
    withTaxableStatus(emptyAnswers, 'NONALIEN'),
  );

test.each<
  [string, WTaxAnswers, wformType: string, taxableStatus: string, countryOfCitizenship: string | null]
>([
  ['a U.S. citizen', citizen, 'W9', 'US', 'UNITED STATES'],
  ['a resident alien', resident, 'W9', 'USALIEN', null],
  ['one born elsewhere', alien('NO'), 'W8', 'NONALIEN', null],
  [
    'a citizen of the U.S. only',
    withCitizenship(alien('NO'), 'UNITED STATES'),
    'W9',
    'NONALIEN',
    'UNITED STATES',
  ],
  ['one in small letters', withCitizenship(alien('NO'), 'United States'), 'W9', 'NONALIEN', 'United States'],
  ['one born in the U.S.', alien('YES', 'NO'), 'W9', 'BORNINUS', 'UNITED STATES'],
  ['one who renounced', alien('YES', 'YES', 'NO'), 'W8', 'RENOUNCEDUSCITIZENSHIP', null],
  ['one who is taxed still', alien('YES', 'YES', 'YES'), 'W9', 'SUBJECTTOUSTAXATION', null],
])('%s fills in the right form', (_, answers, wformType, taxableStatus, countryOfCitizenship) => {
  // The W-8 rows expect false as well: their citizenship is empty, which fails the check before
  // any id is looked at.
  expect(toWTaxBody(answers, '')).toMatchObject({ wformType, taxableStatus, countryOfCitizenship });
  // With a tax id, nothing but a citizenship can be missing from a W-9.
  expect(isTaxStatusComplete(withTaxpayerId(answers, '123456789'))).toBe(countryOfCitizenship !== null);
});

test('another answer takes those after it away, the same one nothing', () => {
  const answers = alien('YES', 'YES', 'NO');
  expect(withAlienAnswer(answers, 'isBornInUs', 'YES')).toBe(answers);
  const changed = withAlienAnswer(answers, 'isBornInUs', 'NO');
  expect([changed.isRenouncedUSCitizenship, changed.isSubjectToUSPersonalTax]).toEqual([null, null]);
});

test('another status takes the tax ids away, and a U.S. citizenship that was chosen for the last one', () => {
  // `withCitizenship` marks the field in `checks`, and that mark is what makes the citizenship
  // count as chosen.
  const typed = { ...withCitizenship(resident, 'UNITED STATES'), taxpayerId: '123456789' };
  expect(withTaxableStatus(typed, 'USALIEN')).toBe(typed);
  expect(withTaxableStatus(typed, 'NONALIEN')).toMatchObject({ countryOfCitizenship: '', taxpayerId: '' });

  // Read from a stored form, the citizenship has no such mark, so it outlives the change of
  // status.
  const stored = readWTaxForm({ taxableStatus: 'USALIEN', countryOfCitizenship: 'UNITED STATES ' }, 'W9');
  expect(withTaxableStatus(stored, 'NONALIEN').countryOfCitizenship).toBe('UNITED STATES');
});

test('a statement without a name is not signed', () => {
  const signed: WTaxAnswers = { ...alien('NO'), w8StatementSignatureDate: [2025, 3, 5] };
  const signatureOf = (answers: WTaxAnswers, fullName = 'Tom Okafor') =>
    toWTaxBody(answers, fullName).w8StatementSignature;
  expect(signatureOf({ ...signed, beneficialOwnerName: 'Tom' })).toBe('Tom Okafor');
  // The date is still set; the empty `beneficialOwnerName` alone holds the signature back.
  expect(signatureOf(signed)).toBeNull();
  // Where the record has no name, the one on the form signs.
  const named = { ...signed, beneficialOwnerName: 'Tom', participantName: 'T. Okafor' };
  expect(signatureOf(named, '')).toBe('T. Okafor');
});

test('what was signed on one form is not signed on the other', () => {
  const signed: WTaxAnswers = { ...alien('NO'), certificationsSignatureDate: [2025, 3, 5] };
  // France leaves the form a W-8BEN, so the signature stays. The United States turns it into a
  // W-9, and `UNSIGNED` is spread over the answers.
  expect(withCitizenship(signed, 'FRANCE').certificationsSignatureDate).toEqual([2025, 3, 5]);
  expect(withCitizenship(signed, 'UNITED STATES').certificationsSignatureDate).toBeNull();
});
