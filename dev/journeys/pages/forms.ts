import type { Frame } from './frame.ts';

/** The forms page, as a participant uses it. */
export const formsPage = (frame: Frame) => ({
  /** The line of the menu that says when a form was submitted. */
  entry: (title: string) => frame.getByRole('listitem').filter({ hasText: title }),
  add: (title: string) =>
    frame.getByRole('listitem').filter({ hasText: title }).getByRole('button', { name: 'Add' }).click(),
  view: (title: string) =>
    frame.getByRole('listitem').filter({ hasText: title }).getByRole('button', { name: 'View' }).click(),
  openSection: (name: string) => frame.getByRole('button', { name }).click(),
  fill: (label: string, value: string) =>
    frame.getByRole('textbox', { name: label, exact: true }).fill(value),
  pick: (answer: string) => frame.getByRole('radio', { name: answer }).check(),
  async submit() {
    await frame.getByRole('checkbox', { name: 'I hereby authorize' }).check();
    await frame.getByRole('button', { name: 'Next' }).dblclick();
    await frame.getByText('Form has been submitted successfully.').waitFor();
    await frame.getByRole('button', { name: 'Close' }).click();
  },
});
