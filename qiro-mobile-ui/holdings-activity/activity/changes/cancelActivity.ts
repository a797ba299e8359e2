import { isRefusal } from '@zek/responsive-common-ui/host';
import { type CancellableList, countCancelled, updateCancellation } from '#core/activity/cancellations.ts';
import { sendCancellation } from '#core/requests/client.ts';
import { resources } from '#core/resources.ts';
import type { AppThunk } from '#core/state.ts';

/** How one record is cancelled. */
export interface Cancellation {
  list: CancellableList;
  /** Names the record: an outcome belongs to it and to no other. */
  reference: string;
  url: string;
  data: object;
  /** The one reply, letter by letter, with which the services accept the cancellation. */
  acceptedReply: true | 0;
}

export type CancellationOutcome = 'accepted' | 'refused' | 'unknown';

/**
 * Cancels a record and has its list loaded anew. Nothing is sent, and nothing comes of it, where the record is being
 * cancelled already.
 */
export const cancelActivity =
  ({
    list,
    reference,
    url,
    data,
    acceptedReply,
  }: Cancellation): AppThunk<Promise<CancellationOutcome | undefined>> =>
  async (dispatch, getState) => {
    const { cancellations } = getState();
    if (!reference || cancellations[list].some((other) => other.reference === reference)) return undefined;
    dispatch(updateCancellation({ list, reference, progress: 'underWay' }));
    const cancelledBefore = countCancelled(list, resources.select(getState(), list).data, reference) ?? 0;

    const answer = await sendCancellation({ method: 'POST', url, data }).then(
      (reply) => (reply.status === 200 && reply.data === acceptedReply ? 'accepted' : 'refused'),
      (error) => (isRefusal(error) ? 'refused' : 'unknown'),
    );
    const reload = dispatch(resources.fetch(list));
    const outcome =
      answer === 'accepted'
        ? answer
        : await reload.then(() => dispatch(readOutcome(list, reference, answer, cancelledBefore)));
    dispatch(
      updateCancellation({ list, reference, progress: outcome === 'accepted' ? 'accepted' : 'ended' }),
    );
    return outcome;
  };

/** How a cancellation ended that was not accepted in so many words: the reloaded list tells. */
const readOutcome =
  (
    list: CancellableList,
    reference: string,
    answer: CancellationOutcome,
    cancelledBefore: number,
  ): AppThunk<CancellationOutcome> =>
  (_, getState) => {
    const { data, error } = resources.select(getState(), list);
    const cancelled = error === null ? countCancelled(list, data, reference) : undefined;
    if (cancelled === undefined) return 'unknown';
    // After a lost answer, the services may still be at it.
    return cancelled > cancelledBefore ? 'accepted' : answer;
  };
