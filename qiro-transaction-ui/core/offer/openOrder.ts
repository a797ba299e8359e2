import { readId, readNumber, readRecord, readRows, readText } from '@zek/responsive-common-ui/resources';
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
  /** The same as it was sent, which is how it goes back: orders such as transfers have none. */
  sentSelectionMode: string;
  whenToSell: string;
  limitPrice: string;
  /** The same as a number; 0 where there is none. */
  limit: number;
  /** What was ordered: cash to raise, or shares. */
  whatToSell: string | number;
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
  details: LotsReply;
}

/** States in which an order takes no change any more. */
const FINAL_STATES = ['CXL', 'EXE', 'EXP', 'REJ', 'PCXL', 'PEXE', 'IN PROGRESS', 'DISBURSED'];

/** The first attribute of an order says what it is to bring: an amount of cash, or so many shares sold. */
const TARGET = { CASH: 'STRC', SHARES: 'STRS' } as const;

export function readOpenOrder(reply: unknown): OpenOrder {
  const order = readRecord(reply || {});
  const productIdentifier = readText(order.productIdentifier);
  const details = readLotsReply(order, true);
  const [mode] = details.selectionModes;
  const accountNumber = readText(order.accountNumber).trim();
  const limitPrice = readText(order.limitPrice);
  const attributes = readRows(order.grantView2Attributes).map(({ attributeName }) => attributeName);
  const [target] = attributes;
  const whatToSell = (line.sendsOrdersAsKept ? readId : readText)(
    target === TARGET.CASH ? order.capitalRequired : order.sharesRequired,
  );
  return {
    productIdentifier,
    productCategory: readText(order.productCategoryCode),
    proceedsType: readProceeds(order.proceedMode),
    deliveryMethod: readText(order.deliveryMethod).trim(),
    deliveryMethodSubOption: readText(order.subOptionDeliveryMethod) || accountNumber,
    deliveryMethods: readDeliveryMethods(order.deliveryMethodsDto),
    accountNumber,
    coverCost: readText(order.exerciseCoverCostMethod),
    coverCostSubOption: readText(order.subOptionExerciseCoverCostTaxMethod),
    moveCashAmount: productIdentifier === 'GETCASH' ? readText(order.moveCashAmount) || '0' : '',
    availableCash: readNumber(order.availableCash) ?? 0,
    grantsSelectionMode: readText(order.grantsSelectedMode) || (mode?.code ?? ''),
    sentSelectionMode: readText(order.grantsSelectedMode),
    whenToSell: mode?.orderTypes[0]?.code ?? '',
    limitPrice,
    limit: Number(limitPrice),
    whatToSell,
    capitalRequired: target === TARGET.CASH ? whatToSell : '',
    sharesRequired: target === TARGET.SHARES ? whatToSell : '',
    isMarketOrder: readText(order.selectedPriorGrantOrderTypeMode) === 'MKT',
    modifyOrderEnabled: order.modifyOrderEnabled === true,
    isClosed:
      productIdentifier === '' ||
      attributes.includes('order.not.modifiable') ||
      FINAL_STATES.includes(readText(order.orderStatusIdentifier).trim()),
    details,
  };
}

/** Whether the limit of an open order was changed. An order that came without one needs no other. */
export const hasNewLimit = (openOrder: Pick<OpenOrder, 'limit'>, limit: number): boolean =>
  !(openOrder.limit > 0) || (limit > 0 && limit !== openOrder.limit);
