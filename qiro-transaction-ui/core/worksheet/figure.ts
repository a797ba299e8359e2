import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';
import { readNumber } from '@zek/responsive-common-ui/resources';
import type { Order } from '#core/order/order.ts';
import { isLimitOrder } from '#core/selection/sellChoices.ts';
import type { Worksheet, WorksheetRow } from './worksheet.ts';

/** Rows that count shares or state a basis: no sign of money stands before them. */
const UNSIGNED = ['204', '206', '223', '404', '405'];

/** Rows that hold rates. */
export const RATE_ROWS: readonly string[] = ['300', '301', '407', '408'];

/** Rows that the order needs, but that nobody is shown. */
const HIDDEN_ROWS = ['212', '405', '222'];

export const isRowShown = ({ isShown, labelCode }: WorksheetRow): boolean =>
  isShown && labelCode !== '' && !HIDDEN_ROWS.includes(labelCode);

/** What a row states: money in its currency, or a count. */
export function figureOf(
  { labelCode, total, currency }: Pick<WorksheetRow, 'labelCode' | 'total' | 'currency'>,
  hasFractions: boolean,
): string {
  const amount = readNumber(total);
  if (amount === undefined) return String(total);
  if (!currency) return formatNumberToCurrency(amount, 'USD', hasFractions ? 3 : 0) ?? '';
  const figure = formatNumberToCurrency(amount, currency) ?? '';
  return UNSIGNED.includes(labelCode) ? figure : `${currencySymbol(currency)}${figure}`;
}

/** The price for which an order waits, as its worksheet states it; empty where it waits for none. */
export const limitOf = ({
  whenToSell,
  limitPrice,
  limit,
}: Pick<Order, 'whenToSell' | 'limitPrice' | 'limit'>): string =>
  isLimitOrder(whenToSell) && limit > 0
    ? figureOf({ labelCode: '411', total: limitPrice, currency: 'USD' }, false)
    : '';

/** The sign of a currency; its code where nobody knows one. */
function currencySymbol(currency: string): string {
  try {
    const format = new Intl.NumberFormat('en-US', {
      style: 'currency',
      currency,
      currencyDisplay: 'narrowSymbol',
    });
    return format.formatToParts(0).find(({ type }) => type === 'currency')?.value ?? '';
  } catch {
    return '';
  }
}

/** Whether the review can say what each trade brings and costs. A trade of nothing has no figures. */
export function hasFigures({ trades }: Pick<Worksheet, 'trades'>): boolean {
  const isNumber = ({ total }: WorksheetRow) => readNumber(total) !== undefined;
  const priced = trades.filter(({ lotKeys, rows }) => lotKeys?.length || rows.length);
  return (
    priced.length > 0 &&
    priced.every(({ rows }) => {
      const shown = rows.filter(isRowShown);
      return shown.some(isNumber) && shown.every((row) => !row.currency || isNumber(row));
    })
  );
}
