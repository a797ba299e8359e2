/*
 * Turns the answers, the picked lots and the priced worksheet into the body of the request that
 * places an order. General fields come from the order, while the orders within it follow the
 * trades of the worksheet, one for each. For every trade the lots it covers are found first, then
 * the shares it takes of each, and then the details are built lot by lot. Products without lots
 * send no such list, only the cash part.
 */
import { type Id, readCode, readText } from '@zek/responsive-common-ui/resources';
import { COVER_COST } from '#core/offer/coverCosts.ts';
import { DELIVERY } from '#core/offer/deliveryMethods.ts';
import { traitsOf } from '#core/offer/products.ts';
import type { Order } from '#core/order/order.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import type { Selection } from '#core/selection/selection.ts';
import type { AttestInfo } from '#core/worksheet/attestation.ts';
import { sentCash } from '#core/worksheet/sentValues.ts';
import type { Trade, Worksheet } from '#core/worksheet/worksheet.ts';
import { amountOf, sentShares, sharesTaken, tradedLots } from './tradedLots.ts';

export interface SubmitSources {
  order: Order;
  selection: Selection;
  /** Cash is not priced and has none. */
  worksheet: Worksheet | null;
  /** The order for which the worksheet was made. */
  pricedAs: string;
  phoneNumber: string;
  /**
   * Sent only where the exercise is paid for by a stock swap.
   */
  attestInfo: AttestInfo | null;
  /** The code of the kind of exercise. */
  exerciseType: Id;
  /** The order that is changed; empty in a new one. */
  orderRefNumber: string;
}

/** Places an order as the service has priced it. */
export function submitOrderRequest(sources: SubmitSources) {
  const { order, selection, worksheet, phoneNumber, exerciseType, orderRefNumber } = sources;
  const { lotKind, category } = traitsOf(order.productIdentifier);
  // The lot kind decides which list is added: shareOrders, grantOrders or neither. A new order
  // without a cover cost option sends the exercise type in its place, a changed one an empty text.
  // The currency is read from the first lot of grants, and is USD where there is none.
  return {
    productIdentifier: order.productIdentifier,
    productCategory: category,
    proceedMode: order.proceedsType,
    deliveryMethod: order.deliveryMethod,
    subOptionDeliveryMethod: order.deliveryMethodSubOption,
    exerciseCoverCostMethod: coverCostMethod(order, exerciseType),
    subOptionExerciseCoverCostTaxMethod:
      order.coverCostSubOption || (order.modifyOrderEnabled ? '' : exerciseType),
    grantsSelectionMode: order.sentSelectionMode,
    modifyOrderEnabled: order.modifyOrderEnabled,
    previousDeliveryMethod: order.previousDeliveryMethod,
    accountNumber: order.accountNumber,
    fairMarketValue: worksheet?.fairMarketValue ?? '',
    currency: (lotKind === 'grants' && readCode(selection.lots[0]?.row.currency)) || 'USD',
    fxRate: null,
    phoneNumber,
    cashDisbursement: {
      uniqueOrderReferenceId: worksheet?.uniqueOrderReferenceId || orderRefNumber,
      moveCashAmount: sentCash(order),
      feeAssociatedEnabled: '',
    },
    ...(lotKind === 'shares' && { shareOrders: shareOrders(sources) }),
    ...(lotKind === 'grants' && { grantOrders: grantOrders(sources) }),
    productCategoryCode: category,
    ...(lotKind !== 'grants' && { feeAssociatedEnabled: false }),
  };
}

/** Where nothing is exercised, the service expects a delivery method here: for every sale, that of a check. */
function coverCostMethod(order: Order, exerciseType: Id): Id {
  if (order.productIdentifier === 'SELLSHARES') return DELIVERY.CHECK;
  if (order.productIdentifier === 'TRANSFERSHARES') return order.deliveryMethod;
  // A change repeats the cover cost of the order, while a new order sends the code of the
  // exercise.
  return order.modifyOrderEnabled ? order.coverCost : exerciseType;
}

/** Each trade of the worksheet becomes an order of its own, with what it takes of the picked lots. */
const ordersOf = <Rest extends object>(
  { order, selection, worksheet, orderRefNumber }: SubmitSources,
  rest: (trade: Trade, lots: readonly JudgedLot[]) => Rest,
) =>
  (worksheet?.trades ?? []).map((trade) => ({
    uniqueOrderReferenceId: trade.uniqueOrderReferenceId,
    modifyUniqueOrderReferenceId: orderRefNumber || null,
    tradeType: trade.tradeType,
    limitPrice: order.limit || 0,
    ...rest(trade, tradedLots(trade, selection.lots, order)),
  }));

const grantOrders = (sources: SubmitSources) =>
  ordersOf(sources, (trade, lots) => {
    // Runs parallel to the lots, so details are built by index first and those without shares are
    // dropped afterwards. Filtering earlier would give a lot the shares of its neighbour.
    const taken = sharesTaken(trade, lots);
    return {
      attestInfo: sources.order.coverCost === COVER_COST.STOCK_SWAP ? sources.attestInfo : null,
      grantsTransactionDetailsDto: lots
        .map((lot, index) => grantDetail(lot, taken[index] ?? 0, trade, lots))
        .filter(({ sharesExercised }) => sharesExercised !== 0),
    };
  });

const shareOrders = (sources: SubmitSources) =>
  ordersOf(sources, (trade, lots) => {
    // Unlike grants, lots with 0 shares stay in the list. The value can also be the text as it was
    // typed, where the worksheet has no dates.
    const sent = sentShares(trade, lots);
    return { sharePurchaseDetailsDto: lots.map((lot, index) => shareDetail(lot, sent[index] ?? 0)) };
  });

function grantDetail(lot: JudgedLot, sharesExercised: number, trade: Trade, lots: readonly JudgedLot[]) {
  // Reads the lot's part of the figure under a label code. All lots of the trade are needed, since
  // one figure may cover several of them. The last row with the code counts; without such a row
  // the result is undefined, and each field below chooses its own substitute.
  const value = (code: string, decimals: number) => {
    const row = trade.rows.findLast(({ labelCode }) => labelCode === code);
    return row && amountOf(row, lot, lots, decimals);
  };
  // Only a flag that reads as 0 switches the field off. Text without a number gives NaN, which is
  // not 0 and leaves it on.
  const flag = Number.parseInt(readText(lot.row.dq_app_flag), 10);
  return {
    grantNumber: readText(lot.row.grantNumber),
    sharesExercised,
    sharesRetained: value('224', 3) ?? 0,
    disqualifiedDispositionEnabled: flag !== 0,
    swapSharesForTaxes: wholeNumber(value('231', 0)) ?? null,
    taxComputedForGrant: value('2001', 2) ?? 0,
    taxableCompensationShares: wholeNumber(value('233', 0)) ?? 0,
  };
}

/**
 * Cuts the fraction off, so 2.9 becomes 2. Undefined passes through, which lets the caller tell a
 * missing row from a figure of 0.
 */
const wholeNumber = (value: number | undefined) => value && Math.trunc(value);

function shareDetail(lot: JudgedLot, sharesToSell: number | string) {
  // A date may lack its day or month, which then count as 1; without a year there is no date to
  // send. The month is lowered by one because Date.UTC counts from 0, and UTC keeps the day the
  // same in every time zone.
  const [year, month = 1, day = 1] = lot.date ?? [];
  return {
    productIdentifier: lot.productId || null,
    purchaseNumber: lot.number,
    purchaseDate: year === undefined ? null : Date.UTC(year, month - 1, day),
    trusteeUserEnabled: Boolean(lot.row.trusteeUser),
    sharesToSell,
  };
}
