/*
 * Checks what is posted to the older web application, with `fetch` replaced by one that rejects,
 * so a failure that escaped would surface as an unhandled rejection.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { dataCollection, makeHeaders, saveUserActivity } from './userActivity.ts';

afterEach(() => sessionStorage.clear());

test('activities are posted with the tokens of the session, and nobody minds when that fails', () => {
  const post = vi.spyOn(window, 'fetch').mockRejectedValue(new Error('Offline'));
  saveUserActivity('grants/print');
  // Without an activity, `JSON.stringify` yields undefined, and the inner `body` drops out of the
  // posted text.
  expect(post).toHaveBeenLastCalledWith(
    '/userActivityTracker.do',
    expect.objectContaining({ credentials: 'include', body: '{"requestUri":"grants/print"}' }),
  );

  sessionStorage.setItem('access_token', 'secret');
  sessionStorage.setItem('baseUrl', 'https://older.example');
  expect(makeHeaders()).toMatchObject({ accessToken: 'secret', tokenType: null, refreshToken: null });
  const link = document.createElement('a');
  link.innerHTML = '<i>icon</i>';
  Object.assign(link.dataset, { dctype: 'click', unique: 'details', dccontent: 'menu' });
  // The click lands on the icon, which has no marks, so its parent link supplies them.
  dataCollection({ target: link.firstElementChild }, 'grants');
  expect(post).toHaveBeenLastCalledWith(
    'https://older.example/userActivityTracker.do',
    expect.objectContaining({
      body: JSON.stringify({ requestUri: 'grants/details', body: '{"source":"menu"}' }),
    }),
  );
  // Neither the body nor its parent is marked, so the count stays at two.
  dataCollection({ target: document.body }, 'grants');
  expect(post).toHaveBeenCalledTimes(2);
  post.mockRestore();
});
