import { TRANSFER_FORM_TYPES, type TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { line } from '#line';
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
  TRANSFER_FORM_TYPES.find((form) => TRANSFER_FORMS[form].deliveryMethods.includes(deliveryMethod)) ?? null;

/** The form that the participant can fill in here. Registered shares need none, although they have the code "8". */
export function offeredFormOf(
  { code, isDirectRegistration }: Pick<DeliveryMethod, 'code' | 'isDirectRegistration'>,
  platformSettings: readonly number[],
): TransferFormType | null {
  if (!line.hasTransferForms || isDirectRegistration) return null;
  const form = transferFormOf(code);
  return form && !platformSettings.includes(TRANSFER_FORMS[form].disabledBy) ? form : null;
}
