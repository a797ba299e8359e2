/*
 * Tries lightboxes and alerts in a real browser, since focus, key presses and layout decide the
 * results. The lightbox tests act by pointer, keys or window size and then look at calls and
 * classes; the alert tests do so by keys, or just compare the marks of a rendered alert. Whether a
 * dialog is open is fixed by its props, so it stays on the page after a callback ran.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Alert } from './Alert.tsx';
import { AlertLightbox } from './AlertLightbox.tsx';
import { Lightbox } from './Lightbox.tsx';

test('a lightbox closes by its button, its footer and Escape, but not by a click beside it', async () => {
  await page.viewport(800, 700);
  const onClose = vi.fn();
  const screen = await render(
    <Lightbox isOpen onClose={onClose} header={{ title: 'Terms' }} footer={{ cancelButton: {} }}>
      What you agree to
    </Lightbox>,
  );
  const dialog = screen.getByRole('dialog', { name: 'Terms' });
  await expect.element(dialog).toHaveAccessibleDescription('What you agree to');
  await screen.getByRole('dialog').click({ position: { x: 5, y: 5 } });
  // One assertion covers both the click before and this ordinary key: neither may close the
  // lightbox.
  await userEvent.keyboard('x');
  expect(onClose).not.toHaveBeenCalled();
  // `isOpen` stays true whatever `onClose` does, so three ways to close can be tried on one render
  // and add up to three calls.
  await screen.getByRole('button', { name: 'Close' }).first().click();
  await screen.getByRole('button', { name: 'Close' }).last().click();
  await userEvent.keyboard('{Escape}');
  expect(onClose).toHaveBeenCalledTimes(3);
});

test('a lightbox that is higher than the window lets its layer scroll until it fits', async () => {
  await page.viewport(800, 500);
  await render(<Lightbox isOpen onClose={() => {}} />);
  const tooLow = () => document.querySelector('.KOL-Lightbox__overlay--prevent-overflow');
  expect(tooLow()).not.toBeNull();
  // The box itself is 610 pixels high, and stands 64 below the edge.
  for (const height of [671, 672]) {
    // 610 and 64 make 674, so the box still sticks out by 3 pixels at 671 and by 2 at 672.
    await page.viewport(800, height);
    // Gives the page a frame to react to the new size. Without it the check could pass on the
    // state from before the resize.
    await new Promise(requestAnimationFrame);
    expect(tooLow()).not.toBeNull();
  }
  await page.viewport(800, 674);
  await expect.poll(tooLow).toBeNull();
  expect(document.querySelector('.KOL-Lightbox')?.className).toContain('KOL-Lightbox__scrollable');
});

test('an alert over the page acts by its buttons alone', async () => {
  const onPrimary = vi.fn();
  const screen = await render(
    <AlertLightbox open type="warning" onDefault={null} onPrimary={onPrimary} primaryButtonText="Continue">
      The market is closed.
    </AlertLightbox>,
  );
  const alert = screen.getByRole('alertdialog', { name: 'Warning' });
  await expect.element(alert).toHaveAccessibleDescription('The market is closed.');
  // Enter would press the button if it had the focus from the start. After Tab the same key does
  // press it.
  await userEvent.keyboard('{Escape}{Enter}');
  expect(onPrimary).not.toHaveBeenCalled();
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(onPrimary).toHaveBeenCalledOnce();
  expect(screen.getByRole('button').elements()).toHaveLength(1);
});

// The second name ends in a space, where the word for the colour is left out. The comparison is
// exact, so that space counts.
test.each([
  [true, 'gc-alert-common error small colored'],
  [false, 'gc-alert-common error small '],
])('an alert with colored %s is marked "%s"', async (colored, name) => {
  const { container } = await render(
    <Alert type="error" size="small" colored={colored}>
      The order was not placed.
    </Alert>,
  );
  expect(container.firstElementChild?.getAttribute('class')).toBe(name);
  expect(container.firstElementChild?.getAttribute('data-unique')).toBe(name);
});
