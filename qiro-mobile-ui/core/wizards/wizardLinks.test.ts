import { matchRoutes, parsePath } from 'react-router';
import { expect, test } from 'vitest';
import { getEsppWizardLinkByCompositeKey, getOgcWizardLink } from './wizardLinks.ts';

test('addresses keep the looks of plain and encrypted ids', () => {
  expect(getOgcWizardLink('aB+c==')).toBe('/wizard/ogc/aB+c==/start');
  expect(
    getEsppWizardLinkByCompositeKey({ planId: 'P1', offeringPeriodId: 7, purchaseDate: '2024-03-05' }),
  ).toBe('/wizard/espp/byCompositeKey/P1/7/2024-03-05/start');
});

test.each(['aB+c==', 'a/b==', '50%25', 'a?b#c'])(
  'the id %s reaches the wizard that its address opens',
  (id) => {
    const address = parsePath(getOgcWizardLink(id));
    const [match] = matchRoutes([{ path: '/wizard/ogc/:id/start' }], address) ?? [];
    expect(match?.params.id).toBe(id);
  },
);
