/*
 * Renders the value components in a browser and compares the text they show. Tables of props and
 * expected text cover formatting, fallback labels and label lookup; separate tests cover the date
 * link and the tooltip of a cut text. The latter need real layout, since whether a text is cut
 * depends on its measured width.
 */
import { describe, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { RCurrency, type RCurrencyProps } from './RCurrency.tsx';
import { RDate, type RDateProps } from './RDate.tsx';
import { RDefault, type RDefaultProps } from './RDefault.tsx';
import { REntries } from './REntries.tsx';
import { ROverflowTooltip } from './ROverflowTooltip.tsx';

// The two -0.125 rows differ by `round`: Math.round(-12.5) is -12, hence -0.12, while the
// formatter alone rounds away from zero to -0.13. A text passes through without its symbol, and an
// infinite amount counts as not available.
test.each<[RCurrencyProps, string]>([
  [{ value: 1234.5, fractional: 2 }, '1,234.50'],
  [{ value: 1234.5, fractional: 2, symbol: 'USD' }, '1,234.50 USD'],
  [{ value: 1234.5, fractional: 2, symbol: '$', position: 'prefix' }, '$1,234.50'],
  [{ value: 1_000_000 }, '1,000,000'],
  [{ value: 0.125, fractional: 2 }, '0.13'],
  [{ value: -0.125, fractional: 2 }, '-0.13'],
  [{ value: 0.125, fractional: 2, round: true }, '0.13'],
  [{ value: -0.125, fractional: 2, round: true }, '-0.12'],
  [{ value: 0, symbol: 'USD' }, '0 USD'],
  [{ value: 'TBD', symbol: 'USD' }, 'TBD'],
  [{ value: null, symbol: 'USD' }, 'N/A'],
  [{ value: 1 / 0, symbol: 'USD' }, 'N/A'],
  [{ notAvailableLabel: 0 }, '0'],
])('RCurrency of %j shows %s', async (properties, text) => {
  const screen = await render(<RCurrency {...properties} />);
  expect(screen.getByTestId('rcurrency-container').element().textContent).toBe(text);
});

// Two parts, a plain text and three NaN all make `dateText` return null, which brings up the
// label. An empty label is kept, because the default replaces only undefined.
test.each<[RDateProps, string]>([
  [{ value: [2024, 3, 5] }, '3/5/2024'],
  [{ value: [2024, 3, 5], leadZero: true }, '03/05/2024'],
  [{ value: [2024, 3] }, 'N/A'],
  [{ value: '2024-03-05' }, 'N/A'],
  [{ value: [Number.NaN, Number.NaN, Number.NaN] }, 'N/A'],
  [{ notAvailableLabel: '' }, ''],
])('RDate of %j shows %s', async (properties, text) => {
  const screen = await render(<RDate {...properties} />);
  expect(screen.getByTestId('rdate-container').element().textContent).toBe(text);
});

test('a date is a link only where it is asked for and the layout is not mobile', async () => {
  const link = { value: [2024, 3, 5], isLink: true, link: 'https://example.com/statement' };
  const screen = await render(<RDate {...link} />);
  // A locator searches anew at each use, so this one can also show that the link is gone after the
  // rerender.
  const anchor = screen.getByRole('link', { name: '3/5/2024' });
  await expect.element(anchor).toHaveAttribute('href', link.link);
  await expect.element(anchor).toHaveAttribute('target', '_blank');
  await screen.rerender(<RDate {...link} isMobileView />);
  await expect.element(anchor).not.toBeInTheDocument();
});

const labelData = { ONE: 'One', TWO: 'Two' };
// "constructor" must not find the property that every object inherits. "ONE--" splits into "ONE"
// and two empty chunks, which have no label and stay as they are, so both separators survive.
// Where both skip lists are given, `skipChunkTranslationIndex` wins: chunk 1 stays "TWO" and chunk
// 0 is still translated.
test.each<[RDefaultProps, string]>([
  [{ value: 'ONE' }, 'ONE'],
  [{ value: 'ONE', notAvailableLabel: '-' }, '-'],
  [{ value: 'ONE', labelData }, 'One'],
  [{ value: 'THREE', labelData }, 'THREE'],
  [{ value: 'constructor', labelData }, 'constructor'],
  [{ value: null, labelData, splitPattern: '-' }, ''],
  [{ value: 'ONE-TWO', splitPattern: '-' }, 'ONE-TWO'],
  [{ value: 'ONE-TWO', splitPattern: '-', labelData }, 'One-Two'],
  [{ value: 'ONE--', splitPattern: '-', labelData }, 'One--'],
  [
    {
      value: 'ONE-TWO',
      splitPattern: '-',
      labelData,
      skipChunkTranslationIndex: [1],
      skipChunkTransaltionIndex: [0],
      chunkConcat: { chunkIndex: 0, chunkText: ':' },
    },
    'One:-TWO',
  ],
  [{ value: 'ONE-TWO', splitPattern: '-', labelData, skipChunkTransaltionIndex: [0] }, 'ONE-Two'],
])('RDefault of %j shows %s', async (properties, text) => {
  const screen = await render(<RDefault {...properties} />);
  expect(screen.getByTestId('rdefault-container').element().textContent).toBe(text);
});

describe('REntries', () => {
  // An unknown key comes back as itself, so a wrong lookup would show in the compared text.
  const t = (key: string) => ({ 'k.shares': 'shares', 'k.cash': 'USD in cash' })[key] ?? key;

  // Unreadable JSON, a non-list and a list without a complete entry all give the label. An entry
  // with value 0 is complete and stays, while null parts drop only their own entry.
  test.each([
    ['[{"key":"k.shares","value":10},{"key":"k.cash","value":"5"}]', '10\u00a0shares5\u00a0USD in cash'],
    ['[]', 'N/A'],
    ['abc', 'N/A'],
    ['{"key":"k.shares"}', 'N/A'],
    ['[{"key":"k.shares","value":null}]', 'N/A'],
    ['[{"key":"k.shares","value":null},null,{"key":"k.cash","value":0}]', '0\u00a0USD in cash'],
    [null, 'N/A'],
  ])('of %j shows %s', async (value, text) => {
    // The label is returned as bare text without a div, so the container is read instead of a test
    // id.
    const { container } = await render(<REntries value={value} t={t} />);
    expect(container.textContent).toBe(text);
  });
});

test('a text that is cut offers itself whole, one that fits does not', async () => {
  const name = 'Restricted stock units of the long-term incentive plan';
  // The fixed width of 150 pixels decides what is cut: "Short" fits, the long name doesn't.
  const draw = (value: string) => (
    <div style={{ width: 150 }}>
      <ROverflowTooltip value={value}>
        <button type="button">Whole text</button>
      </ROverflowTooltip>
    </div>
  );
  const screen = await render(draw('Short'));
  const symbol = screen.getByRole('button', { name: 'Whole text' });
  await expect.element(symbol).not.toBeInTheDocument();
  // The new value changes the key inside `ROverflowTooltip`, so the text is mounted and measured
  // again.
  await screen.rerender(draw(name));
  await symbol.click();
  await expect.element(screen.getByRole('tooltip')).toHaveTextContent(name);
});

test('a text that a typeface makes too long offers itself whole', async () => {
  const screen = await render(
    <ROverflowTooltip value="Restricted stock" wrapperStyle={{ width: 150 }}>
      <button type="button">Whole text</button>
    </ROverflowTooltip>,
  );
  await expect.element(screen.getByRole('button')).not.toBeInTheDocument();
  // Wider letter spacing makes the text outgrow its box as another typeface would, with no change
  // of props that would render it again.
  screen.getByText('Restricted stock').element().setAttribute('style', 'letter-spacing: 1em');
  // Tells the page that fonts have finished loading, upon which the text has to be measured once
  // more.
  document.fonts.dispatchEvent(new Event('loadingdone'));
  await expect.element(screen.getByRole('button')).toBeVisible();
});
