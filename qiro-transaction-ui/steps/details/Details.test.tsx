/*
 * Walks through the details step in a browser, with the services played by a phone whose replies a
 * test can alter. The first tests cover swaps, cash, limits, prices and the notices before the
 * review; the later ones open existing orders by their reference, or lots that are barred. Most
 * run as the current release; those that need the earlier one call startLine before opening the
 * wizard and set the current one again at the end.
 */
import { replyWith } from '@zek/dev/testing';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { current, earlier, startLine } from '#line';
import { openLots, openWizard } from '../../testing/openWizard.tsx';

/**
 * A locator looks the button up at each use, so a single one serves all tests and every redraw.
 */
const next = page.getByRole('button', { name: 'Next' });

test('a stock swap reminds of its payment', async () => {
  const { begin, pick, press } = await openWizard();
  await begin('Exercise Stock Option');
  await pick('Shares');
  await page.getByRole('radio', { name: 'Direct Registration System' }).click();
  await pick('Swap');
  // The reminder comes only after the answer is stored, hence the wait for it.
  await expect.element(page.getByText('REMINDER')).toBeVisible();
  await press('OK');
  await expect.element(next).toBeEnabled();
});

test('cash is moved up to what there is', async () => {
  const { begin, press } = await openWizard();
  await begin('Get Cash');
  await page.getByRole('radio', { name: 'Include in my paycheck' }).click();
  const amount = page.getByLabelText('Amount to move (USD)');
  await expect.element(amount).toHaveValue('0');
  // A click at the left edge puts the caret before the "0". Plain typing would make "1500" of it;
  // the field has to drop the old zero and show "150".
  await amount.click({ position: { x: 2, y: 20 } });
  await userEvent.keyboard('150');
  await expect.element(amount).toHaveValue('150');
  await amount.fill('99999999');
  await expect.element(page.getByText(/must be a valid dollar figure/)).toBeVisible();
  await expect.element(next).toBeDisabled();
  // The balance itself is a valid amount, so moving all of it has to clear the error that the
  // figure above it raised.
  await press('Move all of it');
  await expect.element(page.getByText(/must be a valid dollar figure/)).not.toBeInTheDocument();
  await press('Next');
  await expect.element(page.getByRole('button', { name: 'Place Order' })).toBeVisible();
});

test('cash goes to the account that was shown, or the participant is asked for another one', async () => {
  const { phone, begin, pick, press } = await openWizard('/', 'everything', (services) => {
    services.answer('/proceed-cover-costs', async (request, respond) => {
      const { status, payload } = await respond(request);
      // Object() returns the same object and only gets round the unknown type, so the change below
      // reaches the payload that is returned.
      const [option] = Object(payload).proceedDeliveryCostDto;
      option.deliveryMethodsDto[0].subOptionDto.length = 2;
      return { status, payload };
    });
  });
  await begin('Get Cash');
  await pick('Transfer to my KOL Financial Services Account');
  // Sought by the beginning of its name, so the same locator finds the other account after the
  // change.
  const account = page.getByRole('radio', { name: /^KF 10/ });
  await expect.element(account).toHaveAccessibleName('KF 10 44871 (MAIN)');
  await expect.element(account).toBeChecked();
  await page.getByLabelText('Amount to move (USD)').fill('100');

  // The cash lies in the other one by now.
  phone.answer('/participant-summary', async (request, respond) => {
    const { status, payload } = await respond(request);
    // Makes the first account the primary one and takes the mark from all others.
    const accountNumberList = Object(payload).accountNumberList.map(
      (entry: { primaryAccount: boolean }, index: number) => ({
        ...entry,
        primaryAccount: index === 0,
      }),
    );
    return { status, payload: { ...Object(payload), accountNumberList } };
  });
  // Next asks for the participant's data again. As the primary account is now another one, the
  // wizard stays on this step, shows that account and leaves it unchosen, so that cash does not go
  // to an account the participant has not picked.
  await press('Next');
  await expect.element(account).toHaveAccessibleName('KF 10 59306');
  await expect.element(account).not.toBeChecked();
  await expect.element(next).toBeDisabled();
});

test('a limit order waits for a price that the market has not passed', async () => {
  const { press, chooseSale } = await openLots();
  await chooseSale('Sell all exercisable', 'Sell if target price is reached today');
  await press('OK');
  const limit = page.getByLabelText('Limiting Price (Lowest to Sell)');
  await expect.element(next).toBeDisabled();
  // A price below the market is already passed for a sale, so the order could not wait for it.
  await limit.fill('0.5');
  await expect.element(page.getByText(/below the current market price/)).toBeVisible();
  // A comma is taken as the decimal point: "99999,5" becomes "99999.5".
  await limit.fill('99999,5');
  await expect.element(limit).toHaveValue('99999.5');
  await expect.element(next).toBeEnabled();
});

test('without a price of today, grants are picked by the limit of the order, or wait for Refresh', async () => {
  // The test keeps this object to change its price later; the type is spelled out because null
  // alone would not admit a number.
  const offered: { stockPrice: number | null } = { stockPrice: null };
  const { press, select, chooseSale } = await openLots(offered, 'Exercise Stock Option', [
    'Cash',
    'Include in my paycheck',
    'Sell Shares',
  ]);
  const failure = page.getByText('Sorry, something went wrong');
  await chooseSale('Sell all exercisable', 'Sell if target price is reached today');
  // The limit stands in for the missing price, so the grants can be picked and no failure shows.
  await page.getByLabelText('Limiting Price (Lowest to Sell)').fill('9999');
  await expect.element(next).toBeEnabled();
  await expect.element(failure).not.toBeInTheDocument();

  // A sale at market price has no limit to fall back on, so the missing price now matters.
  await select('Do you want to sell now or set a limit?', 'Sell shares at market price');
  await expect.element(failure).toBeVisible();
  await expect.element(next).toBeDisabled();
  // Set before Refresh is pressed, because that is what asks for the price again.
  offered.stockPrice = 50;
  await press('Refresh');
  await expect.element(next).toBeEnabled();
});

test('large orders, shares that belong to somebody else and a closed exchange are told of in turn', async () => {
  // One lot of 12 shares is above the maximum of 10, which brings the notice about large orders
  // first. The lot's third-party flag and the closed market bring the two that follow.
  const { press, chooseSale } = await openLots({
    marketStatus: 'CLOSED',
    blockTradeMaxShares: 10,
    shareExercisableDto: [
      {
        purchaseNumber: '1',
        purchaseDate: '2023-04-07 00:00:00.0',
        availableShares: 12,
        shareProductId: 'RSU',
        shareThirdPartyTransferEnabled: true,
      },
    ],
  });
  await chooseSale('Sell all exercisable', 'Sell shares at market price');
  await press('Next');
  const notice = page.getByText(/could benefit from special handling/);
  await expect.element(notice).toBeVisible();
  // Closing a notice ends the sequence, so the next press of Next begins again with the first one.
  await press('close icon');
  await expect.element(notice).not.toBeInTheDocument();
  await press('Next');
  await press('OK');
  // The date that was sent as "2023-04-07 00:00:00.0" shows as "4/7/2023". The last such cell is
  // taken because more than one may match.
  await expect.element(page.getByRole('cell', { name: '4/7/2023' }).last()).toBeVisible();
  await expect.element(page.getByText(/proceeds from these shares sent to Third Party\./)).toBeVisible();
  // Cancel ends the sequence as well, so the large order has to be confirmed once more before
  // Agree can be reached.
  await press('Cancel');
  await press('Next');
  await press('OK');
  await press('Agree');
  await expect.element(page.getByText('Exchange currently closed')).toBeVisible();
  await press('OK');
  // Only when all three notices are answered does the wizard move on.
  await expect.poll(() => window.location.hash).toBe('#/review');
});

test.each([
  ['exercise', '30512689', 'Deposit to my KOL Financial Services Account'],
  ['exercise for shares', '30512302', 'Electronic Share Transfer'],
  ['sale', '30512318', 'KOL Financial Services Account'],
])('an open %s with a limit keeps its delivery until it has another one', async (_, reference, name) => {
  // The current release asks for a new limit, so the delivery is locked when the order opens.
  await openWizard(`/modify?FlowIdentifier=Modify&orderRefNumber=${reference}`);
  const account = page.getByRole('radio', { name, exact: true });
  await expect.element(account).toBeChecked();
  await expect.element(account).toBeDisabled();
  // The pointer goes to the label, as the radio button itself is disabled.
  await page.getByText(name, { exact: true }).hover();
  await expect.element(page.getByText('invalid input')).toBeVisible();
  await expect.element(next).toBeDisabled();
  const limit = page.getByLabelText('Limiting Price (Lowest to Sell)');
  await limit.fill('9999');
  await expect.element(account).toBeEnabled();
  // Unlocking must not lose the delivery that the order came with.
  await expect.element(account).toBeChecked();
  // The page stays where the participant types.
  await expect.element(limit).toBeInViewport();
  await expect.element(next).toBeEnabled();
});

test('an order that was executed in part takes another limit, but no other delivery', async () => {
  await openWizard('/modify?FlowIdentifier=Modify&orderRefNumber=30512689', 'everything', (phone) => {
    phone.answer('GET /transaction/order', replyWith({ orderStatusIdentifier: 'PEXE' }));
  });
  // In the test above another limit opens the deliveries; here it opens Next, while every delivery
  // stays closed.
  await page.getByLabelText('Limiting Price (Lowest to Sell)').fill('9999');
  await expect.element(next).toBeEnabled();
  for (const delivery of page.getByRole('radio').elements()) await expect.element(delivery).toBeDisabled();
});

test('of an open withdrawal the amount can change, and nothing else', async () => {
  const { phone, press } = await openWizard('/modify?FlowIdentifier=Modify&orderRefNumber=55120081');
  await expect.element(page.getByLabelText('Amount to move (USD)')).toHaveValue('1500');
  await expect.element(page.getByRole('radio')).not.toBeInTheDocument();
  // The amount is still the 1500 of the order, so there is no change to send yet.
  await expect.element(next).toBeDisabled();
  await page.getByLabelText('Amount to move (USD)').fill('1600.5');
  await expect.element(next).toBeEnabled();
  await press('Back');
  // Back leaves the wizard for the page of activities. Only the last message counts, since others
  // may have been sent before it.
  expect(phone.messages.at(-1)?.value).toEqual({ url: '/activity/cash-disbursements', reload: false });
});

test.each([
  ['current', current],
  ['earlier', earlier],
])(
  'where nothing can be sold, the %s wizard ends or lets the participant choose anew',
  async (_, release) => {
    startLine(release);
    onTestFinished(() => startLine(current));
    const { phone, press } = await openLots({
      grantView2Attributes: [{ computedAttributesInfo: { blockAllShares: 'true' } }],
    });
    // The earlier release returns to the choice of a transaction, whereas the current one can only
    // be left, which closes it in the phone app.
    if (!release.endsWhenBarred) {
      await press('OK');
      await expect.element(page.getByRole('radio', { name: 'Sell Shares' })).toBeVisible();
      return;
    }
    await press('Exit');
    expect(phone.messages.at(-1)).toMatchObject({
      action: 'closeModal',
      value: { url: null, reload: false },
    });
  },
);

test('where the company leaves no choice of when to sell, it bars nothing by it', async () => {
  // With null for the order types the participant is not asked when to sell. The current release
  // then does not apply the bar that the second attribute sets.
  const { press, select } = await openLots({
    grantsSharesDto: [{ grantsSelectionMode: 'SELECTGRANTSMYSELF', selectedGrantOrderTypeMode: null }],
    grantView2Attributes: [{ computedAttributesInfo: { blockAllShares: 'true' } }],
  });
  await select('How do you want to pick which grants to sell?', "I'll select the grants myself");
  await page.getByRole('checkbox').nth(1).click();
  await expect.element(next).toBeEnabled();
  await press('View Summary');
  // textContent joins label and value without a blank, hence "When to Sell:N/A".
  expect(page.getByRole('dialog').element().textContent).toContain('When to Sell:N/A');
});

test('the earlier wizard says what a closed Next waits for', async () => {
  startLine(earlier);
  onTestFinished(() => startLine(current));
  const { begin, pick } = await openWizard();
  await begin('Get Cash');
  const hint = page.getByRole('tooltip');
  await next.hover();
  await expect.element(hint).toHaveTextContent('Please choose the delivery method.');
  await pick('Include in my paycheck');
  // With the delivery chosen the amount is still open, and for that the hint falls back to a
  // general text.
  await next.hover();
  await expect.element(hint).toHaveTextContent('You must complete this step to continue');
});
