import { TRANSFER_FORM_TYPES, type TransferFormType } from '@zek/qiro-forms-ui/form-types';
import type { DeliveryMethod } from './deliveryMethods.ts';

interface TransferFormTraits {
  /** The delivery methods that need the form. "6" and "8" mean two methods each, one for cash and one for shares. */
  deliveryMethods: readonly string[];
  /** The platform setting that switches the form off in the wizard. */
  disabledBy: number;
}

export const TRANSFER_FORMS: Readonly<Record<TransferFormType, TransferFormTraits>> = {
  ach: { deliveryMethods: ['8'], disabledBy: 4863 },
  domestic: { deliveryMethods: ['3'], disabledBy: 4864 },
  international: { deliveryMethods: ['4'], disabledBy: 4865 },
  electronicShare: { deliveryMethods: ['6', 'X', 'X_KOL'], disabledBy: 4866 },
};

/** The form that a delivery method needs, or null. */
export const transferFormOf = (deliveryMethod: string): TransferFormType | null =>
  TRANSFER_FORM_TYPES.find((form) => TRANSFER_FORMS[form].deliveryMethods.includes(deliveryMethod.trim())) ??
  null;

/**
 * The same where the platform lets the participant fill it in. Registered shares need none: they only share their
 * code with a transfer of cash.
 */
export function offeredFormOf(
  { code, isDirectRegistration }: Pick<DeliveryMethod, 'code' | 'isDirectRegistration'>,
  platformSettings: readonly number[],
): TransferFormType | null {
  const form = isDirectRegistration ? null : transferFormOf(code);
  return form && !platformSettings.includes(TRANSFER_FORMS[form].disabledBy) ? form : null;
}

/** Products that need instructions for fewer methods than all that have a form. */
const METHODS_WITH_INSTRUCTIONS: Readonly<Partial<Record<string, readonly string[]>>> = {
  GETCASH: ['3', '4', '8'],
  TRANSFERSHARES: ['3', '6', 'X', 'X_KOL'],
};

/** Whether the firm has to be told where the proceeds go. */
export const needsInstructions = (product: string, deliveryMethod: string): boolean =>
  (METHODS_WITH_INSTRUCTIONS[product.trim()]?.includes(deliveryMethod.trim()) ?? true) &&
  transferFormOf(deliveryMethod) !== null;
