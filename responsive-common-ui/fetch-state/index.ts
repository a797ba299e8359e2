export {
  createFetchState,
  type FetchEvent,
  type FetchState,
  isFor,
  reduceFetchState,
  shouldFetch,
} from './fetchState.ts';
