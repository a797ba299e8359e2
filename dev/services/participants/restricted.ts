import { regularReader } from '../education/learner.ts';
import type { Participant } from '../participant.ts';
import { restrictedInEveryWay } from '../transaction/rules.ts';
import { everything } from './everything.ts';

/** Somebody who holds everything, and may transact little of it. */
export const restricted = (): Participant => ({
  ...everything(),
  email: 'maya.restricted@aldermoor.example',
  transactions: restrictedInEveryWay,
  learner: regularReader({
    settings: { hideCta: true, hideTrophies: true, blockFinancialWellness: true },
    advisors: 'team',
  }),
});
