/** Which request last began to fill a record, and whether its reply will already be out of date. */
interface LatestRequest {
  id: number;
  parameters: unknown;
  isOutdated?: boolean;
}

/** The record of one fetched resource. */
export interface FetchState<Data = unknown> {
  /** The last reply that arrived; an empty list before the first, also where the reply is a record. */
  data: Data;
  /** True until the first success, and again after each invalidation. */
  dataDidInvalidate: boolean;
  error: string | null;
  isLoading: boolean;
  latest?: LatestRequest;
}

/** What happens to a fetched resource. */
export type FetchEvent =
  | { kind: 'started'; id: number; parameters: unknown }
  | { kind: 'succeeded'; data: unknown }
  | { kind: 'failed'; error: string }
  | { kind: 'invalidated' }
  | { kind: 'reset' };

export function createFetchState<Data>(given: Partial<FetchState<Data>> = {}): FetchState<Data> {
  return { data: [] as Data, dataDidInvalidate: true, error: null, isLoading: false, ...given };
}

/** Whether a screen that needs the resource has to ask for it. */
export function shouldFetch({ dataDidInvalidate, isLoading, error }: Omit<FetchState, 'data'>): boolean {
  return dataDidInvalidate && !isLoading && !error;
}

/** Whether the record holds, or is about to hold, what was asked for with `parameters`. */
export function isFor(state: FetchState, parameters: unknown): boolean {
  return state.latest !== undefined && isSame(state.latest.parameters, parameters);
}

export function reduceFetchState<Data>(state: FetchState<Data>, event: FetchEvent): FetchState<Data> {
  switch (event.kind) {
    case 'started': {
      // What was loaded for other parameters, such as another grant's id, must not stand in for these.
      const known = isFor(state, event.parameters) ? state : createFetchState<Data>();
      const { id, parameters } = event;
      return { ...known, isLoading: true, error: null, latest: { id, parameters } };
    }
    case 'succeeded':
      return {
        ...state,
        data: event.data as Data,
        isLoading: false,
        dataDidInvalidate: state.latest?.isOutdated ?? false,
      };
    case 'failed':
      return { ...state, isLoading: false, error: event.error };
    case 'invalidated':
      return {
        ...state,
        dataDidInvalidate: true,
        error: null,
        ...(state.isLoading && state.latest && { latest: { ...state.latest, isOutdated: true } }),
      };
    case 'reset':
      return createFetchState<Data>();
  }
}

/** Parameters are small records of texts and numbers; their JSON text tells them apart. */
function isSame(one: unknown, other: unknown): boolean {
  return one === other || JSON.stringify(one) === JSON.stringify(other);
}
