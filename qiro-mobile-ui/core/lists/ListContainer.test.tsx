/*
 * Renders lists in a real browser, because heights and scroll offsets need actual layout. The
 * tests cover the height a list takes, when it returns to the top, what an empty list says, and
 * records whose members clash with property names.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderScreen } from '#testing/renderScreen.tsx';
import { EmptyList } from './EmptyList.tsx';
import { ListContainer, type ListContainerProps } from './ListContainer.tsx';
import { RecordRow } from './RecordRow.tsx';

/**
 * Each call makes a new array, which the list treats as new records even if the content is equal.
 */
const records = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));

/**
 * The fixed column leaves the list 600 - 72 = 528 px. `props` comes last so that a test can
 * replace any default.
 */
const list = (props: Partial<ListContainerProps<object>>) => (
  <div style={{ display: 'flex', flexDirection: 'column', height: 600 }}>
    <div style={{ height: 72 }} />
    <ListContainer
      uniqueId="orders"
      data={[]}
      recordHeight={88}
      drawRow={() => <RecordRow>Order</RecordRow>}
      {...props}
    />
  </div>
);

const box = () => page.getByTestId('list-container').element();

test('a list takes the height that is left on its page', async () => {
  await renderScreen(list({ data: records(100) }));
  expect(box().clientHeight).toBe(528);
});

// With 88 px a record, both 100 and 99 records reach far beyond 500 px, so an offset of 0 can only
// come from the reset and not from a list that became too short.
test.each([
  { backToTop: true, change: 'new records', offset: 0 },
  { backToTop: true, change: 'the same records', offset: 500 },
  { backToTop: false, change: 'new records', offset: 500 },
])('with backToTop $backToTop, $change leave the list at $offset', async ({ backToTop, change, offset }) => {
  const data = records(100);
  const screen = await renderScreen(list({ data, backToTop }));
  box().scrollTo(0, 500);
  await screen.rerender(list({ data: change === 'new records' ? records(99) : data, backToTop }));
  expect(box().scrollTop).toBe(offset);
});

test.each([
  { isFilterApplied: false, text: 'You currently do not have any\u00a0Open Orders' },
  { isFilterApplied: true, text: 'No records have been found that meet your filter criteria' },
])('an empty list says "$text"', async ({ isFilterApplied, text }) => {
  const screen = await renderScreen(<EmptyList label="Open Orders" isFilterApplied={isFilterApplied} />);
  expect(screen.container.textContent).toContain(text);
});

// The record says `index: 3` but stands at position 0. If its own member won, the row would look
// up a fourth record and draw nothing.
test('a record may have members of any name', async () => {
  const record = { name: 'Order 7', children: 'x', data: 1, drawRow: 2, index: 3, key: 4, ref: 'r' };
  const screen = await renderScreen(
    <ListContainer uniqueId="orders" recordHeight={88} data={[record]} drawRow={({ name }) => name} />,
  );
  expect(screen.container.textContent).toBe('Order 7');
});
