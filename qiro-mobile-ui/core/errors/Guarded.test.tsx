/*
 * Checks that a drawing error stays within its own guarded component and that Refresh recovers
 * from it, using a small component that fails on a negative price.
 */
import { reply, standIn } from '@zek/dev/testing';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { useResource } from '#core/resources.ts';
import { renderScreen } from '#testing/renderScreen.tsx';
import { guarded } from './Guarded.tsx';

const Price = guarded(() => {
  // Throws only once loading is over, so a price still held while a new one is on its way does not
  // count.
  const { data, isLoading } = useResource('STOCK_QUOTE');
  if (!isLoading && data.stockPrice < 0) throw new Error('Nobody expects this');
  return <p>{`Price ${data.stockPrice}`}</p>;
});

test('a screen that cannot be drawn leaves the others alone, and Refresh asks for its data again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { answer } = standIn();
  answer('stock-quote', reply({ stockPrice: -1 }));
  await renderScreen(
    <>
      <Price />
      <p>Another screen</p>
    </>,
  );
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();
  await expect.element(page.getByText('Another screen')).toBeVisible();

  // The new answer must be in place before the tap, because Refresh asks for the data at once.
  answer('stock-quote', reply({ stockPrice: 52.4 }));
  await refresh.click();
  await expect.element(page.getByText('Price 52.4')).toBeVisible();
});
