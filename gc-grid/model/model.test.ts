/*
 * Pins down the rules of the model without drawing anything: how trees become lists, how values
 * are sorted, summed and written, and how columns get their widths and headings. Most tests are
 * tables of input and expected result, run by one short body. Tree and sorting tests first pass
 * their records through flattenTree, since the functions after it work on its entries and not on
 * the caller's records.
 */
import { describe, expect, test } from 'vitest';
import { betaBuild, currentBuild } from '../build.ts';
import { applyRate, type CellFormat, formatCellValue } from './cellText.ts';
import { groupColumns, headerText, indentOf, measureColumns } from './columns.ts';
import { isDeepEqual } from './isDeepEqual.ts';
import type { GcGridColumn } from './record.ts';
import { sortBy, sortEntries } from './sorting.ts';
import { reduceRecordsByKey } from './totals.ts';
import {
  countChildren,
  findConnectedPairs,
  flattenTree,
  getContentRecords,
  groupsBelow,
  groupsOpenedFirst,
} from './tree.ts';

/**
 * These rows have no uniqueRowId and so end up as content of g2, not as groups. In the tree, g3 is
 * a group without children.
 */
const rows = [{ id: 1 }, { id: 2 }];
const tree = [
  { uniqueRowId: 'g1', amount: 99, children: [{ uniqueRowId: 'g2', children: rows }] },
  { uniqueRowId: 'g3' },
];

describe('a tree of records', () => {
  test('becomes a list in which groups stand before what they hold', () => {
    const entries = flattenTree(tree, false);
    expect(entries.map(({ groupId, parentId, level }) => [groupId, parentId, level])).toEqual([
      ['g1', null, 0],
      ['g2', 'g1', 1],
    ]);
    // The second argument decides about empty groups: true keeps g3, false drops it. A group with
    // a meta entry, such as g4, stays even with false.
    expect(flattenTree(tree, true).map(({ groupId }) => groupId)).toEqual(['g1', 'g2', 'g3']);
    expect(flattenTree([{ uniqueRowId: 'g4', meta: ['Nothing yet'] }], false)).toHaveLength(1);
    expect(countChildren(entries, false)).toBe(2);
    expect(getContentRecords(entries)).toEqual(rows);
    expect(groupsBelow('g1', entries)).toEqual(['g2']);
  });

  // The star opens the groups in list order. Naming g2 also opens g1, the group around it, and the
  // inner one comes first. An unknown id opens nothing.
  test.each([
    [['*'], ['g1', 'g2']],
    [[0], ['g2', 'g1']],
    [['g2'], ['g2', 'g1']],
    [['unknown'], []],
    [[], []],
  ])('opens %j as %j', (wanted, opened) => {
    expect(groupsOpenedFirst(wanted, flattenTree(tree, false))).toEqual(opened);
  });

  // The current build goes by linkId, the beta build by connected, whose blanks are trimmed. A
  // link counts from both sides, but a keeps its first partner b although e names it too. The link
  // of d leads to no record and gives no pair.
  test('knows who is connected with whom, in each build by its own field', () => {
    const records = [
      { id: 'a' },
      { id: 'b', linkId: 'a' },
      { id: 'c', connected: ' a ' },
      { id: 'd', linkId: 'x' },
      { id: 'e', linkId: 'a' },
      { id: ' a' },
    ];
    expect([...findConnectedPairs(records, 'id', currentBuild)]).toEqual([
      ['a', 'b'],
      ['b', 'a'],
      ['e', 'a'],
    ]);
    expect([...findConnectedPairs(records, 'id', betaBuild)]).toEqual([
      ['a', 'c'],
      ['c', 'a'],
    ]);
  });
});

// An unknown amount, undefined or -1, ranks between negative and positive ones, and two unknown
// ones keep their given order. A masked amount comes last. Texts go by character codes, so
// capitals precede small letters and Option 10 precedes Option 2.
test.each([
  [
    'numbers and numeric texts, the unknown between them',
    [10, '2', undefined, -1, -5],
    [-5, undefined, -1, '2', 10],
  ],
  ['amounts with their digits in groups', ['10,000.00', '2,000.00', 999], [999, '2,000.00', '10,000.00']],
  ['dates by time', [[2019, 3, 13], [2018, 12, 1], null], [null, [2018, 12, 1], [2019, 3, 13]]],
  [
    'texts by their letters',
    ['b', 'RSU-5', 'Option 2', 'B', 'Option 10'],
    ['B', 'Option 10', 'Option 2', 'RSU-5', 'b'],
  ],
  ['names that begin with a month as texts', ['May 2019 Grant', 'Alpha'], ['Alpha', 'May 2019 Grant']],
  ['amounts around a masked one', [3, '***', 1, 2], [1, 2, 3, '***']],
  [
    'links by their names',
    [
      { name: '10', link: '' },
      { name: '9', link: '' },
    ],
    [
      { name: '9', link: '' },
      { name: '10', link: '' },
    ],
  ],
])('sorting orders %s', (_, values, sorted) => {
  // The list and its records are frozen, so sorting that wrote to the caller's data would throw
  // here.
  const entries = flattenTree(Object.freeze(values.map((value) => Object.freeze({ value }))), false);
  const columns = [{ key: 'value', name: 'Value' }];
  const result = sortEntries(entries, [{ col: 'value', dir: 1 }], columns);
  expect(result.map(({ record }) => record.value)).toEqual(sorted);
});

test('a group sorts its own records, by its column rules and then by the next column', () => {
  const children = Object.freeze([
    { id: 1, name: 'long', rank: 3 },
    { id: 2, name: 'b', rank: 1 },
    { id: 3, name: 'a', rank: 2 },
  ]);
  // By length, a and b tie at 1 and long comes last with 4. The tie goes to rank, whose own
  // function puts the higher first: id 3 with rank 2, then id 2 with rank 1.
  const columns = [
    { key: 'name', name: 'Name', sortFormatter: (name: unknown) => String(name).length },
    { key: 'rank', name: 'Rank', sort: (one: unknown, other: unknown) => Number(other) - Number(one) },
  ];
  const sorting = [
    { col: 'name', dir: 1 },
    { col: 'rank', dir: 1 },
  ];
  const [group] = sortEntries(flattenTree([{ uniqueRowId: 'g', children }], false), sorting, columns);
  expect(group?.rows?.map(({ id }) => id)).toEqual([3, 2, 1]);
});

// A column's own sort function receives the direction, and its result must not be turned again:
// with -1 that would give 1, 2, 3. Where a formatter returns an empty text, the value itself
// counts, so b stays between a and c. Formatted texts are compared as texts, 10 before 9, while
// formatted numbers go by size with NaN last.
test.each<[string, Partial<GcGridColumn>, number, unknown[], unknown[]]>([
  [
    'a sort function of its own, which applies the direction itself',
    { sort: (one, other, direction) => direction * (Number(one) - Number(other)) },
    -1,
    [2, 3, 1],
    [3, 2, 1],
  ],
  [
    'a formatter that has nothing to say of some values',
    { sortFormatter: (value) => (value === 'b' ? '' : value) },
    1,
    ['b', 'c', 'a'],
    ['a', 'b', 'c'],
  ],
  [
    'the texts of a formatter, also where they look like numbers or dates',
    { sortFormatter: (value) => value },
    1,
    ['9', 'May 2019', '', '10', 'Alpha'],
    ['', '10', '9', 'Alpha', 'May 2019'],
  ],
  [
    'the numbers of a formatter that knows none for some values',
    { sortFormatter: Number },
    1,
    ['10', '***', '0', '9'],
    ['0', '9', '10', '***'],
  ],
])('a column is sorted by %s', (_, column, dir, values, sorted) => {
  const entries = flattenTree(
    values.map((value) => ({ value })),
    false,
  );
  const result = sortEntries(entries, [{ col: 'value', dir }], [{ key: 'value', name: 'Value', ...column }]);
  expect(result.map(({ record }) => record.value)).toEqual(sorted);
});

test('a press on a heading turns the main column round, or makes another one the main one', () => {
  const sorting = [
    { col: 'a', dir: 1 },
    { col: 'b', dir: -1 },
  ];
  // The order of the entries is their priority. A press on the main column a flips 1 to -1; b
  // moves to the front with its -1 although 1 was asked for; the new c goes in front of both.
  expect(sortBy({ col: 'a', dir: 1 }, sorting)).toEqual([{ col: 'a', dir: -1 }, sorting[1]]);
  expect(sortBy({ col: 'b', dir: 1 }, sorting)).toEqual([sorting[1], sorting[0]]);
  expect(sortBy({ col: 'c', dir: -1 }, sorting)).toEqual([{ col: 'c', dir: -1 }, ...sorting]);
});

// Unknown amounts and texts that are no plain number add nothing: 10 and '5' make 15 despite the
// -1. Grouping commas are dropped wherever they stand, so '1,23,456' counts as 123456. Plain
// addition of 0.1 and 0.2 would miss 0.3 by a rounding error, and one masked amount masks the
// whole sum.
test.each<[unknown[], unknown]>([
  [[10, '5', -1, null, 'abc'], 15],
  [['1,234.50', ' 12 ', '1,23,456', '1e3', 0.5], 125_703],
  [['1,234.50 EUR', '10,000 JPY', '12 shares', 5], 5],
  [[0.1, 0.2], 0.3],
  [[10, '$***'], '$***'],
])('the sum of %j is %j', (amounts, sum) => {
  const records = amounts.map((amount) => ({ amount }));
  expect(reduceRecordsByKey('amount', records)).toBe(sum);
});

test('columns share the width that is left, in the order of their headings', () => {
  const columns = [
    { key: 'a', name: 'A', width: '100px' },
    { key: 'b', name: 'B', width: 150 },
    { key: 'c', name: 'C' },
    { key: 'd', name: 'D', hidden: true },
    { key: 'both', name: 'Both', combine: ['a', 'c', 'd'] },
  ];
  // Column c moves next to a because they share a heading, and the hidden d drops out of it.
  const header = groupColumns(columns);
  expect(header.map(({ heading, columns }) => [heading?.name, columns.map(({ key }) => key)])).toEqual([
    ['Both', ['a', 'c']],
    [undefined, ['b']],
  ]);
  // The given widths take 100 + 150 of 500, and c gets the remaining 250 less one pixel for the
  // borders. Two columns are locked, yet b, the first one after them, also carries its offset: 100
  // + 249 = 349.
  const measured = measureColumns(header, 500, 2).flatMap((entry) => entry.columns);
  expect(measured.map(({ key, width, padding, locked }) => [key, width, padding, locked])).toEqual([
    ['a', 100, 0, true],
    ['c', 249, 100, true],
    ['b', 150, 349, false],
  ]);
  // With 300 only about 50 pixels are left for c, so the minimum width applies and the columns
  // together outgrow the room.
  expect(measureColumns(header, 300, 0)[0]?.columns[1]?.width).toBe(76);
});

test('rows are indented by their level, unless groups are drawn flat', () => {
  expect([indentOf(2, false), indentOf(2, true)]).toEqual([40, 0]);
});

test('the heading of amounts names their currency and price', () => {
  const settings = { currencyCode: 'EUR', exchangeRate: 2, currentStockPrice: 12.5 };
  const column = { key: 'a', name: 'Market Price', currencyApplied: true };
  // The price is converted before it is written: 12.5 times the rate 2 gives 25.00.
  expect(headerText(column, settings)).toBe('Market Price @25.00 (EUR)');
  expect(headerText(column, { ...settings, currentStockPrice: false })).toBe('Market Price (EUR)');
});

// Exactly -1 reads as unknown, while -1.5 is an ordinary amount. Texts that cannot be read as an
// amount, such as those with other separators or a currency, come back untouched. The currency
// code matters only with currencyApplied: JPY then rounds 1234.5 to 1,235 despite the two
// decimals. A date column ignores the decimals.
test.each<[unknown, CellFormat, string]>([
  [-1, {}, 'TBD'],
  [-1.5, {}, '-1.50'],
  ['***', {}, '***'],
  ['12***', {}, '12***'],
  ['1,234.5', {}, '1,234.50'],
  ['1.234,50', {}, '1.234,50'],
  ['1\u202f234,50', {}, '1\u202f234,50'],
  ['1’234.50', {}, '1’234.50'],
  ['0,125', {}, '0,125'],
  ['10,000 JPY', {}, '10,000 JPY'],
  ['-1 EUR', {}, '-1 EUR'],
  [1234.5, { currencyCode: 'JPY' }, '1,234.50'],
  [1234.5, { currencyCode: 'JPY', currencyApplied: true }, '1,235'],
  [[2019, 3, 13], { date: true }, '3/13/2019'],
])('in a column with decimals %j with %j reads %j', (value, format, text) => {
  expect(formatCellValue(value, { decimals: '2', ...format })).toBe(text);
});

// Only readable amounts are multiplied, 10 to 15 and '1,000' to 1500. Multiplying -1 would give
// -1.5, which no longer reads as unknown.
test('an unknown amount stays unknown in every currency', () => {
  expect([-1, '-1', 10, '1,000', '', '***', null, '10 EUR'].map((value) => applyRate(value, 1.5))).toEqual([
    -1,
    '-1',
    15,
    1500,
    '',
    '***',
    null,
    '10 EUR',
  ]);
});

test('equal data are recognised whatever functions and elements come with them', () => {
  // Each call builds a new function and an element with other random props, so the two results
  // differ in everything that must not count.
  const data = () => ({ list: [{ a: 1 }], press: () => {}, element: { $$typeof: 1, props: Math.random() } });
  expect(isDeepEqual(data(), data())).toBe(true);
  expect(isDeepEqual({ ...data(), list: [{ a: 2 }] }, data())).toBe(false);
  // The names of both sides are compared, and a missing member reads as undefined.
  expect(isDeepEqual({ a: undefined }, {})).toBe(true);
});
