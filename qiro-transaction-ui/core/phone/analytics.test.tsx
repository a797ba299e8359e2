/*
 * Walks the opened wizard from its start through a cash request up to the bank transfer form, then
 * checks that the recorded analytics hold the event of step 2, whatever else was recorded besides.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openWizard } from '../../testing/openWizard.tsx';

test('a tap is recorded also where it leads out of the steps, to a form', async () => {
  const { phone, pick, press } = await openWizard();
  await pick('Start a transaction');
  await pick('Get Cash');
  await press('Next');
  await pick('ACH Transfer to a Bank in the United States');
  await page.getByLabelText('Amount to move (USD)').fill('100');
  await press('Next');
  await expect.element(page.getByText('ACH Transfer to a U.S. Financial Institution')).toBeVisible();
  expect(phone.analytics).toContainEqual(expect.objectContaining({ trackEvent: 'step 2: complete' }));
});
