import type { TransferFormType } from '@zek/qiro-forms-ui/submission';
import { stepBeside, type WizardStep } from '@zek/responsive-common-ui/steps';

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

/** What decides which steps an election takes. */
export interface Journey {
  /** The plan shows what a contribution comes to, and asks for nothing else. */
  isModelled: boolean;
  /** The participant says where the shares go. */
  isDistributed: boolean;
  /** The form that the chosen way of distribution needs. */
  form: TransferFormType | null;
}

const isModelled = (journey: Journey) => journey.isModelled;
const isPlain = (journey: Journey) => !journey.isModelled;

const STEPS: readonly WizardStep<EsppStep, Journey>[] = [
  { name: ESPP_PATH.START },
  { name: ESPP_PATH.CONTRIBUTION_ELECTION, isTaken: isPlain },
  { name: ESPP_PATH.CONTRIBUTION_ELECTION_MODEL, isTaken: isModelled },
  // A look aside, from which the participant goes back.
  { name: ESPP_PATH.MODEL, isTaken: () => false },
  {
    name: ESPP_PATH.DISTRIBUTION_ELECTION,
    isTaken: (journey) => isPlain(journey) && journey.isDistributed,
  },
  {
    name: 'form',
    isTaken: (journey) => isPlain(journey) && journey.isDistributed && journey.form !== null,
  },
  { name: ESPP_PATH.SUMMARY, isTaken: isPlain },
  { name: ESPP_PATH.SUMMARY_MODEL, isTaken: isModelled },
  { name: ESPP_PATH.SUCCESS },
];

/** The step that comes next on an election's way, or the one before. */
export const neighbourOf = (name: EsppStep, direction: 'next' | 'previous', journey: Journey) =>
  stepBeside(STEPS, name, direction, journey)?.name;

/** The numbers of the steps, as the participant reads them. */
export function stepNumbers({
  step,
  isOnlineDistribution,
  isRefunded,
}: {
  step: EsppStep;
  /** The distribution counts as a step of its own. */
  isOnlineDistribution: boolean;
  isRefunded: boolean;
}) {
  const isShort = !isOnlineDistribution || (isRefunded && step !== ESPP_PATH.START);
  return { distribution: isOnlineDistribution ? 2 : 1, confirmation: isShort ? 2 : 3 };
}
