/*
 * Checks that reading a stored form loses nothing that the services need back, and that unreadable
 * values turn into empty answers instead of errors.
 */
import { expect, test } from 'vitest';
import { readWTaxForm } from './readWTaxForm.ts';
import { toWTaxBody } from './toWTaxBody.ts';

test('members that the services alone know go back with the form, at any depth', () => {
  const form = {
    bookCode: 7,
    address: { line1: '5 Elm', countryCode: 'FR' },
    w8ForeignTaxPayerInfo: [{ rowId: 3, taxpayerCountry: 'FRANCE', taxpayerId: 331, error: null }],
  };
  // The id 331 is stored as a number and goes back as text; the rest is unchanged.
  expect(toWTaxBody(readWTaxForm(form, 'W8'), '')).toMatchObject({
    ...form,
    w8ForeignTaxPayerInfo: [{ rowId: 3, taxpayerCountry: 'FRANCE', taxpayerId: '331', error: null }],
  });
});

test('what cannot be read in a stored form is left to the participant', () => {
  const form = {
    birthDate: [1990, 2, 30],
    participantName: {},
    w8ForeignTaxPayerInfo: [null, { taxpayerId: 5 }],
  };
  // The second row has an id but no country, so it is dropped like the null.
  expect(readWTaxForm(form, 'W8')).toMatchObject({
    birthDate: null,
    participantName: '',
    w8ForeignTaxPayerInfo: [],
  });
});
