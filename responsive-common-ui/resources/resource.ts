import type { ClientRequest } from '../host/index.ts';

/** How one resource of the services is asked for, and what is read from its reply. */
export interface Resource<Query, Data> {
  request: (query: Query) => ClientRequest;
  /** Checks and reshapes the reply; what it throws makes the request fail. */
  read: (reply: unknown) => Data;
  /** What stands for the data until the first reply, such as an empty list; `undefined` without it. */
  initial?: Data;
  /** Asked for whenever a screen opens with it; otherwise only while missing or out of date. */
  isAlwaysFresh?: boolean;
}

/** The resources of an app, by their keys. */
export type ResourceTable = Readonly<Record<string, Resource<never, unknown>>>;

/** What a resource is asked for with: nothing, or one small record of texts and numbers. */
export type QueryOf<Row extends Resource<never, unknown>> = Parameters<Row['request']>;

/** A query that a screen may have to wait for. */
export type QueryIfKnown<Row extends Resource<never, unknown>> =
  QueryOf<Row> extends [infer Query] ? [query: Query | null | undefined] : QueryOf<Row>;

/** What a screen finds as the data of a resource. */
export type DataOf<Row extends Resource<never, unknown>> =
  ReturnType<Row['read']> | (Row extends { initial: NonNullable<unknown> } ? never : undefined);

/** What a service sent under one key and query, and how its last request stands. */
export interface FetchState<Data = unknown> {
  data: Data;
  isLoading: boolean;
  /** Why the last request failed. */
  error: string | null;
  /** True until the first success, and again after each invalidation. */
  dataDidInvalidate: boolean;
}
