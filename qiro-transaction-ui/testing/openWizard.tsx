import { reply, replyWith, type StandInPhone, standIn } from '@zek/dev/testing';
import { expect, onTestFinished } from 'vitest';
import { page } from 'vitest/browser';
import { mount, unmount } from '#app/lifecycle.tsx';

/** Opens the wizard at an address. `prepare` can change what the services answer to the first requests. */
export async function openWizard(
  route = '/',
  participant: Parameters<typeof standIn>[0] = 'everything',
  prepare: (phone: StandInPhone) => void = () => {},
) {
  const phone = standIn(participant);
  phone.answer('GET /participants/cat-reporting/identifier/available', reply(true));
  prepare(phone);
  window.location.hash = route;
  await mount();
  onTestFinished(async () => {
    await unmount();
    window.location.hash = '';
  });
  return {
    phone,
    ...wizardActions,
    /** Closes the wizard and opens it again, as the phone app does. */
    async reopen(at: string) {
      await unmount();
      window.location.hash = at;
      await mount();
    },
  };
}

/**
 * Opens the wizard at the lots of an order, which is a sale by check unless there are other answers. `offered` takes
 * the place of what the service says of the lots.
 */
export async function openLots(offered: object = {}, product = 'Sell Shares', answers = ['Check']) {
  const wizard = await openWizard('/', 'everything', (phone) => {
    phone.answer('POST /participant-action/grant-share-exercises', replyWith(offered));
  });
  await wizard.begin(product);
  for (const answer of answers) await wizard.pick(answer);
  await wizard.press('Next');
  return wizard;
}

/** What a participant does in the wizard, by what its controls are called. */
const wizardActions = {
  press: (name: string) => page.getByRole('button', { name, exact: true }).click(),
  pick: (name: string) => page.getByRole('radio', { name, exact: true }).click(),
  select: (list: string, option: string) => page.getByLabelText(list).selectOptions(option),

  /** Chooses what to do, and agrees to its terms. */
  async begin(product: string, mode = 'Start a transaction') {
    const { pick, press } = wizardActions;
    await pick(mode);
    await pick(product);
    await press('Next');
    if (product !== 'Get Cash') await press('I Agree');
  },

  /** Says how lots are picked, and when they are sold. */
  async chooseSale(picking: string, orderType: string) {
    const { select } = wizardActions;
    await select('How do you want to pick which grants to sell?', picking);
    await select('Do you want to sell now or set a limit?', orderType);
  },

  /** Answers every step of a sale of all shares at the market price, up to the review. */
  async prepareSale(mode = 'Start a transaction', delivery = 'Check') {
    const { begin, pick, press, chooseSale } = wizardActions;
    await begin('Sell Shares', mode);
    await pick(delivery);
    await press('Next');
    await chooseSale('Sell all exercisable', 'Sell shares at market price');
    await press('Next');
    // All shares include a part of one, which is sold apart, and some whose sale is taxed otherwise.
    await press('OK');
    await expect.element(page.getByText('Selection Not Valid')).toBeVisible();
    await press('OK');
  },

  /** Answers every step of an exercise of all options that is paid for with shares, up to their attestation. */
  async prepareSwap(delivery = 'Deposit to my KOL Financial Services Account') {
    const { begin, pick, press, select } = wizardActions;
    await begin('Exercise Stock Option');
    await pick('Shares');
    await pick(delivery);
    await pick('Swap');
    await press('OK');
    await press('Next');
    await select('How do you want to pick which grants to exercise?', 'Select all exercisable');
    await select('Do you want to sell now or set a limit?', 'Sell shares at market price');
    // Some options cost more than the shares are worth.
    await press('OK');
    await press('Next');
  },

  /** Places a sale of all shares, and takes note that the part of a share is sold apart. */
  async placeOrder() {
    await wizardActions.press('Place Order');
    await wizardActions.press('OK');
  },
};
