/*
 * Takes one lifecycle through a repeated mount, a removal of its element by the page, an unmount
 * and a new start, and checks what the document holds and how often the data were forgotten.
 */
import { expect, test, vi } from 'vitest';
import { createLifecycle } from './createLifecycle.ts';

test('an app starts anew also where the page removed its element without ending it', async () => {
  const forget = vi.fn();
  const { mount, unmount } = createLifecycle({ elementId: () => 'an-app', draw: () => 'Holdings', forget });
  const element = () => document.getElementById('an-app');

  await mount();
  await mount();
  expect(document.querySelectorAll('#an-app')).toHaveLength(1);
  element()?.remove();
  await mount();
  expect(element()?.textContent).toBe('Holdings');
  // The second mount returned early, as its element was already drawn into; the one after the
  // removal ended the old root first.
  expect(forget).toHaveBeenCalledTimes(1);

  await unmount();
  expect(element()?.textContent).toBe('');
  await mount();
  expect(element()?.textContent).toBe('Holdings');
  expect(forget).toHaveBeenCalledTimes(2);
  await unmount();
  element()?.remove();
});
