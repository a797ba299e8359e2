/*
 * Drives a `Stack` in the browser and checks what its owner is told, what is drawn and where the
 * focus lies. The callbacks write into one shared `events` array, so a test can compare their
 * order across handlers. Long slides are not waited for: a test sets the time of the running
 * animations by hand, then polls until the end of the slide has been reported.
 */
import { useState } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Stack, type StackProps } from './Stack.tsx';

/**
 * `Stack` clones this element with its own `handleOnClick`, so the prop must reach the button for
 * Back to close the panel.
 */
function Header({ handleOnClick }: { handleOnClick?: () => void }) {
  return (
    <button type="button" onClick={handleOnClick}>
      Back
    </button>
  );
}

const events: string[] = [];
const stack: StackProps = {
  uniqueId: 'details',
  header: <Header />,
  showStack: true,
  children: <p style={{ height: 3000 }}>Order 1</p>,
  handleOnClose: () => events.push('close'),
  handleOnDismiss: (id) => events.push(`dismiss ${id}`),
  handleOnCloseExternal: (id) => events.push(`external ${id}`),
};
/**
 * Looked up anew at each call, since the element leaves the body while the panel is closed or
 * away.
 */
const panel = () => document.querySelector('[data-testid="stack-container"]');

/** Sets how many milliseconds the panel has been sliding. */
const moveSlideTo = (time: number) => {
  for (const slide of panel()?.getAnimations() ?? []) slide.currentTime = time;
};

afterEach(() => {
  // Emptied in place, because the handlers in `stack` keep writing to this very array.
  events.length = 0;
});

test('closing from the header is told at once, and the panel dismissed after its slide', async () => {
  const screen = await render(<Stack {...stack} animationDuration={60_000} />);
  moveSlideTo(60_000);
  await screen.getByRole('button', { name: 'Back' }).click();
  expect(events).toEqual(['close']);
  moveSlideTo(60_000);
  await expect.poll(() => events).toEqual(['close', 'dismiss details']);
  await screen.rerender(<Stack {...stack} showStack={false} />);
  expect(panel()).toBeNull();
});

test('a panel closes also where animations are switched off', async () => {
  const screen = await render(
    <>
      <style>{'* { animation: none !important }'}</style>
      <Stack {...stack} />
    </>,
  );
  await screen.getByRole('button', { name: 'Back' }).click();
  // With no animations to wait for, `useSlideEnd` settles an empty list and the dismissal follows
  // without a slide.
  await expect.poll(() => events).toEqual(['close', 'dismiss details']);
});

/** Closes the panel as a screen does whose content has done its work. */
function Owner() {
  const [showStack, setShowStack] = useState(true);
  const [isClosing, setClosing] = useState(false);
  function dismiss() {
    setShowStack(false);
    // This flag starts the closing slide; turning off `showStack` alone leaves an open panel
    // standing.
    setClosing(true);
  }
  return (
    <>
      <button type="button" onClick={() => setShowStack(true)}>
        Open
      </button>
      <Stack
        {...stack}
        showStack={showStack}
        externalCloseAction={isClosing}
        handleOnCloseExternal={(id) => {
          stack.handleOnCloseExternal?.(id);
          setClosing(false);
        }}
        handleOnDismiss={(id) => {
          stack.handleOnDismiss(id);
          dismiss();
        }}
      >
        <input aria-label="Note" />
        <button type="button" onClick={dismiss}>
          Cancel order
        </button>
      </Stack>
    </>
  );
}

test('a panel closed from outside slides away once and opens afresh', async () => {
  const screen = await render(<Owner />);
  await screen.getByLabelText('Note').fill('mine');
  await screen.getByRole('button', { name: 'Cancel order' }).click();
  // The button gives `close` and `external`, the end of the slide gives `dismiss`. The owner
  // answers that by turning the flag on again, which gives the second `close` and `external`; by
  // then no slide is set, so nothing slides twice.
  await expect
    .poll(() => events)
    .toEqual(['close', 'external details', 'dismiss details', 'close', 'external details']);
  expect(panel()).toBeNull();
  await screen.getByRole('button', { name: 'Open' }).click();
  // The typed text went with the old content, as the input keeps its value in the DOM alone.
  await expect.element(screen.getByLabelText('Note')).toHaveValue('');
});

test('a covered panel drops its content and comes back where it was', async () => {
  const handleStackRef = vi.fn();
  const screen = await render(<Stack {...stack} handleStackRef={handleStackRef} />);
  screen.getByTestId('stack-content').element().scrollTo(0, 500);
  await screen.rerender(<Stack {...stack} handleStackRef={handleStackRef} isHidden />);
  await expect.poll(panel).toBeNull();
  await screen.rerender(<Stack {...stack} handleStackRef={handleStackRef} />);
  // The offset of 500 was saved as the panel began to leave, before its content was removed.
  expect(screen.getByTestId('stack-content').element().scrollTop).toBe(500);
  // Once for the first showing and once for the return.
  expect(handleStackRef).toHaveBeenCalledTimes(2);
  expect(events).toEqual([]);
});

test('a tap beside a panel that is leaving does not reach what lies under it', async () => {
  const screen = await render(<Stack {...stack} animationDuration={60_000} />);
  moveSlideTo(60_000);
  await screen.getByRole('button', { name: 'Back' }).click();
  moveSlideTo(36_000);
  expect(panel()?.getBoundingClientRect().left).toBeGreaterThan(50);
  // The box has moved more than 50 px to the right, so x = 5 lies beside it, yet the hit must
  // still be the panel.
  expect(document.elementFromPoint(5, 400)).toBe(panel());
});

test('the panel takes the focus and gives it back', async () => {
  const draw = (showStack: boolean, header = stack.header) => (
    <>
      <button type="button">Filter</button>
      <Stack {...stack} showStack={showStack} header={header} />
    </>
  );
  const screen = await render(draw(false));
  const opener = screen.getByRole('button', { name: 'Filter' });
  await opener.click();
  await screen.rerender(draw(true));
  await expect.element(screen.getByTestId('stack-container')).toHaveFocus();
  await screen.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => events).toContain('dismiss details');
  await screen.rerender(draw(false));
  await expect.element(opener).toHaveFocus();
});
