/*
 * Opens a dialog with the potential value of the performance award whose id is in the store,
 * loading the dialog's code on demand.
 */
import { useEffect } from 'react';
import { loadScreen } from '../../../core/screens/loadScreen.tsx';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { updateHoldingsViewPerformanceId } from '../../../core/store/uiActions.ts';
import { useHoldingsPath } from '../useHoldingsPath.ts';
import { PERFORMANCE_LISTING } from './awardTypes.ts';

const ViewPerformanceModal = loadScreen(
  async () => (await import('../modals/ViewPerformanceModal.tsx')).ViewPerformanceModal,
);

/** What the chosen performance award may become. The choice ends with the page that it was made on. */
export function PerformanceView() {
  const dispatch = useAppDispatch();
  const { listingId } = useHoldingsPath();
  // Any listing other than performance cash searches performance stock. An id that matches no row
  // gives undefined, and nothing is drawn.
  const award = useAppSelector(({ holdings: { awards, common } }) => {
    const { fetch } = listingId === PERFORMANCE_LISTING.AWARDS_PC ? awards.pc : awards.psa;
    return fetch.data.find(({ id }) => id === common.viewPerformanceId);
  });

  // Only the cleanup does work: leaving the page clears the id, so the dialog doesn't reopen on
  // return.
  useEffect(
    () => () => {
      dispatch(updateHoldingsViewPerformanceId(null));
    },
    [dispatch],
  );

  return (
    award?.potentialValue && (
      <ViewPerformanceModal
        potentialValue={award.potentialValue}
        onClose={() => dispatch(updateHoldingsViewPerformanceId(null))}
      />
    )
  );
}
