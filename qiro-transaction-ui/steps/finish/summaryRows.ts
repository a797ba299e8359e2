import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';
import { deliveryName } from '#core/delivery/deliveryName.ts';
import type { Order } from '#core/order/order.ts';
import { traitsOf } from '#core/order/products.ts';
import { FRACTIONAL_TRADE } from '#core/placing/orderNumbers.ts';
import type { Selection } from '#core/selection/selection.ts';
import { formatShares } from '#core/selection/shareCount.ts';
import { t } from '#core/texts/index.ts';
import type { Trade } from '#core/worksheet/worksheet.ts';
import { line } from '#line';

export interface PlacedTrade {
  order: Order;
  selection: Selection;
  /** The code of the kind of exercise; empty where there is none. */
  exerciseType: string;
  trade: Trade | undefined;
  /** The number under which the firm knows the trade; null for a model. */
  orderNumber: string | null;
}

type Row = readonly [label: string, value: string];

/** An open order names its category, which may have no text. */
export const transactionName = ({ exerciseType, productIdentifier }: Order): string =>
  t.code(exerciseType || productIdentifier, t.code(productIdentifier));

/** What there is to say of a trade that was placed, or of a model. */
export function summaryRows({ order, selection, exerciseType, trade, orderNumber }: PlacedTrade): Row[] {
  const { productIdentifier, proceedsType, whenToSell } = order;
  const { counted, rows } = traitsOf(productIdentifier);
  const isReal = orderNumber !== null;
  const hasProceeds = proceedsType !== '' || !line.omitsUnknownOnFinish;
  const { reply, terms } = selection;

  const lines: (Row | false | null | undefined)[] = [
    [
      t('FinishPage.TransactionType'),
      [transactionName(order), exerciseType && t.code(`FinishPage.exerciseType.${exerciseType}`, '')]
        .filter(Boolean)
        .join(' '),
    ],
    isReal && [t('FinishPage.OrderNumber'), orderNumber || t('common.status.notApplicable')],
    rows !== null &&
      hasProceeds &&
      counted &&
      trade && [
        t(counted.label),
        formatShares(
          trade.lines.find(({ labelCode }) => labelCode === counted.line)?.total ?? 0,
          terms.hasFractions,
        ),
      ],
    rows !== null &&
      hasProceeds && [
        t('FinishPage.proceeds'),
        t(proceedsType === 'shares' ? 'transaction.shares.name' : 'transaction.cash.name'),
      ],
    isReal &&
      hasProceeds && [
        t('FinishPage.DeliveryMethod'),
        deliveryName(order, trade?.tradeType === FRACTIONAL_TRADE),
      ],
    rows === null && [
      t('FinishPage.valueType.Amount'),
      formatNumberToCurrency(order.moveCashAmount, 'USD') ?? '',
    ],
    reply?.hasOrderTypes &&
      whenToSell !== null && [
        t('FinishPage.whenToSell'),
        t.code(`orderTypesCode.${whenToSell}`, undefined, { 0: daysOf(order, selection) }),
      ],
  ];
  return lines.filter((row): row is Row => Boolean(row));
}

/** How long an order stands that waits for its price. */
const daysOf = ({ grantsSelectionMode, whenToSell }: Order, { reply }: Selection): string =>
  reply?.selectionModes
    .find(({ code }) => code === grantsSelectionMode)
    ?.orderTypes.find(({ code }) => code === whenToSell)?.days ?? '';
