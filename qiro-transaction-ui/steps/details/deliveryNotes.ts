import { DELIVERY, type DeliveryMethod } from '#core/offer/deliveryMethods.ts';
import { transferFormOf } from '#core/offer/transferForms.ts';
import type { TextKey } from '#core/texts/index.ts';
import { line } from '#line';

export interface DeliveryCircumstances {
  product: string;
  isChosen: boolean;
  isDisabled: boolean;
  /** The participant can fill in here where the proceeds go. */
  hasForm: boolean;
}

export interface DeliveryNotes {
  /** When instructions can be given, or why the method is closed. */
  warning: TextKey | null;
  hasHelp: boolean;
  hasFees: boolean;
}

/** What is said below a delivery method. */
export function deliveryNotes(
  method: Pick<DeliveryMethod, 'code' | 'fees'>,
  { product, isChosen, isDisabled, hasForm }: DeliveryCircumstances,
): DeliveryNotes {
  const isCash = product === 'GETCASH';
  const needsForm = transferFormOf(method.code) !== null;
  const lacksInstructions = isCash && isDisabled && (needsForm || !line.hasTransferForms);
  return {
    warning: lacksInstructions
      ? 'cash.flow.proceeds.method.disabled.option'
      : isChosen && hasForm
        ? `cash.flow.proceeds.method.form.warning${isCash ? '.next.step' : ''}`
        : null,
    hasHelp: !lacksInstructions && (isChosen || isDisabled),
    // The fee of a check stands with the express delivery that it is for.
    hasFees:
      isChosen &&
      method.code !== DELIVERY.CHECK &&
      method.fees.length > 0 &&
      (needsForm || !line.hasTransferForms),
  };
}
