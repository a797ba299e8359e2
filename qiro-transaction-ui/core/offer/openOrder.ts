import { readCode, readNumber, readRecordIfAny, readRows } from '@zek/responsive-common-ui/resources';
import { line } from '#line';
import { type DeliveryMethod, readDeliveryMethods } from './deliveryMethods.ts';
import { type LotsReply, readLotsReply } from './lotsReply.ts';
import { readProceeds } from './proceedsOptions.ts';

/** An order that was placed before and is changed now. */
export interface OpenOrder {
  productIdentifier: string;
  /** The category under which the product was ordered. */
  productCategory: string;
  proceedsType: 'cash' | 'shares' | '';
  deliveryMethod: string;
  deliveryMethodSubOption: string;
  deliveryMethods: readonly DeliveryMethod[];
  accountNumber: string;
  coverCost: string;
  coverCostSubOption: string;
  moveCashAmount: string;
  availableCash: number;
  grantsSelectionMode: string;
  /** `grantsSelectionMode` as it was sent, which is how it goes back: orders such as transfers have none. */
  sentSelectionMode: string;
  whenToSell: string;
  limitPrice: string;
  /** `limitPrice` as a number; 0 where there is none. */
  limit: number;
  /** What was ordered: cash to raise, or shares. Null where the lots alone say it. */
  whatToSell: string | number | null;
  capitalRequired: string | number;
  sharesRequired: string | number;
  /** It waits for no price, and takes none. */
  isMarketOrder: boolean;
  modifyOrderEnabled: boolean;
  /**
   * It cannot be changed: the company does not let it, or it was executed or cancelled since the participant looked
   * at it.
   */
  isClosed: boolean;
  /** A part of it was executed or is being paid out: the rest goes the same way. */
  hasFixedDelivery: boolean;
  details: LotsReply;
}

/** States in which an order takes no change any more. */
const FINAL_STATES = ['CXL', 'EXE', 'EXP', 'REJ', 'PCXL', 'DISBURSED'];

/** States in which it takes no other delivery. */
const STATES_UNDER_WAY = ['PEXE', 'IN PROGRESS'];

/** The first attribute of an order says what it is to bring: an amount of cash, or so many shares sold. */
const TARGET = { CASH: 'STRC', SHARES: 'STRS' } as const;

export function readOpenOrder(reply: unknown): OpenOrder {
  const order = readRecordIfAny(reply);
  const productIdentifier = readCode(order.productIdentifier);
  const details = readLotsReply(order, true);
  const [mode] = details.selectionModes;
  const accountNumber = readCode(order.accountNumber);
  const limitPrice = readFigure(order.limitPrice);
  const attributes = readRows(order.grantView2Attributes).map(({ attributeName }) => readCode(attributeName));
  const [target] = attributes;
  const whatToSell = readTarget(target === TARGET.CASH ? order.capitalRequired : order.sharesRequired);
  const state = readCode(order.orderStatusIdentifier);
  return {
    productIdentifier,
    productCategory: readCode(order.productCategoryCode),
    proceedsType: readProceeds(order.proceedMode),
    deliveryMethod: readCode(order.deliveryMethod),
    deliveryMethodSubOption: readCode(order.subOptionDeliveryMethod) || accountNumber,
    deliveryMethods: readDeliveryMethods(order.deliveryMethodsDto),
    accountNumber,
    coverCost: readCode(order.exerciseCoverCostMethod),
    coverCostSubOption: readCode(order.subOptionExerciseCoverCostTaxMethod),
    moveCashAmount: productIdentifier === 'GETCASH' ? readFigure(order.moveCashAmount) || '0' : '',
    availableCash: readNumber(order.availableCash) ?? 0,
    grantsSelectionMode: readCode(order.grantsSelectedMode) || (mode?.code ?? ''),
    sentSelectionMode: readCode(order.grantsSelectedMode),
    whenToSell: mode?.orderTypes[0]?.code ?? '',
    limitPrice,
    limit: Number(limitPrice),
    whatToSell,
    capitalRequired: (target === TARGET.CASH && whatToSell) || '',
    sharesRequired: (target === TARGET.SHARES && whatToSell) || '',
    isMarketOrder: readCode(order.selectedPriorGrantOrderTypeMode) === 'MKT',
    modifyOrderEnabled: String(order.modifyOrderEnabled) === 'true',
    isClosed:
      productIdentifier === '' || attributes.includes('order.not.modifiable') || FINAL_STATES.includes(state),
    hasFixedDelivery: STATES_UNDER_WAY.includes(state),
    details,
  };
}

/** A figure as a field takes it, without the commas of large ones. */
const readFigure = (value: unknown): string => readCode(value).replaceAll(',', '');

/** What was ordered, as it goes back. With a 0, the service says nothing of it. */
function readTarget(value: unknown): string | number | null {
  if (!readNumber(value)) return null;
  return line.sendsOrdersAsKept && typeof value === 'number' ? value : readFigure(value);
}

/** Whether the limit of an open order was changed. An order that came without one needs no other. */
export const hasNewLimit = (openOrder: Pick<OpenOrder, 'limit'>, limit: number): boolean =>
  !(openOrder.limit > 0) || (limit > 0 && limit !== openOrder.limit);
