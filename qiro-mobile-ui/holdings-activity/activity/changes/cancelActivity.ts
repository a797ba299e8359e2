import { isRefusal } from '@zek/responsive-common-ui/host';
import { type CancellableList, countCancelled, updateCancellation } from '#core/activity/cancellations.ts';
import { sendCancellation } from '#core/requests/client.ts';
import { resources } from '#core/resources.ts';
import type { AppThunk } from '#core/state.ts';

/** How one record is cancelled. */
export interface Cancellation {
  list: CancellableList;
  /** The record that is cancelled. What is told of the outcome, too, is told of this one alone. */
  reference: string;
  url: string;
  data: object;
  /** The one reply, letter by letter, with which the services accept the cancellation. */
  acceptedReply: true | 0;
}

export type CancellationOutcome = 'accepted' | 'refused' | 'unknown';

/**
 * Cancels a record, loads its list anew and tells how it ended. Where the record is being cancelled already, it sends
 * and tells nothing.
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

/** Without a clear yes from the services, the list that was loaded anew tells how a cancellation ended. */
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
    // Not cancelled yet. After a lost answer it may still be, so that the outcome stays unknown.
    return cancelled > cancelledBefore ? 'accepted' : answer;
  };
