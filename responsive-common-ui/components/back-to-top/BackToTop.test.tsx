/*
 * Tests the button in a real browser page, as it depends on true scroll positions and events:
 * first with a box of its own, then with the whole page.
 */
import { useRef } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import '../../tokens/tokens.css';
import { BackToTop } from './BackToTop.tsx';

function ScrolledBox() {
  const box = useRef<HTMLDivElement>(null);
  return (
    <div style={{ position: 'relative' }}>
      <div ref={box} data-testid="box" style={{ height: 400, overflow: 'auto' }}>
        <div style={{ height: 2000 }} />
      </div>
      <BackToTop elementRef={box} data-analytics-event-name="top" />
    </div>
  );
}

test('the button shows once its box is scrolled past 10 px, and brings it back', async () => {
  const onTapOutside = vi.fn();
  document.addEventListener('click', onTapOutside);
  const screen = await render(<ScrolledBox />);
  const box = screen.getByTestId('box').element();
  const button = screen.getByRole('button', { name: 'Back to top' });

  // The listener is set before scrolling so that the event cannot be missed. Without this wait,
  // the button's absence could be checked before the scroll was even noticed.
  const scrolled = new Promise((resolve) => box.addEventListener('scroll', resolve, { once: true }));
  box.scrollTo(0, 10);
  await scrolled;
  await expect.element(button).not.toBeInTheDocument();

  // The limit itself does not count as past: 10 keeps the button away, 11 shows it.
  box.scrollTo(0, 11);
  await expect.element(button).toHaveAttribute('data-analytics-event-name', 'top');
  await button.click();
  // The way back is a smooth scroll, so the position is polled until it arrives.
  await expect.poll(() => box.scrollTop).toBe(0);
  await expect.element(button).not.toBeInTheDocument();
  // The button stops its click from spreading, so the listener on the document hears nothing.
  expect(onTapOutside).not.toHaveBeenCalled();
  document.removeEventListener('click', onTapOutside);
});

test('without a box it follows the page', async () => {
  const screen = await render(
    <>
      <div style={{ height: 3000 }} />
      <BackToTop />
    </>,
  );
  window.scrollTo(0, 1500);
  const button = screen.getByTestId('backtotop-container');
  await expect.element(button).toBeInViewport();
  await button.click();
  await expect.poll(() => window.scrollY).toBe(0);
});
