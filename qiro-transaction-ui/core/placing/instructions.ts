import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { transferFormOf } from '#core/offer/transferForms.ts';
import type { Order } from '#core/order/order.ts';
import { line } from '#line';

/** The forms that have no meaning for what is ordered, although its delivery has the code of one. */
const NEEDLESS_FORMS: Readonly<Partial<Record<string, readonly TransferFormType[]>>> = {
  GETCASH: ['electronicShare'],
  TRANSFERSHARES: ['ach', 'international'],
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
  if (!line.hasTransferForms) {
    // The earlier release speaks of instructions for these alone.
    const methods = orderedAs === 'TRANSFERSHARES' ? ['3', 'X'] : ['3', '4', '6', '8'];
    if (!methods.includes(deliveryMethod)) return null;
  }
  const form = transferFormOf(deliveryMethod);
  return form && !NEEDLESS_FORMS[orderedAs]?.includes(form) ? form : null;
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
