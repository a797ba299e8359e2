/**
 * A step of a wizard. A table of them, in their order, is the way through it: what comes next, which number a step has
 * and where somebody belongs who has left one out follow from it.
 */
export interface WizardStep<Name extends string, Journey> {
  name: Name;
  /** Whether this participant comes by. Absent where everybody does. */
  isTaken?: (journey: Journey) => boolean;
  /**
   * Whether all is there that the step asks for. Its own button asks it, and so does every other way past it: the
   * phone's way forward, a reload, an address that is opened.
   */
  isComplete: (journey: Journey) => boolean;
  /** It has no number of its own. */
  isUncounted?: boolean;
}

/** For a step that asks for nothing. */
export const asksNothing = (): boolean => true;

/** The steps that a participant takes. */
export const stepsTaken = <Journey, Step extends WizardStep<string, Journey>>(
  steps: readonly Step[],
  journey: Journey,
): Step[] => steps.filter(({ isTaken }) => isTaken?.(journey) ?? true);

/** Where a step leads on, or back; undefined at the ends of the way. */
export function stepBeside<Journey, Step extends WizardStep<string, Journey>>(
  steps: readonly Step[],
  name: Step['name'],
  direction: 'next' | 'previous',
  journey: Journey,
): Step | undefined {
  if (direction === 'previous') return stepsBefore(steps, name, journey).at(-1);
  const index = steps.findIndex((step) => step.name === name);
  return stepsTaken(steps.slice(index + 1), journey)[0];
}

/** The first step on the way to another that still waits for something: whoever opens that one belongs there. */
export const incompleteBefore = <Journey, Step extends WizardStep<string, Journey>>(
  steps: readonly Step[],
  name: Step['name'],
  journey: Journey,
): Step | undefined => stepsBefore(steps, name, journey).find(({ isComplete }) => !isComplete(journey));

/** The steps on the way to another; none for a name that no step has. */
function stepsBefore<Journey, Step extends WizardStep<string, Journey>>(
  steps: readonly Step[],
  name: Step['name'],
  journey: Journey,
): Step[] {
  const index = steps.findIndex((step) => step.name === name);
  return stepsTaken(steps.slice(0, Math.max(0, index)), journey);
}

/** Which of how many steps a participant is at; 0 for a step without a number. */
export function countSteps<Journey, Step extends WizardStep<string, Journey>>(
  steps: readonly Step[],
  name: Step['name'],
  journey: Journey,
): { step: number; count: number } {
  const counted = stepsTaken(steps, journey).filter(({ isUncounted }) => !isUncounted);
  return { step: counted.findIndex((step) => step.name === name) + 1, count: counted.length };
}
