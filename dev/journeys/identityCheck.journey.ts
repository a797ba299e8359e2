/*
 * Proves an identity with a passport in the phone's modal, once for each release line.
 */
import { expect, test } from 'vitest';
import { openPhone, preparePhones } from './openPhone.ts';
import { identityCheckPage } from './pages/identityCheck.ts';

preparePhones();

test.each(['current', 'earlier'] as const)('an identity is proved once in the %s release', async (line) => {
  const phone = await openPhone('/holdings', { line });
  await phone.openFromMenu('Identity check');
  const check = identityCheckPage(phone.modal);
  await check.reviewPassport();
  await check.submit();
  await check.finish();
  // The modal has to close by itself; only then are the requests counted, so a second submission
  // on the way out would show.
  await expect.poll(() => phone.page.getByTitle('Modal page').count()).toBe(0);
  expect(await phone.countMessages('PUT /participants/cat-reporting/identifier')).toBe(1);
});
