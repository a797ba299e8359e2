/*
 * Works out the ranges offered beside the date controls from a single reading of the clock, so
 * that they are recomputed at each call.
 */
import type { DateRangeSelectorProps } from '@zek/responsive-common-ui';
import {
  endOfMonth,
  endOfToday,
  endOfYear,
  startOfMonth,
  startOfQuarter,
  startOfYear,
  subMonths,
  subYears,
} from 'date-fns';
import { t } from '#core/texts/index.ts';

/** The ranges that a participant can choose at once, as of now. */
export function datePresets(earliest: Date): DateRangeSelectorProps['radioGroupData'] {
  const now = new Date();
  // The last moment of the day, so that ranges up to today include all of it. The current month
  // instead runs to its own end, which may lie ahead.
  const today = endOfToday();
  // A day that the shorter month lacks becomes its last day: 31 May gives 30 April, not 1 May.
  const lastMonth = subMonths(now, 1);
  const lastYear = subYears(now, 1);
  return [
    { id: 0, displayName: t('common.filter.radio.button.all.activity'), from: earliest, to: today },
    {
      id: 1,
      displayName: t('common.filter.radio.button.current.month'),
      from: startOfMonth(now),
      to: endOfMonth(now),
    },
    {
      id: 2,
      displayName: t('common.filter.radio.button.last.month'),
      from: startOfMonth(lastMonth),
      to: endOfMonth(lastMonth),
    },
    {
      id: 3,
      displayName: t('common.filter.radio.button.quarter.to.date'),
      from: startOfQuarter(now),
      to: today,
    },
    { id: 4, displayName: t('common.filter.radio.button.year.to.date'), from: startOfYear(now), to: today },
    {
      id: 5,
      displayName: t('common.filter.radio.button.prior.year'),
      from: startOfYear(lastYear),
      to: endOfYear(lastYear),
    },
  ];
}
