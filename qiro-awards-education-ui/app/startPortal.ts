import { fetchDataSuccess, readDashboard } from '#core/content/dashboard.ts';
import { newError } from '#core/errors/portalError.ts';
import { fetchCompanySettingsSuccess, readCompanySettings } from '#core/participant/companySettings.ts';
import { fetchParticipantSuccess, readParticipant } from '#core/participant/participant.ts';
import { getConnection } from '#core/requests/client.ts';
import { askContentService, contentQuery, writeItems } from '#core/requests/contentService.ts';
import { askParticipantService } from '#core/requests/participantService.ts';
import type { AppThunk } from '#core/state.ts';
import { fetchKvSuccess, readTexts } from '#core/texts/texts.ts';

/** Fetches what every page needs, one after another, because each reply says how to ask for the next. */
export const startPortal = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { view } = getConnection();
  try {
    const settings = readCompanySettings(await askParticipantService('companySettings'));
    dispatch(fetchCompanySettingsSuccess(settings));
    const participant = readParticipant(await askParticipantService('participantInfoAggregated'));
    dispatch(fetchParticipantSuccess(participant));
    const texts = readTexts(await askContentService('/keyvalues'));
    dispatch(fetchKvSuccess(texts));

    const isForEverybody = view !== null && view === texts['config.dashboard.id.financialwellness'];
    const choice = writeItems({
      awardTypeIds: participant.awards.join(),
      blockFinancialWellness: settings.blockFinancialWellness ?? true,
    });
    const query = contentQuery({ id: view ?? 'awardeducation' }) + (isForEverybody ? '' : `&${choice}`);
    const dashboard = await askContentService(`/dashboard${query}`);
    dispatch(fetchDataSuccess(readDashboard(dashboard)));
  } catch {
    dispatch(newError('error.default'));
  }
};
