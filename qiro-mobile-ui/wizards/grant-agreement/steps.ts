import type { Submission } from '@zek/responsive-common-ui/resources';
import { asksNothing, type WizardStep } from '@zek/responsive-common-ui/steps';
import { type Agreement, OGC_PATH, type OgcAction, type OgcStep, signs } from './grantAgreement.ts';

/** What decides which steps the decision takes, and which of them are complete. */
export interface Journey {
  /** What the participant is about to decide. */
  action: OgcAction;
  /** Absent until it has come. */
  terms: Agreement | undefined;
  /** The end of the agreement was in view. */
  isRead: boolean;
  /** The name that was typed to sign it. */
  typedName: string;
  progress: Submission<OgcAction, unknown>['progress'];
}

const accepts = ({ action }: Journey) => action === 'ACCEPT';
const declines = ({ action }: Journey) => action === 'DECLINE';
const isDecided = ({ progress }: Journey) => progress === 'underWay' || progress === 'accepted';

export const canAccept = ({ terms, isRead, typedName }: Omit<Journey, 'action' | 'progress'>): boolean =>
  Boolean(terms) && isRead && (!terms?.esignatureFullName || signs(typedName, terms));

export const STEPS: readonly WizardStep<OgcStep, Journey>[] = [
  {
    name: OGC_PATH.START,
    isComplete: (journey) =>
      accepts(journey) ? canAccept(journey) : journey.terms?.isDeclineAllowed === true,
  },
  { name: OGC_PATH.CONFIRM, isTaken: accepts, isComplete: isDecided },
  { name: OGC_PATH.DECLINE_CONFIRM, isTaken: declines, isComplete: isDecided },
  { name: OGC_PATH.SUCCESS, isTaken: accepts, isComplete: asksNothing },
  { name: OGC_PATH.DECLINE_SUCCESS, isTaken: declines, isComplete: asksNothing },
];
