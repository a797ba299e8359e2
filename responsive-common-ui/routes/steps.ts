/** A step of a wizard. A table of them, in their order, is the way through it. */
export interface WizardStep<Name extends string, Journey> {
  name: Name;
  /** Whether this participant comes by. Absent where everybody does. */
  isTaken?: (journey: Journey) => boolean;
}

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
  const index = steps.findIndex((step) => step.name === name);
  return direction === 'next'
    ? stepsTaken(steps.slice(index + 1), journey)[0]
    : stepsTaken(steps.slice(0, index), journey).at(-1);
}
