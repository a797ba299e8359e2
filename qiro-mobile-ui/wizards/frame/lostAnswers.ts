const wasReloaded = ([entry]: readonly PerformanceEntry[]) =>
  entry instanceof PerformanceNavigationTiming && entry.type === 'reload';

let areLost = wasReloaded(performance.getEntriesByType('navigation'));

/**
 * Whether a reload has taken the answers away. A later step would show what is on file in their place, and hand that
 * in as if it had been chosen.
 */
export const areAnswersLost = (): boolean => areLost;

/** The participant answers anew. */
export function beginAnew(): void {
  areLost = false;
}
