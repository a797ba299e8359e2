import { SNAPSHOT_PERIOD_LIMIT } from './constants.ts';

/** A date, a list of year, month (from 1) and day, or a text or milliseconds that the browser can read. */
export type DateValue = Date | readonly number[] | string | number;

export const dateParser = (value: DateValue): Date => {
  if (value instanceof Date || typeof value === 'string' || typeof value === 'number') return new Date(value);
  const [year = Number.NaN, month = 1, day = 1] = value;
  return new Date(year, month - 1, day);
};

const timeOf = (value: DateValue) => dateParser(value).getTime();

export const datesComparator = (first: DateValue, second: DateValue) =>
  Math.sign(timeOf(first) - timeOf(second));

export const startOfDay = (date: DateValue = new Date()): Date => {
  const start = dateParser(date);
  start.setHours(0, 0, 0, 0);
  return start;
};

/** Compares moments, not days. */
export const isDayBefore = (first: DateValue, second: DateValue) => timeOf(first) < timeOf(second);

export const isSameDay = (first: DateValue, second: DateValue) =>
  startOfDay(first).getTime() === startOfDay(second).getTime();

export const startOfMonth = (value: DateValue): Date => {
  const start = startOfDay(value);
  start.setDate(1);
  return start;
};

export const isSameMonth = (first: DateValue, second: DateValue) =>
  startOfMonth(first).getTime() === startOfMonth(second).getTime();

/** Milliseconds of midnight UTC of the day that a date value names. */
export const getUTCdate = (value: DateValue): number => {
  const date = dateParser(value);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
};
export const convertDateToNumber = getUTCdate;

export const convertNumberToDate = (time: number) => new Date(time);

export const newUTCDate = (...parts: Parameters<typeof Date.UTC>) => new Date(Date.UTC(...parts));

/** The same day of another month, or its last day where it is shorter. */
export const addMonthsToDate = (date: Date, months: number): Date => {
  const moved = new Date(date);
  moved.setMonth(date.getMonth() + months);
  if (moved.getDate() !== date.getDate()) moved.setDate(0);
  return moved;
};

/** Milliseconds of now, moved by months. */
export const getHistoryDate = (months: number): number => {
  const now = new Date();
  const moved = new Date(now);
  moved.setUTCMonth(now.getUTCMonth() + months);
  if (moved.getUTCDate() !== now.getUTCDate()) moved.setUTCDate(0);
  return moved.getTime();
};

/** Milliseconds of the time from which on snapshots are loaded. */
export const getSnapshotLoadPeriod = (): number =>
  addMonthsToDate(new Date(), -12 * SNAPSHOT_PERIOD_LIMIT).getTime();
