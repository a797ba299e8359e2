/*
 * Drives the whole wizard in a browser, from the address of a step to the election that is handed
 * in, while standIn plays the services. Its answer function replaces a reply and gives back a
 * function that restores the usual one; its hold function keeps replies back until they are
 * released. Replies are set up before the app opens, because the records are requested on the way
 * in. The tests then act by the roles and names a participant meets, and judge by headings,
 * addresses and the recorded PUT requests.
 */
import { reply, replyWith, standIn } from '@zek/dev/testing';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { mount, unmount } from '#app/lifecycle.tsx';
import { current, earlier, type Line, startLine } from '#line';
import { openApp } from '#testing/openApp.tsx';

/**
 * Purchase dates are counted from the clock, so the periods lie ahead in whatever year the tests
 * run.
 */
const nextYear = new Date().getFullYear() + 1;
/**
 * Each period is written as planId/offeringPeriodId/purchaseDate, the form shared by the wizard's
 * addresses and the paths of the services. PLAIN has both a contribution and a distribution step,
 * MODELLED goes through the "-model" steps, and GROWING accepts only a higher contribution.
 */
const PLAIN = `ESPP1/7/${nextYear}-06-30`;
const MODELLED = `ESPP2/1/${nextYear}-12-31`;
const GROWING = `ESPP3/1/${nextYear}-09-30`;

const addressOf = (period: string, step = 'start') => `/wizard/espp/byCompositeKey/${period}/${step}`;

const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
const choose = (name: string) => page.getByRole('radio', { name, exact: true }).click();
/**
 * Waits for the focus and not just for the text, so each use also checks that a new step moves the
 * focus to its heading.
 */
const heading = (name: string) => expect.element(page.getByRole('heading', { name, level: 1 })).toHaveFocus();

/** Begins the wizard once its records have failed, and can be had again. */
async function beginAfterFailure(answerAgain: () => void) {
  // The button has to be there before the reply is restored. Otherwise the first request might get
  // the good reply and the failure would never be seen.
  await expect.element(page.getByRole('button', { name: 'Refresh' })).toBeVisible();
  answerAgain();
  await press('Refresh');
  await press('Get Started');
  await heading('Contribution Election');
}

/** Leads from the distribution to the transfer form of a sale. */
async function sellByAch() {
  // The ways for the cash can be chosen only after the agreement is accepted, hence the order.
  await choose('Sell Shares');
  await press('Accept');
  await choose('U.S. ACH transfer to a U.S. Financial Institution');
  await press('Next');
}

/** Completes the transfer form. */
async function authorize() {
  await page.getByRole('checkbox', { name: /I hereby authorize/ }).click();
  await press('Next');
}

/** Changes the election that the services have on file. */
const putOnFile = (answer: ReturnType<typeof standIn>['answer'], members: object, period = PLAIN) =>
  answer(`GET /espp-elections/${period}`, replyWith(members));

/** Leaves the wizard for the list of elections. */
async function openActivity() {
  window.location.hash = '/activity/espp-elections';
  // Waiting for the list makes sure that the wizard has really been left before a test goes on.
  await expect.element(page.getByText('Completed')).toBeVisible();
}

/** The phone's own way back, or forward. */
const go = (steps: number) =>
  new Promise((resolve) => {
    // The listener is set before the move, as history.go returns at once and the event follows
    // later. Where the history has no such entry, no event comes and the promise stays open until
    // the test times out.
    window.addEventListener('popstate', resolve, { once: true });
    window.history.go(steps);
  });

/**
 * What is handed in for the contribution that PLAIN has on file. The tests spread it and override
 * what the participant changed, so a member that changes without reason shows up as a difference.
 */
const CONTRIBUTION = {
  electionType: 'PERCENT',
  enrollmentAmount: '10',
  stopContributionMethod: null,
  enrollCarryForward: true,
  confirmationEmail: '',
  confirmationEmailAsHtml: false,
};

test.each<[string, Line]>([
  ['current', current],
  ['earlier', earlier],
])('the %s line takes an election from its first step to what is handed in', async (_, line) => {
  startLine(line);
  // The line is shared by the whole test run; without this, a run on the earlier one would leave
  // the tests after it there too.
  onTestFinished(() => startLine(current));
  const { requestsTo, messages } = standIn();
  await openApp(addressOf(PLAIN));
  await press('Get Started');

  await heading('Contribution Election');
  // Who looks at another choice keeps the election for future periods in the end.
  await choose('Discontinue my contribution');
  await choose('Withdraw and Refund');
  await choose('Elect an amount to contribute');
  await choose('Enter amount per paycheck (USD)');
  // Typed key by key, as a participant would. The amount has to arrive in the body as the text
  // '112.05', neither rounded nor turned into a number.
  await userEvent.type(page.getByRole('spinbutton', { name: 'Enter amount per paycheck (USD)' }), '112.05');
  await press('Next');

  await heading('Distribution Election');
  await choose('Sell Shares');
  await press('Accept');
  await choose('Check (U.S. Currency Only)');
  await press('Next');

  await heading('Confirmation');
  await expect.element(page.getByText('112.05 USD per paycheck')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Send a Confirmation' }).click();
  const address = page.getByRole('textbox', { name: 'Email Address' });
  // An address without a full domain blocks Done, but only because the confirmation was asked for
  // just above.
  await address.fill('maya@home');
  await expect.element(page.getByRole('button', { name: 'Done' })).toBeDisabled();
  await address.fill('maya@home.example');
  await press('Done');

  await heading('Stock Purchase Election has been completed successfully');
  await expect
    .element(page.getByText('An e-mail confirmation has been sent to maya@home.example'))
    .toBeVisible();
  // The wizard keeps a single way, CHECK, for a sale; the body splits it into QUICK_SALE for the
  // shares and CHECK for the cash.
  const body = {
    ...CONTRIBUTION,
    electionType: 'AMOUNT',
    enrollmentAmount: '112.05',
    confirmationEmail: 'maya@home.example',
    distributionMethod: 'QUICK_SALE',
    cashDistributionMethod: 'CHECK',
  };
  // Comparing the whole list also proves that the election was sent just once.
  expect(requestsTo('PUT')).toEqual([
    { method: 'PUT', path: `/espp-elections/${PLAIN}/contribution-distribution`, body },
  ]);
  await press('Done');
  // Done on the last step does not navigate: it asks the phone app around the page to close the
  // wizard.
  expect(messages).toEqual([{ appName: 'mobileUI', action: 'closeModal', value: null }]);
});

test('the transfer form keeps what was typed on the way back, and goes with the election', async () => {
  const { requestsTo } = standIn();
  // The wizard can be entered at its second step, because the contribution on file already
  // completes the first.
  await openApp(addressOf(PLAIN, 'distribution-election'));
  await sellByAch();

  await heading('ACH Transfer to a U.S. Financial Institution');
  // The form finds its settlement date, here the purchase date of the period, in local storage. It
  // is there only while the form is open, so that no other form picks it up; the check after Back
  // covers this.
  await expect.poll(() => localStorage.getItem('form.settlementDate')).toBe(`${nextYear}-06-30`);
  await page.getByRole('textbox', { name: 'Phone Number' }).fill('201-555-0199');
  await press('Back');
  await heading('Distribution Election');
  await expect.poll(() => localStorage.getItem('form.settlementDate')).toBeNull();
  // Not even by its address can the form be passed by.
  window.location.hash = addressOf(PLAIN, 'summary');
  await heading('ACH Transfer to a U.S. Financial Institution');
  await press('Back');
  await press('Next');
  await expect.element(page.getByRole('textbox', { name: 'Phone Number' })).toHaveValue('201-555-0199');
  await authorize();

  await heading('Confirmation');
  await press('Done');
  await heading('Stock Purchase Election has been completed successfully');
  // The number typed before going back has to be part of the form that is sent. The rest of the
  // form is left open, so only the members named here are compared.
  expect(requestsTo('PUT').map(({ body }) => body)).toEqual([
    {
      ...CONTRIBUTION,
      distributionMethod: 'QUICK_SALE',
      cashDistributionMethod: 'ACH',
      achForm: expect.objectContaining({
        contactInfo: expect.objectContaining({ phone: '201-555-0199' }),
      }),
      saveFormAsDefault: true,
    },
  ]);
});

test('back and forward by the phone hand in no other form than the one that was seen', async () => {
  const { requestsTo } = standIn();
  const phoneNumber = page.getByRole('textbox', { name: 'Phone Number' });
  await openApp(addressOf(PLAIN, 'distribution-election'));
  await sellByAch();
  await authorize();
  await heading('Confirmation');

  // Changing a completed form takes its completeness away. Going forward to the summary therefore
  // ends at the form again, with the new number in it, until Next confirms it.
  await go(-1);
  await phoneNumber.fill('201-555-0199');
  await go(1);
  await heading('ACH Transfer to a U.S. Financial Institution');
  await expect.element(phoneNumber).toHaveValue('201-555-0199');
  await press('Next');
  await heading('Confirmation');

  // The history now holds the distribution, the form, the form again where the summary gave way,
  // and the summary. Three steps back thus reach the distribution.
  await go(-3);
  await heading('Distribution Election');
  await choose('U.S. Financial Institution Wire');
  // The form that was completed is for ACH, but the way is now a wire. isFormFilledIn compares the
  // two types, so the summary gives way to the wire form and nothing is sent.
  await go(3);
  await heading('US financial institution wire transfer form(Fed. funds wire fee)');
  expect(requestsTo('PUT')).toEqual([]);
});

test('the form of an election that is on its way does not lead to another one', async () => {
  const phone = standIn();
  // Holding the reply keeps the election under way while the test moves back through the history.
  const release = phone.hold('PUT');
  await openApp(addressOf(PLAIN));
  await press('Get Started');
  await press('Next');
  await sellByAch();
  await authorize();
  await heading('Confirmation');
  await press('Done');
  await expect.poll(() => phone.requestsTo('PUT')).toHaveLength(1);
  await go(-2);
  // Going back must end at the start and not at a transfer form, which could otherwise be changed
  // while its election is being handed in.
  await expect.element(page.getByRole('button', { name: 'Get Started' })).toBeVisible();
  release();
});

test('shares are sold only by those who have accepted the agreement', async () => {
  const { answer } = standIn();
  putOnFile(answer, { distributionMethod: 'DIRECT_REGISTRATION' });
  // The only way on offer is a sale without any ways for its cash, so the distribution on file
  // cannot be chosen again once it is lost.
  answer('/distribution-methods', reply([{ distributionMethod: 'QUICK_SALE' }]));
  await openApp(addressOf(PLAIN, 'contribution-election'));
  await press('Next');
  await choose('Sell Shares');
  await expect.element(page.getByRole('button', { name: 'Accept' })).toBeVisible();
  // Leaves the step while the agreement is still open. The choice counts only once it is accepted,
  // so the radio has to be clear on return.
  await go(-1);
  await press('Next');
  await heading('Distribution Election');
  await expect.element(page.getByRole('radio', { name: 'Sell Shares' })).not.toBeChecked();
  // Nothing else can be chosen here: what is on file stays.
  await choose('Sell Shares');
  await press('Cancel');
  // Next works although nothing was chosen: cancelling the agreement brings back
  // DIRECT_REGISTRATION from the file, which is complete.
  await press('Next');
  await heading('Confirmation');
});

test('a lost election is handed in again as it was, and an accepted one never', async () => {
  const phone = standIn();
  // The first attempt fails with 503. The usual reply is restored before Refresh, and the second
  // attempt is held to look at the time in between.
  const answerAgain = phone.answer('PUT', reply('closed', 503));
  await openApp(addressOf(PLAIN, 'summary'));
  await press('Done');
  await expect.element(page.getByText('Sorry, something went wrong')).toBeVisible();
  answerAgain();
  const release = phone.hold('PUT');
  await press('Refresh');
  // What is on its way can't be changed any more.
  await go(-1);
  await expect.poll(() => window.location.hash).toMatch(/success$/);
  release();
  await heading('Stock Purchase Election has been completed successfully');
  // There are exactly two requests, the failed one and its repetition, and they are equal in
  // address and body.
  const [first, ...others] = phone.requestsTo('PUT');
  expect(others).toEqual([first]);

  // Once accepted, the summary leads to the success step, so the same answers cannot be handed in
  // twice. Only opening the start again begins a new election.
  window.location.hash = addressOf(PLAIN, 'summary');
  await expect.poll(() => window.location.hash).toMatch(/success$/);
  // The phone app opens the same election once more.
  window.location.hash = addressOf(PLAIN);
  await press('Get Started');
  await heading('Contribution Election');
});

test('an election that is accepted late leaves the answers of the next one alone', async () => {
  const phone = standIn();
  const release = phone.hold('PUT');
  await openApp(addressOf(PLAIN, 'summary'));
  await press('Done');
  await expect.poll(() => phone.requestsTo('PUT')).toHaveLength(1);

  // Moves on to another period while the first election is still held. Its acceptance then arrives
  // between typing 150 and pressing Next, the moment at which clearing the wrong answers would do
  // harm.
  window.location.hash = addressOf(GROWING, 'contribution-election');
  await page.getByRole('spinbutton', { name: 'Enter amount per paycheck (USD)' }).fill('150');
  release();
  await press('Next');
  await expect.element(page.getByText('150 USD per paycheck')).toBeVisible();
  await press('Done');
  // Index 1 is the second PUT, the first being the one for PLAIN. Had the answers been cleared, it
  // would carry the 100 on file instead of 150.
  await expect.poll(() => phone.requestsTo('PUT')[1]?.body).toMatchObject({ enrollmentAmount: '150' });
});

test('an election that is accepted late leaves the answers of another visit to it alone', async () => {
  const phone = standIn();
  const release = phone.hold('PUT');
  await openApp(addressOf(GROWING, 'contribution-election'));
  const amount = page.getByRole('spinbutton', { name: 'Enter amount per paycheck (USD)' });
  await amount.fill('150');
  await press('Next');
  await press('Done');
  await expect.poll(() => phone.requestsTo('PUT')).toHaveLength(1);

  // The period is the same on both visits, so its key cannot tell them apart. The late acceptance
  // belongs to the visit with 150 and must leave the 190 of the new one in place.
  await openActivity();
  window.location.hash = addressOf(GROWING);
  await press('Get Started');
  await amount.fill('190');
  release();
  await press('Next');
  await expect.element(page.getByText('190 USD per paycheck')).toBeVisible();
  await press('Done');
  await expect.poll(() => phone.requestsTo('PUT')[1]?.body).toMatchObject({ enrollmentAmount: '190' });
});

// Each row leaves the wizard at its confirmation in another way and comes back to an entry of the
// history whose answers no longer exist.
test.each<[string, leave: (phone: ReturnType<typeof standIn>) => Promise<unknown>]>([
  [
    'mounted anew',
    async () => {
      await unmount();
      await mount();
    },
  ],
  [
    'mounted anew, and gone forward in',
    async () => {
      // Goes back one step before the page is mounted anew, so that the confirmation is later
      // reached by going forward instead of being the entry that is loaded.
      await go(-1);
      await unmount();
      await mount();
      await expect.element(page.getByRole('button', { name: 'Get Started' })).toBeVisible();
      await go(1);
    },
  ],
  [
    'come back to from another page',
    async () => {
      await openActivity();
      await go(-1);
    },
  ],
  [
    'come back to once an earlier visit was accepted',
    async (phone) => {
      // Two visits overlap here. The first is accepted while the second already holds an answer,
      // and going back from the list then returns to the second.
      const release = phone.hold('PUT');
      await press('Done');
      await expect.poll(() => phone.requestsTo('PUT')).toHaveLength(1);
      await openActivity();
      window.location.hash = addressOf(PLAIN);
      await press('Get Started');
      await choose('Discontinue my contribution');
      release();
      await openActivity();
      await go(-1);
    },
  ],
])('an election that is %s begins anew where its answers are gone', async (_, leave) => {
  const phone = standIn();
  // Mounts the app itself instead of using openApp, because the rows unmount and mount it again.
  // That is why the test also has to clean up the page, the address and the session storage.
  window.location.hash = addressOf(PLAIN, 'contribution-election');
  await mount();
  onTestFinished(async () => {
    await unmount();
    document.getElementById('mobile-ui')?.remove();
    window.location.hash = '';
    sessionStorage.clear();
  });
  await choose('Discontinue my contribution');
  // A refund leaves nothing to distribute, so Next leads straight to the confirmation. Going back
  // to the start first puts that step into the history too.
  await choose('Withdraw and Refund');
  await press('Back');
  await press('Get Started');
  await press('Next');
  await heading('Confirmation');
  await leave(phone);
  // PLAIN has a complete election on file, which would be enough to show a confirmation. It would
  // be another election than the refund the participant chose, so the wizard has to start over
  // instead.
  await press('Get Started');
  await heading('Contribution Election');
});

// Both rows open the summary and must end at the distribution step. The type of the distribution
// is still taken from the file, while the way has to be chosen again before Next works.
test.each([
  ['a sale whose cash has no way yet', { distributionMethod: 'QUICK_SALE' }, 'Sell Shares'],
  ['a way that is not offered any more', { distributionMethod: 'CHECK' }, 'Retain Shares'],
])('%s on file is no answer', async (_, members, type) => {
  const { answer } = standIn();
  putOnFile(answer, members);
  await openApp(addressOf(PLAIN, 'summary'));
  await heading('Distribution Election');
  await expect.element(page.getByRole('radio', { name: type, exact: true })).toBeChecked();
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeDisabled();
});

// Here, unlike in the test above, the plan offers a sale but no ways for its cash, so the one on
// file is kept, even when it is empty. The last row names PW_ACCOUNT without an account number:
// that is incomplete, so only the contribution is sent and the distribution stays untouched.
test.each([
  [
    'by check',
    { distributionMethod: 'QUICK_SALE', cashDistributionMethod: 'CHECK' },
    {
      path: expect.stringMatching(/distribution$/),
      body: { ...CONTRIBUTION, distributionMethod: 'QUICK_SALE', cashDistributionMethod: 'CHECK' },
    },
  ],
  [
    'without a way',
    { distributionMethod: 'QUICK_SALE', cashDistributionMethod: null },
    {
      path: expect.stringMatching(/distribution$/),
      body: { ...CONTRIBUTION, distributionMethod: 'QUICK_SALE' },
    },
  ],
  [
    'into an account that is not named',
    { distributionMethod: 'QUICK_SALE', cashDistributionMethod: 'PW_ACCOUNT' },
    { path: expect.stringMatching(/\/contribution$/), body: CONTRIBUTION },
  ],
])('a sale on file %s is kept where the plan lists no ways for its cash', async (_, onFile, sent) => {
  const { answer, requestsTo } = standIn();
  putOnFile(answer, onFile);
  answer(
    '/distribution-methods',
    reply([{ distributionMethod: 'TRANSFER' }, { distributionMethod: 'QUICK_SALE' }]),
  );
  await openApp(addressOf(PLAIN, 'distribution-election'));
  // Also by who looks at the other choice.
  await choose('Retain Shares');
  // Retaining the shares still needs a way, and none is chosen yet. This shows that the way of the
  // sale does not carry over to the other type.
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await choose('Sell Shares');
  await press('Accept');
  await press('Next');
  await press('Done');
  await expect.poll(() => requestsTo('PUT')).toEqual([{ method: 'PUT', ...sent }]);
});

const accountOfShares = { distributionMethod: 'PW_ACCOUNT', accountNumber: 'FOR SHARES' };

// The rows open the last step directly, so everything sent is derived from the file and the offer.
// In the last row only distributionCarryForward is set, yet enrollCarryForward is sent as true,
// because the wizard has one answer for both.
test.each([
  [PLAIN, 'summary', { distributionMethod: 'PW_ACCOUNT' }, accountOfShares],
  [
    MODELLED,
    'summary-model',
    { distributionMethod: 'PW_ACCOUNT', distributionElectionAllowed: true },
    accountOfShares,
  ],
  [
    PLAIN,
    'summary',
    { distributionMethod: '', cashDistributionMethod: 'PW_ACCOUNT' },
    { distributionMethod: 'QUICK_SALE', cashDistributionMethod: 'PW_ACCOUNT', accountNumber: 'FOR CASH' },
  ],
  [
    PLAIN,
    'summary',
    { distributionMethod: 'DIRECT_REGISTRATION', enrollCarryForward: false, distributionCarryForward: true },
    {
      distributionMethod: 'DIRECT_REGISTRATION',
      nameOnCertificate: 'Maya Lindqvist',
      enrollCarryForward: true,
    },
  ],
])(
  'an election for %s that opens at its %s with %j says where they go',
  async (period, step, members, sent) => {
    const { answer, requestsTo } = standIn();
    // The accounts differ by name to show which list was read: 'FOR SHARES' belongs to the shares,
    // 'FOR CASH' to the cash of a sale. Neither is marked as the default; being the only one is
    // enough.
    const offer = (accountNumber: string) => ({ availableAccounts: [{ accountNumber }] });
    answer(
      '/distribution-methods',
      reply([
        { distributionMethod: 'PW_ACCOUNT', ...offer('FOR SHARES') },
        { distributionMethod: 'DIRECT_REGISTRATION' },
        {
          distributionMethod: 'QUICK_SALE',
          cashDistributionMethods: [{ cashDistributionMethod: 'PW_ACCOUNT', ...offer('FOR CASH') }],
        },
      ]),
    );
    putOnFile(answer, members, period);
    await openApp(addressOf(period, step));
    await press('Done');
    // Only the members named in the row are compared, so the rest of the body is free to differ.
    await expect.poll(() => requestsTo('PUT').map(({ body }) => body)).toMatchObject([sent]);
  },
);

// A modelled election has no step for the distribution, so what is on file is either taken along
// whole or left alone. In the last row the account 'CLOSED' is no longer offered: the default
// 'OTHER' is not put in its place, and the request ends in /contribution.
test.each([
  [
    'takes the distribution on file along, also for a first contribution',
    { electionType: null, distributionMethod: 'DIRECT_REGISTRATION' },
    [],
    { path: expect.stringMatching(/distribution$/), body: { distributionMethod: 'DIRECT_REGISTRATION' } },
  ],
  [
    'takes a sale on file along that names no way for its cash',
    { distributionMethod: 'QUICK_SALE' },
    [],
    { path: expect.stringMatching(/distribution$/), body: { distributionMethod: 'QUICK_SALE' } },
  ],
  [
    'leaves a distribution alone whose account is missing',
    { distributionMethod: 'PW_ACCOUNT' },
    [],
    { path: expect.stringMatching(/\/contribution$/) },
  ],
  [
    'moves no shares to another account than the one on file',
    { distributionMethod: 'PW_ACCOUNT', accountNumber: 'CLOSED' },
    [{ accountNumber: 'OTHER', defaultSelection: true }],
    { path: expect.stringMatching(/\/contribution$/) },
  ],
])('a modelled election %s', async (_, members, availableAccounts, sent) => {
  const { answer, requestsTo } = standIn();
  // Without this permission the distribution would not be part of the election at all, and the
  // rows could not tell the cases apart.
  putOnFile(answer, { ...members, distributionElectionAllowed: true }, MODELLED);
  answer('/distribution-methods', reply([{ distributionMethod: 'PW_ACCOUNT', availableAccounts }]));
  await openApp(addressOf(MODELLED, 'contribution-election-model'));
  await choose('Elect an amount to contribute');
  // This type needs no typed value, so the contribution is complete at once.
  await choose('Enrol at max');
  await press('Next');
  await press('Done');
  await expect.poll(() => requestsTo('PUT')).toMatchObject([sent]);
});

test('who cannot change their contribution any more sees what it comes to, once that is known', async () => {
  const { answer } = standIn();
  putOnFile(answer, { contributionElectionChangeAllowed: false }, MODELLED);
  // A reply that arrives but has no figures counts as a failure, just like one that does not
  // arrive.
  const answerAgain = answer('/modeling/', reply({ payCheckContValue: null }));
  await openApp(addressOf(MODELLED, 'contribution-election-model'));
  await press('View Model');
  await expect.element(page.getByRole('button', { name: 'Refresh' })).toBeVisible();
  await expect.element(page.getByRole('button', { name: 'Done' })).not.toBeInTheDocument();
  answerAgain();
  await press('Refresh');
  await expect.element(page.getByText('2,400.00')).toBeVisible();
  // With no right to change the contribution, Done only closes the model and leads back to the
  // first step.
  await press('Done');
  await heading('Contribution Election');
});

test('a contribution on file that cannot be modelled gives way to a new one, also once its model has failed', async () => {
  const { answer } = standIn();
  // In a modelled plan only a percentage of the annual base, or the maximum, can be modelled. An
  // amount of 100 is neither, so the summary gives way to the contribution step with Next
  // disabled.
  putOnFile(answer, { electionType: 'AMOUNT', enrollmentAmount: 100 }, MODELLED);
  answer('/plan-configs/', replyWith({ contributionChangeMethod: 'INCREASE' }));
  answer('/modeling/', reply('closed', 503));
  await openApp(addressOf(MODELLED, 'summary-model'));
  await heading('Contribution Election');
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  // No percentage can be told to be less than an amount.
  await choose('Percentage of base pay');
  // The plan allows only increases, and 5 is less than 100, but the two are of different types and
  // are not compared.
  await page.getByRole('spinbutton', { name: 'Percentage of base pay' }).fill('5');
  // Both buttons ask for the model, which keeps failing. The second round shows that the way back
  // still works, with the typed value kept, after a first failure.
  for (const button of ['Next', 'View Model']) {
    await press(button);
    await expect.element(page.getByRole('button', { name: 'Refresh' })).toBeVisible();
    await press('Back');
    await heading('Contribution Election');
  }
});

// Both replies arrive without an error but say nothing of the participant, so the wizard has to
// treat them as failed and offer Refresh.
test.each([null, {}])('a summary of the participant that is %j is asked for again', async (summary) => {
  const { answer } = standIn();
  const answerAgain = answer('/participant-summary', reply(summary));
  await openApp(addressOf(PLAIN));
  await beginAfterFailure(answerAgain);
});

test('a plan that words nothing itself takes elections all the same', async () => {
  const { answer } = standIn();
  // The plan's own wording is optional: with an empty list the buttons and headings still have
  // their usual texts.
  answer('/properties', reply([]));
  await openApp(addressOf(PLAIN));
  await press('Get Started');
  await press('Next');
  await heading('Distribution Election');
});

test('currencies that never come hold up neither a step nor the word of a failure', async () => {
  const phone = standIn();
  // This reply is never released. The second failure is set up beside it to show that Refresh
  // appears without waiting for the currencies.
  phone.hold('currency-summary');
  const answerAgain = phone.answer('/eligible-offering-periods', reply(null, 500));
  await openApp(addressOf(PLAIN));
  await beginAfterFailure(answerAgain);
});

test('no step can be passed by while it is not complete', async () => {
  standIn();
  await openApp(addressOf(PLAIN, 'contribution-election'));
  await choose('Enter amount per paycheck (USD)');
  // The amount is more than the plan allows, so the address of the summary leads back to the step
  // with the fault.
  await page.getByRole('spinbutton', { name: 'Enter amount per paycheck (USD)' }).fill('999999');
  window.location.hash = addressOf(PLAIN, 'summary');
  await heading('Contribution Election');

  // The 10 percent on file is still in its own field, untouched by the amount, so choosing that
  // type again is enough to go on.
  await choose('Enter percentage per paycheck');
  await press('Next');
  await heading('Distribution Election');
  await choose('Sell Shares');
  // Accepting the agreement settles the sale but not the way of its cash, so the distribution step
  // is still incomplete.
  await press('Accept');
  window.location.hash = addressOf(PLAIN, 'summary');
  await heading('Distribution Election');

  window.location.hash = addressOf(MODELLED, 'contribution-election-model');
  // The same rule holds for a modelled plan: 99 percent is refused, and the address of the model
  // leads back.
  await page.getByRole('spinbutton').fill('99');
  window.location.hash = addressOf(MODELLED, 'model');
  await heading('Contribution Election');
});

test('nobody hands in an election that says nothing of the contribution', async () => {
  const { answer } = standIn();
  // Without an election type there is no contribution type either, neither to contribute nor to
  // stop, so even the first step is incomplete.
  putOnFile(answer, { electionType: null });
  await openApp(addressOf(PLAIN, 'summary'));
  await heading('Contribution Election');
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeDisabled();
});

test('no election shows what was answered in another one', async () => {
  const { requestsTo } = standIn();
  await openApp(addressOf(PLAIN, 'contribution-election'));
  await choose('Discontinue my contribution');
  await choose('Withdraw and Refund');
  // A refund drops the distribution step, which leaves two steps to count. The answers for PLAIN
  // are now visibly in effect before the period changes.
  await expect.element(page.getByText('Step 1 of 2')).toBeVisible();

  window.location.hash = addressOf(GROWING);
  await press('Get Started');
  const amount = page.getByRole('spinbutton', { name: 'Enter amount per paycheck (USD)' });
  // The 100 comes from the election on file for GROWING, so nothing of the refund chosen for PLAIN
  // has come along.
  await expect.element(amount).toHaveValue(100);
  await expect
    .element(page.getByRole('radio', { name: 'Discontinue my contribution' }))
    .not.toBeInTheDocument();
  // Only increases are allowed from the 100 on file: 99 is refused with a message, while 101 goes
  // through below.
  await amount.fill('99');
  await expect
    .element(page.getByText('In this period you can only increase your contribution.'))
    .toBeVisible();
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await amount.fill('101');
  await press('Next');
  await press('Done');
  await expect
    .poll(() => requestsTo('PUT'))
    .toEqual([
      {
        method: 'PUT',
        path: `/espp-elections/${GROWING}/contribution`,
        body: { ...CONTRIBUTION, electionType: 'AMOUNT', enrollmentAmount: '101', enrollCarryForward: false },
      },
    ]);
});

test('a modelled contribution is shown before it is elected, whatever reply comes last', async () => {
  const phone = standIn();
  const release = phone.hold('/modeling/');
  await openApp(addressOf(MODELLED, 'contribution-election-model'));
  await press('View Model');
  await expect.poll(() => phone.requestsTo('/modeling/')).toHaveLength(1);
  // Goes back while the first model is still held, then asks for another one, so that two requests
  // are open at the same time.
  await go(-1);
  await choose('Enrol at max');
  await press('Next');
  await expect.poll(() => phone.requestsTo('/modeling/')).toHaveLength(2);
  // The second reply is let through first, and the first one only after its figures are shown. The
  // late reply belongs to a choice that was given up and must not decide what is elected.
  release(2);
  await expect.element(page.getByText('USD: 400.00')).toBeVisible();
  release();
  await press('Done');
  await expect
    .poll(() => phone.requestsTo('PUT').map(({ body }) => body))
    .toEqual([
      { ...CONTRIBUTION, electionType: 'ENROLL_AT_MAX', enrollmentAmount: 0, enrollCarryForward: false },
    ]);
  // The queries show both forms: a percentage is sent with its amount, while the maximum is sent
  // without one.
  expect(phone.requestsTo('/modeling/').map(({ path }) => path.split('?')[1])).toEqual([
    'electionType=PERCENT_ANNUAL_BASE&enrollmentAmount=5',
    'electionType=ENROLL_AT_MAX',
  ]);
});

test('a model shows a small exchange rate as it is, and what it comes to in US dollars', async () => {
  standIn('extreme');
  await openApp(addressOf(MODELLED, 'contribution-election-model'));
  await press('View Model');
  // Waiting for this cell comes first because elements() below reads the rows as they are at that
  // moment and does not wait.
  await expect.element(page.getByRole('cell', { name: '0.00640' })).toBeVisible();
  const lastColumn = page
    .getByRole('row')
    .elements()
    .map((row) => row.lastElementChild?.textContent);
  // The rate keeps five decimals: with two, 0.00640 would read as 0.01.
  expect(lastColumn).toEqual(['US Dollar Equivalent', '0.00640', '200.00', '2,400.00']);
});

test('who may only stop sees the contribution on file, and gets back what was paid in', async () => {
  const { answer, requestsTo } = standIn();
  putOnFile(answer, { contributionElectionChangeAllowed: false });
  await openApp(addressOf(PLAIN, 'contribution-election'));
  // The contribution on file is shown with its 10 percent but cannot be edited, and Next stays
  // disabled until a way of stopping is chosen as well.
  await expect.element(page.getByRole('spinbutton')).toBeDisabled();
  await expect.element(page.getByRole('spinbutton')).toHaveValue(10);
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await choose('Discontinue my contribution');
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await choose('Stop and Refund');
  // The file says to carry the contribution forward, but that no longer applies once it is
  // stopped, so false is sent.
  await expect
    .element(page.getByRole('checkbox', { name: 'Carry forward my contribution' }))
    .not.toBeChecked();
  await press('Next');
  await expect.element(page.getByText('STOP AND REFUND')).toBeVisible();
  await press('Done');
  // Stopping clears the type and sends the amount as the number 0, in contrast to the texts sent
  // for typed contributions.
  const stopped = { electionType: null, enrollmentAmount: 0, stopContributionMethod: 'STOP_AND_REFUND' };
  await expect
    .poll(() => requestsTo('PUT'))
    .toEqual([
      {
        method: 'PUT',
        path: `/espp-elections/${PLAIN}/contribution`,
        body: { ...CONTRIBUTION, ...stopped, enrollCarryForward: false },
      },
    ]);
});

test('the shares of a lot name the offering period', async () => {
  const { requests, answer } = standIn();
  // The plan is made to fail so that the wizard stops there, and the list below holds just the
  // requests needed to begin.
  answer('/plan-configs/', reply('closed', 503));
  await openApp('/wizard/espp/byId/880012/start');
  await expect.element(page.getByText('Sorry, something went wrong')).toBeVisible();
  // The order matters: the period, the election and the plan can be asked for only after the lot
  // has named its period, as their paths are built from that reply. The address itself holds
  // nothing but the number of the lot.
  expect(requests.map(({ path }) => path)).toEqual([
    '/platform-services/platform-currency-summary',
    '/participants/participant-summary',
    '/company/company-summary',
    '/shares/880012/espp',
    '/properties',
    `/espp-elections/eligible-offering-periods/${PLAIN}`,
    `/espp-elections/${PLAIN}`,
    '/espp/plan-configs/ESPP1',
  ]);
});
