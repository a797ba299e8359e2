/*
 * Rebuilds the wizard's choices for something already submitted, so that it can be changed. The
 * reference is looked up among the withdrawals first and among the orders after that, and found
 * deals with a reference that neither has. An order is laid over the full answer of
 * exercisableLots, narrowed to its own order type and with its quantity put on the first row.
 * Opening an order can also change its stored status.
 */
import { findOrder } from '../activity/findOrder.ts';
import type { Order } from '../activity/records.ts';
import { found } from '../endpoint.ts';
import type { Participant } from '../participant.ts';
import { ACCOUNTS } from '../wizards/accounts.ts';
import { exercisableLots } from './lots.ts';
import { deliveryMethods } from './proceeds.ts';

/**
 * Plan types without an entry, such as shares, are opened as SELLSHARES.
 */
const PRODUCTS: Readonly<Partial<Record<Order['planType'], string>>> = {
  esop: 'ESOP',
  sar: 'STOCKSETTLEDSAR',
};

/** How withdrawals of an account are delivered, by the codes of the transaction services. */
const DELIVERIES: Readonly<Partial<Record<string, string>>> = { CHK: '2', WIR: '3' };

const SHARE_TRANSFER = '2797';

const toOtherFirm = {
  proceedMode: 'SHARES',
  deliveryMethod: 'X',
  deliveryMethodsDto: deliveryMethods('shares', true),
};
/**
 * The same account goes out in two spellings, "kf 10 44871" and "KF 10 44871 " with a blank at the
 * end, so a reader has to ignore case and outer blanks to match them.
 */
const toAccount = {
  proceedMode: 'CASH',
  deliveryMethod: '1',
  subOptionDeliveryMethod: ACCOUNTS[0]?.accountNumber.toLowerCase(),
  accountNumber: `${ACCOUNTS[0]?.accountNumber} `,
  deliveryMethodsDto: deliveryMethods('cash', true),
};

/** An order, or a withdrawal, that the participant wants to change. */
export function openOrder(participant: Participant, reference: string) {
  const withdrawal = participant.cashDisbursements.find(
    ({ referenceNumber }) => String(referenceNumber) === reference,
  );
  // The status goes out in capitals and with the short form of a cancellation: "Pending" becomes
  // PENDING, and "Cancel" becomes CXL. A payment method without an entry in DELIVERIES, such as
  // ACH, is answered as delivery method 8.
  if (withdrawal)
    return {
      productIdentifier: 'GETCASH',
      productCategoryCode: 'CD',
      proceedMode: 'CASH',
      moveCashAmount: withdrawal.requestedCash,
      availableCash: participant.transactions.availableCash,
      deliveryMethod: DELIVERIES[withdrawal.paymentMethodCode] ?? '8',
      deliveryMethodsDto: deliveryMethods('cash', true),
      modifyOrderEnabled: true,
      orderStatusIdentifier: withdrawal.status.trim().toUpperCase().replace('CANCEL', 'CXL'),
    };

  const order = found(findOrder(participant, reference), `order "${reference}"`);
  const product = PRODUCTS[order.planType] ?? 'SELLSHARES';
  const lots = exercisableLots(participant, product);
  // "common.ordertypecode1" leaves "1", the form in which the lots list their order types. The
  // filter below keeps that one type; "0" is answered as MKT and any other code as LMT.
  const orderTypesCode = order.orderType.replace('common.ordertypecode', '');
  const [selectAll] = lots.grantsSharesDto;
  const ordered = { grantSelectedEnabled: true, grantExerciseQuantity: order.quantity };
  // The status is read before the next line changes it. An order that is about to execute is thus
  // answered with its old status once, and whoever looks it up afterwards finds EXE.
  const { orderStatus } = order;
  if (order.isAboutToExecute) order.orderStatus = 'EXE';
  return {
    ...lots,
    productIdentifier: product,
    productCategoryCode: product === 'SELLSHARES' ? 'SHARES' : product,
    ...(order.proceedsMethod === SHARE_TRANSFER ? toOtherFirm : toAccount),
    exerciseCoverCostMethod: '56',
    subOptionExerciseCoverCostTaxMethod: null,
    grantsSelectedMode: 'SELECTGRANTSMYSELF',
    grantsSharesDto: [
      {
        grantsSelectionMode: 'SELECTGRANTSMYSELF',
        selectedGrantOrderTypeMode: selectAll?.selectedGrantOrderTypeMode.filter(
          (type) => type.orderTypesCode === orderTypesCode,
        ),
      },
    ],
    limitPrice: order.limitPrice ?? null,
    sharesRequired: order.quantity,
    orderStatusIdentifier: orderStatus,
    selectedPriorGrantOrderTypeMode: orderTypesCode === '0' ? 'MKT' : 'LMT',
    modifyOrderEnabled: true,
    grantView2Attributes: [
      {
        attributeName: order.modifiable ? 'orderDetails' : 'order.not.modifiable',
        computedAttributesInfo: {},
      },
    ],
    // The whole order lies in the first grant or purchase.
    grantExercisableDto:
      lots.grantExercisableDto?.map((row, index) => (index === 0 ? { ...row, ...ordered } : row)) ?? null,
    shareExercisableDto:
      lots.shareExercisableDto?.map((row, index) =>
        index === 0 ? { ...row, shareSelectedEnabled: true, shareExerciseQuantity: order.quantity } : row,
      ) ?? null,
  };
}
