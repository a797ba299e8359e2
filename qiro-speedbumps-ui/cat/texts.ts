import { createTexts } from '@zek/responsive-common-ui/text';

/** The texts of the speedbumps, wherever the flow is embedded. */
export const t = createTexts({
  common: {
    close: 'Close',
    cancel: 'Cancel',
    back: 'Back',
    submit: 'Submit',
    next: 'Next',
    'try.again': 'Try Again',
    logout: 'Logout',
    skip: 'Skip',
    confirm: 'Confirm',
    'status.loading': 'Loading',
    'status.sending': 'Your entry is being sent',
    'status.loaded': 'Loaded',
    'status.corrected': 'The entry is valid now',
  },
  cr: {
    FOREIGN_TAX: 'Foreign Tax ID',
    PASSPORT: 'Passport Number',
    PERMANENT_RESIDENT: 'Permanent Resident Identifier',
    DRIVER_LICENSE: 'Driver’s License Number',
    OTHER_GOVERNMENT_ISSUED: 'Other Government Identifier',
    'header.information.required': 'New information required',
    'header.preview': 'Preview',
    'header.preview.screen': 'Preview Screen',
    'header.confirmation': 'Confirmation',
    subtitle:
      "To comply with the Securities Exchange Commission's Rule 613, KOL is required to obtain information to confirm the identity of its clients.",
    'choose.options.text': 'How would you like to confirm your identity?',
    'review.options.text': 'Please review your entry',
    'success.title': 'Your information has been successfully added.',
    'error.title': 'Sorry, something went wrong.',
    'error.subtitle': 'Please contact KOL Financial Services if you have any questions.',
    'label.country': 'Country of Issuance',
    'label.identifier.type': 'Select Your Identifier',
    'skip.this.action': 'Skip This Action?',
    'skip.confirmation.content':
      "You need to complete this step to place your transaction. If you skip now, you'll need to return here later.",
    'skip.button.text': 'Skip for Now',
    'skip.confirm.button.text': 'Complete Now',
  },
});
