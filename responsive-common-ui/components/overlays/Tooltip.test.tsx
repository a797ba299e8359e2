/*
 * Measures where the bubble stands beside an anchor of known size, and checks what opens and
 * closes it. The expected places repeat the sums of `Tooltip` with its gap of 12 px, counted from
 * the measured anchor, so they hold wherever the page puts the box. Below or above is decided by
 * an intersection observer, which reports later than the tap; that side is therefore awaited.
 */
import { useState } from 'react';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Modal } from './Modal.tsx';
import { Tooltip, type TooltipProps } from './Tooltip.tsx';

const bubble = page.getByRole('tooltip');
const anchor = page.getByText('anchor');

/** A tooltip whose anchor, 40 by 20 px, stands at (200, `top`) of a box that is 300 px high. */
const showTooltip = ({ top = 100, ...props }: Partial<TooltipProps> & { top?: number } = {}) =>
  render(
    <div style={{ position: 'relative', height: 300 }}>
      <p>Elsewhere</p>
      <Tooltip content="Potential value" width={120} {...props}>
        <span style={{ position: 'absolute', left: 200, top, width: 40, height: 20 }}>anchor</span>
      </Tooltip>
    </div>,
  );

/** A tooltip with a button that opens a dialog. */
function Hint() {
  const [isOpen, setIsOpen] = useState(false);
  const more = (
    <button type="button" onClick={() => setIsOpen(true)}>
      More
    </button>
  );
  // The modal stands beside the tooltip, not in its content, so it does not depend on the bubble
  // being open.
  return (
    <>
      <Tooltip content={more} width={120}>
        <span>anchor</span>
      </Tooltip>
      <Modal show={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const placeOf = (element: Element) => {
  const { left, top, bottom, width } = element.getBoundingClientRect();
  return { left, top, bottom, width };
};

afterEach(() => vi.useRealTimers());

describe('Tooltip', () => {
  test.each([{ disablePortal: false }, { disablePortal: true }])(
    'stands below an anchor in view, %o',
    async (props) => {
      await showTooltip({ ...props, horizontalDisplacementFix: 4, verticalDisplacementFix: 3 });
      await anchor.click();
      const { top, left } = placeOf(anchor.element());
      // The top is the anchor's top plus 20 + 12 + 3 = 35 px. The left is the anchor's left less
      // half the width, plus 40 - 12 + 4, which makes 28 px less.
      expect(placeOf(bubble.element())).toMatchObject({
        top: top + 20 + 12 + 3,
        left: left - 60 + 40 - 12 + 4,
        width: 120,
      });
    },
  );

  test('stays within the view, with its arrow below the anchor', async () => {
    await showTooltip({ horizontalDisplacementFix: -400, arrowPosition: 500 });
    await anchor.click();
    expect(placeOf(bubble.element()).left).toBe(0);
    // With an anchor at 200, the wanted left is 200 - 432 = -232. The bubble stops at 0, and the
    // arrow takes up the difference: 500 - 232 = 268 px.
    const wantedLeft = placeOf(anchor.element()).left - 60 + 40 - 12 - 400;
    expect(getComputedStyle(bubble.element(), '::after').left).toBe(`${500 + wantedLeft}px`);
  });

  test('stands above an anchor that is below the visible area', async () => {
    // The negative margin cuts 700 px off the bottom of the area that counts as visible, so the
    // anchor lies below it without any scrolling.
    await showTooltip({ top: 250, rootMargin: '0px 0px -700px' });
    await anchor.click();
    await expect.element(bubble).toHaveAttribute('data-side', 'top');
    expect(placeOf(bubble.element()).bottom).toBe(placeOf(anchor.element()).top - 12);
  });

  test.each([
    ['the bubble', {}, bubble, true],
    ['the anchor', {}, anchor, false],
    ['the page', {}, page.getByText('Elsewhere'), false],
    ['the page with disableOutsideClick', { disableOutsideClick: true }, page.getByText('Elsewhere'), true],
  ])('a tap on %s', async (_, props, target, staysOpen) => {
    // The bubble's own listener skips a tap on the anchor; there it is the toggle that closes the
    // tooltip.
    await showTooltip(props);
    await anchor.click();
    await target.click();
    expect(bubble.query() !== null).toBe(staysOpen);
  });

  test('Escape closes the dialog that was opened from it first', async () => {
    await render(<Hint />);
    await anchor.click();
    await page.getByRole('button', { name: 'More' }).click();
    await userEvent.keyboard('{Escape}');
    // The modal has to be gone before the next Escape: while it is the top dialog, the bubble,
    // whose anchor is in no dialog, leaves the key alone.
    await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
    await expect.element(bubble).toBeVisible();
    await userEvent.keyboard('{Escape}');
    await expect.element(bubble).not.toBeInTheDocument();
  });

  test('opens under the pointer, and with a time-out closes by that alone', async () => {
    await showTooltip({ onHover: true, dismissTimeout: 3000 });
    vi.useFakeTimers();
    const start = Date.now();
    await anchor.hover();
    // Leaving the anchor would close the tooltip at once if no time-out were set.
    await page.getByText('Elsewhere').hover();
    vi.advanceTimersByTime(start + 2999 - Date.now()); // The clock runs on while the pointer moves.
    await expect.element(bubble).toBeVisible();
    // The time-out started at or after `start`, so it has not run out at `start` + 2999, and
    // another 3000 ms surely ends it.
    vi.advanceTimersByTime(3000);
    await expect.element(bubble).not.toBeInTheDocument();
  });
});
