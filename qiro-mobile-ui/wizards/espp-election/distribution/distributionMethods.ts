import { TRANSFER_FORM_TYPES, type TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { DISTRIBUTION_METHOD, DISTRIBUTION_TYPE } from '#core/wizards/distribution.ts';
import { t } from '../../texts/index.ts';
import type { DistributionType } from '../election.ts';
import type { EsppDistributionMethod } from '../esppRecords.ts';

/** The method that needs a form, which says where the money or the shares go. */
const METHODS: Readonly<Record<TransferFormType, string>> = {
  ach: 'ACH',
  domestic: 'US_WIRE',
  international: 'INT_WIRE',
  electronicShare: 'TRANSFER',
};

/** A method that the app does not know yet is called by its code. */
export const nameOf = (method: string) =>
  t.code(`wizard.espp.distribution.method.name.${method}.select`, t.code(method));

export const descriptionOf = (method: string) =>
  t.code(`wizard.espp.distribution.method.desc.${method}.select`, '');

/** The form without which a method cannot be elected. */
export const formOf = (method: string | null): TransferFormType | null =>
  TRANSFER_FORM_TYPES.find((form) => METHODS[form] === method) ?? null;

const { PW_ACCOUNT, ELECTRONIC_SHARE_TRANSFER, DIRECT_REGISTRATION, QUICK_SALE, CERTIFICATE } =
  DISTRIBUTION_METHOD;

/** The methods that keep the shares, and those that are no choice of their own. */
const KEEPING: readonly string[] = [PW_ACCOUNT, ELECTRONIC_SHARE_TRANSFER, DIRECT_REGISTRATION];
const UNLISTED: readonly string[] = [QUICK_SALE, CERTIFICATE];

/** The ways to choose from: for shares that are kept, or for the cash of those that are sold. */
export function methodsFor(
  type: DistributionType | null,
  offered: readonly EsppDistributionMethod[],
): readonly string[] {
  if (type === DISTRIBUTION_TYPE.SELL_SHARES) {
    const sale = offered.find(({ distributionMethod }) => distributionMethod === QUICK_SALE);
    return sale?.cashDistributionMethods.map(({ cashDistributionMethod }) => cashDistributionMethod) ?? [];
  }
  const methods = offered.map(({ distributionMethod }) => distributionMethod);
  return methods.some((method) => KEEPING.includes(method))
    ? methods.filter((method) => !UNLISTED.includes(method))
    : [];
}

/** Whether a plan gives no way to choose, or none for the cash of a sale. What is on file stays as it is then. */
export function leavesNoChoice(
  type: DistributionType | null,
  offered: readonly EsppDistributionMethod[],
): boolean {
  const { RETAIN_SHARES, SELL_SHARES } = DISTRIBUTION_TYPE;
  const hasWays = (choice: DistributionType) => methodsFor(choice, offered).length > 0;
  const isSale =
    type === SELL_SHARES && offered.some(({ distributionMethod }) => distributionMethod === QUICK_SALE);
  return !hasWays(SELL_SHARES) && (isSale || !hasWays(RETAIN_SHARES));
}

/** Whether a distribution can stay as it is. A certificate that is on file can, although nobody is given the choice. */
export const isOffered = (
  type: DistributionType | null,
  chosen: string | null,
  offered: readonly EsppDistributionMethod[],
): boolean =>
  methodsFor(type, offered).some((method) => method === chosen) ||
  (chosen === CERTIFICATE && offered.some(({ distributionMethod }) => distributionMethod === chosen));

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
