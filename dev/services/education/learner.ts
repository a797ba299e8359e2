import type { Advisors } from './advisor.ts';
import { AWARDS_EDUCATION, daysAgo, FINANCIAL_WELLNESS } from './library.ts';

/** What the participant-content service remembers of one participant. */
export interface Learner {
  maskedParticipantId: string;
  orgId: string;
  /** When the participant was here before; 0 on the first visit. */
  lastLogin: number;
  /** The ids of the award types that the participant holds. */
  awards: string[];
  settings: {
    hideCta?: boolean;
    hideTrophies?: boolean;
    blockAwardEducation?: boolean;
    blockFinancialWellness?: boolean;
  };
  interactions: { id: string; interactionTimestamp: number; maskedParticipantId: string }[];
  bookmarks: { maskedParticipantId: string; dateSaved: number; id: string }[];
  hiddenQuickTourElements: { maskedParticipantId: string; screenName: string }[];
  achievedTrophies: { screenName: string; trophyLevel: string; receivingTimestamp: number }[];
  advisors: Advisors;
}

/** Somebody who opens the portal for the first time. */
export const firstVisit = (given: Partial<Learner> = {}): Learner => ({
  maskedParticipantId: 'MP-7f3a90',
  orgId: 'ALDM',
  lastLogin: 0,
  awards: ['RSA', 'OPT', 'ESPP', 'PSA'],
  settings: {
    hideCta: false,
    hideTrophies: false,
    blockAwardEducation: false,
    blockFinancialWellness: false,
  },
  interactions: [],
  bookmarks: [],
  hiddenQuickTourElements: [],
  achievedTrophies: [],
  advisors: 'none',
  ...given,
});

/** Somebody who has been reading for some weeks. */
export function regularReader(given: Partial<Learner> = {}): Learner {
  const learner = firstVisit({ lastLogin: daysAgo(9), advisors: 'individual', ...given });
  const { maskedParticipantId } = learner;
  const read = ['rsa-what-it-is', 'rsa-accept', 'rsa-dividends', 'opt-what-it-is', 'espp-what-it-is'];
  return {
    ...learner,
    interactions: read.map((id, index) => ({
      id,
      interactionTimestamp: daysAgo(30 - index),
      maskedParticipantId,
    })),
    bookmarks: ['rsa-withholding-gap', 'opt-three-ways'].map((id, index) => ({
      maskedParticipantId,
      dateSaved: daysAgo(12 - index),
      id,
    })),
    hiddenQuickTourElements: [AWARDS_EDUCATION, FINANCIAL_WELLNESS].map((screenName) => ({
      maskedParticipantId,
      screenName,
    })),
    achievedTrophies: [{ screenName: 'RSA', trophyLevel: 'LEVEL_1', receivingTimestamp: daysAgo(28) }],
  };
}
