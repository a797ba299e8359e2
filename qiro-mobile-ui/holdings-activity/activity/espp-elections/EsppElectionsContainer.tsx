/*
 * Shows the list of elections and asks for the details of the one that is tapped. The request
 * starts here and `EsppElectionDetails` reads the result; both build their query with
 * `detailsQuery`, which has to stay shared so that they mean the same details.
 */
import { useState } from 'react';
import type { EsppElection } from '#core/activity/activityResources.ts';
import { useHostMessage } from '#core/requests/useHostMessage.ts';
import { resources, useResource } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { ActivityListScreen } from '../list/ActivityListScreen.tsx';
import type { ActivityList } from '../list/activityList.ts';
import { detailsQuery } from './detailsQuery.ts';
import EsppElectionDetails from './EsppElectionDetails.tsx';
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
  Details: EsppElectionDetails,
};

/** What the participant has elected for purchases of the stock purchase plan. */
export default function EsppElectionsContainer() {
  const dispatch = useAppDispatch();
  const elections = useResource('ESPP_ELECTIONS');
  // Undefined until the first tap, and not cleared afterwards, so a later `refetchData` message
  // asks again for the election tapped last. Before any tap the message does nothing.
  const [chosen, setChosen] = useState<EsppElection>();

  const askForDetails = (election: EsppElection) =>
    dispatch(resources.fetch('ESPP_ELECTIONS_VIEW_DETAILS', detailsQuery(election)));
  // The wizard may have changed the election.
  useHostMessage('refetchData', () => chosen && askForDetails(chosen));

  return (
    <ActivityListScreen
      list={esppElectionsList}
      records={elections}
      handleOnError={elections.reload}
      handleSelect={(election) => {
        // Remembers the election for later messages; the request below takes it as an argument,
        // since the new state is only readable after the next render.
        setChosen(election);
        askForDetails(election);
      }}
    />
  );
}
