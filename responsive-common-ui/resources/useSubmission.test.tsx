/*
 * Runs the hook in a rendered component with a mocked `send`, and checks both what goes out and
 * what the screen is told.
 */
import { expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { RequestError } from '../host/index.ts';
import { useSubmission } from './useSubmission.ts';

test('one thing is handed in at a time, and once only', async () => {
  const send = vi.fn(async (body: string) => `took ${body}`);
  const { result, act } = await renderHook(() => useSubmission(send));
  // Both presses come from the same drawing, where `progress` is still open for each; only the
  // ref, set at once by the first, stops the second.
  await act(() => {
    result.current.submit('a');
    result.current.submit('b');
  });
  await act(() => result.current.submit('c'));
  expect(send.mock.calls).toEqual([['a']]);
  expect(result.current).toMatchObject({ progress: 'accepted', body: 'a', reply: 'took a' });
});

// A refusal and an unknown outcome differ in `progress` alone: either one opens the ref again, so
// that `retry` can send the same body.
test.each([
  ['refused', new RequestError('No', 'REQUEST_ERROR', 400)],
  ['unknown', new RequestError('Request timed out', 'REQUEST_TIMEOUT')],
  ['unknown', new RequestError('Bad gateway', 'REQUEST_ERROR', 502)],
])('what is %s goes out again as it was, on a press', async (progress, error) => {
  const send = vi.fn<(body: object) => Promise<string>>().mockRejectedValueOnce(error).mockResolvedValue('');
  const { result, act } = await renderHook(() => useSubmission(send));
  const body = { amount: 5 };
  await act(() => result.current.submit(body));
  expect(result.current).toMatchObject({ progress, hasFailed: true });
  expect(send).toHaveBeenCalledTimes(1);
  await act(() => result.current.retry());
  expect(send.mock.calls).toEqual([[body], [body]]);
  expect(result.current.progress).toBe('accepted');
});
