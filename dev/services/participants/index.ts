import type { Participant } from '../participant.ts';
import { almostNothing } from './almostNothing.ts';
import { everything } from './everything.ts';
import { extreme } from './extreme.ts';
import { restricted } from './restricted.ts';

/** The seeded participants. Each call gives a fresh one. */
export const participants = { everything, almostNothing, extreme, restricted } satisfies Record<
  string,
  () => Participant
>;

export type ParticipantName = keyof typeof participants;
