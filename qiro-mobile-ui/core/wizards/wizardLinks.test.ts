/*
 * Checks that the addresses of wizards keep ids readable, and that an id comes back from its
 * address letter by letter.
 */
import { expect, test } from 'vitest';
import { getEsppWizardLinkByCompositeKey, getOgcWizardLink, readWizardLink } from './wizardLinks.ts';

test('addresses keep the looks of plain and encrypted ids', () => {
  expect(getOgcWizardLink('aB+c==')).toBe('/wizard/ogc/aB+c==/start');
  expect(
    getEsppWizardLinkByCompositeKey({ planId: 'P1', offeringPeriodId: 7, purchaseDate: '2024-03-05' }),
  ).toBe('/wizard/espp/byCompositeKey/P1/7/2024-03-05/start');
});

// "a%2Fb" and "50%25" look encoded already, yet must not come back as "a/b" and "50%".
test.each(['aB+c==', 'a/b==', 'a%2Fb', '50%25', 'a?b#c'])('the id %s is read from its address', (id) => {
  expect(readWizardLink(getOgcWizardLink(id))).toEqual(['ogc', id, 'start']);
});

// Here the address is written by hand, as "%/" is no valid escape. The leading "#" falls away with
// the first two parts.
test('an id with a bare "%" is read as it stands', () => {
  expect(readWizardLink('#/wizard/ogc/50%/start')).toEqual(['ogc', '50%', 'start']);
});
