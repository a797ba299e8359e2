/** Given to what is only read, so that the keyboard can step from one such piece to the next. */
export const readingStop = { tabIndex: 0 } as const;
