import { isRefusal } from '@zek/responsive-common-ui/host';
import {
  type CancellableList,
  countCancelled,
  findCancellation,
  type StartedCancellation,
  updateCancellation,
} from '#core/activity/cancellations.ts';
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
    const { data: rows } = resources.select(getState(), list);
    if (!reference || findCancellation(getState().cancellations[list], rows, reference)) return undefined;
    const cancellation = { list, reference, cancelledBefore: countCancelled(list, rows, reference) ?? 0 };
    dispatch(updateCancellation({ ...cancellation, progress: 'underWay' }));

    const answer = await sendCancellation({ method: 'POST', url, data }).then(
      (reply) => (reply.status === 200 && reply.data === acceptedReply ? 'accepted' : 'refused'),
      (error) => (isRefusal(error) ? 'refused' : 'unknown'),
    );
    const reload = dispatch(resources.fetch(list));
    const outcome =
      answer === 'accepted' ? answer : await reload.then(() => dispatch(readOutcome(cancellation, answer)));
    dispatch(
      updateCancellation({ ...cancellation, progress: outcome === 'accepted' ? 'accepted' : 'ended' }),
    );
    return outcome;
  };

/** Without a clear yes from the services, the list that was loaded anew tells how a cancellation ended. */
const readOutcome =
  (
    { list, reference, cancelledBefore }: Omit<StartedCancellation, 'progress'>,
    answer: CancellationOutcome,
  ): AppThunk<CancellationOutcome> =>
  (_, getState) => {
    const { data, error } = resources.select(getState(), list);
    const cancelled = error === null ? countCancelled(list, data, reference) : undefined;
    if (cancelled === undefined) return 'unknown';
    // Not cancelled yet. After a lost answer it may still be, so that the outcome stays unknown.
    return cancelled > cancelledBefore ? 'accepted' : answer;
  };
