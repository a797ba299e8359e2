export { applyCurrencyRate, formatNumberToCurrency, formatNumberToLocale } from './amounts.ts';
export { formatDateToLocale, formatUTCDateToLocale, getFormattedDateString } from './dates.ts';
export { readAmount } from './readAmount.ts';
export { readCalendarDay } from './readCalendarDay.ts';
export { sumOf } from './sumOf.ts';
