/*
 * Draws components made by `onDemand` and follows them from loading to loaded, or to failed and
 * back. Each test makes a component of its own, since loaded code stays on the object that
 * `onDemand` creates and is shared by all that draws that component. The small components below
 * tell the states apart by their text.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { onDemand } from './onDemand.tsx';

const Wait = () => <p>Wait</p>;
const Sorry = ({ retry }: { retry: () => void }) => (
  <button type="button" onClick={retry}>
    Sorry
  </button>
);
const Greeting = ({ name }: { name: string }) => <p>Hello {name}</p>;

test('the placeholder gives way as soon as the code is there, and never comes back', async () => {
  let arrive = (_: typeof Greeting) => {};
  const Late = onDemand(() => new Promise<typeof Greeting>((resolve) => (arrive = resolve)), {
    Placeholder: Wait,
  });
  const screen = await render(<Late name="Ada" />);
  await expect.element(screen.getByText('Wait')).toBeVisible();

  // A placeholder that waits for a timer would stay.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  arrive(Greeting);
  await expect.poll(() => screen.container.textContent).toBe('Hello Ada');
  // The first load left the code on the shared object, so this second instance starts as loaded.
  // Its text is therefore checked at once, without polling.
  const again = await render(<Late name="Bob" />);
  expect(again.container.textContent).toBe('Hello Bob');
});

test('code is not asked for without a connection, and comes with the next try', async () => {
  // `onLine` alone does not hold the load back: when it is false, `isReachable` is asked too, so
  // requests have to fail as well.
  const isOnline = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const request = vi.spyOn(window, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  onTestFinished(() => {
    isOnline.mockRestore();
    request.mockRestore();
  });
  const load = vi.fn(async () => Greeting);
  const Far = onDemand(load, { Failure: Sorry });
  const screen = await render(<Far name="Ada" />);
  await expect.element(screen.getByText('Sorry')).toBeVisible();
  expect(load).not.toHaveBeenCalled();
  isOnline.mockReturnValue(true);
  await screen.getByText('Sorry').click();
  await expect.element(screen.getByText('Hello Ada')).toBeVisible();
});

test('code that could not be loaded is asked for again', async () => {
  // The first call fails and the retry succeeds, so the page reload, kept for a retry that fails,
  // is not reached.
  const answers = [Promise.reject(new Error('offline')), Promise.resolve(Greeting)];
  const Shaky = onDemand(() => answers.shift() ?? Promise.reject(), { Failure: Sorry });
  const screen = await render(<Shaky name="Ada" />);
  await screen.getByText('Sorry').click();
  await expect.element(screen.getByText('Hello Ada')).toBeVisible();
});
