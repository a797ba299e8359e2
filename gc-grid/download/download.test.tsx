/*
 * Each test draws a real grid through openGrid, which catches the getter that the grid hands to
 * `onDownload`, and then asks it for a file as a page would. The answer arrives in a mock, from
 * which CSV text is split into lines, while spreadsheet rows are first drawn in place of the grid
 * and then read from the document. A separate table at the end checks the guard against formulas
 * by itself, without a grid.
 */
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import GcGrid, {
  DefaultCell,
  type DownloadGetter,
  type DownloadRequest,
  type GcGridProps,
} from '../index.tsx';
import { groups, linesOf, required, row } from '../testing/grants.ts';
import { withoutFormula } from './withoutFormula.ts';

/** Draws a grid that may be downloaded. */
async function openGrid(props: Partial<GcGridProps>) {
  // Holds the getter that the grid gave last. `ask` reads this variable when it is called, so a
  // getter handed over by a later drawing is used as well.
  let get: DownloadGetter = () => undefined;
  const screen = await render(
    <GcGrid
      {...required}
      records={[]}
      {...props}
      onDownload={(_, getter) => {
        get = getter;
      }}
    />,
  );
  // One mock takes the answers to all requests of a grid, so its count of calls runs over the
  // whole test.
  const answer = vi.fn();
  const ask = (request: DownloadRequest) => {
    get(request, answer);
    // The answer is read right after the request, so the callback has to run before the getter
    // returns. It is [null, content] on success and [message] on failure.
    return answer.mock.lastCall ?? [];
  };
  return {
    ask,
    answer,
    // Takes the content out of [null, content]. After a failure there is no second member, and the
    // result is the single line "undefined".
    csvLines: (request: DownloadRequest = {}) => String(ask({ format: 'csv', ...request })[1]).split('\r\n'),
    /** Shows the rows of a spreadsheet in place of the grid. */
    async showSheet(request: DownloadRequest = {}) {
      // The rows are bare `tr` elements and need a table around them. Since they replace the grid,
      // a later search for `tr` finds the sheet alone.
      const [, rows] = ask({ format: 'xls', ...request });
      await screen.rerender(
        <table>
          <tbody>{rows}</tbody>
        </table>,
      );
    },
  };
}

// Covers the order of the rows, the sums and the count of answers in one grid, for both formats
// and for one that does not exist.
test('downloads hold what the screen shows, with all groups open', async () => {
  const sorting = { col: 'name', dir: 1 };
  const grid = await openGrid({ records: groups, showTotal: 'bottom', showSummary: true, sorting });
  // Two columns give two delimiters after each text that spans the row. The total stands on top
  // although the screen has it at the bottom. RSU-3 is TBD and adds nothing: 10 + 20 give 30.00,
  // and with the 90.00 of the other group 120.00. That group writes its message in place of its
  // records but keeps its subtotal.
  expect(grid.csvLines({ title: 'My "grants"' })).toEqual([
    '"MY ""GRANTS""",,',
    '"Grant","Amount"',
    '"Total","120.00"',
    '"Stock",,',
    '"RSU-1","10.00"',
    '"RSU-2","20.00"',
    '"RSU-3","TBD"',
    '"Subtotal","30.00"',
    '"Options",,',
    '"Not now",,',
    '"Subtotal","90.00"',
  ]);
  await grid.showSheet({ filters: 'Open' });
  expect(linesOf('tr').slice(0, 5)).toEqual(['Open', 'Grant|Amount', 'Total|120.00', 'Stock', 'RSU-1|10.00']);

  expect(grid.ask({ format: 'pdf' })).toEqual(['format unsupported or absent.']);
  // One answer each for csv, xls and the unknown format: a request may not call back twice.
  expect(grid.answer).toHaveBeenCalledTimes(3);
});

/**
 * Needs its child as plain text: an element would be written as "[object Object]".
 */
const Loud = ({ children }: { children?: ReactNode }) => String(children).toUpperCase();
const stock = { uniqueRowId: 'a', name: 'Stock', children: [row(1), row(2)] };
const [name, amount] = [
  { key: 'name', name: 'Grant', width: 200 },
  { key: 'amount', name: 'Amount', width: 100 },
];

// The expected lines start below the headings, which the test cuts off. In the second case
// `amount` has a subtotal but no total, so "Total" is followed by an empty field. In the last one
// 10 at a rate of 1.5 becomes 15.00.
test.each<[string, Partial<GcGridProps>, string[]]>([
  [
    'no sums of a single row',
    { records: [{ ...stock, children: [row(1)] }], showTotal: true, showSummary: true },
    ['"Stock",,', '"RSU-1","10.00"'],
  ],
  [
    'each sum of the columns that have it, and records beside the groups',
    {
      columns: [name, { ...amount, summary: true }],
      records: [stock, row(6)],
      showTotal: true,
      showSummary: true,
    },
    ['"Total",""', '"Stock",,', '"RSU-1","10"', '"RSU-2","20"', '"Subtotal","30"', '"RSU-6","60"'],
  ],
  ['the text of an empty grid', {}, ['"No records have been found that meet your criteria.",,']],
  [
    'the names of groups as their renderer writes them',
    { columns: [{ ...name, headerNameRenderer: <Loud /> }], records: [{ ...stock, children: [row(1)] }] },
    ['"STOCK",', '"RSU-1"'],
  ],
  [
    'no blanks around values, and nothing but 0 for 0',
    {
      columns: [name, amount, { key: 'actions', name: 'Actions', width: 50 }],
      records: [{ id: 1, name: ' A ', amount: 0 }],
    },
    ['"A","0","..."'],
  ],
  [
    'amounts at the exchange rate where a renderer writes them',
    {
      columns: [{ ...amount, currencyApplied: true, renderer: <DefaultCell decimals="2" /> }],
      records: [row(1)],
      exchangeRate: 1.5,
    },
    ['"15.00"'],
  ],
])('a file has %s', async (_what, props, lines) => {
  const { csvLines } = await openGrid(props);
  // What the grid holds is not for the page to say.
  expect(csvLines({ columns: [], entries: [] }).slice(1)).toEqual(lines);
});

// The renderers have no decimals of their own, so "1,234.50" shows that the column's options reach
// them.
test('a download writes the values of a renderer in the form of their column', async () => {
  const { csvLines, showSheet } = await openGrid({
    columns: [name, { ...amount, decimals: 2 }].map((column) => ({ ...column, renderer: <DefaultCell /> })),
    records: [row(1, 1234.5), row(2, -1), { ...row(3, -2), name: '=1+1' }],
  });
  // An amount of -1 reads TBD, while -2 is an ordinary number. Its minus sign brings no
  // apostrophe, unlike the "=" of the name.
  const lines = ['"Grant","Amount"', '"RSU-1","1,234.50"', '"RSU-2","TBD"', '"\'=1+1","-2.00"'];
  expect(csvLines()).toEqual(lines);
  await showSheet();
  expect(linesOf('tr')).toContain("'=1+1|-2.00");
  const headings = document.querySelectorAll<HTMLElement>('tr:first-child td');
  // The first column is 200 pixels wide and is cut to the limit of 144; the second keeps its 100.
  expect(Array.from(headings, ({ style }) => style.width)).toEqual(['144px', '100px']);
});

/**
 * Fails only when drawn for a download, so the grid itself appears without an error and the
 * failure belongs to the request alone.
 */
const Broken = ({ isDownload }: { isDownload?: string }) => {
  if (isDownload) throw new Error('No such grant');
  return null;
};

test('a renderer that fails ends the download with its error', async () => {
  const { ask } = await openGrid({ columns: [{ ...name, renderer: <Broken /> }], records: [row(1)] });
  // The answer has one member: no content comes along with an error.
  expect(ask({ format: 'csv' })).toEqual(['No such grant']);
});

// A text gets an apostrophe if it starts like a formula and is neither an amount nor a number.
// "-A1" would name a cell and gets one, as does "-2+3", where a sign follows the digits. "-1e-7"
// is no amount by the pattern but passes as a number, and "a=b" does not start like a formula.
test.each([
  ['=HYPERLINK("http://a.b")', '\'=HYPERLINK("http://a.b")'],
  ['@SUM(A1)', "'@SUM(A1)"],
  ['-2+3', "'-2+3"],
  ['+cmd|x', "'+cmd|x"],
  [' =1', "' =1"],
  ['-1+cmd|x', "'-1+cmd|x"],
  ['-A1', "'-A1"],
  ['\tcmd', "'\tcmd"],
  ['-$1,234.50', '-$1,234.50'],
  ['-1.234,50\u00a0€', '-1.234,50\u00a0€'],
  ['-CHF\u00a01’234.50', '-CHF\u00a01’234.50'],
  ['+1\u202f234,50 F\u202fCFA', '+1\u202f234,50 F\u202fCFA'],
  ['($1,234.50)', '($1,234.50)'],
  ['-5 %', '-5 %'],
  ['-1e-7', '-1e-7'],
  ['-', '-'],
  ['a=b', 'a=b'],
])('a spreadsheet gets %j as %j', (text, written) => {
  expect(withoutFormula(text)).toBe(written);
});
