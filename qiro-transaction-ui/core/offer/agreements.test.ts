/*
 * Runs a sale of shares through the four combinations of held awards and purchases, and compares
 * the wording that is left.
 */
import { expect, test } from 'vitest';
import { agreementsFor } from './agreements.ts';
import { readPreferences } from './preferences.ts';

/**
 * "none" has no wording here and appears in no expected result.
 */
const properties = {
  'orderentryagreements.shares.list': 'order, RSA1,ESPP1,none',
  'orderentryagreements.order': 'Of {0}',
  'orderentryagreements.RSA1': 'Awards',
  'orderentryagreements.ESPP1': 'Purchases',
};

// The ampersand of "A & B" is expected as "&amp;amp;", since the terms are compared as markup.
test.each([
  { hasRSA: true, hasESPP: true, terms: ['Of A &amp; B', 'Awards', 'Purchases'] },
  { hasRSA: true, hasESPP: false, terms: ['Of A &amp; B', 'Awards'] },
  { hasRSA: false, hasESPP: true, terms: ['Of A &amp; B', 'Purchases'] },
  { hasRSA: false, hasESPP: false, terms: ['Of A &amp; B'] },
])('who holds awards ($hasRSA) or purchases ($hasESPP) agrees to $terms', ({ terms, ...held }) => {
  const preferences = readPreferences({ ...held, companyName: 'A & B', userPreferencesDto: [{}] });
  const agreements = agreementsFor('SELLSHARES', properties, preferences);
  expect(agreements.map(({ markup }) => markup)).toEqual(terms);
});
