import { QueryClient } from '@tanstack/react-query';

/**
 * The cache of a micro-frontend's queries. It tries a query three times and keeps its answer as long as the page
 * lives. Requests travel through the phone app, so what the web view knows of the network decides nothing.
 */
export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {
        retry: 2,
        staleTime: Number.POSITIVE_INFINITY,
        gcTime: Number.POSITIVE_INFINITY,
        networkMode: 'always',
        refetchOnWindowFocus: false,
        refetchOnReconnect: false,
      },
      mutations: { retry: false, networkMode: 'always' },
    },
  });
