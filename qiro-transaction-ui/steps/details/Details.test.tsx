import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openWizard } from '../../testing/openWizard.tsx';

const next = page.getByRole('button', { name: 'Next' });

test('a stock swap reminds of its payment', async () => {
  const { pick, press } = await openWizard();
  await pick('Start a transaction');
  await pick('Exercise Stock Option');
  await press('Next');
  if (await page.getByRole('button', { name: 'I Agree' }).query()) await press('I Agree');
  await pick('Shares');
  await page.getByRole('radio', { name: 'Direct Registration System' }).click();
  await pick('Swap');
  await expect.element(page.getByText('REMINDER')).toBeVisible();
  await press('OK');
  await expect.element(next).toBeEnabled();
});

test('cash is moved up to what there is', async () => {
  const { pick, press } = await openWizard();
  await pick('Start a transaction');
  await pick('Get Cash');
  await press('Next');
  await page.getByRole('radio', { name: 'Include in my paycheck' }).click();
  const amount = page.getByLabelText('Amount to move (USD)');
  await amount.fill('99999999');
  await expect.element(page.getByText(/must be a valid dollar figure/)).toBeVisible();
  await expect.element(next).toBeDisabled();
  await press('Move all of it');
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument();
  await expect.element(next).toBeEnabled();
});

test('a limit order waits for a price that the market has not passed', async () => {
  const { pick, press, select } = await openWizard();
  await pick('Start a transaction');
  await pick('Sell Shares');
  await press('Next');
  await pick('Check');
  await press('Next');
  await select('How do you want to pick which grants to sell?', 'Sell all exercisable');
  await select('Do you want to sell now or set a limit?', 'Sell if target price is reached today');
  await press('OK');
  const limit = page.getByLabelText('Limiting Price (Lowest to Sell)');
  await expect.element(next).toBeDisabled();
  await limit.fill('0.5');
  await expect.element(page.getByText(/below the current market price/)).toBeVisible();
  await limit.fill('99999,5');
  await expect.element(limit).toHaveValue('99999.5');
  await expect.element(next).toBeEnabled();
});
