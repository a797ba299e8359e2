/** What the menu and the page around the forms say. */
export const menuTexts = {
  'menu.bar.forms': 'Forms',
  'menu.bar.ach': 'ACH Transfer Form',
  'menu.bar.domestic': 'U.S. Financial Institution Wire',
  'menu.bar.international': 'Non - U.S. Financial Institution Wire',
  'menu.bar.electronicShare': 'Electronic Share Transfer',
  'menu.bar.W9': 'Forms',
  'menu.bar.W8': 'Forms',
  'menu.heard.W9': 'Form W-9',
  'menu.heard.W8': 'Form W-8BEN',
  'menu.heard.action': '{{action}} {{form}}',
  'menu.date_submitted': 'Date submitted',
  'menu.submit.completed': 'Form has been submitted successfully.',
  'menu.empty.list': 'There are currently no forms available.',
} as const;
