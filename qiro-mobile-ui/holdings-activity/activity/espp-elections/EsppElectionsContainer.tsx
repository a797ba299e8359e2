import { HOST_MESSAGE } from '../../../core/configuration/appConfig.ts';
import { useHostMessage } from '../../../core/host/useHostMessage.ts';
import { fetchResource } from '../../../core/requests/fetchResource.ts';
import type { EsppElection } from '../../../core/requests/replies/index.ts';
import { loadScreen } from '../../../core/screens/loadScreen.tsx';
import { useAppDispatch, useAppSelector } from '../../../core/store/mobileStore.ts';
import { useResource } from '../../../core/store/useResource.ts';
import { ActivityListScreen } from '../list/ActivityListScreen.tsx';
import type { ActivityList } from '../list/activityList.ts';
import { detailsQuery, mayHaveTransactions, transactionsQuery } from './electionQueries.ts';
import { esppElectionDate, esppElectionRowFields } from './esppElectionFields.ts';

const esppElectionsList: ActivityList<EsppElection> = {
  type: 'esppElections',
  resource: 'ESPP_ELECTIONS',
  listId: 'activityEsppElectionsSummary',
  detailsId: 'activityEsppElectionsViewDetails',
  detailsTitle: 'activity.espp.elections.back.button.label',
  row: {
    height: 88,
    fields: esppElectionRowFields,
    end: esppElectionDate,
    testId: 'esppelectionsummary-renderer-container',
    arrowTestId: 'arrow-espp-elections-summary-renderer',
    preloaderTestId: 'esppelectionsummary-preloader-container',
    bars: [
      [150, 20, 5],
      [220, 16, 6],
      [170, 16, 0],
    ],
  },
  recordsName: 'common.type.espp-elections',
  // Several elections may be on file for one purchase.
  idOf: (election) => JSON.stringify(election),
  keyOf: (election) => election,
  onSelect(election, dispatch) {
    dispatch(fetchResource('ESPP_ELECTIONS_VIEW_DETAILS', detailsQuery(election)));
    if (mayHaveTransactions(election)) {
      dispatch(fetchResource('ESPP_ELECTIONS_VIEW_TRANSACTIONS', transactionsQuery(election)));
    }
    return true;
  },
  Details: loadScreen(async () => (await import('./EsppElectionDetails.tsx')).default),
};

/** What the participant has elected for purchases of the stock purchase plan. */
export default function EsppElectionsContainer() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(({ activity }) => activity.common.selectedViewDetailsId?.key);

  // The wizard may have changed the election.
  useHostMessage(HOST_MESSAGE.REFETCH_DATA, () => {
    if (typeof selected === 'object' && 'offeringPeriodId' in selected) {
      dispatch(fetchResource('ESPP_ELECTIONS_VIEW_DETAILS', detailsQuery(selected)));
    }
  });

  return <ActivityListScreen list={esppElectionsList} records={useResource('ESPP_ELECTIONS')} />;
}
