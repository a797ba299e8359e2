/** What the participant has read and earned, above the dashboard. */
export const ProgressBar = () => null;
