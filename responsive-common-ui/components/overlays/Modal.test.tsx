/*
 * Opens modals in a real browser and checks what depends on the native dialog: where the focus
 * goes, which modal Escape reaches and which taps close it. Most tests go through a button that
 * owns the open state, so that closing runs the full way from tap to fade to `onClose` to removal.
 * As the fade takes 200 ms, removal is awaited, and the test of the exact timing swaps in fake
 * timers.
 */
import { type ReactNode, useState } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { conforms } from '../conformance.tsx';
import { Modal, type ModalProps } from './Modal.tsx';

/** A button and the modal that it opens. */
function Opener({
  label,
  children,
  ...props
}: Partial<ModalProps> & { label: string; children?: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  // `show` and `onClose` come after the spread props, so a test cannot replace them; `title` comes
  // before and can be replaced.
  return (
    <>
      <button type="button" onClick={() => setIsOpen(true)}>
        {label}
      </button>
      <Modal title={label} {...props} show={isOpen} onClose={() => setIsOpen(false)}>
        <p>Text of {label}</p>
        {children}
      </Modal>
    </>
  );
}

const button = (name: string) => page.getByRole('button', { name });
const dialog = (name: string) => page.getByRole('dialog', { name });

afterEach(() => {
  // Done here, so that a test that fails halfway does not leave fake timers to the next one.
  vi.useRealTimers();
});

conforms({
  create: (rest, onAction) => (
    <Modal show title="Cancel Order" aria-describedby="question" onClose={onAction} {...rest}>
      <p id="question">Are you sure?</p>
    </Modal>
  ),
  role: 'dialog',
  name: 'Cancel Order',
  description: 'Are you sure?',
});

test('holds the focus while it is open and gives it back', async () => {
  await render(<Opener label="Fees" />);
  const opener = button('Fees').element();
  await button('Fees').click();
  await expect.element(page.getByTestId('modal-header-close-button')).toHaveFocus();
  // What lies behind a modal dialog is inert, so tabbing in either direction must not reach the
  // opener. Where else the focus lands is left open.
  await userEvent.tab({ shift: true });
  await userEvent.tab();
  await userEvent.tab();
  expect(document.activeElement).not.toBe(opener);
  await page.getByTestId('modal-header-close-button').click();
  await expect.element(dialog('Fees')).not.toBeInTheDocument();
  await expect.element(button('Fees')).toHaveFocus();
});

test('Escape closes the uppermost modal alone', async () => {
  // The inner modal is drawn into the body but remains a React child of the outer one, so its key
  // events would bubble there if `ModalLayer` did not stop them. Being headless, it takes its name
  // from `aria-label`.
  await render(
    <Opener label="Fees">
      <Opener label="Taxes" headless />
    </Opener>,
  );
  await button('Fees').click();
  await button('Taxes').click();
  await expect.element(dialog('Taxes')).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(dialog('Taxes')).not.toBeInTheDocument();
  await expect.element(dialog('Fees')).toBeVisible();
});

test.each([
  { closeOnOutsideClick: true, target: 'overlay-container', closes: true },
  { closeOnOutsideClick: true, target: 'modal-container', closes: false },
  { closeOnOutsideClick: false, target: 'overlay-container', closes: false },
])('a tap on $target, closeOnOutsideClick $closeOnOutsideClick', async ({ closes, target, ...props }) => {
  await render(<Opener label="Fees" {...props} />);
  await button('Fees').click();
  await page.getByTestId(target).click({ position: { x: 5, y: 5 } });
  // On a slow machine it may have closed by now.
  const overlay = page.getByTestId('overlay-container').query();
  // A fading overlay gives 'out' and a removed one undefined; both differ from 'in' and count as
  // closing.
  expect(overlay?.getAttribute('data-fade') !== 'in').toBe(closes);
});

test('stays open after a double tap on what opens it', async () => {
  await render(<Opener label="Fees" closeOnOutsideClick />);
  // The first click puts the dialog over the button, so the second can land on the overlay. Its
  // `detail` is 2, which `ModalLayer` does not take for a tap.
  await button('Fees').dblClick();
  await expect.element(page.getByTestId('overlay-container')).toHaveAttribute('data-fade', 'in');
});

test('calls onClose once, after the fade, and fades back in where its owner keeps it', async () => {
  const onClose = vi.fn();
  await render(
    <Modal show onClose={onClose}>
      Text
    </Modal>,
  );
  await expect.element(page.getByTestId('modal-header-close-button')).toHaveFocus();
  // The timers are faked before the key press, so that the closing timer is a fake one too.
  vi.useFakeTimers();
  await userEvent.keyboard('{Enter}{Enter}'); // Clicks would take their time.
  // The second Enter sets `fade` to 'out' again, which changes nothing and starts no new timer.
  // The one timer ends at 199 + 1 = 200 ms.
  vi.advanceTimersByTime(199);
  expect(onClose).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(onClose).toHaveBeenCalledExactlyOnceWith();
  await expect.element(page.getByTestId('overlay-container')).toHaveAttribute('data-fade', 'in');
});

test('holds the focus also after the browser, on a second Escape, has closed it by itself', async () => {
  await render(<Opener label="Fees" />);
  await button('Fees').click();
  // The dialog is still in the page when its close event comes, so `ModalLayer` shows it again,
  // which brings the focus back inside.
  document.querySelector('dialog')?.close();
  await expect.element(page.getByTestId('modal-header-close-button')).toHaveFocus();
});
