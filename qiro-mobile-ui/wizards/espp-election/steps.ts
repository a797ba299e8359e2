/*
 * Holds the table of steps that an election can take, with the conditions that choose among them.
 * Each entry answers from the Journey alone whether it is taken, whether it is complete and which
 * number it shows. Plans with modelling take one pair of contribution and summary, the others take
 * another pair, and only the latter can have a distribution and its form between them. Conditions
 * that several entries need are the small functions above the table.
 */
import { asksNothing } from '@zek/responsive-common-ui/steps';
import type { ElectionStep } from '../frame/useElectionSteps.ts';
import { ContributionStep } from './contribution/ContributionStep.tsx';
import { DistributionElectionStep } from './distribution/DistributionElectionStep.tsx';
import { formOf, isOffered, leavesNoChoice } from './distribution/distributionMethods.ts';
import {
  canBegin,
  type Election,
  ESPP_PATH,
  type EsppAnswers,
  type EsppStep,
  isAddressed,
  isContributionComplete,
  isDistributed,
  isDistributionComplete,
  isFormFilledIn,
  isRefunded,
} from './election.ts';
import type { EsppDistributionMethod } from './esppRecords.ts';
import { ModelSummaryStep } from './modelling/ModelSummaryStep.tsx';
import { ModelView } from './modelling/ModelView.tsx';
import { StartStep } from './StartStep.tsx';
import { SuccessStep } from './summary/SuccessStep.tsx';
import { SummaryStep } from './summary/SummaryStep.tsx';
import type { EsppRecords } from './useEsppRecords.ts';

/** What decides which steps an election takes, and which of them are complete. */
export interface Journey
  extends Pick<EsppRecords, 'isEmployed' | 'period' | 'periodKey' | 'onFile' | 'plan'> {
  /**
   * Partial, since a question that was not answered yet has no entry here.
   */
  answers: Partial<EsppAnswers>;
  /** What is elected so far. */
  election: Election;
  distributionMethods: readonly EsppDistributionMethod[];
}

const isModelled = ({ plan }: Journey) => plan.modelingEnabled;
const isPlain = (journey: Journey) => !isModelled(journey);
/**
 * A plan with modelling has no distribution step, whatever the election says. The form step asks
 * this too, so it falls away together with the distribution.
 */
const hasDistribution = (journey: Journey) =>
  isPlain(journey) && isDistributed(journey.election, journey.onFile);
const formFor = ({ election }: Journey) => formOf(election.distributionMethod);

/** What is on file may not be offered any more, or lack its account. Where nothing else can be chosen, it stays. */
function isDistributionSettled({ election, distributionMethods }: Journey): boolean {
  const { distributionType, distributionMethod } = election;
  // With no choice left, any method will do, even one that is not complete. Otherwise the method
  // must be complete and still among those offered.
  return leavesNoChoice(distributionType, distributionMethods)
    ? distributionMethod !== null
    : isDistributionComplete(election) &&
        isOffered(distributionType, distributionMethod, distributionMethods);
}

const hasContribution = ({ election, onFile, plan }: Journey) =>
  isContributionComplete(election, onFile, plan);
/**
 * The key is null as long as neither the address nor the services name the offering period, and
 * without it there is nothing to hand the election in for.
 */
const canBeHandedIn = ({ election, periodKey }: Journey) => periodKey !== null && isAddressed(election);

/** The numbers count the distribution wherever the plan takes it online, also for those who pass it by. */
const middle = ({ period }: Journey) => (period.onlineDistributionAllowed ? 2 : 1);
/**
 * With online distribution the contribution is 1, the distribution 2 and the summary 3. A refund
 * leaves the distribution out, so the summary moves up to 2, as it does on plans without online
 * distribution.
 */
const last = ({ period, election }: Journey) =>
  period.onlineDistributionAllowed && !isRefunded(election) ? 3 : 2;

/**
 * isPlain is the exact opposite of isModelled, so of the two contribution steps, as of the two
 * summaries, exactly one is taken.
 */
export const STEPS: readonly ElectionStep<EsppStep, Journey>[] = [
  { name: ESPP_PATH.START, isComplete: canBegin, Screen: StartStep },
  {
    name: ESPP_PATH.CONTRIBUTION_ELECTION,
    isTaken: isPlain,
    isComplete: hasContribution,
    number: () => 1,
    Screen: ContributionStep,
  },
  // A look aside, which asks itself whether there is anything to be shown.
  { name: ESPP_PATH.MODEL, isTaken: () => false, isComplete: asksNothing, Screen: ModelView },
  {
    name: ESPP_PATH.CONTRIBUTION_ELECTION_MODEL,
    isTaken: isModelled,
    isComplete: hasContribution,
    number: middle,
    Screen: ContributionStep,
  },
  {
    name: ESPP_PATH.DISTRIBUTION_ELECTION,
    isTaken: hasDistribution,
    isComplete: isDistributionSettled,
    number: middle,
    Screen: DistributionElectionStep,
  },
  {
    name: 'form',
    // The chosen method can call for a form although nothing is distributed, so both are asked.
    isTaken: (journey) => hasDistribution(journey) && formFor(journey) !== null,
    isComplete: (journey) => isFormFilledIn(journey.answers, formFor(journey)),
    // The form settles on the purchase date of the offering period, which is undefined while the
    // key is not known.
    form: (journey) => ({ type: formFor(journey), settlementDate: journey.periodKey?.purchaseDate }),
  },
  {
    name: ESPP_PATH.SUMMARY,
    isTaken: isPlain,
    isComplete: canBeHandedIn,
    number: last,
    Screen: SummaryStep,
  },
  {
    name: ESPP_PATH.SUMMARY_MODEL,
    isTaken: isModelled,
    isComplete: canBeHandedIn,
    number: last,
    Screen: ModelSummaryStep,
  },
  { name: ESPP_PATH.SUCCESS, isComplete: asksNothing, Screen: SuccessStep },
];
