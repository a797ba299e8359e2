import type { ServiceReply, ServiceRequest, Services } from '../services/index.ts';
import type { Situation } from './situation.ts';

const SLOW_MS = 3000;

/** Carries one request to the services in the state they are in. Silent services never answer. */
export const carryRequest = {
  normal: async (services, request) => services(request),
  slow: async (services, request) => {
    await new Promise((resolve) => setTimeout(resolve, SLOW_MS));
    return services(request);
  },
  failing: async () => ({ status: 500, payload: { message: 'The services are switched to failing' } }),
  silent: () => new Promise(() => {}),
} satisfies Record<
  Situation['services'],
  (services: Services, request: ServiceRequest) => Promise<ServiceReply>
>;
