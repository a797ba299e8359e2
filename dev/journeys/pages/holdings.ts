import type { Frame } from './frame.ts';

/** What a participant does with the summary of holdings, their listings and details. */
export function holdingsPage(screen: Frame) {
  const button = (name: string) => screen.getByRole('button', { name, exact: true });
  const record = (text: string) => screen.getByRole('listitem').filter({ hasText: text });

  return {
    /** A row of the summary, such as "Stock Options". */
    row: (name: string) => screen.getByRole('button', { name }),
    record,
    openRecord: (text = '') => record(text).getByRole('button', { name: 'View Details' }).click(),
    showVested: () => button('Vested').click(),
    /** Shows the taxes of the last vesting in the history. */
    async openTaxes() {
      await button('View Details').last().click();
      const dialog = screen.getByRole('dialog');
      await dialog.getByText('Total Taxes Paid').waitFor();
      return dialog.getByRole('definition').allTextContents();
    },
    /** Chooses from the menu of the first record. */
    async choose(action: string) {
      await screen.getByText('Issue Date').first().click();
      await screen.getByRole('menuitem', { name: action }).click();
    },
    refresh: () => button('Refresh').click(),
  };
}
