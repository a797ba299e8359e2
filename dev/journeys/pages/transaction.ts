import type { Frame } from './frame.ts';

/** The transaction wizard, as a participant uses it. */
export const transactionPage = (frame: Frame) => ({
  async chooseSale() {
    await this.pick('Start a transaction');
    await this.pick('Sell Shares');
    await this.next();
  },
  /** Answers all that comes before the shares of a sale, and says how they are picked. */
  async sellShares(picking: 'Sell all exercisable' | "I'll select the grants myself") {
    await this.chooseSale();
    await this.agree();
    await this.pick('Check');
    await this.next();
    await this.choose('How do you want to pick which grants to sell?', picking);
  },
  /** Leads from the first step to the review of all shares at the market's price. */
  async reviewSale() {
    await this.sellShares('Sell all exercisable');
    await this.reviewAtMarketPrice();
  },
  async reviewAtMarketPrice() {
    await this.choose('Do you want to sell now or set a limit?', 'Sell shares at market price');
    await this.next();
    await this.confirm('you’ve elected to submit a fractional share transaction');
    await this.confirm('may result in a Disqualifying Disposition');
  },
  start: () => frame.getByRole('button', { name: 'Start/Model Transaction' }).click(),
  pick: (answer: string) => frame.getByRole('radio', { name: answer, exact: true }).check(),
  choose: (question: string, answer: string) => frame.getByLabel(question).selectOption(answer),
  /** Takes some of the shares of one purchase. */
  async take(quantity: string, purchase: number) {
    await frame.getByTestId(`grid-view-checkbox-${purchase}-0`).check();
    await frame.getByTestId(`grid-view-input-${purchase}-0`).fill(quantity);
  },
  limit: (price: string) => frame.getByLabel('Limiting Price (Lowest to Sell)').fill(price),
  next: () => frame.getByRole('button', { name: 'Next' }).click(),
  agree: () => frame.getByRole('button', { name: 'I Agree' }).click(),
  /** Takes note of a message. */
  confirm: (message: string) =>
    frame
      .getByRole('dialog')
      .filter({ hasText: message })
      .getByRole('button', { name: 'OK', exact: true })
      .click(),
  /** With a second tap by accident. */
  placeOrder: () => frame.getByRole('button', { name: 'Place Order' }).dblclick(),
  async leave(by: 'Check Status' | 'Done') {
    await frame.getByText('order placed successfully').waitFor();
    await frame.getByRole('button', { name: by }).click();
  },
});
