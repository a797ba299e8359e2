/** The settlement form, as a step of a wizard. */
export const formTexts = {
  'button.back': 'Back',
  'button.next': 'Next',
} as const;
