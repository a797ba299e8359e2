/** Whether this page belongs to the earlier release line. The build condition `earlier-line` decides it. */
export const isEarlierLine: boolean = false;
