/** Headings of the transfer forms. */
export const formTexts = {
  'button.back': 'Back',
  'button.next': 'Next',
  'international.header.title': 'Non US Financial Institution Wire Transfer Form',
  'domestic.header.title': 'US financial institution wire transfer form(Fed. funds wire fee)',
  'ach.header.title': 'ACH Transfer to a U.S. Financial Institution',
  'electronicShare.header.title': 'Electronic Share Transfer Request Form (U.S. and Non-U.S.)',
  'header.save.success': 'Form has been saved successfully',
} as const;
