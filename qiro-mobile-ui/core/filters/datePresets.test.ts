/*
 * Checks the ranges of datePresets with the clock stopped at 15:00 on 31 May 2024, a day of the
 * month that April lacks.
 */
import { format } from 'date-fns';
import { expect, test, vi } from 'vitest';
import { datePresets } from './datePresets.ts';

test('the ranges to pick at once are whole calendar periods up to today', () => {
  vi.useFakeTimers({ now: new Date(2024, 4, 31, 15) });
  const presets = datePresets(new Date(2021, 2, 9));
  // The real clock returns before the assertion, so a failed expectation leaves no stopped clock
  // behind.
  vi.useRealTimers();
  const time = (date: Date) => format(date, 'yyyy-MM-dd HH:mm');
  expect(presets.map(({ displayName, from, to }) => [displayName, time(from), time(to)])).toEqual([
    ['All Activity', '2021-03-09 00:00', '2024-05-31 23:59'],
    ['Current month', '2024-05-01 00:00', '2024-05-31 23:59'],
    ['Last month', '2024-04-01 00:00', '2024-04-30 23:59'],
    ['Quarter to date', '2024-04-01 00:00', '2024-05-31 23:59'],
    ['Year to date', '2024-01-01 00:00', '2024-05-31 23:59'],
    ['Prior year', '2023-01-01 00:00', '2023-12-31 23:59'],
  ]);
});
