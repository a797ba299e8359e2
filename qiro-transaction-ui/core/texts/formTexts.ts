/** Headings of the transfer forms. */
export const formTexts = {
  'button.back': 'Back',
  'button.next': 'Next',
  'header.save.success': 'Form has been saved successfully',
} as const;
