import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { needsInstructions, transferFormOf } from '#core/offer/transferForms.ts';
import type { Order } from '#core/order/order.ts';
import { line } from '#line';

type Delivered = Pick<
  Order,
  'productIdentifier' | 'exerciseType' | 'proceedsType' | 'deliveryMethod' | 'delivery'
>;

/** Methods about which the earlier release asks, by product. */
const EARLIER_METHODS: Readonly<Partial<Record<string, readonly string[]>>> = {
  GETCASH: ['3', '4', '8'],
  TRANSFERSHARES: ['3', 'X'],
};

/** The form in which the firm is told where the proceeds go; null where it needs none. */
export function instructionsForm({
  exerciseType,
  proceedsType,
  deliveryMethod,
  delivery,
}: Delivered): TransferFormType | null {
  // Shares that are registered with the transfer agent have the code of a transfer of cash.
  if (delivery?.isDirectRegistration || (proceedsType === 'shares' && deliveryMethod === '8')) return null;
  const isNeeded = line.hasTransferForms
    ? needsInstructions(exerciseType, deliveryMethod)
    : (EARLIER_METHODS[exerciseType] ?? ['8', '6', '3', '4']).includes(deliveryMethod.trim());
  return isNeeded ? transferFormOf(deliveryMethod) : null;
}

/** The form that the participant can fill in here. */
export const offeredInstructionsForm = (order: Order): TransferFormType | null =>
  instructionsForm(order) && order.transferForm;

/** Cash goes nowhere without instructions: its form comes before the order. */
export const formBeforeOrder = (order: Order): TransferFormType | null =>
  order.productIdentifier === 'GETCASH' ? offeredInstructionsForm(order) : null;

/** Whether the last step says that the form for the proceeds is on the firm's own pages. */
export const isFormElsewhere = (order: Order): boolean => {
  if (order.productIdentifier === 'GETCASH') return !formBeforeOrder(order);
  // The earlier release says so neither of a transfer abroad nor of stock appreciation rights paid in cash.
  return (
    !line.hasTransferForms &&
    order.deliveryMethod !== '4' &&
    order.productIdentifier !== 'CASHSETTLEDSAR' &&
    instructionsForm(order) !== null
  );
};
