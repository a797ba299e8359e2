export * from './constants.ts';
export * from './dates.ts';
export { english } from './english.ts';
export * from './records.ts';
export * from './snapshots.ts';
export { textKeys } from './textKeys.ts';
