/** A step of a wizard, as the last segment of its address names it. */
export interface WizardStep<Path extends string, Facts> {
  path: Path;
  /** Whether the participant comes by here, as the answers and the plan have it: always, unless it says otherwise. */
  isPartOf?: (facts: Facts) => boolean;
}

/**
 * The step that comes after another one, or before it, among those that the participant comes by. Steps stand in one
 * ordered list, and none knows its neighbours.
 */
export function neighbour<Path extends string, Facts>(
  steps: readonly WizardStep<Path, Facts>[],
  path: Path,
  direction: 'next' | 'back',
  facts: Facts,
): Path | undefined {
  const index = steps.findIndex((step) => step.path === path);
  const others = direction === 'next' ? steps.slice(index + 1) : steps.slice(0, index).reverse();
  return others.find(({ isPartOf }) => isPartOf?.(facts) ?? true)?.path;
}
