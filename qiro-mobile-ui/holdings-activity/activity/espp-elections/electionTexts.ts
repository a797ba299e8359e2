import type { EsppElectionDetails } from '../../../core/requests/replies/index.ts';
import type { Translate } from '../../../core/texts/index.ts';
import { DISTRIBUTION_METHOD_BY_CODE } from '../../../core/wizards/distribution.ts';

/** What stands behind an amount that goes into the plan, by the text key that the services write there. */
const signs = new Map([
  ['notification.percentperpaycheck', '%'],
  ['notification.percentbasepay', '%'],
  ['notification.perpaycheckamount', ''],
]);

/** How much the participant contributes: "10 notification.percentperpaycheck" reads "10% per paycheck". */
export function contributionText(contribution: string | null | undefined, t: Translate): string {
  const [amount, ...unit] = contribution?.split(' ') ?? [];
  const sign = signs.get(unit[0] ?? '');
  if (sign === undefined) return t.code(contribution);
  return [amount + sign, ...unit.map((word) => t.code(word))].join(' ');
}

/** The code of the form that a distribution needs: that of the cash where shares are sold for it. */
export function formCode({
  distributionMethod,
  cashDistributionMethod,
  distributionFormType,
}: Partial<EsppElectionDetails>): number | string | undefined {
  const needsForm = (method: number | undefined) =>
    method !== undefined && DISTRIBUTION_METHOD_BY_CODE.has(method);
  if (!needsForm(distributionMethod)) return distributionFormType;
  return needsForm(cashDistributionMethod) ? cashDistributionMethod : distributionMethod;
}
