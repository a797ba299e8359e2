import { createResources, type ResourceTable } from '@zek/responsive-common-ui/resources';
import { activityResources } from './activity/activityResources.ts';
import { companyResources } from './company/companyResources.ts';
import { holdingsResources } from './holdings/holdingsResources.ts';
import { participantResources } from './participant/participantResources.ts';
import { sendRequest } from './requests/client.ts';

/** The resources of a part of the app that loads later; the store keeps their records with all others. */
export const createAppResources = <const Table extends ResourceTable>(table: Table) =>
  createResources(sendRequest, table);

/** What the screens ask the services for. Each subject has the rows of its own. */
export const resources = createAppResources({
  ...companyResources,
  ...participantResources,
  ...activityResources,
  ...holdingsResources,
});

export const { useResource, useData } = resources;
