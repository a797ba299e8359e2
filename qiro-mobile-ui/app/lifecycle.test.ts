/*
 * Mounts the app twice, the second time after its element has vanished without `unmount`, and
 * counts the requests to see that each start loads afresh.
 */
import { standIn } from '@zek/dev/testing';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { mount, unmount } from './lifecycle.tsx';

test('the app starts anew where its element was removed without a word', async () => {
  onTestFinished(async () => {
    await unmount();
    document.getElementById('mobile-ui')?.remove();
    window.location.hash = '';
  });
  const { requestsTo } = standIn();
  window.location.hash = '/holdings';
  for (const start of [1, 2]) {
    // Finds nothing in the first round; in the second it takes away the running app.
    document.getElementById('mobile-ui')?.remove();
    await mount();
    await expect.element(page.getByText('Stock Options')).toBeVisible();
    // Nothing of the last participant is left.
    expect(requestsTo('/participant-summary')).toHaveLength(start);
  }
});
