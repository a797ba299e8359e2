import { expect, test } from 'vitest';
import { readRecord, readRecordIfAny } from './index.ts';

test.each([
  { reply: { a: 1 }, record: { a: 1 }, ifAny: { a: 1 } },
  { reply: {}, record: {}, ifAny: {} },
  { reply: [], record: 'fails', ifAny: {} },
  { reply: null, record: 'fails', ifAny: {} },
  { reply: [{ a: 1 }], record: 'fails', ifAny: 'fails' },
  { reply: 'closed', record: 'fails', ifAny: 'fails' },
])('the record in the reply $reply', ({ reply, record, ifAny }) => {
  const outcome = (read: (reply: unknown) => unknown) => {
    try {
      return read(reply);
    } catch {
      return 'fails';
    }
  };
  expect([outcome(readRecord), outcome(readRecordIfAny)]).toEqual([record, ifAny]);
});
