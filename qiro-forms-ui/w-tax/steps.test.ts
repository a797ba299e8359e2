/*
 * Checks at which step the wizard stops for a given set of answers. Two complete sets, one for
 * each form, serve as the base, and each failing case spoils one answer in them. The expected name
 * is that of the first incomplete step among those the journey takes.
 */
import { stepsTaken } from '@zek/responsive-common-ui/steps';
import { expect, test } from 'vitest';
import { createFormsStore } from '../open-form/formsStore.ts';
import { readWTaxForm } from './answers/readWTaxForm.ts';
import { withTaxpayerId } from './answers/taxpayerIds.ts';
import { withTaxableStatus } from './answers/taxStatus.ts';
import type { WTaxAnswers } from './answers/wTaxAnswers.ts';
import { journeyOf } from './journey.ts';
import { STEPS } from './steps.ts';

/**
 * State and zip can be left out, because they are mandatory just for the United States and Canada.
 */
const home = { line1: '12 Rue des Tilleuls', city: 'Lyon', country: 'FRANCE' };

/** Everything that a W-8BEN asks for, down to the statement that may be left out. */
const w8: WTaxAnswers = {
  ...readWTaxForm(
    {
      birthDate: [1990, 5, 6],
      address: home,
      mailingAddress: home,
      taxableStatus: 'NONALIEN',
      countryOfCitizenship: 'FRANCE',
      taxpayerIdType: false,
      taxpayerId: '501234567',
      w8NotLegallyRequiredTaxpayerId: true,
      taxTreatyClaimed: false,
    },
    'W8',
  ),
  checkboxAddressNotInPOBox: true,
  certificationsSignatureDate: [2025, 3, 5],
};

/** Answers that complete each step of a W-9. */
const w9: WTaxAnswers = {
  ...withTaxpayerId(withTaxableStatus(w8, 'US'), '123456789'),
  certificationsSignatureDate: [2025, 3, 5],
  checkboxAgreeRequestTaxpayerId: true,
};

// An undefined step means that nothing is left to complete. The name 'Tom' holds up the last step
// since it comes without a signature date, whereas an empty name lets the statement be skipped.
test.each<[string, WTaxAnswers, waitsAt: string | undefined]>([
  ['a whole W-8BEN', w8, undefined],
  ['an address that may be a P.O. box', { ...w8, checkboxAddressNotInPOBox: false }, 'personal-info'],
  ['a P.O. box', { ...w8, address: { ...w8.address, line1: 'PO Box 12' } }, 'personal-info'],
  ['no citizenship', { ...w8, countryOfCitizenship: '' }, 'tax-status'],
  ['no signature', { ...w8, certificationsSignatureDate: null }, 'w-tax-certification'],
  ['a treaty with no country', { ...w8, taxTreatyClaimed: true }, 'w-tax-certification'],
  ['a statement that is not signed', { ...w8, beneficialOwnerName: 'Tom' }, 'statement-of-unchanged'],
  ['a whole W-9', w9, undefined],
  ['a tax id that is none', { ...w9, taxpayerId: '912345678' }, 'tax-status'],
  ['a W-9 without signature', { ...w9, certificationsSignatureDate: null }, 'w-tax-certification'],
  [
    'a request that nobody has read',
    { ...w9, checkboxAgreeRequestTaxpayerId: false },
    'w9-tax-certification-instructions',
  ],
])('%s waits at %s', (_, answers, step) => {
  // The store supplies the rest of the journey, such as the address words, and its own answers are
  // replaced by those of the case.
  const journey = { ...journeyOf(createFormsStore('W8').getState()), answers };
  // Steps that are not taken are filtered out first, so the W-9 instructions cannot hold up a
  // W-8BEN.
  expect(stepsTaken(STEPS, journey).find(({ isComplete }) => !isComplete(journey))?.name).toBe(step);
});
