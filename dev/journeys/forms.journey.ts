/*
 * Fills in the ACH form from the phone's modal, submits it and opens the resulting document.
 */
import { expect, test } from 'vitest';
import { openPhone, preparePhones } from './openPhone.ts';
import { formsPage } from './pages/forms.ts';

preparePhones();

test('an account for ACH transfers is submitted once, and its document opens in the phone', async () => {
  const { page, modal, countMessages } = await openPhone('/holdings', { participant: 'almostNothing' });
  await page.getByRole('button', { name: 'Forms' }).click();
  const forms = formsPage(modal);
  // A dash for the date shows that nothing has been submitted yet, so the single PUT counted at
  // the end belongs to this run.
  await forms.entry('ACH Transfer Form').getByText('Date submitted: -').waitFor();
  await forms.add('ACH Transfer Form');

  await forms.fill('Phone Number', '201-555-0143');
  await forms.openSection('Bank and Checking Account Information');
  await forms.fill('Bank Routing Number', '021000021');
  await forms.fill('Account Number', '55018734');
  await forms.pick('Checking');
  await forms.submit();

  await forms.view('ACH Transfer Form');
  await page.getByText('File received').waitFor();
  expect(await countMessages('PUT /wt-instructions/ach-transfer?save-as-standing=true')).toBe(1);
});
