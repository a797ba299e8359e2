/*
 * Builds the label and value pairs that sum up an order on the last step. The order supplies the
 * choices, the trades the number of shares, and the selection how these are formatted and what is
 * known of order types. Each row is written next to its condition, and rows that do not apply are
 * filtered out at the end. A null order number means a model throughout.
 */
import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';
import { type Id, readNumber } from '@zek/responsive-common-ui/resources';
import { sumOfShares } from '#core/offer/lots.ts';
import { traitsOf } from '#core/offer/products.ts';
import { deliveryName } from '#core/order/deliveryName.ts';
import type { Order } from '#core/order/order.ts';
import type { Selection } from '#core/selection/selection.ts';
import { daysOf } from '#core/selection/sellChoices.ts';
import { formatShares } from '#core/selection/shareCount.ts';
import { t } from '#core/texts/index.ts';
import { limitOf } from '#core/worksheet/figure.ts';
import { FRACTIONAL_TRADE, type Trade } from '#core/worksheet/worksheet.ts';
import { line } from '#line';

export interface PlacedTrades {
  order: Order;
  selection: Selection;
  /** The code of the kind of exercise; empty where there is none. */
  exerciseType: Id;
  /** None for cash. */
  trades: readonly Trade[];
  /** The numbers under which the firm knows the trades; null for a model. */
  orderNumber: string | null;
}

type Row = readonly [label: string, value: string];

/** The category of an open order may have no text. */
export const transactionName = ({ orderedAs, productIdentifier }: Order): string =>
  t.code(orderedAs || productIdentifier, t.code(productIdentifier));

/** What there is to say of trades that were placed, or of a model. */
export function outcomeRows({ order, selection, exerciseType, trades, orderNumber }: PlacedTrades): Row[] {
  const { isCash, proceedsType, whenToSell } = order;
  const { counted } = traitsOf(order.productIdentifier);
  // Compares with null on purpose: an empty number still belongs to a placed order and is shown as
  // not applicable.
  const isReal = orderNumber !== null;
  // Where the kind of proceeds is unknown, some releases leave out the rows on share count,
  // proceeds and delivery; the others show them, with the proceeds named as cash.
  const hasProceeds = proceedsType !== '' || !line.omitsUnknownOnFinish;
  const { reply, terms } = selection;
  const limit = limitOf(order);
  // A trade without the counted row adds 0, so it does not spoil the sum of the others.
  const countIn = ({ rows }: Trade) =>
    readNumber(rows.find(({ labelCode }) => labelCode === counted?.row)?.total) ?? 0;

  // The order of the entries is the order on screen. An entry whose condition fails leaves a falsy
  // value in its place. The share count adds up all trades, so 2 and 3 give 5.000, whereas the
  // delivery is judged by the first trade alone. A kind of exercise without a text yields an empty
  // string and is dropped before joining, which avoids a trailing space.
  const rows: (Row | false | null | undefined)[] = [
    [
      t('FinishPage.TransactionType'),
      [transactionName(order), exerciseType && t.code(`FinishPage.exerciseType.${exerciseType}`, '')]
        .filter(Boolean)
        .join(' '),
    ],
    isReal && [t('FinishPage.OrderNumber'), orderNumber || t('common.status.notApplicable')],
    counted &&
      hasProceeds &&
      trades.length > 0 && [
        t(counted.label),
        formatShares(sumOfShares(trades.map(countIn)), terms.hasFractions),
      ],
    !isCash &&
      hasProceeds && [
        t('FinishPage.proceeds'),
        t(proceedsType === 'shares' ? 'transaction.shares.name' : 'transaction.cash.name'),
      ],
    isReal &&
      hasProceeds && [
        t('FinishPage.DeliveryMethod'),
        deliveryName(order, trades[0]?.tradeType === FRACTIONAL_TRADE),
      ],
    isCash && [t('FinishPage.valueType.Amount'), formatNumberToCurrency(order.moveCashAmount, 'USD') ?? ''],
    reply?.hasOrderTypes &&
      whenToSell !== null && [
        t('FinishPage.whenToSell'),
        t.code(`orderTypesCode.${whenToSell}`, undefined, { 0: daysOf(reply, order) }),
      ],
    limit !== '' && [`${t('reviewview.table.411')}:`, limit],
  ];
  // The type guard is needed for the return type, since `Boolean` by itself may not narrow the
  // list to rows.
  return rows.filter((row): row is Row => Boolean(row));
}
