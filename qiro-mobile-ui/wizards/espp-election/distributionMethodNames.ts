/*
 * Words a distribution for a summary, as three texts in a fixed order: shares, cash, form. The
 * share method decides first, and the cash method is looked at only for a quick sale. A place that
 * does not apply gets the common "n_a" text.
 */
import { DISTRIBUTION_METHOD, type DistributionMethod } from '#core/wizards/distribution.ts';
import { type TextKey, t } from '../texts/index.ts';

const { ELECTRONIC_SHARE_TRANSFER, QUICK_SALE, ACH, INT_WIRE, US_WIRE } = DISTRIBUTION_METHOD;

/**
 * QUICK_SALE has no entry, since a sale is worded by a text of its own below. A method without an
 * entry reaches t.code with an undefined key and its bare code.
 */
const NAME: Partial<Record<DistributionMethod, TextKey>> = {
  PW_ACCOUNT: 'common:wizard.espp.distribution.method.name.PW_ACCOUNT.select',
  TRANSFER: 'common:wizard.espp.distribution.method.name.TRANSFER.select',
  DIRECT_REGISTRATION: 'common:wizard.espp.distribution.method.name.DIRECT_REGISTRATION.select',
  CHECK: 'common:wizard.espp.distribution.method.name.CHECK.select',
  US_WIRE: 'common:wizard.espp.distribution.method.name.US_WIRE.select',
  INT_WIRE: 'common:wizard.espp.distribution.method.name.INT_WIRE.select',
  ACH: 'common:wizard.espp.distribution.method.name.ACH.select',
  PAYROLL: 'common:wizard.espp.distribution.method.name.PAYROLL.select',
};

/** The ways of paying out cash that need a transfer form. */
const CASH_FORMS: readonly DistributionMethod[] = [ACH, INT_WIRE, US_WIRE];

/** How a distribution is summed up: the way of the shares, that of the cash, and the form that it needs. */
export function getDistributionMethodNames(
  shareMethod: DistributionMethod | null,
  cashMethod: DistributionMethod | null,
): [shares: string, cash: string, forms: string] {
  const none = t('common:common.n_a');
  const nameOf = (method: DistributionMethod) => t.code(NAME[method], method);

  if (!shareMethod) return [none, none, none];
  if (shareMethod === ELECTRONIC_SHARE_TRANSFER) return [nameOf(shareMethod), none, nameOf(shareMethod)];
  if (shareMethod !== QUICK_SALE) return [nameOf(shareMethod), none, none];

  const sale = t('common:wizard.data.grid.custom.grid.label.distribution.zeduzedir');
  if (!cashMethod) return [sale, none, none];
  // The cash is named in one place only: US_WIRE fills the form and leaves the cash at "n_a",
  // PAYROLL does the reverse.
  return CASH_FORMS.includes(cashMethod)
    ? [sale, none, nameOf(cashMethod)]
    : [sale, nameOf(cashMethod), none];
}
