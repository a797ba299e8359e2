import { TRANSFER_FORM_TYPES, type TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { t } from '../texts/index.ts';
import type { Delivery } from './election.ts';

/** The way of delivery that needs a transfer form, and the platform's setting that offers the form in this wizard. */
const FORMS: Readonly<Record<TransferFormType, { method: string; setting: number }>> = {
  ach: { method: 'ACH_TRANSFER', setting: 4874 },
  domestic: { method: 'US_WIRE', setting: 4876 },
  electronicShare: { method: 'TRANSFER', setting: 4877 },
  international: { method: 'INT_WIRE', setting: 4878 },
};

/** The settings to ask for. */
export const FORM_SETTINGS = Object.values(FORMS).map(({ setting }) => setting);

type Methods = Pick<Delivery, 'shareDeliveryMethod' | 'cashDeliveryMethod'>;

const formOf = (method: string | null) => TRANSFER_FORM_TYPES.find((form) => FORMS[form].method === method);

/** The form that a delivery needs, whether or not it can be filled in here. */
export const formTypeOf = ({ shareDeliveryMethod, cashDeliveryMethod }: Methods): TransferFormType | null =>
  formOf(shareDeliveryMethod) ?? formOf(cashDeliveryMethod) ?? null;

/** The form that is filled in on the way through this wizard. */
export function formToFill(delivery: Methods, settings: readonly number[]): TransferFormType | null {
  const form = formTypeOf(delivery);
  return form && settings.includes(FORMS[form].setting) ? form : null;
}

/** What a method is called. One that the wizard does not know shows by its code. */
export const paymentTitle = (method: string) =>
  t.code(`wizard.tax.step1.payment.method.title.${method}`, method);
export const shareTitle = (method: string) => t.code(`wizard.tax.step2.share.method.title.${method}`, method);
export const cashTitle = (method: string) => t.code(`wizard.tax.step2.cash.method.title.${method}`, method);

/** Says of a method in a list that it is the company's choice. */
export const withDefaultMark = (title: string, isDefault: boolean) =>
  isDefault ? `${title} ${t('wizard.tax.common.label.default')}` : title;
