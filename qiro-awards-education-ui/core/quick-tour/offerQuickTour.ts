import type { AppThunk } from '#core/state.ts';
import { closeQuickTour, showQuickTour } from './quickTour.ts';

/** Opens the tour of the dashboard, unless the participant closed it in this visit, or for good. */
export const offerQuickTour = (): AppThunk => (dispatch, getState) => {
  const { dashboard, participant, quickTour } = getState();
  const isUnwanted =
    !dashboard ||
    dashboard.disableQuicktour ||
    quickTour.wasDismissed ||
    participant.hiddenQuickTourElements.some(({ screenName }) => screenName === dashboard.id);
  dispatch(isUnwanted ? closeQuickTour() : showQuickTour(null));
};
