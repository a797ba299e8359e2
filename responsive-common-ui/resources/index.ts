export { createResources } from './createResources.ts';
export { joinRecords } from './joinRecords.ts';
export {
  type Id,
  type Row,
  readCode,
  readDate,
  readId,
  readList,
  readListIfAny,
  readNumber,
  readPart,
  readRecord,
  readRecordIfAny,
  readRows,
  readText,
} from './read.ts';
export type { DataOf, FetchState, QueryOf, Resource, ResourceTable } from './resource.ts';
export type { ResourcesState, Thunk } from './useRecord.ts';
export { type Submission, useSubmission } from './useSubmission.ts';
