import { QueryClient } from '@tanstack/react-query';

/**
 * Keeps what was fetched as long as the page lives. Requests travel through the phone app, so what the web
 * view knows of the network decides nothing.
 */
export const queryClient = new QueryClient({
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
