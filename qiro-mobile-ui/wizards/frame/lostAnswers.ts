import { readStorage, writeStorage } from '@zek/responsive-common-ui/host';

/** Stands in session storage, which a reload leaves as it is, while there are answers to lose. */
const ANSWERED = 'wizard.isAnswered';

const wasReloaded = ([entry]: readonly PerformanceEntry[]) =>
  entry instanceof PerformanceNavigationTiming && entry.type === 'reload';

let areLost =
  wasReloaded(performance.getEntriesByType('navigation')) && readStorage(ANSWERED, 'session') !== null;

/**
 * Whether a reload has taken the answers away. A later step would show what is on file in their place, and hand that
 * in as if it had been chosen.
 */
export const areAnswersLost = (): boolean => areLost;

/** Keeps in mind whether a reload would take answers away. */
export const noteAnswers = (areThere: boolean): void =>
  writeStorage(ANSWERED, areThere ? 'true' : null, 'session');

/** What was answered is of no more use. */
export function loseAnswers(): void {
  areLost = true;
}

/** The participant answers anew. */
export function beginAnew(): void {
  areLost = false;
}
