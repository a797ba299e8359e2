/*
 * Holds the readers to what they make of replies that are well formed, empty or odd. Two tables
 * hand each reply to a strict reader and its lenient twin, which part only over empty replies:
 * what is filled but of the wrong shape fails in both.
 */
import { expect, test } from 'vitest';
import {
  readCode,
  readDate,
  readList,
  readListIfAny,
  readNumber,
  readRecord,
  readRecordIfAny,
  readRows,
} from './index.ts';

/**
 * Turns a throw into a plain word, so that one table can hold results and failures alike.
 */
const outcome = (read: (reply: unknown) => unknown, reply: unknown) => {
  try {
    return read(reply);
  } catch {
    return 'fails';
  }
};

// An empty list has no keys and so counts as nothing, while `[{ a: 1 }]` has one and goes on to
// `readRecord`, which throws on lists.
test.each([
  { reply: { a: 1 }, record: { a: 1 }, ifAny: { a: 1 } },
  { reply: {}, record: {}, ifAny: {} },
  { reply: [], record: 'fails', ifAny: {} },
  { reply: null, record: 'fails', ifAny: {} },
  { reply: undefined, record: 'fails', ifAny: {} },
  { reply: [{ a: 1 }], record: 'fails', ifAny: 'fails' },
  { reply: 'closed', record: 'fails', ifAny: 'fails' },
])('the record in the reply $reply', ({ reply, record, ifAny }) => {
  expect([outcome(readRecord, reply), outcome(readRecordIfAny, reply)]).toEqual([record, ifAny]);
});

test.each([
  { reply: [{ a: 1 }], list: [{ a: 1 }], ifAny: [{ a: 1 }] },
  { reply: [], list: [], ifAny: [] },
  { reply: null, list: 'fails', ifAny: [] },
  { reply: '', list: 'fails', ifAny: [] },
  { reply: {}, list: 'fails', ifAny: [] },
  { reply: { a: 1 }, list: 'fails', ifAny: 'fails' },
  { reply: 'closed', list: 'fails', ifAny: 'fails' },
])('the list in the reply $reply', ({ reply, list, ifAny }) => {
  expect([outcome(readList, reply), outcome(readListIfAny, reply)]).toEqual([list, ifAny]);
});

test.each([
  ['1  ', '1'],
  [' QUICK_SALE', 'QUICK_SALE'],
  [3, '3'],
  [null, ''],
  [{ code: 1 }, ''],
])('%j is the code %j', (value, code) => {
  expect(readCode(value)).toBe(code);
});

// `Number(' ')` would be 0 and `Number([7])` would be 7; blank texts and lists are therefore never
// converted, and come out as undefined.
test.each([
  [1234.5, 1234.5],
  ['1234.5', 1234.5],
  [' 1,234,567.5 ', 1_234_567.5],
  ['-1', -1],
  ['0', 0],
  ['', undefined],
  [' ', undefined],
  ['12 USD', undefined],
  [Number.NaN, undefined],
  [null, undefined],
  [true, undefined],
  [[7], undefined],
])('%j is the number %j', (value, number) => {
  expect(readNumber(value)).toBe(number);
});

// An empty part reads as undefined, which is no whole number, so the entire date is null.
test.each([
  { sent: [2024, 3, 5], date: [2024, 3, 5] },
  { sent: ['2024', '03', '05'], date: [2024, 3, 5] },
  { sent: [2024, 3, 5, 16, 30], date: [2024, 3, 5] },
  { sent: [2024, 3], date: null },
  { sent: [2024, '', 5], date: null },
  { sent: '2024-03-05', date: null },
])('$sent is the date $date', ({ sent, date }) => {
  expect(readDate(sent)).toEqual(date);
});

test('an odd place in a list costs no more than itself', () => {
  expect(readRows([{ a: 1 }, null, 7, 'closed', [], [{ b: 2 }], {}])).toEqual([{ a: 1 }, {}]);
});
