import { type Row, readText } from '@zek/responsive-common-ui/resources';
import { t } from '#core/texts/index.ts';
import { DISTRIBUTION_METHOD_BY_CODE } from '#core/wizards/distribution.ts';

/** The sign behind a contributed amount, by the text key that the services send after it. */
const signs = new Map([
  ['notification.percentperpaycheck', '%'],
  ['notification.percentbasepay', '%'],
  ['notification.perpaycheckamount', ''],
]);

/** How much the participant contributes: "10 notification.percentperpaycheck" reads "10% per paycheck". */
export function contributionText(contribution: unknown): string {
  const [amount, ...unit] = readText(contribution).split(' ');
  const sign = signs.get(unit[0] ?? '');
  if (sign === undefined) return t.code(readText(contribution));
  return [amount + sign, ...unit.map((word) => t.code(word))].join(' ');
}

/** The code of the form that a distribution needs. Where shares are sold, the way of their cash decides. */
export function formCode({ distributionMethod, cashDistributionMethod, distributionFormType }: Row): unknown {
  if (!DISTRIBUTION_METHOD_BY_CODE.has(distributionMethod)) return distributionFormType;
  return DISTRIBUTION_METHOD_BY_CODE.has(cashDistributionMethod)
    ? cashDistributionMethod
    : distributionMethod;
}
