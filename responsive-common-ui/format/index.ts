export { applyCurrencyRate, formatNumberToCurrency, formatNumberToLocale } from './amounts.ts';
export { formatDateToLocale, formatUTCDateToLocale, getFormattedDateString } from './dates.ts';
export { readCalendarDay } from './readCalendarDay.ts';
