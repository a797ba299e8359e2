/*
 * Takes submitted orders and withdrawals and stores them on the participant, where the lookup by
 * reference finds them later. The category in the body picks the way: CD leads to withdrawCash,
 * while grants and shares become one order for each trade. A change does not edit what is stored:
 * the old entry is marked as cancelled and a new one is added. References come from one counter,
 * which the worksheet shares.
 */
import { findOrder } from '../activity/findOrder.ts';
import { order } from '../activity/records.ts';
import { today } from '../dates.ts';
import { bodyList, bodyMember, bodyText, optionalText, Refusal } from '../endpoint.ts';
import type { Participant } from '../participant.ts';

/**
 * The counter lives as long as the module does, so the first reference is "30600001" and no number
 * comes twice in one run.
 */
let lastReference = 30_600_000;

/** The services count on, whoever places an order. */
export const newReference = (): string => {
  lastReference += 1;
  return String(lastReference);
};

const PLAN_TYPES = { ESOP: 'esop', SAR: 'sar', SHARES: 'shares' } as const;
/**
 * Object.hasOwn keeps inherited names such as "toString" from passing as a category, and narrows
 * the type for the lookup in PLAN_TYPES.
 */
const isPlanned = (category: string): category is keyof typeof PLAN_TYPES =>
  Object.hasOwn(PLAN_TYPES, category);

/** Takes an order: it shows among the participant's orders, or withdrawals, from now on. */
export function placeOrder(participant: Participant, body: unknown) {
  const category = bodyText(body, 'productCategory');
  if (category === 'CD') return withdrawCash(participant, body);
  if (!isPlanned(category)) throw new Refusal(400, `The services know no category "${category}"`);

  const isShares = category === 'SHARES';
  const trades = bodyList(body, isShares ? 'shareOrders' : 'grantOrders');
  const orders = trades.map((trade) => {
    const prevUniqueOrderReferenceId = bodyText(trade, 'uniqueOrderReferenceId');
    const details = bodyList(trade, isShares ? 'sharePurchaseDetailsDto' : 'grantsTransactionDetailsDto');
    const quantity = details.reduce<number>(
      (sum, detail) => sum + Number(bodyText(detail, isShares ? 'sharesToSell' : 'sharesExercised')),
      0,
    );
    // Written as a negation so that NaN is refused as well as 0, which is the sum when a trade has
    // no details.
    if (!(quantity > 0)) throw new Refusal(400, 'An order has to say how much is transacted');
    // The old order is looked up before the new one is pushed, and it stays in the list with its
    // new status.
    const replaced = findOrder(participant, optionalText(trade, 'modifyUniqueOrderReferenceId'));
    if (replaced) replaced.orderStatus = 'CXL';
    const referenceNumber = newReference();
    participant.orders.push(
      order({
        referenceNumber,
        entryDate: today(),
        orderStatus: 'OPN',
        planType: PLAN_TYPES[category],
        quantity,
        ...(Number(bodyMember(trade, 'limitPrice')) > 0 && {
          limitPrice: Number(bodyText(trade, 'limitPrice')),
          orderType: 'common.ordertypecode1',
        }),
        Source: 'Mobile',
      }),
    );
    // The reference that the trade came with goes back beside the new one, so the caller can match
    // its trades to the stored orders.
    return { uniqueOrderReferenceId: referenceNumber, prevUniqueOrderReferenceId };
  });
  return { uniqueOrderReferenceId: orders[0]?.uniqueOrderReferenceId ?? '', orders };
}

const PAYMENT_METHODS: Readonly<Partial<Record<string, string>>> = { 2: 'CHK', 3: 'WIR', 4: 'WIR', 8: 'ACH' };

function withdrawCash(participant: Participant, body: unknown) {
  const cash = bodyMember(body, 'cashDisbursement');
  const requestedCash = Number(bodyText(cash, 'moveCashAmount'));
  // Both comparisons are false for NaN, so an amount that is no number is refused too.
  if (!(requestedCash > 0 && requestedCash <= participant.transactions.availableCash))
    throw new Refusal(400, 'There is not as much cash');
  const replaced = participant.cashDisbursements.find(
    ({ referenceNumber }) => String(referenceNumber) === optionalText(cash, 'uniqueOrderReferenceId'),
  );
  if (replaced) replaced.status = 'Cancel';
  const referenceNumber = newReference();
  participant.cashDisbursements.push({
    referenceNumber,
    entryDate: today(),
    processDate: null,
    status: 'Pending',
    enteredUser: 'Mobile',
    requestedCash,
    proceedsMethod: '3088',
    paymentMethodCode: PAYMENT_METHODS[bodyText(body, 'deliveryMethod')] ?? 'ACH',
  });
  // A new object takes the place of the old rules, so that others who hold the same rules object
  // keep their balance. From 12_650, a withdrawal of 650 leaves 12_000.
  participant.transactions = {
    ...participant.transactions,
    availableCash: participant.transactions.availableCash - requestedCash,
  };
  return { uniqueOrderReferenceId: referenceNumber, orders: [{ uniqueOrderReferenceId: referenceNumber }] };
}
