import { useEffect, useEffectEvent } from 'react';
import { newError, type PortalError } from '#core/errors/portalError.ts';
import { NOT_FOUND } from '#core/requests/contentService.ts';
import { type PortalState, useAppSelector, useAppStore } from '#core/state.ts';
import { resources } from './resources.ts';

/** One article with its text. Where it cannot be loaded, a message takes the place of the page. */
export function useArticle(id: string) {
  const blockFinancialWellness = useAppSelector(
    ({ companySettings }) => companySettings.blockFinancialWellness ?? true,
  );
  const query = { id, blockFinancialWellness };
  const record = resources.useResource('ARTICLE', query);
  useFailure((state) => {
    const { error } = resources.select(state, 'ARTICLE', query);
    return error && (error === NOT_FOUND ? 'error.article.notfound' : 'error.article.notloaded');
  });
  const { data } = record;
  // A reply may leave out what it was asked for.
  return { ...record, data: data && (data.id ? data : { ...data, id }) };
}

/** What others read most of the dashboard. */
export function useMostPopular() {
  const dashboard = useAppSelector((state) => state.dashboard);
  const query = {
    dashboardTypeIds: dashboard?.id ?? '',
    awardTypeIds: dashboard?.awardTypes.map(({ id }) => id).join() ?? '',
  };
  const record = resources.useResource('MOST_POPULAR', query);
  useFailure((state) => resources.select(state, 'MOST_POPULAR', query).error && 'error.searchfailed');
  return record;
}

/** Shows a message once the data of a page could not be loaded. */
function useFailure(readError: (state: PortalState) => PortalError | '' | null): void {
  const store = useAppStore();
  const error = useAppSelector(readError);
  const raise = useEffectEvent(() => {
    // A page that opens again has asked again by now, and has no error any more.
    const current = readError(store.getState());
    if (current) store.dispatch(newError(current));
  });
  useEffect(() => {
    if (error) raise();
  }, [error]);
}
