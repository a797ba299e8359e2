import { createResources } from '@zek/responsive-common-ui/resources';
import { activityResources } from '#core/activity/activityResources.ts';
import { apiRequest } from '#core/general/apiRequest.ts';
import { generalResources } from '#core/general/generalResources.ts';
import { holdingsResources } from '#core/holdings/holdingsResources.ts';
import { wizardResources } from '#core/wizards/wizardResources.ts';
import { line } from '#line';

/** Everything that the app asks the services for. Each feature has the rows of its own. */
export const resources = createResources(
  ({ data, ...request }) =>
    apiRequest({ ...request, data: line.sendsBodiesAsGiven && data ? JSON.stringify(data) : data }),
  { ...generalResources, ...activityResources, ...holdingsResources, ...wizardResources },
);

export const { useResource, useData } = resources;
