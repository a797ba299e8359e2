/*
 * Turns an order and the selection behind it into pairs of label and text for the summary panel.
 * The kind of product decides which rows there are and in what order, and moving cash has a set of
 * its own. Rows keep an empty value where nothing was chosen, and the panel puts a placeholder
 * there. Two helpers work out the costs and the quantity, the latter divided into whole shares and
 * a part once isSplit is set.
 */
import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';
import { readNumber } from '@zek/responsive-common-ui/resources';
import { traitsOf } from '#core/offer/products.ts';
import { coverCostName } from '#core/order/coverCostName.ts';
import { deliveryName } from '#core/order/deliveryName.ts';
import type { Order } from '#core/order/order.ts';
import type { Selection } from '#core/selection/selection.ts';
import { daysOf, ORDER_TYPE, SELECTION_MODE } from '#core/selection/sellChoices.ts';
import { formatShares } from '#core/selection/shareCount.ts';
import { type TextKey, t } from '#core/texts/index.ts';
import { limitOf } from '#core/worksheet/figure.ts';

export interface SummarySources {
  order: Order;
  selection: Selection;
  /** From the review on, whole shares and the part of one are told apart. */
  isSplit: boolean;
  /** It is the part of a share that is shown. */
  isFSSTabSelected: boolean;
}

type Row = readonly [label: TextKey, value: string];

/** What an order has come to, row by row. What was not chosen yet is empty. */
export function summaryRows(sources: SummarySources): readonly Row[] {
  const { order, selection } = sources;
  const { productIdentifier: product, proceedsType, grantsSelectionMode, isCash } = order;
  // Compared with false itself, so a reply that is still missing does not count as one without
  // order types.
  const hasNoChoice = grantsSelectionMode && selection.reply?.hasOrderTypes === false;
  const whenToSell = order.whenToSell ?? (hasNoChoice ? ORDER_TYPE.NOT_APPLICABLE : '');
  // The product is named only once orderedAs is set; until then its empty value passes through.
  const transaction: Row = ['common.summary.transaction', order.orderedAs && t.code(`${product}.name`)];
  const proceeds: Row = [
    'common.summary.proceeds',
    proceedsType && t.code(`transaction.${proceedsType}.name`),
  ];
  // Cash is delivered as one sum, so the choice of the part of a share has no bearing on it.
  const delivery: Row = ['common.summary.delivery', deliveryName(order, sources.isFSSTabSelected && !isCash)];
  const whatToSell: Row = ['common.summary.whattosell', whatToSellText(sources)];
  const when: Row = [
    'common.summary.whentosell',
    whenToSell ? t.code(`orderTypesCode.${whenToSell}`, '', { 0: daysOf(selection.reply, order) }) : '',
  ];
  // The row for a limit appears only where limitOf gives a text; otherwise the time of sale stands
  // alone.
  const limit = limitOf(order);
  const sale: Row[] = limit ? [when, ['reviewview.table.411', limit]] : [when];
  const base = [transaction, proceeds, delivery];
  // Tested before the product, so an order that moves cash never gets rows on shares or time of
  // sale.
  if (isCash) {
    const amount = formatNumberToCurrency(order.moveCashAmount || 0, 'USD') ?? '';
    return [...base, ['order.summary.cashflow.amount', amount]];
  }
  if (product === 'TRANSFERSHARES') return [...base, whatToSell];
  if (product === 'SELLSHARES') return [...base, whatToSell, ...sale];
  // All other products also show their costs, and have what to sell at the end.
  return [...base, ['common.summary.costs', costsText(sources)], ...sale, whatToSell];
}

function costsText({ order, selection }: SummarySources): string {
  if (order.productIdentifier === 'CASHSETTLEDSAR') return t('common.status.notApplicable');
  if (order.modifyOrderEnabled && selection.reply?.exerciseType) return t.code(selection.reply.exerciseType);
  // The finer choice goes before the general one; with neither, the empty value is returned as it
  // is.
  const cost = order.coverCostSubOption || order.coverCost;
  return cost && coverCostName(cost, order.proceedsType);
}

function whatToSellText({ order, selection, isSplit, isFSSTabSelected }: SummarySources): string {
  const ordered =
    order.grantsSelectionMode === SELECTION_MODE.TARGET_AMOUNT
      ? order.proceedsType === 'cash'
        ? order.capitalRequired
        : order.sharesRequired
      : order.whatToSell;
  // What was ordered counts even when it is 0; only where it is null or undefined does the total
  // of the selection step in, and a total of 0 gives an empty text.
  const quantity = String(ordered ?? (selection.total || ''));
  // Quantities that are not counted in shares go out unformatted, as does an empty one.
  if (!quantity || traitsOf(order.productIdentifier).lotKind !== 'shares') return quantity;
  const { hasFractions } = selection.terms;
  if (!hasFractions || !isSplit) return formatShares(quantity, hasFractions);
  // With 12.345 shares, whole is 12: the row shows 12 for the whole shares, or the remaining 0.345
  // when the part of a share is selected. A text that readNumber gives no number for counts as 0.
  const shares = readNumber(quantity) ?? 0;
  const whole = Math.trunc(shares);
  return formatShares(isFSSTabSelected ? shares - whole : whole, true);
}
