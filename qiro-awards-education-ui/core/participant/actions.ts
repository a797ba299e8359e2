import { newError } from '#core/errors/portalError.ts';
import { addBookmark, askParticipantService, removeBookmark } from '#core/requests/participantService.ts';
import type { AppThunk } from '#core/state.ts';
import {
  articleWasRead,
  articleWasSaved,
  articleWasUnsaved,
  type Bookmark,
  quickTourWasHidden,
  readParticipant,
  type Trophy,
  trophyWasEarned,
} from './participant.ts';

/** Tells that the participant has read an article, unless the service knows. Nobody hears of a failure. */
export const markAsRead =
  (id: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    once(`read ${id}`, async () => {
      const { maskedParticipantId, interactions } = getState().participant;
      if (interactions.some((each) => each.id === id)) return;
      const interaction = { id, interactionTimestamp: Date.now(), maskedParticipantId };
      await quietly(async () => {
        await askParticipantService('addInteraction', interaction);
        dispatch(articleWasRead(interaction));
      });
    });

const changes = {
  add: { isSaved: true, done: articleWasSaved, error: 'error.favorites.notfavorited' },
  delete: { isSaved: false, done: articleWasUnsaved, error: 'error.favorites.notunfavorited' },
} as const;

/** Puts an article on the list of saved ones, or takes it off. */
export const favouriteArticle =
  (action: keyof typeof changes, id: string): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    once(`bookmark ${id}`, async () => {
      const { maskedParticipantId } = getState().participant;
      const bookmark = { maskedParticipantId, dateSaved: Date.now(), id };
      const { isSaved, done, error } = changes[action];
      try {
        await changeBookmark(bookmark, isSaved);
        dispatch(done(bookmark));
      } catch {
        dispatch(newError(error));
      }
    });

/** Articles whose bookmark was changed by a request that the service has not confirmed. */
const unclear = new Set<string>();

/**
 * Saves a bookmark or removes it. Both are the same request to the service: sent again after a lost answer or an
 * error, it could undo what it has done. So the service is asked first what it has.
 */
async function changeBookmark(bookmark: Bookmark, isSaved: boolean): Promise<void> {
  const { id } = bookmark;
  async function isDone() {
    const { bookmarks } = readParticipant(await askParticipantService('participantInfoAggregated'));
    return bookmarks.some((each) => each.id === id) === isSaved;
  }
  if (!unclear.has(id) || !(await isDone())) {
    unclear.add(id);
    try {
      await (isSaved ? addBookmark(bookmark) : removeBookmark(bookmark));
    } catch (error) {
      if (!(await isDone())) throw error;
    }
  }
  unclear.delete(id);
}

/** Keeps the quick tour of a dashboard away from now on. */
export const hideQuickTour =
  (screenName: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hidden = { maskedParticipantId: getState().participant.maskedParticipantId, screenName };
    await quietly(async () => {
      await askParticipantService('setQuicktour', hidden);
      dispatch(quickTourWasHidden(hidden));
    });
  };

/** The participant has earned a trophy, and is told of it once the service has it. */
export const earnTrophy =
  ({ screenName, trophyLevel }: Pick<Trophy, 'screenName' | 'trophyLevel'>): AppThunk<Promise<void>> =>
  (dispatch) =>
    once(`trophy ${screenName} ${trophyLevel}`, () => {
      const earned = { screenName, trophyLevel, receivingTimestamp: Date.now() };
      return quietly(async () => {
        await askParticipantService('addTrophy', earned);
        dispatch(trophyWasEarned({ ...earned, isNew: true }));
      });
    });

const underWay = new Set<string>();

/** Does nothing while the same is on its way to the service. */
async function once(name: string, work: () => Promise<void>): Promise<void> {
  if (underWay.has(name)) return;
  underWay.add(name);
  await work().finally(() => underWay.delete(name));
}

async function quietly(work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch {
    // The participant goes on reading; the next visit starts from what the service has.
  }
}
