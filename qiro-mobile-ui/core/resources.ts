import type { Client } from '@zek/responsive-common-ui/host';
import { createResources, type ResourceTable } from '@zek/responsive-common-ui/resources';
import { line } from '#line';
import { activityResources } from './activity/activityResources.ts';
import { apiRequest } from './general/apiRequest.ts';
import { generalResources } from './general/generalResources.ts';
import { holdingsResources } from './holdings/holdingsResources.ts';

/** Sends what the app asks for or hands in. */
export const sendRequest: Client = ({ data, ...request }) =>
  apiRequest({ ...request, data: line.sendsBodiesAsGiven && data ? JSON.stringify(data) : data });

/** The resources of a part of the app that loads later; the store keeps their records with all others. */
export const createAppResources = <const Table extends ResourceTable>(table: Table) =>
  createResources(sendRequest, table);

/** What the screens ask the services for. Each feature has the rows of its own. */
export const resources = createAppResources({
  ...generalResources,
  ...activityResources,
  ...holdingsResources,
});

export const { useResource, useData } = resources;
