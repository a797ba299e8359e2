import { readNumber, readText } from '@zek/responsive-common-ui/resources';
import { COVER_COST } from '#core/cover-costs/coverCosts.ts';
import { DELIVERY } from '#core/delivery/deliveryMethods.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import type { Selection } from '#core/selection/selection.ts';
import type { Trade, Worksheet, WorksheetLine } from '#core/worksheet/worksheet.ts';
import type { Order } from './order.ts';
import type { AttestInfo } from './orderState.ts';
import { traitsOf } from './products.ts';
import { sentCash, sentQuantity } from './sentValues.ts';

export interface SubmitSources {
  order: Order;
  selection: Selection;
  /** Cash is not priced and has none. */
  worksheet: Worksheet | null;
  phoneNumber: string;
  attestInfo: AttestInfo | null;
  /** The code of the kind of exercise. */
  exerciseType: string;
  /** The order that is changed; empty in a new one. */
  orderRefNumber: string;
}

/** Places an order as the service has priced it. */
export function submitOrderRequest(sources: SubmitSources) {
  const { order, selection, worksheet, phoneNumber, exerciseType, orderRefNumber } = sources;
  const { rows, category } = traitsOf(order.productIdentifier);
  return {
    productIdentifier: order.productIdentifier,
    productCategory: category,
    proceedMode: order.proceedsType,
    deliveryMethod: order.deliveryMethod,
    subOptionDeliveryMethod: order.deliveryMethodSubOption,
    exerciseCoverCostMethod: coverCostMethod(order, exerciseType),
    subOptionExerciseCoverCostTaxMethod:
      order.coverCostSubOption || (order.modifyOrderEnabled ? '' : exerciseType),
    grantsSelectionMode: order.grantsSelectionMode,
    modifyOrderEnabled: order.modifyOrderEnabled,
    previousDeliveryMethod: order.previousDeliveryMethod,
    accountNumber: order.accountNumber,
    fairMarketValue: worksheet?.fairMarketValue ?? '',
    currency: (rows === 'grants' && readText(selection.lots[0]?.row.currency)) || 'USD',
    fxRate: null,
    phoneNumber,
    cashDisbursement: {
      uniqueOrderReferenceId: worksheet?.uniqueOrderReferenceId || orderRefNumber,
      moveCashAmount: sentCash(order),
      feeAssociatedEnabled: '',
    },
    ...(rows === 'shares' && { shareOrders: shareOrders(sources) }),
    ...(rows === 'grants' && { grantOrders: grantOrders(sources) }),
    productCategoryCode: category,
    ...(rows !== 'grants' && { feeAssociatedEnabled: false }),
  };
}

/** Whether a request takes nothing of any lot, because the worksheet names none that the wizard knows. */
export function isForNothing({ shareOrders, grantOrders }: ReturnType<typeof submitOrderRequest>): boolean {
  const quantities =
    shareOrders?.flatMap((order) => order.sharePurchaseDetailsDto.map((lot) => lot.sharesToSell)) ??
    grantOrders?.flatMap((order) => order.grantsTransactionDetailsDto.map((lot) => lot.sharesExercised));
  return quantities !== undefined && !quantities.some(Number);
}

function coverCostMethod(order: Order, exerciseType: string): string {
  if (order.productIdentifier === 'SELLSHARES') return DELIVERY.CHECK;
  if (order.productIdentifier === 'TRANSFERSHARES') return order.deliveryMethod;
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
    limitPrice: Number(order.limitPrice) || 0,
    ...rest(trade, tradedLots(trade, selection.lots, order.modifyOrderEnabled)),
  }));

const grantOrders = (sources: SubmitSources) =>
  ordersOf(sources, (trade, lots) => ({
    attestInfo: sources.order.coverCost === COVER_COST.STOCK_SWAP ? sources.attestInfo : null,
    grantsTransactionDetailsDto: lots
      .map((lot) => grantDetail(lot, trade, lots))
      .filter(({ sharesExercised }) => sharesExercised !== 0),
  }));

const shareOrders = (sources: SubmitSources) =>
  ordersOf(sources, (trade, lots) => ({
    sharePurchaseDetailsDto: lots.map((lot) => shareDetail(lot, trade, lots)),
  }));

/** A worksheet names lots by their numbers, or by number and date: "G1;03/05/2024". */
const fullKey = ({ number, date }: JudgedLot) => {
  const [year, month = 0, day = 0] = date ?? [];
  return `${number};${[String(month).padStart(2, '0'), String(day).padStart(2, '0'), year].join('/')}`;
};

/** The picked lots that a trade names, in its order. */
function tradedLots({ lotKeys }: Trade, lots: readonly JudgedLot[], isOpenOrder: boolean) {
  const named = [...new Set((lotKeys ?? []).flatMap((key) => lots.filter((lot) => isNamed(lot, key))))];
  const picked = named.filter(({ isSelected, quantity }) => isSelected && Number(quantity) > 0);
  // Of an open order for an amount, only the worksheet knows what it takes of which lot.
  return isOpenOrder && picked.length === 0 ? named : picked;
}

const isNamed = (lot: JudgedLot, key: string) =>
  key.includes(';') ? withoutBlanks(key) === fullKey(lot) : key.trim() === lot.number;

const withoutBlanks = (key: string) =>
  key
    .split(';')
    .map((part) => part.trim())
    .join(';');

function grantDetail(lot: JudgedLot, trade: Trade, tradedLots: readonly JudgedLot[]) {
  const value = (code: string, decimals: number) => {
    const line = trade.lines.findLast(({ labelCode }) => labelCode === code);
    return line && valueOfLot(line, lot, tradedLots, decimals);
  };
  const flag = Number.parseInt(readText(lot.row.dq_app_flag), 10);
  return {
    grantNumber: readText(lot.row.grantNumber),
    sharesExercised: value('206', 3) ?? 0,
    sharesRetained: value('224', 3) ?? 0,
    disqualifiedDispositionEnabled: flag !== 0,
    swapSharesForTaxes: wholeNumber(value('231', 0)) ?? null,
    taxComputedForGrant: value('2001', 2) ?? 0,
    taxableCompensationShares: wholeNumber(value('233', 0)) ?? 0,
  };
}

const wholeNumber = (value: number | undefined) => value && Math.trunc(value);

function shareDetail(lot: JudgedLot, { lines }: Trade, tradedLots: readonly JudgedLot[]) {
  const line = lines.find(({ labelCode }) => labelCode === '223' || labelCode === '404');
  const hasParts = tradedLots.some(({ quantity }) => !Number.isInteger(Number(quantity)));
  const isPicked = Number(lot.quantity) > 0;
  const [year, month = 1, day = 1] = lot.date ?? [];
  return {
    productIdentifier: lot.productId || null,
    purchaseNumber: lot.number,
    purchaseDate: year === undefined ? null : Date.UTC(year, month - 1, day),
    trusteeUserEnabled: Boolean(lot.row.trusteeUser),
    // A worksheet without dates cannot tell purchases of one number apart; the participant could.
    sharesToSell:
      line && (hasParts || !isPicked || hasFullKeys(line))
        ? valueOfLot(line, lot, tradedLots, 3)
        : sentQuantity(lot),
  };
}

const hasFullKeys = ({ byLot }: WorksheetLine) => Object.keys(byLot).some((key) => key.includes(';'));

/** The figure of a line for one lot. Lots that the worksheet cannot tell apart share one, by what is taken of each. */
function valueOfLot(
  line: WorksheetLine,
  lot: JudgedLot,
  tradedLots: readonly JudgedLot[],
  decimals: number,
): number {
  const keyOf = hasFullKeys(line) ? fullKey : ({ number }: JudgedLot) => number;
  const value = readNumber(line.byLot[keyOf(lot)]) ?? 0;
  const sharing = tradedLots.filter((other) => keyOf(other) === keyOf(lot));
  const quantityOf = (lots: readonly JudgedLot[]) =>
    lots.reduce((sum, { quantity, total }) => sum + (Number(quantity) || total), 0);
  const position = sharing.indexOf(lot);
  const valueUpTo = (end: number) =>
    Number(((value * quantityOf(sharing.slice(0, end))) / quantityOf(sharing)).toFixed(decimals));
  // What was rounded off here goes to the next lot: together they make the whole figure.
  return sharing.length < 2
    ? value
    : Number((valueUpTo(position + 1) - valueUpTo(position)).toFixed(decimals));
}
