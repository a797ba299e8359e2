/*
 * Times how long several grids and plain tables take to draw the same 10,000 records, flat or in
 * groups, and to answer one press. Each round puts a chosen subject into a new box, waits for its
 * first cell, lets it settle, presses it and waits for its text to change. `measure` records both
 * times as performance entries. The boxes of the last round stay on the page, and the mark
 * "finished" tells that all entries are there.
 */
import GcGrid from '@zek/gc-grid';
import { AllCommunityModule, type ColDef, ModuleRegistry } from 'ag-grid-community';
import { AgGridReact } from 'ag-grid-react';
import { type ReactElement, useState } from 'react';
import { createRoot } from 'react-dom/client';

// AG Grid takes its features from registered modules, so this has to run before its grid is first
// drawn.
ModuleRegistry.registerModules([AllCommunityModule]);

const VIEW_HEIGHT = 600;
const GROUPS = 200;
const ROUNDS = 3;

/**
 * The factors 7919 and 7907 share no divisor with 10,000, so no number comes twice and the order
 * looks shuffled: indexes 1 and 2 give "Grant 7919" and "Grant 5838". Sorting by these columns
 * therefore has to move rows.
 */
const records = Array.from({ length: 10_000 }, (_, index) => ({
  id: index,
  grant: `Grant ${(index * 7919) % 10_000}`,
  shares: index * 3,
  amount: ((index * 7907) % 10_000) * 1.5,
  status: index % 2 ? 'Open' : 'Closed',
}));
type Field = Exclude<keyof (typeof records)[number], 'id'>;
const fields: Field[] = ['grant', 'shares', 'amount', 'status'];

/**
 * The records are cut into equal runs of 50: group 3 holds those from 150 to 199.
 */
const groups = Array.from({ length: GROUPS }, (_, index) => ({
  uniqueRowId: `group-${index}`,
  name: `Group ${index}`,
  children: records.slice((index * records.length) / GROUPS, ((index + 1) * records.length) / GROUPS),
}));

const gridProps = {
  columns: fields.map((key) => ({ key, name: key, width: 150 })),
  recordUniqueField: 'id',
  uniqueGridClass: 'bench',
  maxContentHeight: VIEW_HEIGHT,
  sorting: { col: 'id', dir: 1 },
} as const;

/** The least that shows and sorts the records: a table with all of them. */
function PlainTable() {
  const [field, setField] = useState<Field>();
  // `toSorted` makes a copy, because the other subjects draw from the same `records`. Grants
  // compare as text, so "Grant 10" comes before "Grant 2".
  const shown = field ? records.toSorted((one, other) => (one[field] > other[field] ? 1 : -1)) : records;
  return (
    <div style={{ height: VIEW_HEIGHT, overflow: 'auto' }}>
      <table>
        <thead>
          <tr>
            {fields.map((name) => (
              <th key={name} onClick={() => setField(name)}>
                {name}
              </th>
            ))}
          </tr>
        </thead>
        <TableRows rows={shown} />
      </table>
    </div>
  );
}

const TableRows = ({ rows }: { rows: typeof records }) => (
  <tbody>
    {rows.map((record) => (
      <tr key={record.id}>
        {fields.map((name) => (
          <td key={name}>{record[name]}</td>
        ))}
      </tr>
    ))}
  </tbody>
);

/**
 * Each group has a table body for its name, and a second one for its rows only while open. One
 * button opens or closes all groups together.
 */
function PlainGroups() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <div style={{ height: VIEW_HEIGHT, overflow: 'auto' }}>
      <button type="button" onClick={() => setIsOpen(!isOpen)}>
        All
      </button>
      <table>
        {groups.flatMap(({ name, children }) => [
          <tbody key={name}>
            <tr>
              <td colSpan={fields.length}>{name}</td>
            </tr>
          </tbody>,
          isOpen && <TableRows key={`${name} rows`} rows={children} />,
        ])}
      </table>
    </div>
  );
}

const columnDefs: ColDef[] = fields.map((field) => ({ field, width: 150 }));

interface Subject {
  element: ReactElement;
  /** Finds the first cell with a value, once it is drawn. */
  cell: string;
  /** Sorts by the first column, or opens all groups. */
  press: string;
}

const subjects = {
  grid: {
    element: <GcGrid {...gridProps} records={records} />,
    cell: '.gc-grid-content-row .gc-grid-formatted-value',
    press: '.gc-grid-column-cell',
  },
  table: { element: <PlainTable />, cell: 'td', press: 'th' },
  agGrid: {
    element: (
      <div style={{ height: VIEW_HEIGHT, width: 600 }}>
        <AgGridReact rowData={records} columnDefs={columnDefs} animateRows={false} />
      </div>
    ),
    cell: '[row-index="0"] .ag-cell',
    press: '.ag-header-cell-label',
  },
  groups: {
    element: <GcGrid {...gridProps} records={groups} expandToggle />,
    cell: '.gc-grid-group-name, .gc-grid-formatted-value',
    press: '[data-unique="bench-btn-expand-all"]',
  },
  plainGroups: { element: <PlainGroups />, cell: 'td', press: 'button' },
} satisfies Record<string, Subject>;

/**
 * A timer starts a new task, so drawing that React or a grid has put off can run between two
 * looks. Awaiting a resolved promise would not let it.
 */
const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/** Measures how long it takes until `isDone`, with everything laid out. */
async function measure(name: string, act: () => void, isDone: () => boolean): Promise<void> {
  const start = performance.now();
  act();
  // There is no time limit here: a selector that finds nothing keeps this waiting for good.
  while (!isDone()) await nextTask();
  // Asking for a rectangle makes the browser do the pending layout now, so its cost falls within
  // the measured time.
  document.body.getBoundingClientRect();
  performance.measure(name, { start });
}

/** An address that ends in "#grid,agGrid" asks for these alone. */
const chosen = Object.entries(subjects).filter(
  ([name]) => !location.hash || location.hash.slice(1).split(',').includes(name),
);

// Subjects take turns within a round, so a slow spell of the machine does not fall on one alone.
// Each gets three entries of a kind, such as "grid mount".
for (let round = 0; round < ROUNDS; round++) {
  for (const [name, { element, cell, press }] of chosen) {
    const box = document.createElement('div');
    // In view, because the grids draw no rows elsewhere.
    document.body.prepend(box);
    box.id = name;
    const root = createRoot(box);
    const find = (selector: string) => box.querySelector<HTMLElement>(selector);
    await measure(
      `${name} mount`,
      () => root.render(element),
      () => find(cell) !== null,
    );
    // Twenty tasks give a grid time for what it still does after its first cell, so that this does
    // not count towards the press.
    for (let settling = 0; settling < 20; settling++) await nextTask();

    // Read only after settling, since any change of text from here on ends the measurement of the
    // press.
    const before = box.textContent;
    await measure(
      `${name} press`,
      () => find(press)?.click(),
      () => box.textContent !== before,
    );
    if (round === ROUNDS - 1) continue; // These stay, to be scrolled.
    root.unmount();
    box.remove();
  }
}
performance.mark('finished');
