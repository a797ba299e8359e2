/** What `current.ts` says, in a build of the earlier release line. */
export const isEarlierLine: boolean = true;
