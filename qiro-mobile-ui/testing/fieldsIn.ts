/** The labels and values of the records that show in a place of the screen, in their order. */
export const fieldsIn = (testId: string) =>
  [...document.querySelectorAll(`[data-testid="${testId}"] dl > div`)].map((field) =>
    [...field.children].map(({ textContent }) => textContent),
  );
