/*
 * Turns the untyped replies of the services into records with fixed members, which the rest of the
 * wizard can use without checking them again. Flags count only when they are strictly true, and
 * codes from a known table become null when the table lacks them. The exported record types are
 * derived from the readers, so a change to a reader changes the type for its users too. Most
 * readers accept an empty reply, and esppResources.ts uses that for initial values; those for a
 * lot of shares and for a model throw instead.
 */
import { utils } from '@zek/responsive-common-ui';
import {
  type Row,
  readCode,
  readDate,
  readId,
  readList,
  readNumber,
  readPart,
  readRecord,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import { withMembers } from '#core/requests/replies.ts';
import {
  CARRY_FORWARD_ENROLLMENT,
  CONTRIBUTION_CHANGE_METHOD,
  ESPP_ELECTION_TYPE,
  STOP_CONTRIBUTION_METHOD,
} from './contribution/electionTypes.ts';

/** What the services say of an election, a plan and its ways of distribution. */

type Id = string | number;

/** What an election is for: one offering period of a plan. */
export interface OfferingPeriodKey {
  planId: Id;
  offeringPeriodId: Id;
  /** Such as "2024-03-05". */
  purchaseDate: string;
}

/** Nothing where a part of it is missing: no request could be sent with the rest. */
function readPeriodKey(value: unknown): OfferingPeriodKey | null {
  const { planId, offeringPeriodId, purchaseDate } = readPart(value);
  const day = readDate(purchaseDate);
  const key = { planId: readId(planId), offeringPeriodId: readId(offeringPeriodId) };
  // The ids are held against '' and not tested for truth, so the number 0 passes as an id. A day
  // that could not be read makes the whole key null.
  return day && key.planId !== '' && key.offeringPeriodId !== ''
    ? { ...key, purchaseDate: utils.formatDateLeadingZero(day) }
    : null;
}

/** The offering period in which a lot of shares was bought. */
export function readShareDetail(reply: unknown): OfferingPeriodKey {
  const key = readPeriodKey(readRecord(reply).offeringPeriodKeyId);
  // A lot without a complete key is a failed reply, not a null: the period, the election and the
  // plan are all asked for by parts of this key.
  if (!key) throw new TypeError('The shares are of no offering period');
  return key;
}

/** The days of an offering period come as they are: they are only shown. */
export function readOfferingPeriod(reply: unknown) {
  const period: Row = readRecord(reply);
  // The members read here are the ones the wizard decides by, so they are checked; the text "true"
  // would not allow online distribution.
  return withMembers(period, {
    id: readPeriodKey(period.id),
    onlineDistributionAllowed: period.onlineDistributionAllowed === true,
  });
}
export type EligibleOfferingPeriod = ReturnType<typeof readOfferingPeriod>;

/** The election on file. */
export function readElectionDetails(reply: unknown) {
  const election = readRecord(reply);
  // Absence has several forms here, and election.ts relies on them. It tests electionType against
  // null but stopContributionMethod and cashDistributionMethod against ''. It also replaces only
  // an undefined enrollmentAmount by an empty text, so a null would show up as the word "null".
  return {
    offeringPeriodKeyId: readPeriodKey(election.offeringPeriodKeyId),
    electionType: readOneOf(ESPP_ELECTION_TYPE, election.electionType),
    enrollmentAmount: readNumber(election.enrollmentAmount),
    stopContributionMethod: readCode(election.stopContributionMethod),
    enrollCarryForward: election.enrollCarryForward === true,
    distributionCarryForward: election.distributionCarryForward === true,
    distributionMethod: readCode(election.distributionMethod),
    cashDistributionMethod: readCode(election.cashDistributionMethod),
    accountNumber: readCode(election.accountNumber),
    distributionElectionAllowed: election.distributionElectionAllowed === true,
    contributionElectionChangeAllowed: election.contributionElectionChangeAllowed === true,
    stopElectionChangeAllowed: election.stopElectionChangeAllowed === true,
    contributionEnrollmentOpen: election.contributionEnrollmentOpen === true,
    displayNumChangesLeft: election.displayNumChangesLeft === true,
    numChangesLeft: readText(election.numChangesLeft),
    nameOnCertificate: readText(election.nameOnCertificate),
    confirmationEmail: readText(election.confirmationEmail),
    maxSharesPurchasable: readText(election.maxSharesPurchasable),
    rateOfExchange: readNumber(election.rateOfExchange),
  };
}
export type ElectionDetails = ReturnType<typeof readElectionDetails>;

export function readPlanConfigs(reply: unknown) {
  const plan = readRecord(reply);
  const { allowedContributionTypes, allowedStopMethods, contEnrollmentMethod } = plan;
  // The fallbacks use ??, so a bound sent as 0 is kept. Without any bounds, percentages run from 0
  // to 100, while maxAmountPerPayCheck has no fallback and can be undefined for whoever compares
  // with it.
  return {
    allowedContributionTypes: readSomeOf(ESPP_ELECTION_TYPE, allowedContributionTypes),
    allowedStopMethods: readSomeOf(STOP_CONTRIBUTION_METHOD, allowedStopMethods),
    contributionChangeMethod: readOneOf(CONTRIBUTION_CHANGE_METHOD, plan.contributionChangeMethod),
    // A bound that the plan leaves out does not bind.
    minAmountPerPayCheck: readNumber(plan.minAmountPerPayCheck) ?? 0,
    maxAmountPerPayCheck: readNumber(plan.maxAmountPerPayCheck),
    minPercentPerPayCheck: readNumber(plan.minPercentPerPayCheck) ?? 0,
    maxPercentPerPayCheck: readNumber(plan.maxPercentPerPayCheck) ?? 100,
    minPercentPerAnnualBase: readNumber(plan.minPercentPerAnnualBase) ?? 0,
    maxPercentPerAnnualBase: readNumber(plan.maxPercentPerAnnualBase) ?? 100,
    /** Elections can be kept for future offering periods. */
    isCarryForward: readOneOf(CARRY_FORWARD_ENROLLMENT, contEnrollmentMethod) !== null,
    modelingEnabled: plan.modelingEnabled === true,
    displayMaxSharesPurchasable: plan.displayMaxSharesPurchasable === true,
    plan423Allowed: plan.plan423Allowed === true,
  };
}
export type PlanConfigs = ReturnType<typeof readPlanConfigs>;

/**
 * The order of the accounts is kept, and it matters: accountOf in election.ts takes the first one
 * where none is marked as the default.
 */
const readAccounts = (value: unknown) =>
  readRows(value).map(({ accountNumber, defaultSelection }) => ({
    accountNumber: readCode(accountNumber),
    defaultSelection: defaultSelection === true,
  }));
export type DistributionAccount = ReturnType<typeof readAccounts>[number];

/** The ways in which shares, or the cash from their sale, can reach the participant. */
export const readDistributionMethods = (reply: unknown) =>
  readList(reply).map(({ distributionMethod, availableAccounts, cashDistributionMethods }) => ({
    distributionMethod: readCode(distributionMethod),
    availableAccounts: readAccounts(availableAccounts),
    cashDistributionMethods: readRows(cashDistributionMethods).map((cash) => ({
      cashDistributionMethod: readCode(cash.cashDistributionMethod),
      availableAccounts: readAccounts(cash.availableAccounts),
    })),
  }));
export type EsppDistributionMethod = ReturnType<typeof readDistributionMethods>[number];

/** What a contribution comes to. A reply without any figure says nothing of it. */
export function readModeling(reply: unknown) {
  const model = readRecord(reply);
  const figures = {
    payCheckContValue: readNumber(model.payCheckContValue),
    totalContValue: readNumber(model.totalContValue),
    payCheckContLocalValue: readNumber(model.payCheckContLocalValue),
    totalContLocalValue: readNumber(model.totalContLocalValue),
  };
  // One figure is enough, even a 0. A reply such as { payCheckContValue: null } has none and
  // becomes a failure, so the participant can ask again instead of seeing an empty model.
  if (Object.values(figures).every((figure) => figure === undefined)) {
    throw new TypeError('The model has no figures');
  }
  return figures;
}

export type Modeling = ReturnType<typeof readModeling>;

/**
 * Compares with the values of the table, not its keys. It is a constant below the readers that use
 * it, so none of them may be called while this module is still loading.
 */
const readOneOf = <Code extends string>(codes: Readonly<Record<string, Code>>, value: unknown) =>
  Object.values(codes).find((code) => code === readCode(value)) ?? null;

const readSomeOf = <Code extends string>(codes: Readonly<Record<string, Code>>, values: unknown): Code[] => {
  const sent = Array.isArray(values) ? values.map(readCode) : [];
  // Filtering the table instead of the reply drops unknown and repeated codes and gives the order
  // of the table. One stop method sent twice is therefore still a list of one, which electionOf
  // takes as already chosen.
  return Object.values(codes).filter((code) => sent.includes(code));
};
