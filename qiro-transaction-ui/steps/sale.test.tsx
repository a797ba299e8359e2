/*
 * Walks the transaction wizard in a browser from its first question to the answer on the order,
 * and checks both what the participant sees and what `phone` has recorded. `openWizard` or
 * `openLots` starts a test and hands out the helpers that press through the steps. An answer that
 * has to differ is put on `phone` before the step that asks for it. The requests to `POST /order`
 * then show whether an order went out once, or not at all. The release set by `startLine` is
 * shared by the tests, so whoever changes it puts it back.
 */
import { listen, reply } from '@zek/dev/testing';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { current, earlier, startLine } from '#line';
import { openLots, openWizard } from '../testing/openWizard.tsx';

const TO_BANK = 'ACH Transfer to a U.S Financial Institution';
/**
 * Expected as the value of the last message both from "Check Status" after a placed order and from
 * "Refresh" after an unclear answer.
 */
const ORDERS = { url: '/activity/orders', reload: false };

/**
 * Taps twice with no await in between, so the second tap lands before the test gives way to
 * anything else. A click of the locator is awaited and would miss that moment. `element()` throws
 * when nothing matches, which is why callers first wait for the button.
 */
function tapTwice(name: string) {
  const button = page.getByRole('button', { name, exact: true }).element() as HTMLElement;
  button.click();
  button.click();
}

test('shares are sold step by step, and what was placed is not offered again', async () => {
  const { phone, prepareSale, press } = await openWizard();
  await prepareSale();
  await expect.element(page.getByText('Net Proceeds').first()).toBeVisible();

  // Listening starts before the order leaves, so that what is said while it is under way is heard
  // as well.
  const ears = listen();
  // The answer is kept back until `release()`, which leaves time to look at the wizard while the
  // order is being sent.
  const release = phone.hold('POST /order');
  await expect.element(page.getByRole('button', { name: 'Place Order' })).toBeEnabled();
  tapTwice('Place Order');
  await expect.element(page.getByRole('button', { name: 'OK' })).toBeVisible();
  tapTwice('OK');
  // Two taps on each of two buttons give one request. This poll is content as soon as the count is
  // one; a second request that comes late is caught by the same check after the routes below.
  await expect.poll(() => phone.requestsTo('POST /order')).toHaveLength(1);
  await expect.poll(() => ears.said).toContain('Your order is being sent');
  // `closest` finds the button itself or anything around it that is inert: "Back" is still on the
  // page, but out of reach until the answer comes.
  expect(page.getByRole('button', { name: 'Back' }).element().closest('[inert]')).not.toBeNull();
  release();

  await expect.element(page.getByText('Sell Shares order placed successfully')).toBeVisible();
  await expect.poll(ears.focus).toBe('heading "Sell Shares order placed successfully"');
  // After the order each earlier step leads back to the end, so changing the address offers no way
  // to a second order. The hash is polled because it first holds the route that was just set.
  for (const route of ['/review', '/details', '/']) {
    window.location.hash = route;
    await expect.poll(() => window.location.hash).toBe('#/finish');
  }
  expect(phone.requestsTo('POST /order')).toHaveLength(1);
  await press('Check Status');
  expect(phone.messages.at(-1)).toEqual({ appName: 'transactionUI', action: 'closeModal', value: ORDERS });
});

test('a limit stands in the review, in the summary and at the end', async () => {
  const { press, chooseSale } = await openLots();
  await chooseSale('Sell all exercisable', 'Sell if target price is reached today');
  await press('OK');
  // The comma counts as a decimal point: "120,5" becomes $120.50 in all three places, and not
  // $1,205.
  await page.getByLabelText('Limiting Price (Lowest to Sell)').fill('120,5');
  await press('Next');
  await press('OK');
  await expect.element(page.getByText('Limit Price')).toBeVisible();
  await expect.element(page.getByText('$120.50')).toBeVisible();
  await press('View Summary');
  await expect.element(page.getByRole('dialog').getByText('$120.50')).toBeVisible();
  await press('close');
  await press('Place Order');
  await expect.element(page.getByText('Sell Shares order placed successfully')).toBeVisible();
  await expect.element(page.getByText('$120.50')).toBeVisible();
});

// None of these answers settles whether the order was placed, so each must end in the request to
// look it up. The status matters as much as the content: an empty answer with 202 is unclear,
// while a later test takes an empty answer without that status as a placed order. In the same way
// 502 is unclear, but 500 is a refusal.
test.each([
  ['a lost answer', 'lost'],
  ['a gateway in trouble', reply('Bad gateway', 502)],
  ['an answer that says neither', reply(null, 202)],
  ['a page in place of an answer', reply('<html>Sign in</html>')],
  ['a number in place of an answer', reply(0)],
  ['a record that speaks of no order', reply({ errorCode: 'E17' })],
] as const)('after %s the participant looks the order up, and cannot place it again', async (_, answer) => {
  const { phone, prepareSale, press, placeOrder } = await openWizard();
  await prepareSale();
  // A lost answer has no content or status to hand over, so it takes a call of its own.
  if (answer === 'lost') phone.lose('POST /order');
  else phone.answer('POST /order', answer);
  await placeOrder();
  await expect.element(page.getByText(/Please review the order here/)).toBeVisible();
  // "Refresh" does not send the order again here. It posts a message that carries `ORDERS`, the
  // notice stays, and the count of requests is still one.
  await press('Refresh');
  expect(phone.messages.at(-1)?.value).toEqual(ORDERS);
  await expect.element(page.getByText(/Please review the order here/)).toBeVisible();
  expect(phone.requestsTo('POST /order')).toHaveLength(1);
});

test('who closes the wizard while an order is under way is told to look it up, once', async () => {
  const { phone, prepareSale, placeOrder, reopen } = await openWizard();
  await prepareSale();
  const release = phone.hold('POST /order');
  await placeOrder();
  // The request has to be out before the wizard is opened anew; otherwise no order would be under
  // way and there would be nothing to warn about.
  await expect.poll(() => phone.requestsTo('POST /order')).toHaveLength(1);
  await reopen('/pref');
  await expect.element(page.getByText(/Please review the order here/)).toBeVisible();
  release();
  // The second opening starts with the ordinary first question, which shows that the warning was
  // used up by the first.
  await reopen('/pref');
  await expect.element(page.getByText('Do you want to do a real or model a transaction?')).toBeVisible();
});

// Each row gives the mode, the way of delivery, the button that brings up the question, and the
// name of the cross that closes it.
test.each([
  ['the last notice', 'Start a transaction', 'Check', 'Place Order', 'close icon'],
  ['the question about its form', 'Start a transaction', TO_BANK, 'Place Order', 'close'],
  ['the question whether a model is all', 'Model a transaction', 'Check', 'Done', 'close'],
])(
  'who crosses out %s has placed nothing, and is asked again in the earlier wizard',
  async (_, mode, delivery, last, cross) => {
    // The release is set before the wizard opens, so that it starts in the earlier one.
    // `onTestFinished` also runs after a failed expectation, and so keeps the other tests on the
    // current release.
    startLine(earlier);
    onTestFinished(() => startLine(current));
    const { phone, prepareSale, press } = await openWizard();
    await prepareSale(mode, delivery);
    await press(last);
    await press(cross);
    // The second round shows that crossing out was not taken for a yes: the button works again,
    // and the same question has to be crossed out once more.
    await expect.element(page.getByRole('button', { name: last })).toBeEnabled();
    await press(last);
    await press(cross);
    expect(phone.requestsTo('POST /order')).toEqual([]);
  },
);

test('lots that were picked by hand are sold at a limit, and no others', async () => {
  const { phone, press, chooseSale } = await openLots();
  await chooseSale("I'll select the grants myself", 'Sell if target price is reached today');
  await press('OK');
  await page.getByLabelText('Limiting Price (Lowest to Sell)').fill('60.5');
  // The numbers are row and column, counted from zero, so this ticks the second lot. Its quantity
  // can be typed only once it is ticked.
  await page.getByTestId('grid-view-checkbox-1-0').click();
  await page.getByTestId('grid-view-input-1-0').fill('10');
  // Who looks at another lot leaves this one as it is.
  await page.getByTestId('grid-view-checkbox-0-0').click();
  // The second tap takes the tick off again. The order may therefore hold the second lot with its
  // 10 shares and nothing of the first.
  await page.getByTestId('grid-view-checkbox-0-0').click();
  await press('Next');
  await press('Place Order');
  await expect.element(page.getByText('Sell Shares order placed successfully')).toBeVisible();
  // `Object` turns a missing body into an empty object, so a missing order fails at the
  // expectation below and not while it is being taken apart.
  const { shareOrders } = Object(phone.requestsTo('POST /order')[0]?.body);
  // `toMatchObject` ignores further properties but compares the length of arrays, so one more
  // order or lot would fail. Months count from zero in `Date.UTC`: 11 and 31 stand for the last
  // day of the year, two years back.
  expect(shareOrders).toMatchObject([
    {
      tradeType: 'DAY',
      limitPrice: 60.5,
      sharePurchaseDetailsDto: [
        {
          purchaseNumber: 'ESPP1',
          purchaseDate: Date.UTC(new Date().getFullYear() - 2, 11, 31),
          sharesToSell: 10,
        },
      ],
    },
  ]);
});

// From 10.5 shares the current release offers and sells 10. The earlier one offers 10.5 and sends
// them as 10 and 0.5, with an "OK" after each of the two buttons.
test.each([
  { name: 'current', release: current, available: '10', taps: ['Next', 'Place Order'], sold: [10] },
  {
    name: 'earlier',
    release: earlier,
    available: '10.5',
    taps: ['Next', 'OK', 'Place Order', 'OK'],
    sold: [10, 0.5],
  },
])(
  'the $name release sells $available of 10.5 restricted shares',
  async ({ release, available, taps, sold }) => {
    startLine(release);
    onTestFinished(() => startLine(current));
    const restrictedStock = {
      purchaseNumber: 'RS1',
      purchaseDate: '2024-03-05',
      purchasePrice: 20,
      availableShares: 10.5,
      shareProductId: 'RSA',
      shareOrigin: 'E',
    };
    const { phone, press, chooseSale } = await openLots({ shareExercisableDto: [restrictedStock] });
    await chooseSale("I'll select the grants myself", 'Sell shares at market price');
    await page.getByTestId('grid-view-checkbox-0-0').click();
    // Nothing is typed: ticking the lot fills in what the release allows to be sold.
    await expect.element(page.getByTestId('grid-view-input-0-0')).toHaveValue(available);
    // A part of a share is sold apart, of which the participant takes note twice.
    for (const tap of taps) await press(tap);
    await expect.element(page.getByText('Sell Shares order placed successfully')).toBeVisible();
    const { shareOrders } = Object(phone.requestsTo('POST /order')[0]?.body);
    // Gathers the quantities of all lots over all orders in their sequence, so it does not matter
    // here whether 10 and 0.5 share an order.
    expect(
      shareOrders.flatMap(({ sharePurchaseDetailsDto }: { sharePurchaseDetailsDto: object[] }) =>
        sharePurchaseDetailsDto.map((lot) => Object(lot).sharesToSell),
      ),
    ).toEqual(sold);
  },
);

test('options are paid for with shares that the participant has attested', async () => {
  const { phone, pick, press, prepareSwap } = await openWizard();
  await prepareSwap('Direct Registration System');
  await pick('KOL Financial Services Account');
  await page.getByPlaceholder('Type your name').fill('Maya');
  await press('I Agree');
  await press('Place Order');
  await expect.element(page.getByText('Exercise Stock Option order placed successfully')).toBeVisible();
  const { grantOrders } = Object(phone.requestsTo('POST /order')[0]?.body);
  expect(grantOrders[0].attestInfo).toMatchObject({ attestedBy: 'Maya', attestAccountType: '1' });
  // The amount follows from the prepared shares and prices, so only its being above zero is
  // checked.
  expect(grantOrders[0].attestInfo.attestedTotalShares).toBeGreaterThan(0);
});

// Each row holds the answers of three services. The first row refuses with 500; the second
// answers, but has text or an empty list where choices are expected. Both must show the same error
// and recover by "Refresh".
test.each([
  ['refuse', reply('Not now', 500), reply('Not now', 500), reply('Not now', 500)],
  [
    'answer without choices',
    reply({ userPreferencesDto: 'none' }),
    reply({ proceedDeliveryCostDto: [{ proceedMode: 'CASH', deliveryMethodsDto: 'none' }] }),
    reply({ grantsSharesDto: [], shareExercisableDto: 'none' }),
  ],
])('what services %s is asked for again at each step', async (_, preferences, deliveries, lots) => {
  // Holds the way back to the usual answer for the service that was spoiled last. It is replaced
  // at each step, so a step must be refreshed before the next service is spoiled.
  let accept = () => {};
  const failAt = (path: string, answer = reply('Not now', 500)) => {
    accept = phone.answer(path, answer);
  };
  // The usual answer is restored before "Refresh" is pressed, or the repeated request would fail
  // again.
  const refresh = async () => {
    await expect.element(page.getByText('Sorry, something went wrong')).toBeVisible();
    accept();
    await press('Refresh');
  };
  // The preferences are asked for while the wizard opens, so their answer is spoiled in the
  // callback, before `phone` is handed back.
  const { phone, begin, pick, press, select } = await openWizard('/', 'everything', (prepared) => {
    accept = prepared.answer('/user-preferences', preferences);
  });
  await refresh();
  failAt('/proceed-cover-costs', deliveries);
  await begin('Sell Shares');
  await refresh();
  await pick('Check');
  failAt('/grant-share-exercises', lots);
  await press('Next');
  await refresh();
  await select('How do you want to pick which grants to sell?', 'Sell all exercisable');
  await select('Do you want to sell now or set a limit?', 'Sell shares at market price');
  // No answer is given here, so the review fails with the default 500 in both rows.
  failAt('/review-transactions');
  await press('Next');
  await press('OK');
  await press('OK');
  await refresh();
  await press('Place Order');
  await press('OK');
  await expect.element(page.getByText('Sell Shares order placed successfully')).toBeVisible();
});

test('a model ends without an order', async () => {
  const { phone, prepareSale, press } = await openWizard();
  await prepareSale('Model a transaction');
  await press('Done');
  await press('Finish Modeling');
  await expect.element(page.getByText('Your modeling exercise is complete')).toBeVisible();
  expect(phone.requestsTo('POST /order')).toEqual([]);
});

test('a model that is placed after all takes what was modelled', async () => {
  const { phone, prepareSale, press, placeOrder } = await openWizard();
  await prepareSale('Model a transaction');
  await press('Done');
  await placeOrder();
  await expect.element(page.getByText('Sell Shares order placed successfully')).toBeVisible();
  const { shareOrders } = Object(phone.requestsTo('POST /order')[0]?.body);
  // Counts the lots of each order: the first order takes four, the second one.
  const takenLots = shareOrders.map(
    (order: { sharePurchaseDetailsDto: unknown[] }) => order.sharePurchaseDetailsDto.length,
  );
  // Whole shares of four purchases, and the part of a share that one of them holds.
  expect(takenLots).toEqual([4, 1]);
});

test('a model that is to be placed is a real transaction from the first step on', async () => {
  const { prepareSale, press } = await openWizard();
  await prepareSale('Model a transaction');
  await press('Done');
  await press('Place Order');
  await expect.element(page.getByText('Fractional Share Transaction')).toBeVisible();
  // Going back to the first step shows the mode. It has changed although the notice about
  // fractions is unanswered and no order was sent.
  window.location.hash = '/';
  await expect.element(page.getByRole('radio', { name: 'Start a transaction' })).toBeChecked();
});

test('a model of shares that may not be sold cannot be placed', async () => {
  const { begin, pick, press, chooseSale } = await openWizard('/', 'everything', (phone) => {
    // Lets the usual answer come first and then changes a copy: the first lot is left out, and
    // each of the others gets a restriction. In a model this does not stop the lot from being
    // ticked; it shows when the model is to be placed.
    phone.answer('POST /participant-action/grant-share-exercises', async (request, respond) => {
      const { status, payload } = await respond(request);
      const [, ...lots] = Object(payload).shareExercisableDto;
      const grantRestrictionList = [{ restrictionType: 2795 }];
      const shareExercisableDto = lots.map((lot: object) => ({ ...lot, grantRestrictionList }));
      return { status, payload: { ...Object(payload), shareExercisableDto } };
    });
  });
  await begin('Sell Shares', 'Model a transaction');
  await pick('Check');
  await press('Next');
  await chooseSale("I'll select the grants myself", 'Sell shares at market price');
  await page.getByTestId('grid-view-checkbox-0-0').click();
  await press('Next');
  await press('Done');
  await expect.element(page.getByText(/A restriction on this type of award product/)).toBeVisible();
  // Checked after the text about the restriction is there, since before that the button could be
  // missing just because nothing had opened yet.
  await expect.element(page.getByRole('button', { name: 'Place Order' })).not.toBeInTheDocument();
});

test('a refused order can be placed again', async () => {
  const { phone, prepareSale, press, placeOrder } = await openWizard();
  await prepareSale();
  // A 500 counts as a clear no, so unlike after an unclear answer the participant may place the
  // order again. The usual answer is restored before "Refresh".
  const accept = phone.answer('POST /order', reply('Not now', 500));
  await placeOrder();
  await expect.element(page.getByText(/^Your order could not be placed/)).toBeVisible();
  accept();
  await press('Refresh');
  await placeOrder();
  await expect.element(page.getByText('Sell Shares order placed successfully')).toBeVisible();
});

test('an answer that says nothing still places the order', async () => {
  const { phone, prepareSale, placeOrder } = await openWizard();
  await prepareSale();
  // With no content there is nothing to show about the order, and "N/A" stands in its place.
  phone.answer('POST /order', reply(null));
  await placeOrder();
  await expect.element(page.getByText('N/A', { exact: true }).first()).toBeVisible();
});

test('a change in a step that was left costs what was chosen after it, if the participant agrees', async () => {
  const { phone, prepareSale, press, pick } = await openWizard();
  await prepareSale();
  await press('Back');
  await press('Back');
  await pick('Payroll');
  await press('Leave As Is');
  await expect.element(page.getByRole('radio', { name: 'Check' })).toBeChecked();
  await pick('Payroll');
  await press('Make the Change');
  await expect.element(page.getByRole('radio', { name: 'Payroll' })).toBeChecked();
  // This restores the first choice, without a question, as nothing chosen later is left to lose.
  // The lots still start from "default": what was given up does not come back.
  await pick('Check');
  await press('Next');
  await expect
    .element(page.getByLabelText('How do you want to pick which grants to sell?'))
    .toHaveValue('default');
  // Lots have the prices of the moment, also where all is as it was.
  expect(phone.requestsTo('/grant-share-exercises')).toHaveLength(2);
});
