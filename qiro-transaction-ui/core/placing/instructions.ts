import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { transferFormOf } from '#core/offer/transferForms.ts';
import type { Order } from '#core/order/order.ts';
import { line } from '#line';

/** The delivery methods for which the firm has to be told where the proceeds go, by what is ordered. */
type InstructedMethods = Readonly<Partial<Record<string, readonly string[]>> & { others: readonly string[] }>;

const INSTRUCTED_METHODS: InstructedMethods = {
  GETCASH: ['3', '4', '8'],
  TRANSFERSHARES: ['3', '6', 'X', 'X_KOL'],
  others: ['3', '4', '6', '8', 'X', 'X_KOL'],
};

const EARLIER_METHODS: InstructedMethods = {
  GETCASH: ['3', '4', '8'],
  TRANSFERSHARES: ['3', 'X'],
  others: ['3', '4', '6', '8'],
};

/** The form in which the firm is told where the proceeds go; null where it needs none. */
export function instructionsForm({
  orderedAs,
  proceedsType,
  deliveryMethod,
  delivery,
}: Pick<Order, 'orderedAs' | 'proceedsType' | 'deliveryMethod' | 'delivery'>): TransferFormType | null {
  // Shares that are registered with the transfer agent have the code of a transfer of cash.
  if (delivery?.isDirectRegistration || (proceedsType === 'shares' && deliveryMethod === '8')) return null;
  const methods = line.hasTransferForms ? INSTRUCTED_METHODS : EARLIER_METHODS;
  return (methods[orderedAs.trim()] ?? methods.others).includes(deliveryMethod.trim())
    ? transferFormOf(deliveryMethod)
    : null;
}

/** The form that the participant can fill in here. */
export const offeredInstructionsForm = (order: Order): TransferFormType | null =>
  instructionsForm(order) && order.transferForm;

/** Cash goes nowhere without instructions: its form comes before the order. */
export const formBeforeOrder = (order: Order): TransferFormType | null =>
  order.isCash ? offeredInstructionsForm(order) : null;

/** Whether the last step says that the form for the proceeds is on the firm's own pages. */
export const isFormElsewhere = (order: Order): boolean => {
  if (order.isCash) return !formBeforeOrder(order);
  // The earlier release says so neither of a transfer abroad nor of stock appreciation rights paid in cash.
  return (
    !line.hasTransferForms &&
    order.deliveryMethod !== '4' &&
    order.productIdentifier !== 'CASHSETTLEDSAR' &&
    instructionsForm(order) !== null
  );
};
