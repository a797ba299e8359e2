import { DELIVERY, type DeliveryMethod } from '#core/offer/deliveryMethods.ts';
import { offeredFormOf, transferFormOf } from '#core/offer/transferForms.ts';
import type { TextKey } from '#core/texts/index.ts';

export interface DeliveryCircumstances {
  product: string;
  isChosen: boolean;
  isDisabled: boolean;
  platformSettings: readonly number[];
  /** The wizard itself asks where the proceeds of a transfer go. */
  hasTransferForms: boolean;
}

export interface DeliveryNotes {
  /** When instructions can be given, or why the method is closed. */
  warning: TextKey | null;
  hasHelp: boolean;
  hasFees: boolean;
}

/** What is said below a delivery method. */
export function deliveryNotes(
  method: Pick<DeliveryMethod, 'code' | 'isDirectRegistration' | 'fees'>,
  { product, isChosen, isDisabled, platformSettings, hasTransferForms }: DeliveryCircumstances,
): DeliveryNotes {
  const isCash = product === 'GETCASH';
  const needsForm = transferFormOf(method.code) !== null;
  const lacksInstructions = isCash && isDisabled && (needsForm || !hasTransferForms);
  const hasForm = hasTransferForms && isChosen && offeredFormOf(method, platformSettings) !== null;
  return {
    warning: lacksInstructions
      ? 'cash.flow.proceeds.method.disabled.option'
      : hasForm
        ? `cash.flow.proceeds.method.form.warning${isCash ? '.next.step' : ''}`
        : null,
    hasHelp: !lacksInstructions && (isChosen || isDisabled),
    // The fee of a check stands with the express delivery that it is for.
    hasFees:
      isChosen &&
      method.code !== DELIVERY.CHECK &&
      method.fees.length > 0 &&
      (needsForm || !hasTransferForms),
  };
}
