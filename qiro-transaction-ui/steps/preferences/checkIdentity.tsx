import { whileBusy } from '#core/controls/busy.ts';
import { ask, closeDialog } from '#core/dialogs/dialog.ts';
import { fail } from '#core/dialogs/failure.ts';
import type { AppThunk } from '#core/state.ts';
import { t } from '#core/texts/index.ts';

/** It has a kit of its own, and is too large to come with the first step. */
export const identityCheck = { preload: () => import('@zek/qiro-speedbumps-ui') };

/**
 * Asks participants who they are where regulatory reporting lacks it, and says whether they may go on. Where the
 * check cannot be loaded, Refresh tries again.
 */
export const checkIdentity = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  try {
    const { catQueries, CatReporting, constants } = await whileBusy(identityCheck.preload());
    if (await whileBusy(catQueries.fetchCatIdentifierAvailable())) return true;
    const check = (
      <CatReporting
        userType={constants.USER_TYPE}
        onSkip={() => dispatch(closeDialog())}
        onSuccess={() => dispatch(closeDialog('submit'))}
        cancelButtonText={t('button.cancel')}
        finishButtonText={t('button.next')}
      />
    );
    return (
      (await dispatch(ask({ content: check, isFullScreen: true, label: t('identity.check') }))) === 'submit'
    );
  } catch {
    await new Promise<void>((onRefresh) => {
      dispatch(fail({ message: 'transaction.api.service.unavailable', path: '/', onRefresh }));
    });
    return dispatch(checkIdentity());
  }
};
