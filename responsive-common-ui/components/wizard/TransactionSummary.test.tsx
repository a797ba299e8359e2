/*
 * Opens the panel of a transaction with one step done and one pending, and follows what can be
 * seen and pressed.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { TransactionSummary } from './TransactionSummary.tsx';

test('TransactionSummary lists the steps, and only those that are done can be changed', async () => {
  const handleChangeClick = vi.fn();
  await render(
    <TransactionSummary
      header="Your order"
      data={[
        { title: 'Shares', status: 'DONE', progress: ['100 shares'], handleChangeClick },
        { title: 'Proceeds', status: 'PENDING', progress: ['a', 'b', 'c'], handleChangeClick },
      ]}
    />,
  );
  // The header is in the page even while the panel is closed, so its visibility is checked, not
  // its presence.
  await expect.element(page.getByText('Your order')).not.toBeVisible();
  await page.getByRole('button', { name: 'Open' }).click();
  await expect.element(page.getByText('100 shares')).toBeVisible();
  // One for each of the entries a, b and c.
  expect(page.getByText('Pending').elements()).toHaveLength(3);
  // Finds a single button, as the pending step has none.
  await page.getByRole('button', { name: 'Change' }).click();
  expect(handleChangeClick).toHaveBeenCalledOnce();
  await expect.element(page.getByRole('button', { name: 'Close' })).toBeVisible();
});
