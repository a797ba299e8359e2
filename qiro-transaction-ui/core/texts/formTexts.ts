/** What stands around the transfer forms, which bring their own headings. */
export const formTexts = {
  'button.back': 'Back',
  'button.next': 'Next',
  'header.save.success': 'Form has been saved successfully',
} as const;
