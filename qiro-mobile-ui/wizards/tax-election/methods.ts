import type { TransferForm } from '../form-host/transferForms.ts';
import { t } from '../texts/index.ts';
import type { Delivery } from './election.ts';

/** The transfer form that a way of delivery needs, and the platform's setting that offers it in this wizard. */
const FORMS = new Map<string | null, { type: TransferForm; setting: number }>([
  ['ACH_TRANSFER', { type: 'ach', setting: 4874 }],
  ['US_WIRE', { type: 'domestic', setting: 4876 }],
  ['TRANSFER', { type: 'electronicShare', setting: 4877 }],
  ['INT_WIRE', { type: 'international', setting: 4878 }],
]);

/** The settings to ask for. */
export const FORM_SETTINGS = [...FORMS.values()].map(({ setting }) => setting);

type Methods = Pick<Delivery, 'shareDeliveryMethod' | 'cashDeliveryMethod'>;

const formOf = ({ shareDeliveryMethod, cashDeliveryMethod }: Methods) =>
  FORMS.get(shareDeliveryMethod) ?? FORMS.get(cashDeliveryMethod);

/** The form that a delivery needs, whether or not it can be filled in here. */
export const formTypeOf = (delivery: Methods): TransferForm | null => formOf(delivery)?.type ?? null;

/** The form that is filled in on the way through this wizard. */
export function formToFill(delivery: Methods, settings: readonly string[]): TransferForm | null {
  const form = formOf(delivery);
  return form && settings.includes(String(form.setting)) ? form.type : null;
}

/** What a method is called. One that the wizard does not know shows by its code. */
export const paymentTitle = (method: string) =>
  t.code(`wizard.tax.step1.payment.method.title.${method}`, method);
export const shareTitle = (method: string) => t.code(`wizard.tax.step2.share.method.title.${method}`, method);
export const cashTitle = (method: string) => t.code(`wizard.tax.step2.cash.method.title.${method}`, method);

/** The same in a list in which one method is the company's choice. */
export const withDefaultMark = (title: string, isDefault: boolean) =>
  isDefault ? `${title} ${t('wizard.tax.common.label.default')}` : title;
