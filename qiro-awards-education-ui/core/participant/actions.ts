import type { AppThunk } from '#core/app/store.ts';
import { newError } from '#core/errors/portalError.ts';
import { addBookmark, askParticipantService, removeBookmark } from '#core/requests/participantService.ts';
import {
  articleWasRead,
  articleWasSaved,
  articleWasUnsaved,
  quickTourWasHidden,
  type Trophy,
  trophyWasEarned,
} from './participant.ts';

/** Each of these tells the service first. What it has not taken did not happen. */

/** The participant has read an article. Nobody is told where this cannot be kept. */
export const readArticle =
  (id: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { maskedParticipantId } = getState().participant;
    const interaction = { id, interactionTimestamp: Date.now(), maskedParticipantId };
    await quietly(async () => {
      await askParticipantService('addInteraction', interaction);
      dispatch(articleWasRead(interaction));
    });
  };

const changes = {
  add: { send: addBookmark, done: articleWasSaved, error: 'error.favorites.notfavorited' },
  delete: { send: removeBookmark, done: articleWasUnsaved, error: 'error.favorites.notunfavorited' },
} as const;

/** Articles whose bookmark is being changed. The service takes the same request twice for a change and its undoing. */
const changing = new Set<string>();

/** Puts an article on the list of saved ones, or takes it off. */
export const favouriteArticle =
  (action: keyof typeof changes, id: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (changing.has(id)) return;
    changing.add(id);
    const { maskedParticipantId } = getState().participant;
    const bookmark = { maskedParticipantId, dateSaved: Date.now(), id };
    const { send, done, error } = changes[action];
    try {
      await send(bookmark);
      dispatch(done(bookmark));
    } catch {
      dispatch(newError(error));
    } finally {
      changing.delete(id);
    }
  };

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

/** Trophies on their way to the service, which must get none of them twice. */
const earning = new Set<string>();

/** The participant has earned a trophy, and is told of it once the service has it. */
export const earnTrophy =
  (trophy: Pick<Trophy, 'screenName' | 'trophyLevel'>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { screenName, trophyLevel } = trophy;
    const name = `${screenName} ${trophyLevel}`;
    if (earning.has(name)) return;
    earning.add(name);
    const earned = { screenName, trophyLevel, receivingTimestamp: Date.now() };
    await quietly(async () => {
      await askParticipantService('addTrophy', earned);
      dispatch(trophyWasEarned({ ...earned, isNew: true }));
    });
    earning.delete(name);
  };

async function quietly(work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch {
    // The participant goes on reading; the next visit starts from what the service has.
  }
}
