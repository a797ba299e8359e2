/** Names the page on a desktop, with its new articles and the participant's progress. */
export const TitleBar = () => null;
