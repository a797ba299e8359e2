import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { incompleteBefore, stepBeside, type WizardStep } from '@zek/responsive-common-ui/steps';
import type { ComponentType } from 'react';
import { useNavigate } from 'react-router';
import { useWizardAddress } from './useWizardAddress.ts';

/** The steps at which every election begins and ends, as their addresses name them. */
export const ELECTION_ENDS = { START: 'start', SUCCESS: 'success' } as const;

interface ElectionForm {
  type: TransferFormType | null;
  /** The day on which shares change hands, such as "2024-03-05". */
  settlementDate?: string;
}

/** A step of an election, with its screen, or with a transfer form, which has an address outside the wizard. */
export type ElectionStep<Name extends string, Journey> = WizardStep<Name, Journey> & {
  /** The number under which the participant reads of it. Absent where it has none. */
  number?: (journey: Journey) => number;
} & ({ Screen: ComponentType } | { form: (journey: Journey) => ElectionForm });

/** What a transfer form at its own address knows of the election that has led to it. */
export interface FormPlace extends Pick<ElectionForm, 'settlementDate'> {
  wizard: string;
  /** Where its buttons lead. */
  back: string;
  next: string;
}

interface Place {
  to: string;
  state?: FormPlace;
}

/** What a screen knows of its step. */
export interface ElectionSteps<Name extends string> {
  step: Name;
  /** Whether the step has all that it asks for. */
  isComplete: boolean;
  numberOf: (step: Name) => number | undefined;
  goOn: () => void;
  goBack: () => void;
  /** Opens a step beside the way. */
  goTo: (step: Name) => void;
}

/**
 * The way through an election, from the table of its steps. `handIn` is called before the last one shows. `instead`
 * is the first incomplete step before the one at `address`: the participant is led back there.
 */
export function useElectionSteps<Name extends string, Journey>(
  steps: readonly ElectionStep<Name, Journey>[],
  address: string,
  journey: Journey,
  handIn: () => void,
): (ElectionSteps<Name> & { Screen: ComponentType; instead?: Place }) | null {
  const wizard = useWizardAddress();
  const navigate = useNavigate();
  const current = steps.find(({ name }) => name === address);
  if (!current || !('Screen' in current)) return null;
  const { name, Screen } = current;

  const addressOf = (step: Name | undefined) => `${wizard}/${step}`;
  const placeOf = (step: ElectionStep<Name, Journey>): Place => {
    if ('Screen' in step) return { to: addressOf(step.name) };
    const { type, settlementDate } = step.form(journey);
    const beside = (direction: 'next' | 'previous') =>
      addressOf(stepBeside(steps, step.name, direction, journey)?.name);
    return {
      to: `/form/${type}`,
      state: { wizard, settlementDate, back: beside('previous'), next: beside('next') },
    };
  };
  const lead = (direction: 'next' | 'previous') => {
    const step = stepBeside(steps, name, direction, journey);
    if (!step) return;
    if (step.name === ELECTION_ENDS.SUCCESS) handIn();
    const { to, state } = placeOf(step);
    navigate(to, { state });
  };

  // What was handed in was complete.
  const missing = name === ELECTION_ENDS.SUCCESS ? undefined : incompleteBefore(steps, name, journey);
  return {
    step: name,
    Screen,
    isComplete: current.isComplete(journey),
    numberOf: (step) => steps.find((row) => row.name === step)?.number?.(journey),
    goOn: () => lead('next'),
    goBack: () => lead('previous'),
    goTo: (step) => navigate(addressOf(step)),
    ...(missing && { instead: placeOf(missing) }),
  };
}
