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
  /** In a W-9. */
  enterTaxpayerNumber: (number: string) => frame.getByRole('textbox', { name: 'Type here' }).fill(number),
  pick: (answer: string) => frame.getByRole('radio', { name: answer }).check(),
  /** Says in a tax form where the participant lives, and goes on to the next step. */
  async enterAddress() {
    const first = (label: string) => frame.getByLabel(label, { exact: true }).first();
    await first('* Address Line 1').fill('12 Rue des Tilleuls');
    await first('* City').fill('Lyon');
    await first('* Country').selectOption('FRANCE');
    await frame.getByRole('checkbox', { name: 'Please confirm' }).click();
    await frame.getByRole('checkbox', { name: 'Same as permanent' }).click();
    await frame.getByRole('button', { name: 'Continue' }).click();
  },
  async submit() {
    await frame.getByRole('checkbox', { name: 'I hereby authorize' }).check();
    await frame.getByRole('button', { name: 'Next' }).dblclick();
    await frame.getByText('Form has been submitted successfully.').waitFor();
    await frame.getByRole('button', { name: 'Close' }).click();
  },
});
