/*
 * Holds on to a router's navigate function past unmount, to check that it moves the address only
 * while the router is mounted.
 */
import { type NavigateFunction, useNavigate } from 'react-router';
import { expect, onTestFinished, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { HashRouter } from './HashRouter.tsx';

let navigate: NavigateFunction;

function Screen() {
  navigate = useNavigate();
  return null;
}

test('an app that was taken down leads nowhere any more', async () => {
  window.location.hash = '/review';
  onTestFinished(() => {
    window.location.hash = '';
  });
  const { unmount } = await render(
    <HashRouter>
      <Screen />
    </HashRouter>,
  );
  navigate('/sending');
  await expect.poll(() => window.location.hash).toBe('#/sending');
  await unmount();
  // The call still reaches the router's push, which does nothing once the layout effect's cleanup
  // has cleared `isShown`.
  navigate('/finish');
  expect(window.location.hash).toBe('#/sending');
});
