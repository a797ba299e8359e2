/*
 * Draws the wizard frame at set pixel heights in a real browser, then scrolls, resizes or hides it
 * and checks what it reports and how it marks itself. Timers are fake, so the layout delay and the
 * scroll throttle pass only when a test moves the clock. Size reports come from the browser's
 * ResizeObserver, which that clock does not drive, so tests poll for them or wait with an observer
 * of their own.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { WizardWrapper } from './WizardWrapper.tsx';

const onBottom = vi.fn();

/** A step whose content has an area 600 px high. */
const step = (contentHeight: number, isContentLoading = false) => (
  <WizardWrapper
    style={{ height: 600 }}
    isContentLoading={isContentLoading}
    handleOnScrolledToBottom={onBottom}
    header={<h1>Your election</h1>}
    styleHeader={{ position: 'absolute' }}
    styleContent={{ padding: 0 }}
  >
    <div style={{ height: contentHeight }}>Content</div>
  </WizardWrapper>
);

/**
 * The browser sends its own scroll event only with a later frame, so one is dispatched here to run
 * the listener at once.
 */
function scrollTo(offset: number) {
  const content = page.getByText('Content').element().parentElement;
  content?.scrollTo(0, offset);
  content?.dispatchEvent(new Event('scroll'));
  vi.advanceTimersByTime(300);
}

beforeEach(() => {
  onBottom.mockClear();
  vi.useFakeTimers({ now: 1_709_596_800_000 });
});
afterEach(() => vi.useRealTimers());

describe('WizardWrapper', () => {
  test('reports the bottom of short content 100 ms after it has loaded', async () => {
    const screen = await render(step(300, true));
    vi.advanceTimersByTime(1000);
    expect(onBottom).not.toHaveBeenCalled();
    await screen.rerender(step(300));
    vi.advanceTimersByTime(99);
    expect(onBottom).not.toHaveBeenCalled();
    // Now the observer starts. Its first report finds 300 - 0 - 20 = 280, within the 600 in view,
    // and covers scroller and child in one callback, hence one call.
    vi.advanceTimersByTime(1);
    await expect.poll(() => onBottom.mock.calls.length).toBe(1);
  });

  test('reports the bottom of long content once it is scrolled to within 20 px', async () => {
    await render(step(1000));
    vi.advanceTimersByTime(1000);
    // 1000 - 379 - 20 = 601 is more than the 600 in view; at 380 it is 600, which counts.
    scrollTo(379);
    expect(onBottom).not.toHaveBeenCalled();
    scrollTo(380);
    expect(onBottom).toHaveBeenCalled();
  });

  test('reports the bottom of content that comes to fit, such as on a phone that is turned', async () => {
    const screen = await render(step(1000));
    vi.advanceTimersByTime(1000);
    // Observers report in the order they were made, so once this later one resolves, the frame's
    // own has looked at the long content.
    await new Promise((resolve) => new ResizeObserver(resolve).observe(document.body));
    expect(onBottom).not.toHaveBeenCalled();
    await screen.rerender(step(500));
    await expect.poll(() => onBottom.mock.calls.length).toBe(1);
  });

  test('does not take long content for read while its page is hidden', async () => {
    const { container } = await render(step(1000));
    vi.advanceTimersByTime(1000);
    const resized = () => new Promise((resolve) => new ResizeObserver(resolve).observe(document.body));
    await resized();
    // Hidden, the heights are 0, and 0 - 0 - 20 <= 0 would pass for the bottom if reportBottom did
    // not check clientHeight first.
    container.hidden = true;
    await resized();
    container.hidden = false;
    await resized();
    expect(onBottom).not.toHaveBeenCalled();
  });

  test('sets the header off from content that has scrolled by more than 16 px', async () => {
    await render(step(1000));
    const header = page.getByRole('heading').element().parentElement;
    scrollTo(16);
    await expect.element(header).not.toHaveAttribute('data-separated');
    scrollTo(17);
    await expect.element(header).toHaveAttribute('data-separated');
  });

  test('lets a header that takes most of the view scroll away with the content', async () => {
    const { container } = await render(
      <WizardWrapper style={{ height: 300 }} header={<h1>Your election</h1>} styleHeader={{ height: 250 }}>
        <div style={{ height: 400 }}>Content</div>
      </WizardWrapper>,
    );
    const frame = container.firstElementChild;
    // The header leaves 50 of 300 px, less than a third, so the frame scrolls in place of the
    // content.
    await expect.poll(() => frame?.scrollHeight).toBeGreaterThan(600);
    frame?.scrollTo(0, 300);
    await expect.element(page.getByRole('heading')).not.toBeInViewport();
  });

  test('stays at the field that is typed in when a keyboard takes most of the view', async () => {
    const draw = (height: number) => (
      <WizardWrapper style={{ height }} header={<h1>Your election</h1>} styleHeader={{ height: 100 }}>
        <div style={{ height: 2000 }}>Content</div>
        <input aria-label="Signature" />
        <div style={{ height: 1000 }} />
      </WizardWrapper>
    );
    const { container, rerender } = await render(draw(600));
    const field = page.getByLabelText('Signature').element();
    field.scrollIntoView();
    const { top } = field.getBoundingClientRect();
    // Only 30 of 130 px are left, below the third of about 43. The content's offset passes to the
    // frame, which keeps the field in place.
    await rerender(draw(130));
    await expect.poll(() => container.firstElementChild?.hasAttribute('data-cramped')).toBe(true);
    expect(field.getBoundingClientRect().top).toBe(top);
  });
});
