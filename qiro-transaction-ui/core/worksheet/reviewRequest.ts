import type { Order } from '#core/order/order.ts';
import type { Selection } from '#core/selection/selection.ts';
import { ORDER_TYPE } from '#core/selection/sellChoices.ts';
import { line } from '#line';
import { sentLot } from './sentLots.ts';
import { sentCash, sentTotal } from './sentValues.ts';

/** Asks for the price of an order. `phoneNumber` is what the last answer said. */
export function reviewRequest(order: Order, selection: Selection, phoneNumber: string) {
  const { kind, lots, total } = selection;
  const { circumstances } = order;
  const whenToSell = order.whenToSell === ORDER_TYPE.NOT_APPLICABLE ? null : order.whenToSell;
  const sentLots = lots
    .filter(({ isSelected }) => kind === 'shares' || order.modifyOrderEnabled || isSelected)
    .map(sentLot);

  return {
    productIdentifier: order.productIdentifier,
    productCategory: null,
    productCategoryCode: null,
    moveCashAmount: sentCash(order),
    exerciseType: selection.reply?.exerciseType || null,
    modelEnabled: order.transactionType !== 'real',
    phase3CompanyEnabled: circumstances.phase3CompanyEnabled,
    crdbEnabled: circumstances.crdbEnabled,
    proceedMode: order.proceedsType.toUpperCase(),
    deliveryMethod: order.deliveryMethod,
    subOptionDeliveryMethod: order.deliveryMethodSubOption,
    exerciseCoverCostMethod: order.coverCost,
    subOptionExerciseCoverCostTaxMethod: order.coverCostSubOption,
    accountNumber: null,
    limitPrice: line.sendsOrdersAsKept ? order.limitPrice : order.limit || '',
    grantExercisableDto: kind === 'grants' ? sentLots : null,
    shareExercisableDto: kind === 'shares' ? sentLots : null,
    capitalRequired: order.capitalRequired,
    sharesRequired: order.sharesRequired,
    currencyType: '',
    nonusdCurrency: '',
    federalTaxRate: order.federalTaxRate || null,
    stateTaxRate: order.stateTaxRate || null,
    phoneNumber,
    calculateExerciseAmountEnabled: false,
    grantsSelectionMode: order.sentSelectionMode,
    selectedGrantOrderTypeMode: whenToSell,
    modifyOrderEnabled: order.modifyOrderEnabled,
    whatToSell: order.whatToSell || sentTotal(order, total),
    whenToSell,
  };
}

/**
 * All of an order on which its price depends, as a text: an order whose text has changed has to be priced anew. What
 * the worksheet itself has brought, such as the rates, is left out.
 */
export const pricedOrder = (order: Order, selection: Selection): string =>
  JSON.stringify(
    reviewRequest({ ...order, transactionType: 'real', federalTaxRate: '', stateTaxRate: '' }, selection, ''),
  );
