export { createResources } from './createResources.ts';
export { readList, readRecord } from './read.ts';
export type { DataOf, FetchState, QueryOf, Resource, ResourceTable } from './resource.ts';
export type { ResourcesState } from './useRecord.ts';
