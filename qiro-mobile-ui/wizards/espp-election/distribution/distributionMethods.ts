import { DISTRIBUTION_METHOD } from '#core/wizards/distribution.ts';
import type { TransferForm } from '../../form-host/transferForms.ts';
import { type TextKey, t } from '../../texts/index.ts';

interface Method {
  name: TextKey;
  description: TextKey;
  /** The form that says where the money or the shares go. */
  form?: TransferForm;
}

/** The ways in which shares, or the cash from their sale, reach the participant. */
const METHODS = new Map<string | null, Method>(
  Object.entries({
    PW_ACCOUNT: {
      name: 'wizard.espp.distribution.method.name.PW_ACCOUNT.select',
      description: 'wizard.espp.distribution.method.desc.PW_ACCOUNT.select',
    },
    TRANSFER: {
      name: 'wizard.espp.distribution.method.name.TRANSFER.select',
      description: 'wizard.espp.distribution.method.desc.TRANSFER.select',
      form: 'electronicShare',
    },
    DIRECT_REGISTRATION: {
      name: 'wizard.espp.distribution.method.name.DIRECT_REGISTRATION.select',
      description: 'wizard.espp.distribution.method.desc.DIRECT_REGISTRATION.select',
    },
    CHECK: {
      name: 'wizard.espp.distribution.method.name.CHECK.select',
      description: 'wizard.espp.distribution.method.desc.CHECK.select',
    },
    US_WIRE: {
      name: 'wizard.espp.distribution.method.name.US_WIRE.select',
      description: 'wizard.espp.distribution.method.desc.US_WIRE.select',
      form: 'domestic',
    },
    INT_WIRE: {
      name: 'wizard.espp.distribution.method.name.INT_WIRE.select',
      description: 'wizard.espp.distribution.method.desc.INT_WIRE.select',
      form: 'international',
    },
    ACH: {
      name: 'wizard.espp.distribution.method.name.ACH.select',
      description: 'wizard.espp.distribution.method.desc.ACH.select',
      form: 'ach',
    },
    PAYROLL: {
      name: 'wizard.espp.distribution.method.name.PAYROLL.select',
      description: 'wizard.espp.distribution.method.desc.PAYROLL.select',
    },
  } satisfies Record<string, Method>),
);

/** A method that the app does not know yet is called by its code. */
export const nameOf = (method: string) => t.code(METHODS.get(method)?.name ?? method);

export const descriptionOf = (method: string) => t.code(METHODS.get(method)?.description);

/** The form without which a method cannot be elected. */
export const formOf = (method: string | null): TransferForm | null => METHODS.get(method)?.form ?? null;

const { ELECTRONIC_SHARE_TRANSFER, QUICK_SALE } = DISTRIBUTION_METHOD;

/** How a distribution is summed up: the way of the shares, that of the cash, and the form that it needs. */
export function getDistributionMethodNames(
  shareMethod: string,
  cashMethod: string,
): [shares: string, cash: string, forms: string] {
  const none = t('common.n_a');
  if (!shareMethod) return [none, none, none];
  if (shareMethod === ELECTRONIC_SHARE_TRANSFER) return [nameOf(shareMethod), none, nameOf(shareMethod)];
  if (shareMethod !== QUICK_SALE) return [nameOf(shareMethod), none, none];

  const sale = t('wizard.data.grid.custom.grid.label.distribution.zeduzedir');
  if (!cashMethod) return [sale, none, none];
  return formOf(cashMethod) ? [sale, none, nameOf(cashMethod)] : [sale, nameOf(cashMethod), none];
}
