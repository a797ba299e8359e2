/*
 * Checks the three tab components in a real browser with the kit's tokens, as most of it depends
 * on layout: where the bar of `Switch` lies, what scrolls into view, where the focus goes. Each
 * component first goes through the shared `conforms`, then through tests of its own. Positions are
 * polled, since observers and smooth scrolling settle only after the draw.
 */
import { describe, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import '../../tokens/tokens.css';
import { conforms } from '../conformance.tsx';
import { Switch } from './Switch.tsx';
import { TabbedPills } from './TabbedPills.tsx';
import { Tabs } from './Tabs.tsx';

const nothing = () => {};
/**
 * The ids are texts, so a number as `selectedId` shows how each component compares.
 */
const data = [
  { id: '1', displayName: 'Open' },
  { id: '2', displayName: 'Executed' },
  { id: '3', displayName: 'Cancelled' },
];

describe('Switch', () => {
  conforms({
    create: (rest, onAction) => <Switch data={data} selectedId={1} handleSwitch={onAction} {...rest} />,
    role: 'button',
    name: 'Open',
    canBeDisabled: false,
  });

  // The first segment starts at 2 px and the third at 2 + 2 * 100 = 202. With nothing chosen, the
  // first one is measured and the bar moved left by its width: 2 - 100 = -98.
  test.each([
    { selectedId: 1, left: '2px' },
    { selectedId: 3, left: '202px' },
    { selectedId: 'none', left: '-98px' },
  ])('its bar lies under the segment $selectedId', async ({ selectedId, left }) => {
    // Three segments of 100 px, the space beside them and the border.
    await render(
      <Switch data={data} selectedId={selectedId} handleSwitch={nothing} style={{ width: 306 }} />,
    );
    await expect.element(page.getByTestId('active-bar')).toHaveStyle({ left, width: '100px' });
  });

  test('its bar lies under a segment that takes the place of the chosen one', async () => {
    // The id is the key, so a new id makes a new button at the same index, and the ref has to move
    // to it.
    const bar = (id: number) => (
      <Switch
        data={[{ id, displayName: 'All' }]}
        selectedId={id}
        handleSwitch={nothing}
        style={{ width: 106 }}
      />
    );
    const { rerender } = await render(bar(1));
    await expect.element(page.getByTestId('active-bar')).toHaveStyle({ width: '100px' });
    // An observer left on the removed button would now report a width of 0 and shrink the bar.
    await rerender(bar(2));
    // The one before has no size any more.
    await new Promise((resolve) => new ResizeObserver(resolve).observe(document.body));
    await expect.element(page.getByTestId('active-bar')).toHaveStyle({ width: '100px' });
  });
});

test.each([170, 100])('a Switch of %d px cuts no name, and its bar lies under it', async (width) => {
  const trades = [
    { id: 1, displayName: 'Market' },
    { id: 2, displayName: 'Fractional' },
  ];
  await render(<Switch data={trades} selectedId={2} handleSwitch={nothing} style={{ width }} />);
  const segment = page.getByTestId('tab-2').element();
  // A name that is cut off would make the content wider than the segment.
  expect(segment.scrollWidth).toBeLessThanOrEqual(segment.clientWidth);
  const bar = page.getByTestId('active-bar').element();
  const distance = (side: 'left' | 'top' | 'right' | 'bottom') =>
    Math.abs(bar.getBoundingClientRect()[side] - segment.getBoundingClientRect()[side]);
  // Not quite 0: the bar is placed by offsets in whole pixels, while the rectangles may have
  // fractions.
  await expect
    .poll(() => Math.max(distance('left'), distance('top'), distance('right'), distance('bottom')))
    .toBeLessThan(1);
});

describe('TabbedPills', () => {
  conforms({
    create: (rest, onAction) => <TabbedPills data={data} handleTab={onAction} {...rest} />,
    role: 'button',
    name: 'Open',
    canBeDisabled: false,
  });

  test('a pill that was cut off comes into view when it is chosen', async () => {
    await render(<TabbedPills border data={data} handleTab={nothing} style={{ width: 200 }} />);
    const pill = page.getByTestId('tab-3').element();
    // Sent straight to the pill, because a click by `userEvent` would scroll it into view by
    // itself.
    pill.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    await expect.poll(() => pill.getBoundingClientRect().right).toBeLessThan(200);
  });
});

// `TabbedPills` compares strictly and leaves the pill off, `Switch` compares both as texts and
// turns it on.
test.each([
  { name: 'TabbedPills', bar: <TabbedPills data={data} selectedId={2} handleTab={nothing} />, isOn: 'false' },
  { name: 'Switch', bar: <Switch data={data} selectedId={2} handleSwitch={nothing} />, isOn: 'true' },
])('$name with the number 2 chosen and the text 2 as an id', async ({ bar, isOn }) => {
  await render(bar);
  await expect.element(page.getByTestId('tab-2')).toHaveAttribute('aria-pressed', isOn);
});

describe('Tabs', () => {
  conforms({
    // A text here, as `Tabs` compares strictly.
    create: (rest, onAction) => <Tabs data={data} selectedId="1" handleOnChange={onAction} {...rest} />,
    role: 'tab',
    name: 'Open',
    canBeDisabled: false,
  });

  test('the arrow keys move along the tabs, and Enter takes one', async () => {
    const handleOnChange = vi.fn();
    await render(<Tabs data={data} selectedId="1" handleOnChange={handleOnChange} />);
    // Lands on the first tab: it is the chosen one, and the others and the scroll buttons are out
    // of the tab order.
    await userEvent.tab();
    // From 1 to 2, to 3 and back to 2, which Enter then takes.
    await userEvent.keyboard('{ArrowRight}{ArrowRight}{ArrowLeft}');
    expect(handleOnChange).not.toHaveBeenCalled();
    await userEvent.keyboard('{Enter}');
    expect(handleOnChange).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ type: 'click' }), '2');
  });

  test('a long bar starts at the chosen tab and scrolls on by its buttons', async () => {
    const screen = await render(
      <Tabs
        data={data}
        selectedId="3"
        handleOnChange={nothing}
        variant="scrollable"
        style={{ width: 250 }}
      />,
    );
    // They are hidden from screen readers, so a search by role would not find them.
    const scrollButtons = () => screen.container.querySelectorAll<HTMLElement>('button[aria-hidden]');
    await expect.element(page.getByTestId('tab-3')).toBeInViewport({ ratio: 0.9 });
    // Scrolled to its last tab, the bar has only its left end out of sight, so the one button is
    // the left one.
    await expect.poll(() => scrollButtons().length).toBe(1);
    scrollButtons()[0]?.click();
    await expect.element(page.getByTestId('tab-1')).toBeInViewport({ ratio: 0.9 });
  });
});
