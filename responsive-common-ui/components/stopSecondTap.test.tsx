/*
 * Sends made-up presses through `stopSecondTap` and counts those that reach a button. The function
 * keeps the last press in a variable of its module, which outlives each test, so the tests set
 * their taps apart by `clientY` where an earlier one could count as the first tap.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { stopSecondTap } from './stopSecondTap.ts';

/**
 * A touch has the detail 1 each time, so only time and distance can tell a second tap.
 */
const tap = (clientX: number) => ({ pointerType: 'touch', detail: 1, clientX });
const click = (detail: number) => ({ pointerType: 'mouse', detail });
/**
 * The detail 0 marks a press by key, which is let through before anything is compared.
 */
const key = { pointerType: '', detail: 0 };

// Less than 40 px is one place: 200 and 203 are 3 px apart and count once, 200 and 300 are 100 px
// apart and count twice. Nine taps count once because a stopped tap also becomes the last press.
test.each([
  { presses: 'two taps in one place', events: [tap(200), tap(203)], count: 1 },
  { presses: 'a tap on and on', events: Array.from({ length: 9 }, () => tap(200)), count: 1 },
  { presses: 'taps on an arrow', events: [tap(200), tap(200), tap(200)], count: 3, repeats: true },
  { presses: 'two taps in two places', events: [tap(200), tap(300)], count: 2 },
  { presses: 'a double click', events: [click(1), click(2)], count: 1 },
  { presses: 'two clicks', events: [click(1), click(1)], count: 2 },
  { presses: 'two strokes of a key', events: [key, key], count: 2 },
])('$presses count as $count', async ({ events, count, repeats }) => {
  const onClick = vi.fn();
  const { container } = await render(
    <div onClickCapture={stopSecondTap}>
      {/* An app that stands in another one hears of each tap twice. */}
      <div onClickCapture={stopSecondTap}>
        <button type="button" data-repeats={repeats} onClick={onClick}>
          Modify
        </button>
      </div>
    </div>,
  );
  // Far from where the test before it has tapped.
  const clientY = 100 * events.length * count + performance.now();
  // Without a wait in between, the presses fall within the 350 ms of a double tap.
  for (const event of events) {
    const press = new PointerEvent('click', { bubbles: true, cancelable: true, clientY, ...event });
    container.querySelector('button')?.dispatchEvent(press);
  }
  expect(onClick).toHaveBeenCalledTimes(count);
});

test.each([
  { by: 'mouse', presses: [click(1), click(2)] },
  { by: 'touch', presses: [tap(200), tap(200)] },
])(
  'however fast, a second press by $by does not reach what the first one has opened',
  async ({ presses }) => {
    const onClick = vi.fn();
    const screen = await render(
      <div onClickCapture={stopSecondTap}>
        <button type="button">Continue</button>
        <button type="button" onClick={onClick}>
          Verify
        </button>
      </div>,
    );
    // One time for both presses, as a fast double click may have. Equal times alone must not pass
    // for a label that hands its tap on.
    const timeStamp = performance.now();
    for (const [index, name] of ['Continue', 'Verify'].entries()) {
      const press = new PointerEvent('click', { bubbles: true, ...presses[index] });
      // An event's own `timeStamp` can't be assigned, so a property of the instance covers it.
      Object.defineProperty(press, 'timeStamp', { value: timeStamp });
      screen.getByRole('button', { name }).element().dispatchEvent(press);
    }
    expect(onClick).not.toHaveBeenCalled();
  },
);

test('a tap on a label chooses what it names, and a second one leaves it so', async () => {
  const screen = await render(
    <div onClickCapture={stopSecondTap}>
      <label>
        <input type="checkbox" />
        <span>Same address</span>
      </label>
    </div>,
  );
  // The first tap makes the browser click the checkbox too, and that click has to pass. The
  // second, 3 px away, is prevented on the label, or it would take the tick off again.
  for (const clientX of [200, 203]) {
    const press = new PointerEvent('click', {
      bubbles: true,
      cancelable: true,
      clientY: -500,
      ...tap(clientX),
    });
    screen.getByText('Same address').element().dispatchEvent(press);
    await expect.element(screen.getByRole('checkbox')).toBeChecked();
  }
});
