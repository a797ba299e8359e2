import type { GcGridColumn } from '../index.tsx';

/** Grants for a grid, some of them in groups. */
export const columns: GcGridColumn[] = [
  { key: 'name', name: 'Grant', width: 120 },
  { key: 'amount', name: 'Amount', width: 100, total: true, summary: true, decimals: '2' },
];
export const row = (id: number, amount: unknown = id * 10) => ({ id, name: `RSU-${id}`, amount });
export const groups = [
  { uniqueRowId: 'a', name: 'Stock', children: [row(2), row(1), row(3, -1)] },
  { uniqueRowId: 'b', name: 'Options', childrenOverrideMessage: 'Not now', children: [row(4), row(5)] },
];
export const required = { columns, recordUniqueField: 'id', uniqueGridClass: 'grants' };

/** The lines that show, with their cells between bars. */
export const linesOf = (selector: string) =>
  Array.from(document.querySelectorAll(selector), (line) =>
    Array.from(line.children, ({ textContent }) => textContent?.trim()).join('|'),
  );
export const rowTexts = () => linesOf('.gc-grid-content-row');
