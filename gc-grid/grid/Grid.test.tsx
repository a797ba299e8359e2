/*
 * Draws whole grids in a real browser and checks them as a participant meets them: by text, role,
 * focus, pointer and position. Most tests render a grid with the shared required props, act on it,
 * and compare the texts of its rows with the expected ones. Where the browser needs time to lay
 * out or scroll, the checks poll; where a change has to be immediate, they read the page directly.
 * Two tests give the grid probes or wrong props instead, to see what it hands on and what it
 * tolerates.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import BetaGrid from '../beta.tsx';
import GcGrid, { DefaultCell, type GcGridColumn } from '../index.tsx';
import { columns, groups, linesOf, required, row, rowTexts } from '../testing/grants.ts';

// Follows one grid from closed to open and back, with the list of open groups reported after each
// change.
test('groups open and close, one by one and all together, and sum up what they hold', async () => {
  const onExpandChanged = vi.fn();
  const screen = await render(
    <GcGrid
      {...required}
      records={groups}
      showTotal
      showSummary
      expandToggle
      onExpandChanged={onExpandChanged}
    />,
  );
  expect(rowTexts()).toEqual([]);
  // The total counts the records of closed groups too.
  expect(linesOf('.gc-grid-total-row')).toEqual(['|120.00']);

  await screen.getByRole('button', { name: 'Stock' }).click();
  // The group's third amount is unknown and left out of the subtotal: 20 + 10 are 30.00.
  expect(rowTexts()).toEqual(['RSU-2|20.00', 'RSU-1|10.00', 'RSU-3|TBD']);
  expect(linesOf('.gc-grid-subtotal-row')).toEqual(['|30.00|Subtotal']);
  expect(onExpandChanged).toHaveBeenLastCalledWith(['a']);

  // The second group shows its message instead of records, so the number of rows stays at three
  // although both groups are open.
  await screen.getByText('Expand All').click();
  await expect.element(screen.getByText('Not now')).toBeVisible();
  expect(rowTexts()).toHaveLength(3);
  await screen.getByText('Collapse All').click();
  expect(rowTexts()).toEqual([]);
  expect(onExpandChanged).toHaveBeenLastCalledWith([]);
});

// Rows that were told apart by the unique value alone would be lost or doubled here.
test('records with the same unique value, or none, are each shown once after sorting', async () => {
  // The ids are undefined, undefined, 7 and 7, and the amounts run from 0 for "c" to 3 for "d".
  const records = ['c', 'a', 'b', 'd'].map((name, index) => ({
    name,
    amount: index,
    id: index > 1 ? 7 : undefined,
  }));
  const screen = await render(<GcGrid {...required} records={records} sorting={{ col: 'amount', dir: 1 }} />);
  // The steps build on each other. A heading that was not sorted by starts ascending, a second
  // click on it turns the order round, and going back to the amounts gives c, a, b, d again.
  for (const [heading, order] of [
    ['Grant', 'abcd'],
    ['Grant', 'dcba'],
    ['Amount', 'cabd'],
  ] as const) {
    await screen.getByRole('columnheader', { name: heading }).click();
    expect(
      rowTexts()
        .map((text) => text[0])
        .join(''),
    ).toBe(order);
  }
});

// Tells new data from data that is merely drawn anew, as happens whenever the page around the grid
// renders.
test('what the participant sorted and opened outlives equal data, and gives way to new ones', async () => {
  // Columns, records and sorting are new objects at each call, so only a comparison by content can
  // find them equal.
  const draw = (amount: number) => (
    <GcGrid
      {...required}
      columns={columns.map((column) => ({ ...column }))}
      records={[{ uniqueRowId: 'a', name: 'Stock', children: [row(1, amount), row(2)] }]}
      sorting={{ col: 'name', dir: 1 }}
      defaultOpenedIds={['*']}
    />
  );
  const screen = await render(draw(10));
  await screen.getByRole('columnheader', { name: 'Grant' }).click();
  expect(rowTexts()).toEqual(['RSU-2|20.00', 'RSU-1|10.00']);
  // The amount is still 10: the descending order chosen by the click has to stay, and with it the
  // mark on the heading.
  await screen.rerender(draw(10));
  expect(rowTexts()).toEqual(['RSU-2|20.00', 'RSU-1|10.00']);
  await expect
    .element(screen.getByRole('columnheader', { name: 'Grant' }))
    .toHaveAttribute('aria-sort', 'descending');

  // One changed amount makes the data new, and the order returns to the ascending one of the
  // props.
  await screen.rerender(draw(11));
  expect(rowTexts()).toEqual(['RSU-1|11.00', 'RSU-2|20.00']);
});

// A row that is kept from drawing again for speed must still notice a new rate, currency or value.
test('rows follow the currency and their values in both builds', async () => {
  const money: GcGridColumn[] = [
    {
      key: 'amount',
      name: 'Value',
      width: 100,
      currencyApplied: true,
      renderer: <DefaultCell decimals="2" />,
    },
  ];
  for (const Grid of [GcGrid, BetaGrid]) {
    const screen = await render(<Grid {...required} columns={money} records={[row(1)]} exchangeRate={2} />);
    // 10 at a rate of 2.
    expect(rowTexts()).toEqual(['20.00']);
    await screen.rerender(
      <Grid {...required} columns={money} records={[row(1, 11)]} exchangeRate={3} currencyCode="JPY" />,
    );
    // 11 at a rate of 3 gives 33, and yen are written without decimals although the renderer asks
    // for two.
    expect(rowTexts()).toEqual(['33']);
    await expect.element(screen.getByText('Value (JPY)')).toBeVisible();
    // The texts are read from the whole document, so the first grid has to go before the second is
    // drawn.
    await screen.unmount();
  }
});

// The low content height leaves little room in the scrolling box, where a flyout could easily be
// cut off.
test('a value that is too long for its cell shows whole while the cell has the focus', async () => {
  const name = 'A name that no column of this grid has the room for, and no line of its flyout either';
  const screen = await render(
    <GcGrid {...required} records={[{ ...row(1), name }, row(2)]} maxContentHeight={50} />,
  );
  // The flyout is in the document as soon as the cell is found to be too narrow; it is only hidden
  // until the focus comes.
  const flyout = screen.container.querySelector('.gc-grid-flyout-text') as Element;
  expect(flyout.textContent).toBe(name);
  expect(flyout.checkVisibility()).toBe(false);
  // The cell itself is the tab stop, not the flyout inside it.
  flyout.closest<HTMLElement>('.gc-grid-data-cell')?.focus();
  expect(flyout.checkVisibility()).toBe(true);

  // A range gives one rectangle for each line of the wrapped text. Probing both ends of each line
  // shows that no other part of the grid covers it or cuts it off.
  const text = document.createRange();
  text.selectNodeContents(flyout);
  for (const { left, right, top } of text.getClientRects())
    for (const x of [left, right - 1])
      expect(flyout.contains(document.elementFromPoint(x, top + 1))).toBe(true);
});

// The sum of 1e12 and 20 does not fit. The mark starts with the class of the total row in place of
// the grid's, followed by row 0 and column 1.
test('a total that is too long for its cell shows whole under the marks of its own row', async () => {
  const screen = await render(<GcGrid {...required} records={[row(1, 1e12), row(2)]} showTotal />);
  const flyout = screen.container.querySelector('[data-unique="grants-total-row-0-1-flyout-text"]');
  expect(flyout?.textContent).toBe('1,000,000,000,020.00');
});

// Two paths lead to the same link: the browser follows a focused link by itself, and the cell's
// own key handler clicks it when the cell has the focus. If both acted, the handler would run
// twice.
test('Enter follows the link of a cut cell once, wherever in the cell the focus is', async () => {
  // Keeps the browser from going to the address, which would change the page's hash for later
  // tests.
  const handler = vi.fn((event: { preventDefault: () => void }) => event.preventDefault());
  const name = { name: 'A grant with a name that is too long for its cell', link: '#grant' };
  const linked = [{ key: 'name', name: 'Grant', width: 100, link: true, handler }];
  const screen = await render(<GcGrid {...required} columns={linked} records={[{ id: 1, name }]} />);
  const link = screen.container.querySelector('a');
  // The link comes first and the cell around it second. The mock is cleared after each, so that
  // both are counted from zero.
  for (const element of [link, link?.closest<HTMLElement>('.gc-grid-data-cell')]) {
    element?.focus();
    await userEvent.keyboard('{Enter}');
    expect(handler).toHaveBeenCalledOnce();
    handler.mockClear();
  }
});

// The single record cannot be opened. If it counted as a closed group, Expand All would never give
// way to Collapse All.
test('Expand All is done once every group is open, also beside a single record', async () => {
  const screen = await render(<GcGrid {...required} records={[...groups, row(6)]} expandToggle />);
  await screen.getByRole('link', { name: 'Expand All' }).click();
  await expect.element(screen.getByRole('link', { name: 'Collapse All' })).toBeVisible();
  expect(screen.getByRole('link', { name: 'Expand All' }).elements()).toEqual([]);
});

test('each row is named by its first cell, and the sums by their labels', async () => {
  const screen = await render(
    <GcGrid {...required} records={groups} showTotal showSummary defaultOpenedIds={['a']} />,
  );
  // Without an exact match "Total" would also find "Subtotal".
  for (const name of ['Total', 'Stock', 'RSU-2', 'Subtotal'])
    await expect.element(screen.getByRole('rowheader', { name, exact: true })).toBeInTheDocument();
});

// Each case replaces one prop by something that the types forbid but a caller without types may
// pass. The case with the sort formatter gives its records in reverse, so RSU-1 comes first only
// if sorting works in spite of it.
test.each<[string, object]>([
  ['a column without a name', { columns: [...columns, { key: 'note', width: 50 }] }],
  ['a column that is none', { columns: [null, ...columns] }],
  ['a record that is none', { records: [null, row(1)] }],
  ['a record to scroll to that is null', { scrollTo: null }],
  ['a record to scroll to that is a number', { scrollTo: 1 }],
  ['a sorting that is null', { sorting: null }],
  [
    'a way to sort that is no function',
    {
      columns: columns.map((column) => ({ ...column, sortFormatter: 'length' })),
      records: [row(2), row(1)],
      sorting: { col: 'name', dir: 1 },
    },
  ],
  ['texts that are null', { labels: null, showTotal: true }],
  ['classes of records that are null', { recordKeys: null }],
  ['open groups that are no list', { defaultOpenedIds: 'a' }],
  ['a handler that is no function', { onScroll: 'scroll', onDownload: {} }],
])('%s costs no more than its own place', async (_what, odd) => {
  // The odd props come last and win over the valid ones.
  await render(<GcGrid {...required} records={[row(1)]} {...odd} />);
  // The pattern has no end, since an odd column may add its own text after the amount.
  expect(rowTexts()[0]).toMatch(/^RSU-1\|10\.00/);
});

// With no handler given, the first address leaves nothing to click and becomes text. The second
// record has no address, yet stays a link.
test('a link that may not be followed is plain text, and one without an address stays on the page', async () => {
  const links = [{ name: 'Bad', link: 'javascript:alert(1)' }, { name: 'Here' }];
  const screen = await render(
    <GcGrid
      {...required}
      columns={[{ key: 'name', name: 'Grant', width: 100, link: true }]}
      records={links.map((name, id) => ({ id, name }))}
    />,
  );
  await expect.element(screen.getByText('Bad')).toBeVisible();
  expect(screen.container.querySelectorAll('a')).toHaveLength(1);
  // Takes away a hash that the page may have. Only without one does a link with no address have to
  // stop the browser from loading the page anew.
  history.replaceState(null, '', location.pathname + location.search);
  // Dispatched by hand, so that the event can be inspected afterwards. It has to be cancelable, or
  // `defaultPrevented` would stay false whatever the link does.
  const press = new MouseEvent('click', { bubbles: true, cancelable: true });
  screen.getByText('Here').element().dispatchEvent(press);
  expect(press.defaultPrevented).toBe(true);
});

// The name in a link's record is kept as written, so "1000" gets no decimals, while the bare
// number 1000 does. Zero is text with decimals and a blank without them, and a blank is no link.
// The last member is the number of links.
test.each([
  [{ name: '1000', link: '#grant' }, '2', '1000', 1],
  [1000, '2', '1,000.00', 1],
  [0, '2', '0.00', 1],
  [0, '', '\u00a0', 0],
])('in a column of links, %j with the decimals %j shows as %j', async (value, decimals, text, links) => {
  const { container } = await render(
    <DefaultCell link decimals={decimals}>
      {value}
    </DefaultCell>,
  );
  expect(container.textContent).toBe(text);
  expect(container.querySelectorAll('a')).toHaveLength(links);
});

// The third record refers to the second by `linkId`, which brings up the label that lies over the
// row above.
test('the pointer reaches the row above through what a connected row says', async () => {
  const records = [row(1), row(2), { ...row(3), linkId: 2 }];
  const screen = await render(
    <GcGrid
      {...required}
      records={[{ uniqueRowId: 'a', name: 'Stock', children: records }]}
      defaultOpenedIds={['a']}
    />,
  );
  await screen.getByText('RSU-3').hover();
  // Two pixels inside the corner are surely within the label. The point has to hit something
  // outside the flyout; if it hit nothing at all, the result would be undefined instead of null,
  // and the test would fail.
  const { left, top } = screen.getByText('Connected Grants').last().element().getBoundingClientRect();
  expect(document.elementFromPoint(left + 2, top + 2)?.closest('.gc-grid-flyout-wrapper')).toBeNull();
});

// Only the first record has actions. The handler has to get that record together with the chosen
// entry, and the menu has to close afterwards.
test('the menu of a row says which entry of which record was chosen', async () => {
  const handler = vi.fn();
  const view = { id: 'view', name: 'View', link: '#view' };
  const records = [{ ...row(1), actions: [view] }, row(2)];
  const withMenu = [...columns, { key: 'actions', name: 'Actions', width: 80, handler }];
  const screen = await render(<GcGrid {...required} columns={withMenu} records={records} />);
  await screen.getByRole('button', { name: 'Actions' }).click();
  await screen.getByText('View').click();
  expect(handler).toHaveBeenCalledWith(expect.anything(), { record: records[0], action: view });
  await expect.element(screen.getByText('View')).not.toBeInTheDocument();
});

// Also covers scrolling to a record: it happens when the wish changes, and not again with each
// drawing.
test('thousands of rows are drawn as they come into view', async () => {
  const records = Array.from({ length: 5_000 }, (_, index) => row(index + 1));
  const onScroll = vi.fn();
  const grid = (scrollTo?: string) => (
    <GcGrid
      {...required}
      {...{ records, scrollTo, onScroll }}
      maxContentHeight={200}
      sorting={{ col: 'id', dir: 1 }}
    />
  );
  const screen = await render(grid());
  await expect.poll(() => rowTexts().length).toBeGreaterThan(0);
  // The bound is loose on purpose: it only has to tell a part of the rows from all 5,000.
  expect(rowTexts().length).toBeLessThan(500);
  // The blanks around the id must not keep the record from being found.
  await screen.rerender(grid(' 4321 '));
  await expect.element(screen.getByText('RSU-4321')).toBeInViewport();
  await expect.poll(() => onScroll.mock.calls.length).toBeGreaterThan(0);

  const box = document.querySelector('.gc-grid-container');
  // Back to the top, as a participant might scroll. Neither sorting nor the same id without its
  // blanks may pull the box down to the record again.
  box?.scrollTo({ top: 0 });
  await screen.getByRole('columnheader', { name: 'Amount' }).click();
  await screen.rerender(grid('4321'));
  expect(box?.scrollTop).toBe(0);
});

// Rows stay drawn once they have been in view, so a long scroll piles them up. Sorting has to drop
// them and start from the place that is in view.
test('sorting after a long scroll draws the rows in view at once, and no others', async () => {
  const records = Array.from({ length: 5_000 }, (_, index) => row(index + 1));
  const screen = await render(
    <GcGrid {...required} records={records} maxContentHeight={200} sorting={{ col: 'amount', dir: 1 }} />,
  );
  const box = document.querySelector('.gc-grid-container');
  for (const name of ['RSU-1001', 'RSU-2001', 'RSU-3001']) {
    // Rows are taken to be 32 pixels high: RSU-1001 has 1,000 rows above it and starts at 32,000.
    box?.scrollTo({ top: 32 * (Number(name.slice(4)) - 1) });
    await expect.element(screen.getByText(name)).toBeInViewport();
  }
  // Counted after three stops, when many rows are drawn.
  const before = rowTexts().length;
  // A plain click followed by one turn of the microtask queue leaves no time for scroll events or
  // observers, so the rows must come with the sorting itself.
  document.querySelectorAll<HTMLElement>('.gc-grid-column-cell')[1]?.click();
  await Promise.resolve();
  // The click makes the amounts descend from RSU-5000. The box still starts at row 3,001, where
  // 5,000 - 3,000 gives RSU-2000.
  expect(rowTexts()).toContain('RSU-2000|20,000.00');
  expect(rowTexts().length).toBeLessThan(before);
});

// Both faults have to be named at once, not just the first one found. The cast is needed because
// the types would reject such props.
test('a page that leaves out what the grid needs is told so', async () => {
  const wrong = { ...required, records: undefined, uniqueGridClass: 5 } as unknown as Parameters<
    typeof GcGrid
  >[0];
  const screen = await render(<GcGrid {...wrong} />);
  await expect
    .element(screen.getByText('— no "records" prop provided or invalid type, array of objects expected'))
    .toBeVisible();
  await expect.element(screen.getByText(/no "uniqueGridClass" prop/)).toBeVisible();
});

/** A renderer that hands on what it is given. */
function Probe({ take, ...props }: { take: (props: object) => void }) {
  // Called at each drawing, so the tests look at the last call. `take` itself is left out of what
  // is recorded.
  take(props);
  return null;
}

// Callers' renderers rely on these props, so a renamed or missing one would break them without an
// error in the grid.
test('renderers of callers learn what the grid knows of their place', async () => {
  const [group, heading, cell] = [vi.fn(), vi.fn(), vi.fn()];
  await render(
    <GcGrid
      {...required}
      columns={[
        {
          ...{ key: 'name', name: 'Grant', width: 120 },
          headerNameRenderer: <Probe take={group} />,
          columnHeaderRenderer: <Probe take={heading} />,
        },
        { key: 'amount', name: 'Amount', width: 100, renderer: <Probe take={cell} /> },
      ]}
      records={groups.slice(0, 1)}
      defaultOpenedIds={['a']}
      sorting={{ col: 'name', dir: 1 }}
      staticColumnsOnLeft={1}
      currencyCode="EUR"
    />,
  );
  const grid = { currencyCode: 'EUR', locale: 'en', exchangeRate: 1, uniqueGridClass: 'grants' };
  const given = (props: object) => expect.objectContaining(props);
  // The name of a group is drawn with the set of open groups and the record itself.
  expect(group).toHaveBeenLastCalledWith(given({ expanded: new Set(['a']), record: groups[0], index: 0 }));
  expect(heading).toHaveBeenLastCalledWith(
    given({ ...grid, columnKey: 'name', index: 2, columnLength: 2, columnPadding: 0, locked: true }),
  );
  // The last call comes from the third row of the group, which has the position 2. The padding is
  // what lies left of the column less the indent: 120 - 20 = 100.
  expect(cell).toHaveBeenLastCalledWith(
    given({
      ...grid,
      width: 100,
      parentIndex: 2,
      isContent: true,
      isLastCell: true,
      columnIndent: 20,
      columnPadding: 100,
    }),
  );

  // A heading's renderer can sort by any column. The new order goes to the front and the former
  // one stays behind it to decide between equal amounts.
  heading.mock.lastCall?.[0].onSort({ col: 'amount', dir: -1 });
  const sorting = [
    { col: 'amount', dir: -1 },
    { col: 'name', dir: 1 },
  ];
  await expect.poll(() => heading.mock.lastCall?.[0].sorting).toEqual(sorting);
});

// Tooltips and flyouts are in the document while hidden, and wide ones near the edge could stretch
// the page. The columns of 400 pixels and a name of 120 characters put them there.
test('what a grid says on demand gives the page around it nothing to scroll to', async () => {
  const described = columns.map((column) => ({ ...column, width: 400, description: 'What it means' }));
  const explained = groups.map((group) => ({
    ...group,
    name: 'Stock '.repeat(20),
    infoContent: 'What it is',
  }));
  const screen = await render(<GcGrid {...required} columns={described} records={explained} />);
  await expect.element(screen.getByRole('columnheader', { name: 'Amount' })).toBeInTheDocument();
  // The grid may scroll within its own box, but the page must not grow wider than the window.
  expect(document.documentElement.scrollWidth).toBe(window.innerWidth);
});

// A heading shows its tooltip while it has the focus, so a click must not leave the focus there.
// Someone at the keyboard would lose the place without it, so Enter must.
test('a tap on a heading leaves no tooltip behind, and Enter keeps the place', async () => {
  const described = columns.map((column) => ({ ...column, description: `What ${column.name} means` }));
  const screen = await render(
    <GcGrid {...required} columns={described} records={[row(1), row(2)]} sorting={{ col: 'name', dir: 1 }} />,
  );
  // The names were ascending, and the click turns them round.
  await screen.getByRole('columnheader').first().click();
  expect(rowTexts()).toEqual(['RSU-2|20.00', 'RSU-1|10.00']);
  expect(document.activeElement).toBe(document.body);

  const heading = document.querySelector<HTMLElement>('.gc-grid-column-cell');
  heading?.focus();
  // Turns the order back, which shows that the key sorts just as the click did.
  await userEvent.keyboard('{Enter}');
  expect(rowTexts()).toEqual(['RSU-1|10.00', 'RSU-2|20.00']);
  expect(document.activeElement).toBe(heading);
});

// The last column is 900 pixels wide, so that the grid has something to scroll sideways.
test.each([0, 200])('locked columns stay in place beside rows of height %i', async (maxContentHeight) => {
  const wide = [...columns, { key: 'note', name: 'Note', width: 900 }];
  await render(
    <GcGrid
      {...required}
      columns={wide}
      records={groups}
      defaultOpenedIds={['*']}
      staticColumnsOnLeft={1}
      maxContentHeight={maxContentHeight}
    />,
  );
  // Looked up anew at each call, since the cell may have been replaced in the meantime.
  const placeOf = () => document.querySelector('.gc-grid-data-cell--locked')?.getBoundingClientRect().left;
  const before = placeOf();
  document.querySelector('.gc-grid')?.scrollTo({ left: 300 });
  // Waits until the grid has really moved. Otherwise the cell could be found in its old place
  // simply because nothing had happened yet.
  await expect.poll(() => document.querySelector('.gc-grid')?.scrollLeft).toBe(300);
  await expect.poll(placeOf).toBe(before);
});
