import type { FormsState } from '@zek/qiro-forms-ui';
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { DISTRIBUTION_METHOD, DISTRIBUTION_TYPE } from '#core/wizards/distribution.ts';
import { VALIDATION_PATTERN } from '../frame/validationPattern.ts';
import {
  type ContributionInput,
  ESPP_CONTRIBUTION_TYPE,
  type EsppContributionType,
  type EsppElectionType,
  INPUT_BY_ELECTION_TYPE,
  isRefundDiscontinue,
  isTyped,
  type StopContributionMethod,
  type TypedElectionType,
} from './contribution/electionTypes.ts';
import { validateContribution } from './contribution/typedContribution.ts';
import { leavesNoChoice } from './distribution/distributionMethods.ts';
import type {
  DistributionAccount,
  ElectionDetails,
  EligibleOfferingPeriod,
  EsppDistributionMethod,
  PlanConfigs,
} from './esppRecords.ts';

/** The steps of the wizard, by the last part of their addresses. */
export const ESPP_PATH = {
  START: 'start',
  CONTRIBUTION_ELECTION: 'contribution-election',
  CONTRIBUTION_ELECTION_MODEL: 'contribution-election-model',
  DISTRIBUTION_ELECTION: 'distribution-election',
  MODEL: 'model',
  SUMMARY: 'summary',
  SUMMARY_MODEL: 'summary-model',
  SUCCESS: 'success',
} as const;

/** The transfer form is a step too, outside the addresses of the wizard. */
export type EsppStep = (typeof ESPP_PATH)[keyof typeof ESPP_PATH] | 'form';

export type DistributionType = (typeof DISTRIBUTION_TYPE)[keyof typeof DISTRIBUTION_TYPE];

/** What the participant elects. Null stands for what is not chosen, or not typed. */
export interface Election extends Record<ContributionInput, string | null> {
  contributionType: EsppContributionType | null;
  paycheckType: EsppElectionType | null;
  discontinueType: StopContributionMethod | null;
  /** Contribution and distribution are kept for future periods. */
  carryForward: boolean;
  distributionType: DistributionType | null;
  /** When the shares are sold, that of the cash: empty where it has none on file, and none can be chosen. */
  distributionMethod: string | null;
  accountNumber: string | null;
  sendConfirmation: boolean;
  sendAsHTML: boolean;
  /** Where the confirmation goes. */
  emailAddress: string | null;
  /** The transfer form, as far as it was filled in. */
  wireFormData: FormsState | null;
}

/** What the participant has answered in this wizard. */
export type EsppAnswers = Election & {
  isFormComplete: boolean;
};

const { ELECT } = ESPP_CONTRIBUTION_TYPE;
const { RETAIN_SHARES, SELL_SHARES } = DISTRIBUTION_TYPE;
const { PW_ACCOUNT, QUICK_SALE } = DISTRIBUTION_METHOD;

/** What is elected so far: the election on file, with what the participant has answered since. */
export function electionOf(
  answers: Partial<EsppAnswers>,
  onFile: ElectionDetails,
  plan: PlanConfigs,
  methods: readonly EsppDistributionMethod[],
): Election {
  const [onlyStopMethod = null, ...otherStopMethods] = plan.allowedStopMethods;
  const election = {
    contributionType: null,
    paycheckType: null,
    discontinueType: otherStopMethods.length === 0 ? onlyStopMethod : null,
    percentagePerPaycheck: null,
    amountPerPaycheck: null,
    percentAnnualBase: null,
    carryForward: false,
    distributionType: null,
    distributionMethod: null,
    accountNumber: null,
    sendConfirmation: false,
    sendAsHTML: false,
    emailAddress: onFile.confirmationEmail || null,
    wireFormData: null,
    ...elected(onFile),
    // Where nobody is asked for the distribution, that on file stands, whatever becomes of the contribution.
    ...((onFile.electionType || plan.modelingEnabled) && distributionOnFile(onFile)),
    ...answers,
  };
  const distributionMethod = election.distributionMethod ?? keptWay(election, onFile, methods);
  const accountNumber =
    election.accountNumber ?? accountOf({ ...election, distributionMethod }, onFile, plan, methods);
  return { ...election, distributionMethod, accountNumber };
}

/** The contribution on file, in the terms of the wizard. */
function elected(onFile: ElectionDetails): Partial<Election> {
  const { electionType, enrollmentAmount = '' } = onFile;
  if (!electionType) return {};
  return {
    contributionType: ELECT,
    paycheckType: electionType,
    ...(isTyped(electionType) && {
      [INPUT_BY_ELECTION_TYPE[electionType].input]: String(enrollmentAmount),
    }),
    carryForward: onFile.enrollCarryForward || onFile.distributionCarryForward,
  };
}

type Distribution = Pick<Election, 'distributionType' | 'distributionMethod'>;

/** Shares are sold also where their cash has no way yet. */
const isSaleOnFile = ({ distributionMethod, cashDistributionMethod }: ElectionDetails) =>
  cashDistributionMethod !== '' || distributionMethod === QUICK_SALE;

/** The distribution that is on file, as answers. */
function distributionOnFile(onFile: ElectionDetails): Distribution {
  const { distributionMethod, cashDistributionMethod } = onFile;
  if (isSaleOnFile(onFile)) {
    return { distributionType: SELL_SHARES, distributionMethod: cashDistributionMethod || null };
  }
  return distributionMethod
    ? { distributionType: RETAIN_SHARES, distributionMethod }
    : { distributionType: null, distributionMethod: null };
}

/** Where nothing can be chosen for the cash of a sale, it goes as on file, also without a way. */
const keptWay = (
  { distributionType }: Distribution,
  onFile: ElectionDetails,
  methods: readonly EsppDistributionMethod[],
): string | null =>
  distributionType === SELL_SHARES && isSaleOnFile(onFile) && leavesNoChoice(distributionType, methods)
    ? onFile.cashDistributionMethod
    : null;

/** The accounts that can take the shares, or the cash. */
export function accountsFor(
  { distributionType, distributionMethod }: Distribution,
  methods: readonly EsppDistributionMethod[],
): DistributionAccount[] {
  if (distributionMethod !== PW_ACCOUNT) return [];
  if (distributionType !== SELL_SHARES) {
    return methods.find((method) => method.distributionMethod === PW_ACCOUNT)?.availableAccounts ?? [];
  }
  return methods
    .filter((method) => method.distributionMethod === QUICK_SALE)
    .flatMap(({ cashDistributionMethods }) => cashDistributionMethods)
    .filter(({ cashDistributionMethod }) => cashDistributionMethod === PW_ACCOUNT)
    .flatMap(({ availableAccounts }) => availableAccounts);
}

/** The account on file, as long as it is offered; else the one that the services suggest. */
function accountOf(
  election: Distribution,
  onFile: ElectionDetails,
  plan: PlanConfigs,
  methods: readonly EsppDistributionMethod[],
): string | null {
  const accounts = accountsFor(election, methods);
  const isOnFile = accounts.some(({ accountNumber }) => accountNumber === onFile.accountNumber);
  if (isOnFile || accounts.length === 0) return onFile.accountNumber || null;
  // No step of a modelled election shows the account: where it is not certain, none is chosen.
  if (plan.modelingEnabled && (onFile.accountNumber || accounts.length > 1)) return null;
  const account = accounts.find(({ defaultSelection }) => defaultSelection) ?? accounts[0];
  return account?.accountNumber ?? null;
}

/** Whether the participant gets back what was paid in: there is nothing to distribute then. */
export const isRefunded = ({ discontinueType, contributionType }: Election) =>
  isRefundDiscontinue(discontinueType, contributionType);

/** Whether the participant says where the shares go. */
export const isDistributed = (election: Election, onFile: ElectionDetails) =>
  onFile.distributionElectionAllowed && !isRefunded(election);

/** Whether an election is on file already, be it to contribute or to stop. */
export const hasElected = ({ electionType, stopContributionMethod }: ElectionDetails) =>
  electionType !== null || stopContributionMethod !== '';

/** What the plan says of a typed contribution that it does not allow. */
export const faultOf = (
  type: TypedElectionType,
  election: Election,
  onFile: ElectionDetails,
  plan: PlanConfigs,
) => validateContribution(type, election[INPUT_BY_ELECTION_TYPE[type].input] ?? '', plan, onFile);

/** Whether the participant may change anything in this offering period. */
export function canBegin({
  isEmployed,
  period: { onlineDistributionAllowed },
  onFile,
}: {
  isEmployed: boolean;
  period: EligibleOfferingPeriod;
  onFile: ElectionDetails;
}): boolean {
  const canContribute =
    onFile.contributionElectionChangeAllowed &&
    (!onlineDistributionAllowed || onFile.distributionElectionAllowed);
  return isEmployed && (canContribute || onFile.stopElectionChangeAllowed);
}

/** Whether there is a contribution that a model can show. */
export const canBeModelled = (election: Election, onFile: ElectionDetails, plan: PlanConfigs): boolean =>
  election.contributionType === ELECT &&
  (election.paycheckType === 'ENROLL_AT_MAX' ||
    faultOf('PERCENT_ANNUAL_BASE', election, onFile, plan) === null);

/** Whether the participant has said all that is needed of the contribution. */
export function isContributionComplete(
  election: Election,
  onFile: ElectionDetails,
  plan: PlanConfigs,
): boolean {
  const { contributionType, paycheckType, discontinueType } = election;
  if (contributionType !== ELECT) return contributionType !== null && discontinueType !== null;
  if (!onFile.contributionElectionChangeAllowed || !paycheckType) return false;
  if (plan.modelingEnabled) return canBeModelled(election, onFile, plan);
  // A type that this plan no longer offers stays as it is on file.
  const isAsked = isTyped(paycheckType) && paycheckType !== 'PERCENT_ANNUAL_BASE';
  return !isAsked || faultOf(paycheckType, election, onFile, plan) === null;
}

export const isDistributionComplete = (election: Election): boolean =>
  election.distributionType !== null &&
  election.distributionMethod !== null &&
  (election.distributionMethod !== PW_ACCOUNT || election.accountNumber !== null);

/**
 * Whether no transfer form is still to be filled in. What is on file has its form already; what was chosen here needs
 * one, and so does a form that was left half way.
 */
export const isFormFilledIn = (
  { distributionMethod, wireFormData, isFormComplete }: Partial<EsppAnswers>,
  form: TransferFormType | null,
): boolean =>
  !(distributionMethod || wireFormData) ||
  (isFormComplete === true && wireFormData?.sessionVariable.formType === form);

/** Whether an address was given that is none. Without any, the services send no confirmation. */
export const isAddressWrong = ({ emailAddress }: Election): boolean =>
  emailAddress !== null && !VALIDATION_PATTERN.EMAIL_ADDRESS.test(emailAddress);

/** Whether the confirmation can be sent, where one is asked for. */
export const isAddressed = (election: Election): boolean =>
  !(election.sendConfirmation && isAddressWrong(election));
