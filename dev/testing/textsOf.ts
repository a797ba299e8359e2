/** What the elements say that a selector finds, with plain blanks. */
export const textsOf = (selector: string, within: ParentNode = document) =>
  Array.from(within.querySelectorAll(selector), ({ textContent }) => textContent.replaceAll('\u00a0', ' '));
