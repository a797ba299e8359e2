/*
 * Drives dialogs in a real browser with Tab, Enter, Escape and clicks. The first test follows what
 * `useHeldPage` does to the document across closed, open and closed again; the others check which
 * controls a dialog offers and how often its callbacks run. Key presses go to whatever has the
 * focus, so each one depends on the step before it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import '../tokens/tokens.css';
import { LanguageSelector } from './LanguageSelector.tsx';
import { Modal } from './Modal.tsx';
import { Notify } from './Notify.tsx';

// The first test sets this inline on the shared body, which outlives a rendered tree; left there,
// it would reach the next test.
afterEach(() => {
  document.body.style.overflow = '';
});

test('an open dialog keeps the focus and the page still, and gives both back', async () => {
  document.body.style.overflow = 'auto';
  const pageWith = (isOpen: boolean) => (
    <>
      <button type="button">Behind</button>
      <Modal isOpen={isOpen} title="Terms" onClose={() => {}}>
        <button type="button">Accept</button>
      </Modal>
    </>
  );
  const screen = await render(pageWith(false));
  // Puts the focus on "Behind" while the dialog is closed, because `useHeldPage` notes the focused
  // element when the open dialog first renders.
  await userEvent.tab();
  await screen.rerender(pageWith(true));
  const dialog = screen.getByRole('dialog', { name: 'Terms' });
  expect(document.body.style.overflow).toBe('hidden');
  // The dialog holds two buttons, so four presses go past the last one. There the focus may rest
  // on the body, but it must not land on "Behind", which is inert.
  for (let presses = 0; presses < 4; presses++) {
    await userEvent.tab();
    expect(
      document.activeElement === document.body || dialog.element().contains(document.activeElement),
    ).toBe(true);
  }

  await screen.rerender(pageWith(false));
  // Works only because the cleanup lifts `inert` before it calls `focus()`; an inert element
  // cannot take the focus.
  await expect.element(screen.getByRole('button', { name: 'Behind' })).toHaveFocus();
  expect(document.body.style.overflow).toBe('auto');
});

test('a notification above a dialog can still be closed', async () => {
  const screen = await render(
    <>
      <Notify notificationsList={[{ id: '1', message: 'Saved' }]} />
      <Modal isOpen>Wait</Modal>
    </>,
  );
  // The list's `data-above-dialogs` exempts it from being made inert. This dialog has no
  // `onClose`, so the name "close" finds the notification's button alone.
  await screen.getByRole('button', { name: 'close' }).click();
  await expect.element(screen.getByText('Saved')).not.toBeInTheDocument();
});

test('a dialog is closed by its close control alone', async () => {
  const onClose = vi.fn();
  const screen = await render(<Modal isOpen title="Terms" onClose={onClose} />);
  await userEvent.keyboard('{Escape}');
  expect(onClose).not.toHaveBeenCalled();
  await screen.getByTestId('modal-close-icon').click();
  // The click left the focus on the close control, so Enter presses it again: two calls in all.
  await userEvent.keyboard('{Enter}');
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('a dialog without title and callback has neither header nor close control', async () => {
  const screen = await render(<Modal isOpen>Wait</Modal>);
  await expect.element(screen.getByRole('dialog')).toHaveTextContent('Wait');
  await expect.element(screen.getByRole('heading')).not.toBeInTheDocument();
  await expect.element(screen.getByTestId('modal-close-icon')).not.toBeInTheDocument();
});

test('a language is chosen once, starting from the present one', async () => {
  const onChange = vi.fn();
  const data = [
    { id: 'en', name: 'English', localName: 'English' },
    { id: 'de', name: 'German', localName: 'Deutsch' },
  ];
  await render(<LanguageSelector title="Language" isOpen data={data} selected="de" onChange={onChange} />);
  // Nothing is clicked or tabbed to first, so 'de' can be the answer only if the selector starts
  // from the selected entry.
  await userEvent.keyboard('{Enter}');
  expect(onChange.mock.calls).toEqual([['de']]);
  await userEvent.keyboard(' ');
  // One further entry for the blank: a key press that also counted as a click would add two.
  expect(onChange.mock.calls).toEqual([['de'], ['de']]);
});
