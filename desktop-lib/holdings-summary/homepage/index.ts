// The home page of the firm's older web application takes these. The holdings summary uses only some of them.
export * from './constants.ts';
export * from './dates.ts';
export { english } from './english.ts';
export * from './records.ts';
export * from './snapshots.ts';
export { textKeys } from './textKeys.ts';
