import type { Frame } from './frame.ts';

/** What a participant does to prove who they are. */
export function identityCheckPage(screen: Frame) {
  const button = (name: string) => screen.getByRole('button', { name, exact: true });
  const choose = async (list: string, option: string) => {
    await screen.getByRole('combobox', { name: list }).click();
    await screen.getByRole('option', { name: option }).click();
  };

  return {
    /** Enters a passport, and goes on to the review of what was entered. */
    async reviewPassport() {
      await choose('Select Your Identifier', 'Passport Number');
      await screen.getByLabel('Passport Number', { exact: true }).fill('C01X00T47');
      await choose('Country of Issuance', 'GERMANY');
      await button('Next').click();
    },
    submit: () => button('Submit').click(),
    finish: () => button('Close').click(),
  };
}
