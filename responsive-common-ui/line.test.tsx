/*
 * Draws the same controls with each of the three kit lines and compares what the browser really
 * shows, then checks which exports the two earlier entries lack. A table holds the control, an
 * optional action, a way to read the result and the expected values; one parameterised test runs
 * it. The tests share the module variable `kitLine`, which has to be set before a control is drawn
 * and is put back after each test.
 */
import type { ReactElement } from 'react';
import { afterEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import * as kit from './index.ts';
import { earlierWizardKit, kit130, kit240, kitLine, startKitLine } from './line.ts';
import { KOL_COLORS } from './tokens/tokens.ts';

// The line is module state, so one left behind by a test would change what the next one draws.
afterEach(() => startKitLine(kit240));

const nothing = () => {};
/**
 * Months count from 0, so 2 is March.
 */
const march5 = new Date(2024, 2, 5);
const choice = [{ id: 1, displayName: 'Keep' }];

const find = (selector: string) => document.querySelector<HTMLElement>(selector);
const findById = (id: string) => find(`[data-testid="${id}"]`);
const isShown = (id: string) => findById(id) !== null;
/**
 * A missing element falls back to the body, so that a polled read gives a wrong value and is tried
 * again, where getComputedStyle would throw on null.
 */
const styleOf = (element: Element | null | undefined) => getComputedStyle(element ?? document.body);

/** Height and border of the box around an element. */
function boxOf(element: Element | null) {
  // For the current input box this gives "68px rgb(230, 230, 230)", one string that shows both
  // values when a comparison fails.
  const { height, borderColor } = styleOf(element);
  return `${height} ${borderColor}`;
}
/**
 * Written as rgb() because that is the form in which computed styles give an opaque colour.
 */
const CHESTNUT = 'rgb(154, 61, 55)';
const MERCURY = 'rgb(230, 230, 230)';
const ALTO = 'rgb(215, 215, 215)';
const STONE = 'rgb(190, 190, 190)';

interface Difference {
  of: string;
  control: ReactElement;
  /** What is done once the control is drawn. */
  use?: () => Promise<void>;
  read: () => unknown;
  current: unknown;
  /** What 1.3.0 shows, where it is not what the current release shows. */
  earlier?: unknown;
  /** What the earlier transaction wizard shows, where it is not what 1.3.0 shows. */
  wizard?: unknown;
}

/**
 * An entry names `earlier` or `wizard` only where the value changes from the newer line to the
 * older one.
 */
const differences: Difference[] = [
  {
    of: 'an input box',
    control: <kit.CustomInput uniqueID="bank" label="Bank" value="" onChange={nothing} />,
    // The border belongs to the box around the input, hence the parent.
    read: () => boxOf(find('#bank')?.parentElement ?? null),
    current: `68px ${MERCURY}`,
    earlier: `62px ${ALTO}`,
  },
  {
    of: 'a list of years',
    control: <kit.DropDown uniqueID="year" title="Year" val="" setVal={nothing} options={[2024]} />,
    read: () => boxOf(find('#year')?.parentElement ?? null),
    current: `68px ${MERCURY}`,
    earlier: `62px ${STONE}`,
  },
  {
    of: 'a wrong date',
    control: <kit.DatePicker label="Date" date={march5} onChange={nothing} isError />,
    read: () => boxOf(findById('date-picker-container')),
    current: `68px ${CHESTNUT}`,
    earlier: `62px ${ALTO}`,
  },
  {
    of: 'a date to type',
    control: <kit.DatePicker label="Date" date={march5} onChange={nothing} isKeyboardPicker />,
    read: () => isShown('keyboard-picker-container'),
    current: true,
    earlier: false,
  },
  {
    of: 'a date in words',
    control: <kit.DatePicker label="Date" date={march5} dateFormat="MMMM dd, yyyy" onChange={nothing} />,
    read: () => findById('date-picker-input')?.textContent,
    current: 'March 05, 2024',
    wizard: '03/05/2024',
  },
  {
    of: 'the calendar of an empty date after the first day',
    control: <kit.DatePicker label="Date" onChange={nothing} />,
    // The calendar has to be opened and a day chosen first: what differs is whether the overlay is
    // still there afterwards.
    use: async () => {
      await page.getByTestId('date-picker-container').click();
      await page.getByRole('button', { name: /^Today/ }).click();
    },
    read: () => isShown('overlay-container'),
    current: true,
    wizard: false,
  },
  {
    of: 'a big checkbox',
    control: <kit.Checkbox label="Agree" checked onClick={nothing} markOnLabelClick size="big" inheritFont />,
    read: () => {
      const { fontSize, letterSpacing } = styleOf(findById('checkbox-label'));
      return [styleOf(findById('checkbox')).width, fontSize, letterSpacing];
    },
    current: ['22px', '16px', 'normal'],
    earlier: ['14px', '14px', '0.4px'],
  },
  {
    of: 'a small, inverted radio',
    control: (
      <kit.RadioGroup data={choice} selectedId={1} handleSelect={nothing} iconVariant="small" iconInvert />
    ),
    // Gives radius and fill of the circles in document order: first the disc, then the dot in it.
    read: () =>
      [...document.querySelectorAll('circle')].map((circle) => [
        circle.getAttribute('r'),
        styleOf(circle).fill,
      ]),
    current: [
      ['6', 'rgb(9, 10, 10)'],
      ['1', 'rgb(255, 255, 255)'],
    ],
    earlier: [
      ['6', 'rgb(255, 255, 255)'],
      ['3', 'rgb(68, 68, 68)'],
    ],
    wizard: [
      ['11', 'rgb(255, 255, 255)'],
      ['7', 'rgb(68, 68, 68)'],
    ],
  },
  {
    of: 'a switch with a text',
    control: <kit.ToggleSwitch toggleState={false} onToggleChange={nothing} sideText="As HTML" />,
    // The earlier wizard's "44px " ends in a space because its label is there but empty; without a
    // label the text would be "44px undefined".
    read: () => `${styleOf(find('input')).width} ${find('label')?.textContent}`,
    current: '48px As HTML',
    wizard: '44px ',
  },
  {
    of: 'a simple section with an error and no title',
    control: (
      <kit.AccordionSection label="Dates" isChanged={false} isError variant="simple">
        Fields
      </kit.AccordionSection>
    ),
    read: () => [...document.querySelectorAll('img')].map(({ alt }) => alt),
    current: ['error'],
    wizard: ['opened-icon'],
  },
  {
    of: 'a modal without a title',
    control: (
      <kit.Modal show onClose={nothing}>
        Text
      </kit.Modal>
    ),
    read: () => [isShown('modal-header-text'), styleOf(findById('overlay-container')).position],
    current: [false, 'fixed'],
    wizard: [true, 'absolute'],
  },
  {
    of: 'pills that are loading',
    control: <kit.TabbedPills data={choice} handleTab={nothing} isLoading />,
    read: () => [isShown('tab-spinner'), styleOf(findById('tab-1')).animationName],
    current: [true, 'kol-fade-in'],
    wizard: [false, 'none'],
  },
  {
    of: 'a text with something beside it',
    control: <kit.RDefault value="ONE" sideContent="?" />,
    // The side content stands outside the container of the text, so the text of their common
    // parent is read.
    read: () => findById('rdefault-container')?.parentElement?.textContent,
    current: 'ONE?',
    wizard: 'ONE',
  },
  {
    of: 'the place of an arrow',
    control: (
      <kit.Tooltip content="More" width={120} arrowPosition={30}>
        <span style={{ marginLeft: 100 }}>anchor</span>
      </kit.Tooltip>
    ),
    use: () => page.getByText('anchor').click(),
    // The arrow is a pseudo-element, which no selector finds; its place can only be read from the
    // computed style of the tooltip.
    read: () => getComputedStyle(find('[role="tooltip"]') ?? document.body, '::after').left,
    current: '30px',
    wizard: '84px',
  },
  {
    of: 'a tooltip after a tap on the picture in its anchor',
    control: (
      <kit.Tooltip content="More" width={120} onHover>
        <span>
          <img src={kit.Icon.IconInfo} alt="info" />
        </span>
      </kit.Tooltip>
    ),
    // The tap lands on the picture and not on the span that is the anchor, which is the case that
    // `countsWholeAnchor` decides.
    use: () => page.getByAltText('info').click(),
    read: () => find('[role="tooltip"]') !== null,
    current: true,
    wizard: false,
  },
];

// The defaults pass a value on to the older lines. "A date in words" has no `earlier`, so 1.3.0 is
// expected to show "March 05, 2024" like 2.4.0, and just the wizard "03/05/2024". A `false` is
// kept, since defaults replace nothing but undefined.
test.each(differences)(
  '$of',
  async ({ control, use, read, current, earlier = current, wizard = earlier }) => {
    for (const [line, shown] of [
      [kit240, current],
      [kit130, earlier],
      [earlierWizardKit, wizard],
    ] as const) {
      // Comes before the drawing, because replacing the variable does not make React draw again.
      startKitLine(line);
      // Other pages draw with what the apps offer, and mark nothing. The earlier wizard keeps its kit to itself.
      const app = line === earlierWizardKit ? line.release : undefined;
      // With undefined React leaves the attribute out, so the tokens of the wizard's release apply
      // to its own drawing alone.
      const screen = await render(<div data-kit={app}>{control}</div>);
      await use?.();
      // Polled, since overlays and styles may settle after the action; the message tells which of
      // the three lines failed.
      await expect.poll(read, { message: line.release }).toEqual(shown);
      // The reads search the whole document and would otherwise find the control of the line
      // before.
      await screen.unmount();
    }
  },
);

// Both lists start at 300px and are then given 200px. The 1.3.0 line has `followsOwnersHeight` and
// shows 200px at once; the wizard's line lacks it and stays at 300px until a resize.
test.each([
  { line: kit130, height: '200px' },
  { line: earlierWizardKit, height: '300px' },
])(
  'a list of $line.release whose owner makes it lower is $height high until the window changes',
  async ({ line, height }) => {
    startKitLine(line);
    const list = { uniqueId: 'orders', data: [], rowDecorator: <p /> };
    const screen = await render(<kit.List {...list} containerHeight={300} />);
    await screen.rerender(<kit.List {...list} containerHeight={200} />);
    expect(styleOf(findById('list-container')).height).toBe(height);
    window.dispatchEvent(new Event('resize'));
    await expect.poll(() => styleOf(findById('list-container')).height).toBe('200px');
  },
);

/**
 * Stands in the order of sort(), which puts capitals before small letters: "COMMON_…" comes before
 * "Combobox".
 */
const MISSING_IN_130 = ['COMMON_INPUT_FONT_CSS', 'COMMON_INPUT_STYLE', 'COMMON_LABEL_FONT_CSS', 'Combobox'];
/**
 * Compares names alone, in one direction: a name that just `offered` has goes unnoticed.
 */
const missing = (all: object, offered: object) =>
  Object.keys(all)
    .filter((name) => !(name in offered))
    .sort();

test('the earlier release lacks what came later', async () => {
  const entry = await import('./earlier.ts');
  expect(missing(kit, entry)).toEqual(MISSING_IN_130);
  expect(missing(KOL_COLORS, entry.KOL_COLORS)).toEqual(['BLACK_DARKEST']);
});

test('the earlier transaction wizard draws with a kit of its own, which lacks even more', async () => {
  const entry = await import('./earlierWizard.ts');
  // Loading the entry is what switches the line. The imported `kitLine` is a live binding, so it
  // shows the new value here.
  expect(kitLine).toBe(earlierWizardKit);
  const alsoMissing = ['KOL_DATEPICKER_THEME', 'KOL_SPACING', 'MuiTooltip', 'ROverflowTooltip'];
  // The joined list is still sorted, as "Combobox" comes before "KOL_DATEPICKER_THEME".
  expect(missing(kit, entry)).toEqual([...MISSING_IN_130, ...alsoMissing]);
  expect(missing(KOL_COLORS, entry.KOL_COLORS)).toEqual(['BLACK_DARKEST', 'BLUE_PREFILL', 'LEMONGRASS']);
});
