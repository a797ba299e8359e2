/*
 * Times how long the kit's list and a bare windowed list take to draw the same 10,000 records.
 * `mount` draws a list at once, records the time under its id and gives back the function that
 * removes it. After 100 rounds both lists are mounted once more and stay.
 */
import { List, RCurrency, RDate, RDefault } from '@zek/responsive-common-ui';
import { type ReactElement, useState } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';

const ROW_HEIGHT = 88;
const VIEW_HEIGHT = 600;

const records = Array.from({ length: 10_000 }, (_, index) => ({
  grant: `Grant ${index}`,
  amount: index * 1.5,
  date: [2024, 3, 5],
}));

/**
 * The members are optional because the kit's list is handed this element without any; the bare
 * list passes a whole record.
 */
function Row({ grant, amount, date }: Partial<(typeof records)[number]>) {
  return (
    <div style={{ padding: 8 }}>
      <RDefault value={grant} />
      <RCurrency value={amount} fractional={2} />
      <RDate value={date} />
    </div>
  );
}

/** The least that draws the rows in view, and two more on each side. */
function BareList() {
  const [firstInView, setFirstInView] = useState(0);
  // Scrolled to 880, the first row in view is 10 and drawing starts at 8. Seven rows fill the view
  // and four are added, so rows 8 to 18 are drawn; at the end of the records the slice is just
  // shorter.
  const first = Math.max(0, firstInView - 2);
  return (
    <div
      style={{ height: VIEW_HEIGHT, overflow: 'auto' }}
      onScroll={({ currentTarget }) => setFirstInView(Math.floor(currentTarget.scrollTop / ROW_HEIGHT))}
    >
      <ul style={{ position: 'relative', height: records.length * ROW_HEIGHT, margin: 0, padding: 0 }}>
        {records.slice(first, first + Math.ceil(VIEW_HEIGHT / ROW_HEIGHT) + 4).map((record, position) => {
          // The place among all records, not within the slice, gives the key and the offset, so a
          // row keeps both while the window moves.
          const index = first + position;
          return (
            <li
              key={index}
              style={{ position: 'absolute', top: index * ROW_HEIGHT, height: ROW_HEIGHT, width: '100%' }}
            >
              <Row {...record} />
            </li>
          );
        })}
      </ul>
    </div>
  );
}

const lists = {
  kit: (
    <List
      uniqueId="records"
      data={records}
      rowDecorator={<Row />}
      recordHeight={ROW_HEIGHT}
      containerHeight={VIEW_HEIGHT}
    />
  ),
  bare: <BareList />,
};

function mount(id: string, list: ReactElement): () => void {
  const element = document.body.appendChild(document.createElement('div'));
  element.id = id;
  const root = createRoot(element);
  const start = performance.now();
  // Without `flushSync`, React would draw later and the measurement would end before the list is
  // there. The rectangle asked for next adds the layout.
  flushSync(() => root.render(list));
  element.getBoundingClientRect();
  performance.measure(id, { start });
  return () => {
    root.unmount();
    element.remove();
  };
}

for (let round = 0; round < 100; round++) {
  for (const [id, list] of Object.entries(lists)) {
    const unmount = mount(id, list);
    // Leaves each list in place until the next frame before it is removed.
    await new Promise(requestAnimationFrame);
    unmount();
  }
}
// These stay, to be scrolled.
for (const [id, list] of Object.entries(lists)) mount(id, list);
// Set after the last two mounts, so each id has 101 entries by then.
performance.mark('finished');
