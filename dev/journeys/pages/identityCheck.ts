import type { FrameLocator } from 'playwright-core';

type Frame = Pick<FrameLocator, 'getByRole' | 'getByText' | 'getByLabel'>;

/** What a participant does to prove who they are. */
export function identityCheckPage(screen: Frame) {
  const button = (name: string) => screen.getByRole('button', { name, exact: true });
  const choose = async (list: string, option: string) => {
    await screen.getByRole('combobox', { name: list }).click();
    await screen.getByRole('option', { name: option }).click();
  };

  return {
    async enterPassport(number: string, country: string) {
      await choose('Select Your Identifier', 'Passport Number');
      await screen.getByLabel('Passport Number', { exact: true }).fill(number);
      await choose('Country of Issuance', country);
    },
    review: () => button('Next').click(),
    submit: () => button('Submit').click(),
    finish: () => button('Close').click(),
  };
}
