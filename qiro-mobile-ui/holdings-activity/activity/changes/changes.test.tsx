import { reply, type StandInPhone, standIn } from '@zek/dev/testing';
import { describe, expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { mobileStore } from '#app/store.ts';
import { current, earlier, startLine } from '#line';
import { openApp } from '#testing/openApp.tsx';

/**
 * The text matches in part, so a short amount can find several rows.
 */
const row = (text: string) => page.getByTestId('item-wrapper').filter({ hasText: text });
/**
 * Without exact, a short name such as 'No' would also match inside longer ones.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });
const notices = page.getByTestId('notification-box');
/**
 * Reads the page at the moment of the call, which is why the tests poll it.
 */
const selectedTab = () => page.getByRole('button', { pressed: true }).element().textContent;

/**
 * Covers both lists: '/cancel-order/…' and '/cancel-cash-disbursement'.
 */
const cancellations = ({ requests }: StandInPhone) =>
  requests.filter(({ path }) => path.includes('/cancel-'));

/** Opens an order and answers "Yes" to the question whether to cancel it. */
async function cancelOrder(quantity: string) {
  await row(quantity).click();
  await button('Cancel order').click();
  await button('Yes, Cancel').click();
}

test('a cancelled order closes and shows under its new status', async () => {
  const services = standIn();
  await openApp('/activity/orders');
  await cancelOrder('400.000');

  await expect.element(notices.filter({ hasText: 'Cancellation submited successfully' })).toBeVisible();
  await expect.element(page.getByTestId('stack-container')).not.toBeInTheDocument();
  await expect.poll(selectedTab).toBe('Cancelled/Expired');
  await expect.element(row('400.000')).toBeVisible();
  await expect.element(page.getByRole('heading', { name: 'Activity' })).toHaveFocus();
  // One request is from opening the list, the other is the reload that follows the cancellation.
  expect(services.requests.filter(({ path }) => path === '/activities/all')).toHaveLength(2);
  // The reference is a single segment of the path, so its slash, plus and equals signs all have to
  // be encoded. The address of the wizard, by contrast, keeps the closing equals signs.
  expect(cancellations(services)).toEqual([
    { method: 'POST', path: '/order/cancel-order/q%2F30512689%2BZk%3D%3D', body: {} },
  ]);
});

const refused = "We couldn't cancel your order";
const notKnown = "We don't know yet whether your order was cancelled";

// The first three replies arrive but are not exactly status 200 with true, so they are refused. Of
// the errors, isRefusal takes only the 500 for a refusal; 502, 302 and a timeout leave open
// whether the order was cancelled. The reloaded list still shows it as open each time, so the
// first judgement stands.
test.each([
  { name: 'false', answer: reply(false), notice: refused },
  { name: '"true" as a text', answer: reply('true'), notice: refused },
  { name: 'another status', answer: reply(true, 201), notice: refused },
  { name: 'an error', answer: reply(true, 500), notice: refused },
  { name: 'a gateway in trouble', answer: reply('Bad gateway', 502), notice: notKnown },
  { name: 'another address', answer: reply('', 302), notice: notKnown },
  {
    name: 'no reply in time',
    answer: () => Promise.reject(new DOMException('', 'TimeoutError')),
    notice: notKnown,
  },
])('after $name, an order that is still open can be cancelled again', async ({ answer, notice }) => {
  const services = standIn();
  services.answer('cancel-order', answer);
  await openApp('/activity/orders');
  await cancelOrder('400.000');

  await expect.element(notices.filter({ hasText: notice })).toBeVisible();
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  await expect.element(button('Cancel order')).toBeEnabled();
  await button('Cancel order').click();
  await button('Yes, Cancel').click();
  // The second request proves that an ended cancellation no longer stops the next one.
  await expect.poll(() => cancellations(services)).toHaveLength(2);
});

test.each([
  { answer: true, notice: 'Cancellation submited successfully' },
  { answer: false, notice: refused },
])(
  'one cancellation at a time is sent, and "$notice" waits until the details of another order close',
  async ({ answer, notice }) => {
    const services = standIn();
    services.answer('cancel-order', reply(answer));
    // Keeps the reply back until release is called, so that the state in between can be examined.
    const release = services.hold('cancel-order');
    await openApp('/activity/orders');
    await row('400.000').click();
    await button('Cancel order').click();
    const yes = button('Yes, Cancel').element();
    // Both clicks are dispatched directly, without the waiting of a locator. The first marks the
    // cancellation as under way before its first await, so the second finds it and sends nothing.
    for (let tap = 0; tap < 2; tap += 1) yes.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    await expect.element(page.getByTestId('spinner')).toBeVisible();
    // Closes the dialog while the request goes on; the button behind it stays disabled because the
    // store still has the entry.
    await button('No').click();
    await expect.element(button('Cancel order')).toBeDisabled();

    await page.getByTestId('header-backbutton').click();
    await row('120.000').click();
    await button('Cancel order').click();
    // This order is not being cancelled itself: the spinner follows the whole list.
    await expect.element(page.getByTestId('spinner')).toBeVisible();

    release();
    await expect.element(button('Yes, Cancel')).toBeEnabled();
    expect(cancellations(services)).toHaveLength(1);

    await button('No').click();
    // A panel that closed would be gone by then.
    await Promise.all(document.getAnimations().map(({ finished }) => finished));
    // The outcome belongs to 400.000, so the details of 120.000 must neither close nor show its
    // notice. It appears only after going back.
    await expect.element(button('Cancel order')).toBeVisible();
    expect(notices.elements()).toHaveLength(0);
    await page.getByTestId('header-backbutton').click();
    await expect.element(notices.filter({ hasText: notice })).toBeVisible();
  },
);

test('a late outcome does not seem to be about a record of another list', async () => {
  const services = standIn();
  const release = services.hold('cancel-order');
  await openApp('/activity/orders');
  await cancelOrder('400.000');
  // Leaves the orders by the address while the reply is still held, so the outcome arrives with
  // another list on the screen.
  window.location.hash = '/activity/cash-disbursements';
  await row('1,500.00').click();
  await expect.element(button('Cancel Disbursement')).toBeVisible();
  release();
  // Nothing visible tells that the outcome has come, so the store is polled. Only then does the
  // missing notice box prove that it is held back.
  await expect.poll(() => mobileStore.getStore().getState().notifications).toHaveLength(1);
  expect(notices.elements()).toHaveLength(0);
  await page.getByTestId('header-backbutton').click();
  await expect.element(notices).toBeVisible();
});

test.each([
  { list: 'orders', record: '400.000', tab: 'Open', cancel: 'Cancel order', payload: true },
  {
    list: 'cash-disbursements',
    record: '1,500.00',
    tab: 'Pending',
    cancel: 'Cancel Disbursement',
    payload: 0,
  },
])('$list: what was cancelled but is listed as it was is not cancelled again', async (given) => {
  // The fixed reply accepts the cancellation but changes no record, so the reloaded list still has
  // it under its old status. The payloads are the accepted reply of each list, true and 0.
  standIn().answer('/cancel-', reply(given.payload));
  await openApp(`/activity/${given.list}`);
  await row(given.record).click();
  await button(given.cancel).click();
  await button('Yes, Cancel').click();
  await notices.click();
  // An accepted cancellation has moved the screen to another tab, so the test returns to the one
  // where the record is still listed.
  await button(given.tab).click();
  await row(given.record).click();
  await expect.element(button(given.cancel)).toBeDisabled();
});

describe('where only the reply to a cancellation is lost or odd', () => {
  test.each([
    {
      list: 'orders',
      record: '400.000',
      cancel: 'Cancel order',
      notice: 'Cancellation submited successfully',
      tab: 'Cancelled/Expired',
    },
    {
      list: 'cash-disbursements',
      record: '1,500.00',
      cancel: 'Cancel Disbursement',
      notice: 'has been entered into our system',
      tab: 'Cancelled',
    },
  ])('$list: the status of the record tells how it ended', async ({ list, record, cancel, notice, tab }) => {
    // The request takes effect and only its reply is lost. The answer is then unknown at first,
    // and the reloaded list, with one cancelled record more than before, turns it into accepted.
    standIn().lose('/cancel-');
    await openApp(`/activity/${list}`);
    await row(record).click();
    await button(cancel).click();
    await button('Yes, Cancel').click();
    await expect.element(notices.filter({ hasText: notice })).toBeVisible();
    await expect.poll(selectedTab).toBe(tab);
    await row(record).click();
    await expect.element(page.getByText('Entered Through')).toBeVisible();
    // The details are already visible here, so a missing button is not just one that has yet to be
    // drawn.
    expect(button(cancel).elements()).toHaveLength(0);
  });

  test('the status tells as much after a reply that makes no sense', async () => {
    // respond carries out the cancellation before its reply is replaced. Status 200 with a wrong
    // body first counts as refused, and the reloaded list corrects that to accepted.
    standIn().answer('/cancel-', async (request, respond) => {
      await respond(request);
      return { status: 200, payload: '<html>' };
    });
    await openApp('/activity/orders');
    await cancelOrder('400.000');
    await expect.element(notices.filter({ hasText: 'Cancellation submited successfully' })).toBeVisible();
  });

  test('a part that was cancelled before says nothing of the others', async () => {
    const { answer } = standIn();
    // Both rows share one reference, and one of them is cancelled from the start. The count is
    // therefore 1 before and 1 after the failed request; since 1 is not more than 1, the outcome
    // stays unknown.
    const part = { referenceNumberEncrypted: 'R1==', entryDate: [2024, 3, 5], planType: 'pca' };
    answer(
      '/activities/all',
      reply([
        { ...part, orderStatus: 'CXL' },
        { ...part, orderStatus: 'OPN', quantity: 7 },
      ]),
    );
    answer('/cancel-', reply('', 502));
    await openApp('/activity/orders');
    await cancelOrder('7.000');
    await expect.element(notices.filter({ hasText: notKnown })).toBeVisible();
  });

  test('nobody claims to know the outcome while the list cannot be had', async () => {
    const { lose, answer } = standIn();
    await openApp('/activity/orders');
    lose('/cancel-');
    await row('400.000').click();
    await button('Cancel order').click();
    // Set only now, because the list had to load once for the order to be opened. The reload after
    // the cancellation fails, and with an error there is no count to compare.
    answer('/activities/all', reply('down', 500));
    await button('Yes, Cancel').click();
    await expect.element(notices.filter({ hasText: 'check its status' })).toBeVisible();
  });
});

test('an accepted cancellation is remembered when another order is cancelled', async () => {
  const services = standIn();
  services.answer('/cancel-', reply(true));
  await openApp('/activity/orders');
  // The list never changes here, so only the store can tell that 400.000 was accepted. The entry
  // for 120.000 must not push it out.
  for (const quantity of ['400.000', '120.000']) {
    await cancelOrder(quantity);
    await notices.click();
    await button('Open').click();
  }
  await row('400.000').click();
  await expect.element(button('Cancel order')).toBeDisabled();
  expect(cancellations(services)).toHaveLength(2);
});

test('the parts of a split order are cancelled one after the other', async () => {
  const services = standIn();
  // Two open parts with the same reference, told apart by their quantity alone.
  const parts = [7, 8].map((quantity) => ({
    referenceNumberEncrypted: 'R1==',
    entryDate: [2024, 3, 5],
    planType: 'pca',
    orderStatus: 'OPN',
    quantity,
  }));
  // A function rather than a fixed reply, so each load sees the parts as they are by then.
  services.answer('/activities/all', () => ({ status: 200, payload: parts }));
  services.answer('/cancel-', () => {
    // Takes the first part out and puts it back at the end as cancelled: 7 open, 8 open becomes 8
    // open, 7 cancelled, and the second call cancels the 8. Once the list shows the first part as
    // cancelled, its accepted entry must no longer block the other part, or only one request would
    // be sent.
    for (const part of parts.splice(0, 1)) parts.push({ ...part, orderStatus: 'CXL' });
    return { status: 200, payload: true };
  });
  await openApp('/activity/orders');
  for (const quantity of ['7.000', '8.000']) {
    await button('Open').click();
    await cancelOrder(quantity);
    await notices.click();
  }
  expect(cancellations(services)).toHaveLength(2);
});

// Both buttons disable themselves when the reference is empty, as neither the request nor the
// wizard could name the order.
test('an order without a reference can be neither cancelled nor changed', async () => {
  standIn().answer(
    '/activities/all',
    reply([
      { orderStatus: 'OPN', quantity: 7, entryDate: [2024, 3, 5], planType: 'shares', modifiable: true },
    ]),
  );
  await openApp('/activity/orders');
  await row('7.000').click();
  await expect.element(button('Cancel order')).toBeDisabled();
  await expect.element(button('Modify order')).toBeDisabled();
});

test('while a disbursement of the earlier release is being cancelled, another one can be, too', async () => {
  startLine(earlier);
  // The line is shared by the tests of this module, so it is set back even if this one fails.
  onTestFinished(() => startLine(current));
  const services = standIn();
  const release = services.hold('/cancel-');
  await openApp('/activity/cash-disbursements');
  // '0.00' is also part of '1,500.00', so last() takes the lower of the rows found. The held reply
  // keeps the first cancellation under way while the second is confirmed.
  for (const amount of ['1,500.00', '0.00']) {
    await row(amount).last().click();
    await button('Cancel Disbursement').click();
    await button('Yes, Cancel').click();
    await button('No').click();
    await page.getByTestId('header-backbutton').click();
  }
  // Counted before the release, which shows that the second request did not wait for the first.
  expect(cancellations(services)).toHaveLength(2);
  release();
});

test('a cancelled cash disbursement names its method of payment', async () => {
  const services = standIn();
  await openApp('/activity/cash-disbursements');
  await row('1,500.00').click();
  await button('Cancel Disbursement').click();
  await button('Yes, Cancel').click();

  await expect
    .element(notices.filter({ hasText: 'This Cash Disbursement has been entered into our system' }))
    .toBeVisible();
  await expect.poll(selectedTab).toBe('Cancelled');
  expect(cancellations(services)).toEqual([
    {
      method: 'POST',
      path: '/order/cancel-cash-disbursement',
      body: { referenceNumber: '55120081', paymentMethodCode: 'ACH', action: 'F' },
    },
  ]);
});

test('a cash disbursement that could not be cancelled is opened again for the next try', async () => {
  // The text '0' is not the number 0, so the reply is refused, and the list still has the
  // disbursement as pending.
  standIn().answer('cancel-cash-disbursement', reply('0'));
  await openApp('/activity/cash-disbursements');
  await row('1,500.00').click();
  await button('Cancel Disbursement').click();
  await button('Yes, Cancel').click();

  // The apostrophe in this text is the typographic one; a straight one would not match.
  await expect.element(notices.filter({ hasText: 'We couldn’t cancel your disbursement' })).toBeVisible();
  // The failure is kept in the state of the open button. Opening the details again creates a new
  // button without it, which is why the last check finds it enabled.
  await expect.element(button('Cancel Disbursement')).toBeDisabled();
  await notices.click();
  await expect.element(notices).not.toBeInTheDocument();

  await page.getByTestId('header-backbutton').click();
  await row('1,500.00').click();
  await expect.element(button('Cancel Disbursement')).toBeEnabled();
});

test('what was disbursed can be neither cancelled nor changed', async () => {
  standIn();
  await openApp('/activity/cash-disbursements');
  await button('Disbursed').click();
  await row('4,250.75').click();
  await expect.element(page.getByText('Entered Through')).toBeVisible();
  // The pattern covers 'Cancel Disbursement' and 'Modify Disbursement' at once.
  expect(page.getByRole('button', { name: /Disbursement$/ }).elements()).toHaveLength(0);
});

const modifyOrder = {
  appName: 'transactionUI',
  action: 'openModal',
  value: '/modify?FlowIdentifier=Modify&orderRefNumber=30512689',
};

test('an order is modified in the transaction wizard', async () => {
  const { messages, analytics } = standIn();
  await openApp('/activity/orders');
  await row('400.000').click();
  await button('Modify order').click();
  expect(messages).toEqual([modifyOrder]);
  // The first report is from opening the record under its tab, the second from the button.
  expect(analytics).toMatchObject([
    { trackEvent: 'click on operations under open', details: { 'app.activityType': 'orders' } },
    { trackEvent: 'click on modify order button', details: { 'app.activityType': 'orders' } },
  ]);
});

test('the wizard gets an encrypted reference with its closing signs', async () => {
  const { messages, answer } = standIn();
  // encodeURIComponent gives 'a%2Fb%2Bc%3D%3D', and queryValue then turns each '%3D' back into
  // '=', which leaves 'a%2Fb%2Bc=='.
  answer('/cash-disbursement', reply([{ referenceNumber: 'a/b+c==', status: 'Pending' }]));
  await openApp('/activity/cash-disbursements');
  await page.getByTestId('item-wrapper').click();
  await button('Modify Disbursement').click();
  expect(messages).toMatchObject([{ value: '/modify?FlowIdentifier=Modify&orderRefNumber=a%2Fb%2Bc==' }]);
});

test('a double tap opens one wizard', async () => {
  const { messages } = standIn();
  await openApp('/activity/orders');
  await row('400.000').click();
  await button('Modify order').dblClick();
  // ModifyButton runs its steps on every click and remembers no earlier one, so the single message
  // depends on what it calls and is built on.
  expect(messages).toEqual([modifyOrder]);
});

test('where a company has stopped transactions, an order stays as it is', async () => {
  const { messages, answer } = standIn();
  answer('company-cct-settings', reply([{ sofCode: 4831 }]));
  await openApp('/activity/orders');
  // '400' matches the quantity with or without decimals.
  await row('400').click();
  await button('Modify order').click();
  await button('Cancel order').click();

  // One notice for each button: the urgent flag of a cancellation does not override a known stop.
  expect(notices.elements()).toHaveLength(2);
  expect(messages).toEqual([]);
  expect(page.getByRole('dialog').elements()).toHaveLength(0);
});

test('while nobody knows whether a company has stopped transactions, an order can only be cancelled', async () => {
  const { messages, answer } = standIn();
  // The tab does not wait for the company settings, so their failure brings no error screen and
  // the order can still be opened.
  answer('company-cct-settings', reply('down', 500));
  await openApp('/activity/orders');
  await row('400.000').click();
  await button('Modify order').click();
  await expect.element(notices.filter({ hasText: 'Please try again in a moment' })).toBeVisible();
  expect(messages).toEqual([]);
  // The dialog opens although the settings are missing, which is the difference that isUrgent
  // makes.
  await button('Cancel order').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

  answer('company-cct-settings', reply([]));
  await button('Modify order').click();
  // The settings have come: they count whole shares.
  await expect.element(page.getByText('400', { exact: true })).toBeVisible();
  await button('Modify order').click();
  // Three taps on the button have led to one message; the first ended in the notice.
  expect(messages).toEqual([modifyOrder]);
});
