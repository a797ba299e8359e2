/*
 * Renders lists in a browser, scrolls them and checks which rows exist, where they stand and how
 * often they are drawn. The helpers read rows from the whole document by test id, and the numbers
 * in those ids tell which records are drawn. Later tests cover a list and uncover it by
 * rerendering with isHidden, with and without a ListWrapper, to see what happens to offset and
 * focus. Polling is used where a result follows a scroll event or the end of a slide.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { List, type ListProps } from './List.tsx';
import { ListWrapper } from './ListWrapper.tsx';

/**
 * At 88 px each, the 1000 records take 88,000 px.
 */
const data = Array.from({ length: 1000 }, (_, index) => ({ name: `record ${index}` }));

const drawn = vi.fn();
/**
 * Records each draw by name. The default is needed because the template element is created without
 * a name and gets it only when a row clones it with its record.
 */
function RowTemplate({ name = '' }: { name?: string }) {
  drawn(name);
  return <button type="button">{name}</button>;
}

/** 88 px rows in a view of 600 px. */
const list: ListProps = {
  uniqueId: 'orders',
  data,
  rowDecorator: <RowTemplate />,
  recordHeight: 88,
  containerHeight: 600,
};

const box = (index = 0) => document.querySelectorAll<HTMLElement>('[data-testid="list-container"]')[index];
/**
 * Matches only ids that begin this way, so placeholder rows are left out. With two lists on the
 * page it returns the rows of both.
 */
const rows = () => [...document.querySelectorAll<HTMLElement>('[data-testid^="list-item-"]')];
const rowNumbers = () => rows().map((row) => Number(row.dataset.testid?.replace('list-item-', '')));
/**
 * Both ends are included: range(8, 18) gives 11 numbers.
 */
const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);
const scrollTo = (offset: number, index?: number) => box(index)?.scrollTo(0, offset);

// A view of 600 px holds 7 rows of 88 px, rounded up, and 2 more on either side make 11. At 880 px
// row 10 is the first in view, so drawing starts at 8. The end stops at 87,400 px, where row 993
// is first, so only 991 to 999 remain. Five rows per view make 9: 8 to 16.
test.each<[string, Partial<ListProps>, number, number[]]>([
  ['at the top', {}, 0, range(0, 10)],
  ['scrolled', {}, 880, range(8, 18)],
  ['at the end', {}, 88_000, range(991, 999)],
  ['with a given number per view', { numberOfVirtualizedRecords: 5 }, 880, range(8, 16)],
  ['with no room', { viewportVerticalDisplacement: 600 }, 0, []],
])('a list %s draws only the rows in view', async (_, properties, offset, expected) => {
  await render(<List {...list} {...properties} />);
  scrollTo(offset);
  await expect.poll(rowNumbers).toEqual(expected);
  // The prefix of the test id has 10 characters, so the slice leaves the row number. Row 8, for
  // example, must stand at 704 px.
  for (const row of rows()) expect(row.offsetTop).toBe(Number(row.dataset.testid?.slice(10)) * 88);
});

test('scrolling keeps the rows that stay in view and draws only the new ones', async () => {
  await render(<List {...list} />);
  await expect.poll(rowNumbers).toEqual(range(0, 10));
  const before = rows();
  // Forgets the first 11 draws, so that only those caused by scrolling are counted.
  drawn.mockClear();
  // 269 px is still within row 3, so drawing starts at row 1. Rows 1 to 10 were there before and
  // only 11 is new.
  scrollTo(3 * 88 + 5);
  await expect.poll(rowNumbers).toEqual(range(1, 11));
  expect(drawn.mock.calls).toEqual([['record 11']]);
  expect(rows().slice(0, 10)).toEqual(before.slice(1));
  // 344 px also falls within row 3, so nothing may be redrawn. Waiting a frame lets the scroll
  // event arrive before the count is checked.
  scrollTo(3 * 88 + 80);
  await new Promise(requestAnimationFrame);
  expect(drawn).toHaveBeenCalledTimes(1);
});

// The cases follow the order in which the list decides what to draw. Each expected text finishes
// with end, as the closing content appears in every state.
test.each<[string, Partial<ListProps>, string]>([
  ['placeholders before all else', { isLoading: true, isError: true, preloaderFakeRecordCount: 2 }, '……end'],
  ['an error before missing records', { isError: true, data: [] }, 'errorend'],
  ['what stands for missing records', { data: [] }, 'noneend'],
  [
    'every record where it draws not only those in view',
    { virtualizedList: false, data: data.slice(0, 2) },
    'record 0record 1end',
  ],
  [
    'a missing row height',
    { recordHeight: undefined },
    'Error: You likely forgot to pass `recordHeight` prop.end',
  ],
])('a list shows %s', async (_, properties, text) => {
  await render(
    <List
      {...list}
      preloaderRenderer="…"
      errorRenderer="error"
      noDataRenderer="none"
      endListRenderer="end"
      {...properties}
    />,
  );
  expect(box()?.textContent).toBe(text);
});

test('rows grow to the tallest of them, and those in view stay there, also for the next list', async () => {
  // The key makes each height a new List, so a row height that carries over must be kept outside
  // the list itself.
  const shown = (height: number) => (
    <ListWrapper>
      <List key={height} {...list} rowDecorator={<div style={{ height }} />} />
    </ListWrapper>
  );
  const place = (row: number) =>
    document.querySelector<HTMLElement>(`[data-testid="list-item-${row}"]`)?.offsetTop;
  const screen = await render(shown(50));
  expect(rows()[0]?.offsetHeight).toBe(88);
  scrollTo(10 * 88);
  await expect.poll(() => place(10)).toBe(10 * 88);

  await screen.rerender(shown(132));
  // Row 10 moves from 880 to 1320 px as the rows grow, and the offset must move along to keep it
  // at the top.
  await expect.poll(() => place(10)).toBe(10 * 132);
  expect(box()?.scrollTop).toBe(10 * 132);
  // Rows of 131 px would fit a smaller height, but the 132 px measured before still holds. There
  // is no polling here: the place must be right at once.
  await screen.rerender(shown(131));
  expect(place(10)).toBe(10 * 132);
  expect(box()?.scrollTop).toBe(10 * 132);
});

test('a covered list drops its rows and comes back where it was', async () => {
  // The two lists differ in uniqueId, under which their offsets are kept apart.
  const draw = (isHidden: boolean) => (
    <ListWrapper>
      <List {...list} isHidden={isHidden} containerHeight={300} />
      <List {...list} uniqueId="elections" isHidden={isHidden} containerHeight={300} />
    </ListWrapper>
  );
  const screen = await render(draw(false));
  scrollTo(8800);
  scrollTo(880, 1);
  await screen.rerender(draw(true));
  await expect.poll(rows).toEqual([]);
  await screen.rerender(draw(false));
  // Read without polling, so both offsets must be back as soon as the rerender is done. Row 100
  // stands at 8800 px.
  expect([box()?.scrollTop, box(1)?.scrollTop]).toEqual([8800, 880]);
  expect(rowNumbers()).toContain(100);
});

test('the row that opened a panel gets the focus back', async () => {
  const draw = (isHidden: boolean) => (
    <ListWrapper>
      <List {...list} isHidden={isHidden} />
    </ListWrapper>
  );
  const screen = await render(draw(false));
  scrollTo(8800);
  // Row 102 is two rows below the top of the view. The locator looks the button up anew each time,
  // so at the end it finds the redrawn one, not the one that was dropped.
  const opener = screen.getByRole('button', { name: 'record 102' });
  await opener.click();
  await screen.rerender(draw(true));
  await expect.poll(rows).toEqual([]);
  await screen.rerender(draw(false));
  await expect.element(opener).toHaveFocus();
});

// Without a wrapper nothing remembers the offset once the rows are gone.
test('outside a wrapper a list comes back at its top', async () => {
  const screen = await render(<List {...list} />);
  scrollTo(880);
  await screen.rerender(<List {...list} isHidden />);
  await expect.poll(rows).toEqual([]);
  await screen.rerender(<List {...list} />);
  expect(box()?.scrollTop).toBe(0);
});

test('a new list in the same wrapper takes up the offset of the one before it', async () => {
  const screen = await render(<ListWrapper>{<List {...list} />}</ListWrapper>);
  scrollTo(880);
  // Removes the list but leaves the wrapper mounted, so what the wrapper remembers outlives the
  // list.
  await screen.rerender(<ListWrapper />);
  await screen.rerender(<ListWrapper>{<List {...list} />}</ListWrapper>);
  expect(box()?.scrollTop).toBe(880);
});
