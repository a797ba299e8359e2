import { useResource } from '#core/resources.ts';

/** The participant. Elections depend on their record, so that a reply without anything in it counts as failed. */
export function useParticipant() {
  const participant = useResource('PARTICIPANT_SUMMARY');
  const isEmpty = !participant.isLoading && !participant.data.isKnown;
  return { ...participant, error: participant.error ?? (isEmpty ? 'No participant' : null) };
}
