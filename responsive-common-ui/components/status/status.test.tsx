/*
 * Plays through what a screen reader hears from the status hooks, with real components in a real
 * page. Each test starts `listen` before its first draw and then compares `said`, the whole list
 * of spoken texts, so that a text too many fails as much as a missing one. Where pauses matter,
 * the fake clock replaces the real one after the first draw and goes again when the test ends.
 */
import { listen } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { TextInput } from '../inputs/TextInput.tsx';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';
import { ErrorSplash } from '../notices/ErrorSplash.tsx';
import { Modal } from '../overlays/Modal.tsx';
import { StatusRegion } from './StatusRegion.tsx';
import { say } from './say.ts';
import { useFocusAfter } from './useFocusAfter.ts';
import { useWaiting } from './useWaiting.ts';

/**
 * Stands first in each draw, so a rerender keeps the same element: a region that came anew with
 * its text would be skipped. Its words are also where `tell` and `tellOnceCorrected` look theirs
 * up.
 */
const region = <StatusRegion loading="Loading" loaded="Loaded" corrected="The entry is valid now" />;

test('what could not be loaded says so alone', async () => {
  const ears = listen();
  const screen = await render(
    <>
      {region}
      <SkeletonPreloader />
    </>,
  );
  await expect.poll(() => ears.said).toEqual(['Loading']);
  // Before the rerender, since the end of the wait sets its 500 ms timer there. Without a reset of
  // `told`, that timer would say "Loaded" next to the error.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  await screen.rerender(
    <>
      {region}
      <ErrorSplash error="Something went wrong" />
    </>,
  );
  vi.advanceTimersByTime(1000);
  await expect.poll(() => ears.said).toEqual(['Loading', 'Something went wrong']);
});

test('what is wrong with a field is said once typing has paused, and that it is right again', async () => {
  const ears = listen();
  const draw = (text: string) => (
    <>
      {region}
      <TextInput
        text={text}
        handleOnChange={() => {}}
        isValid={Number(text) > 50}
        errorMessage="Below the market price"
      />
    </>
  );
  const screen = await render(draw(''));
  // The correction is only said for the field that has the focus.
  screen.getByRole('textbox').element().focus();
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const type = async (...texts: string[]) => {
    for (const text of texts) {
      // 900 ms are less than the pause of 1000 ms, so the message for the first "6" is put off by
      // "60" before it is said. Only the last "6" stands long enough.
      vi.advanceTimersByTime(900);
      await screen.rerender(draw(text));
    }
  };
  await type('6', '60', '60.', '60.5', '6');
  vi.advanceTimersByTime(1000);
  await expect.poll(() => ears.said).toEqual(['Below the market price']);
  await type('61');
  vi.advanceTimersByTime(1000);
  await expect.poll(() => ears.said).toEqual(['Below the market price', 'The entry is valid now']);
});

function Order({ isSending }: { isSending: boolean }) {
  useWaiting(isSending, 'Your order is being sent');
  useFocusAfter(isSending);
  return (
    <div inert={isSending}>
      <button type="button">Place Order</button>
    </div>
  );
}

test('a page that sends says so, is inert, and gives the focus back', async () => {
  const ears = listen();
  const draw = (isSending: boolean) => (
    <>
      {region}
      {isSending && <SkeletonPreloader />}
      <Order isSending={isSending} />
    </>
  );
  const screen = await render(draw(false));
  screen.getByRole('button').element().focus();
  await screen.rerender(draw(true));
  // The text of the order goes before the empty one of a wait without words, and since `told` is
  // then not "Loading", no "Loaded" follows.
  await expect.poll(() => ears.said).toEqual(['Your order is being sent']);
  await expect.poll(() => document.activeElement).toBe(document.body);
  await screen.rerender(draw(false));
  await expect.poll(ears.focus).toBe('button "Place Order"');
});

test('an open dialog is heard in place of the page behind it', async () => {
  const ears = listen();
  await render(
    <>
      {region}
      <Modal show title="Cancel Order" aria-describedby="question" onClose={() => {}}>
        <p id="question">Are you sure?</p>
      </Modal>
    </>,
  );
  await expect.poll(ears.focus).toBe('dialog "Cancel Order" (Are you sure?) > button "Close"');
  // Looks for an open modal dialog just once, when called, so the line above has to wait for the
  // dialog first.
  say('It is being cancelled');
  await expect.poll(() => ears.said).toEqual(['It is being cancelled']);
});
