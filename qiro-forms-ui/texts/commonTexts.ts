/** Words that every screen uses. */
export const common = {
  yes: 'Yes',
  no: 'No',
  'see.reference': 'See reference',
  'error.splash.title': 'Something went wrong',
  'error.splash.button.label': 'Refresh',
  date: 'Date',
  cancel: 'Cancel',
  close: 'Close',
  confirm: 'Confirm',
  submit: 'Submit',
  exit: 'Exit',
  back: 'Back',
  next: 'Next',
  view: 'View',
  add: 'Add',
  'clear.field': 'Clear {{name}}',
  'status.loading': 'Loading',
  'status.sending': 'Your form is being sent',
  'status.loaded': 'Loaded',
  'status.corrected': 'The entry is valid now',
} as const;

/** Names and values of the analytics records. */
export const adobe = {
  'analytics.componentName': 'w8/w9 form',
  'analytics.click.on': 'click on {{name}}',
  'analytics.step.complete': 'step {{step}}: complete',
  'analytics.click.on.submit': 'click on submit',
  'analytics.form.successfully.submitted': 'form successfully submitted',
  'analytics.formType.w8': 'w8 form',
  'analytics.formType.w9': 'w9 form',
  'analytics.previous.items.in.menu': 'previous items in menu {{name}}',
  'analytics.state.settings': 'settings',
  'analytics.state.equity.awards': 'equity awards',
  'analytics.state.forms': 'forms',
  'analytics.state.forms.w9w8': 'W8W9 form',
} as const;
