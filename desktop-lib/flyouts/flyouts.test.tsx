/*
 * Checks in a browser where the panels of flyouts stand and what opens and closes them. Each test
 * draws one flyout with the id 7, works it by pointer, keys or new props, and finds its parts by
 * their data-unique mark. A toggle by pointer, click or key goes through a timer even without a
 * delay, so the checks that wait for one poll instead of reading once.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { FlyoutArea, FlyoutArrow, FlyoutGlobal, FlyoutMenu, FlyoutWarning } from './index.tsx';
import type { Rect } from './Rect.ts';

// Room is judged by window.innerWidth and innerHeight, so the sides expected below depend on this
// size.
beforeEach(() => page.viewport(800, 600));

const part = (name: string) => document.querySelector<HTMLElement>(`[data-unique="gc-flyout-${name}-7"]`);
/**
 * Undefined while no container is drawn: a check for false therefore also proves that the closed
 * panel is still on the page.
 */
const isOpen = () => part('container')?.classList.contains('is-active');

/** An anchor of 100 by 20 pixels at a place in the window of 800 by 600. */
const At = ({ x, y, children }: { x: number; y: number; children: ReactNode }) => (
  <div style={{ position: 'absolute', left: x, top: y }}>{children}</div>
);
/**
 * The expected offsets follow from this size and the gap of 10: 20 + 10 = 30 above or below, 100 +
 * 10 = 110 beside.
 */
const anchor = <div style={{ width: 100, height: 20 }}>Available</div>;

/**
 * The side asked for, the left and top of the anchor, the offsets that must be set, and the class
 * of the arrow.
 */
type Case = [ComponentProps<typeof FlyoutArrow>['flyoutPosition'], number, number, object, string];

// At 300, 0 nothing fits above, so a panel for the top goes below. At x = 690 the anchor ends at
// 790, and 790 + 120 passes 800, so the panel is aligned by its right edge. On the left, a panel
// of 120 needs 30 + 120 = 150 pixels: 300 has them, 20 does not. Beside the anchor, top is 2 - 20
// / 2 = -8.
test.each<Case>([
  ['top', 300, 300, { bottom: '30px', left: '0px' }, 'bottom-left'],
  ['top', 300, 0, { top: '30px', left: '0px' }, 'top-left'],
  ['bottom', 300, 560, { bottom: '30px', left: '0px' }, 'bottom-left'],
  ['bottom', 690, 300, { top: '30px', right: '0px' }, 'top-right'],
  ['left', 300, 300, { top: '-8px', right: '110px' }, 'right'],
  ['left', 20, 300, { top: '-8px', left: '110px' }, 'left'],
  ['right', 690, 300, { top: '-8px', right: '110px' }, 'right'],
])(
  'a tooltip for the %s at %i, %i goes where there is room',
  async (flyoutPosition, x, y, offsets, arrow) => {
    await render(
      <At x={x} y={y}>
        <FlyoutArrow dataUniqueId="7" flyoutPosition={flyoutPosition} content="A tooltip" width={120}>
          {anchor}
        </FlyoutArrow>
      </At>,
    );
    const { top, bottom, left, right } = part('container')?.style ?? {};
    // An offset that is not set reads as an empty string, so this also fails if the opposite edge
    // is set as well.
    expect({ top, bottom, left, right }).toEqual({ top: '', bottom: '', left: '', right: '', ...offsets });
    expect(part('arrow')?.className).toBe(`gc-flyout-arrow gc-flyout-small ${arrow}`);
  },
);

test('a tooltip shows under the pointer and with the focus', async () => {
  const screen = await render(
    <At x={300} y={300}>
      <FlyoutArrow dataUniqueId="7" content="A tooltip">
        {anchor}
      </FlyoutArrow>
      <button type="button">Elsewhere</button>
    </At>,
  );
  await screen.getByText('Available').hover();
  await expect.poll(isOpen).toBe(true);
  await screen.getByText('Elsewhere').hover();
  await expect.poll(isOpen).toBe(false);
  // The pointer is already elsewhere, so the focus alone opens the panel here. The next Tab moves
  // on to the button, and the blur closes it.
  await userEvent.tab();
  await expect.poll(isOpen).toBe(true);
  await userEvent.tab();
  await expect.poll(isOpen).toBe(false);
});

test('information stays open until it is closed, and its fields keep their keys', async () => {
  const onClose = vi.fn();
  const screen = await render(
    <At x={300} y={300}>
      <FlyoutArea dataUniqueId="7" title="About" content={<input aria-label="Name" />} onClose={onClose}>
        {anchor}
      </FlyoutArea>
      <button type="button">Elsewhere</button>
    </At>,
  );
  // FlyoutArea fills in an onClick where none is given, which turns hovering off: it takes a click
  // to open.
  await screen.getByText('Available').click();
  await expect.poll(isOpen).toBe(true);
  await screen.getByRole('textbox').click();
  // The blank matters: the wrapper's onKeyDown cancels it as a toggle key unless the key comes
  // from a control such as this field.
  await userEvent.keyboard('A b');
  await expect.element(screen.getByRole('textbox')).toHaveValue('A b');
  // The focus leaves the field here, yet onBlur does not close an area that is enabled.
  await screen.getByText('Elsewhere').click();
  expect(isOpen()).toBe(true);
  await screen.getByRole('button', { name: 'Close' }).click();
  await expect.poll(isOpen).toBe(false);
  expect(onClose).toHaveBeenCalledOnce();
});

test('the links of a menu are reached by keyboard', async () => {
  const screen = await render(
    <At x={300} y={300}>
      <FlyoutMenu dataUniqueId="7" onClick actions={[{ id: 'sell', link: '#sell', name: 'Sell' }]}>
        {anchor}
      </FlyoutMenu>
    </At>,
  );
  await userEvent.tab();
  // With onClick set, focus alone does not open the menu; Enter on the anchor toggles it.
  await userEvent.keyboard('{Enter}');
  await expect.poll(isOpen).toBe(true);
  await userEvent.tab();
  await expect.element(screen.getByRole('link', { name: 'Sell' })).toHaveFocus();
  // On the link, the same key is left to the browser, which follows the link. If the wrapper
  // cancelled it, the hash would not change.
  await userEvent.keyboard('{Enter}');
  expect(location.hash).toBe('#sell');
});

test('a warning follows its owner alone', async () => {
  const withWarning = (toggleFlyout: boolean) => (
    <At x={300} y={300}>
      <FlyoutWarning dataUniqueId="7" content="Too many" toggleFlyout={toggleFlyout}>
        <input aria-label="Quantity" />
      </FlyoutWarning>
    </At>
  );
  const screen = await render(withWarning(false));
  // Neither this click nor the keys open the warning: it has no onClick to toggle it, and onFocus
  // passes over its type.
  await screen.getByRole('textbox').click();
  await userEvent.keyboard('12');
  expect(isOpen()).toBe(false);
  await screen.rerender(withWarning(true));
  // Leaving the field does not close it either, since onBlur spares a flyout with an onChange.
  await userEvent.tab();
  expect(isOpen()).toBe(true);
});

/**
 * The rect decides both whether the panel is drawn and where. The selector stands at 700, below
 * the window of 600, so the page has to scroll before it can be clicked, and places on the page
 * and in the window differ.
 */
function Help() {
  const [rect, setRect] = useState<Rect>();
  return (
    <div style={{ height: 2000 }}>
      <At x={300} y={700}>
        <FlyoutGlobal.Selector
          onClick={(event) => setRect(event.rect)}
          onKeyDown={(event) => setRect(event.rect)}
        >
          Help
        </FlyoutGlobal.Selector>
      </At>
      {rect && (
        <FlyoutGlobal
          dataUniqueId="7"
          selectorRect={rect}
          toggleFlyout
          flyoutPosition="bottom"
          content="About"
          onClick={() => setRect(undefined)}
        />
      )}
    </div>
  );
}

test('a panel on the page stands beside the selector that opened it', async () => {
  const screen = await render(<Help />);
  const help = screen.getByRole('button', { name: 'Help' });
  await help.click();
  await expect.poll(isOpen).toBe(true);
  const top = part('container')?.getBoundingClientRect().top ?? 0;
  // Both edges are read in the same scroll position, so their difference is the default gap.
  expect(top - help.element().getBoundingClientRect().bottom).toBe(10);
  await screen.getByRole('button', { name: 'Close' }).click();
  // Closing calls onClick, which clears the rect: the panel is gone, not just inactive.
  expect(part('container')).toBeNull();
});
