import type { Id } from '@zek/responsive-common-ui/resources';
import { notify } from '#core/notifications/notifications.ts';
import { resources } from '#core/resources.ts';
import type { AppThunk } from '#core/state.ts';
import { t } from '#core/texts/index.ts';

/** Fetches a grant's agreement, which the phone app keeps as a file, and says so where that fails. */
export const downloadAgreement =
  (grantId: Id): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(resources.fetch('GET_OGC_AGREEMENT_FILE', { grantId }));
    if (!resources.select(getState(), 'GET_OGC_AGREEMENT_FILE', { grantId }).error) return;
    dispatch(
      notify({
        id: `ogcAgreementFileError-${Date.now()}`,
        type: 'error',
        title: t('holdings.ogc.file.download.error.title'),
        text: t('holdings.ogc.file.download.error.text'),
        timeout: 5.2,
      }),
    );
  };
