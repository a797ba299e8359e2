import { line } from '#line';
import {
  TAX_CASH_DELIVERY_METHOD,
  TAX_SHARE_DELIVERY_METHOD,
  type TaxCashDeliveryMethod,
  type TaxShareDeliveryMethod,
} from './taxElection.ts';

type DeliveryMethod = TaxShareDeliveryMethod | TaxCashDeliveryMethod;

const { ACH_TRANSFER, US_WIRE, INT_WIRE } = TAX_CASH_DELIVERY_METHOD;
const FORM_METHODS = [TAX_SHARE_DELIVERY_METHOD.ELECTRONIC_SHARE_TRANSFER, ACH_TRANSFER, US_WIRE, INT_WIRE];

type FormDeliveryMethod = (typeof FORM_METHODS)[number];

/** The method itself when it needs a transfer form, else nothing. */
export const getFormDeliveryMethod = (method: DeliveryMethod | null): FormDeliveryMethod | null =>
  FORM_METHODS.find((formMethod) => formMethod === method) ?? null;

interface DeliveryAccount {
  accountNumber: string;
  primaryAccount: boolean;
}

/** The account that a tax election names; none for an unknown account or delivery to the primary one. */
export function getSubmitAccountNumber({
  accountNumber,
  availableAccounts,
  shareDeliveryMethod,
}: {
  accountNumber: string | null;
  availableAccounts: readonly DeliveryAccount[];
  shareDeliveryMethod: TaxShareDeliveryMethod | null;
}): string | null {
  if (!line.leavesOutPrimaryAccount) return accountNumber;
  const account = availableAccounts.find((entry) => entry.accountNumber === accountNumber);
  if (!account) return null;
  const isPrimaryDelivery =
    shareDeliveryMethod === TAX_SHARE_DELIVERY_METHOD.PW_ACCOUNT && account.primaryAccount;
  return isPrimaryDelivery ? null : accountNumber;
}
