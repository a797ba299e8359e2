/*
 * Checks, with messages dispatched on the window itself, which ones reach a screen's callback and
 * that none do after it unmounts.
 */
import { expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { useHostMessage } from './useHostMessage.ts';

const say = (data: unknown) => window.dispatchEvent(new MessageEvent('message', { data, source: window }));

test('a screen reacts once to each event of the phone app that names its action', async () => {
  const react = vi.fn();
  const refetch = { action: 'refetchData', id: 1, value: undefined };
  const { unmount } = await renderHook(() => useHostMessage('refetchData', react));

  // None of these counts as an event: the JSON text is not parsed, and the last object lacks the
  // `value` member that `refetch` has, even as undefined.
  for (const data of [null, 5, JSON.stringify(refetch), { action: 'refetchData', id: 1 }]) say(data);
  say({ action: 'fetch', id: 2, value: { status: 200, payload: [] } });
  expect(react).not.toHaveBeenCalled();

  say(refetch);
  say(refetch);
  // A well-formed event of another action leaves the count at two.
  say({ action: 'fetch', id: 3, value: null });
  expect(react).toHaveBeenCalledTimes(2);

  await unmount();
  say(refetch);
  expect(react).toHaveBeenCalledTimes(2);
});
