import { reply, replyWith, standIn } from '@zek/dev/testing';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { getTaxWizardLink } from '#core/wizards/wizardLinks.ts';
import { current, earlier, startLine } from '#line';
import { openApp } from '#testing/openApp.tsx';

/**
 * Counted from today, so the vest dates lie ahead in whatever year the tests run.
 */
const nextYear = new Date().getFullYear() + 1;
/**
 * The slash in it would split the path of a request if it were sent bare. The path that is
 * expected below has it encoded, as %2F.
 */
const AWARD = 'RA/4t+9wQ2xLd0vB7mZk==';
const VEST_DATE = `${nextYear}-03-05`;
const OTHER = getTaxWizardLink('RA-20311', `${nextYear}-09-15`);

const button = (name: string) => page.getByRole('button', { name, exact: true });
const radio = (name: string) => page.getByRole('radio', { name });
const heading = page.getByRole('heading', { level: 1 });
/**
 * Waiting for the next title keeps the following lookups from hitting the step that is being left.
 * The focus is checked on the way, at each move.
 */
const press = async (name: string, nextTitle: string) => {
  await button(name).click();
  await expect.element(heading).toHaveTextContent(nextTitle);
  await expect.element(heading).toHaveFocus();
};

/**
 * An event without a milestone gives undefined and still counts, so a stray event makes the list
 * too long and fails the comparison.
 */
const milestones = (events: unknown[]) =>
  events.map((event) => JSON.stringify(event).match(/"app.formMilestone":"([^"]*)"/)?.[1]);

// The two lines also differ in what is done on the way. 'Apply' keeps the account that was picked,
// while 'Back' drops it, so the default account is sent. A state rate of '0' must arrive as 0, and
// an empty one as null.
test.each([
  {
    name: 'current',
    line: current,
    leaveAccounts: 'Apply',
    accountNumber: 'KF 22 00518',
    stateRate: '0',
    stateTaxPercentage: 0,
    events: [
      'tax payment election start',
      'choose tax payment method',
      'choose proceeds method',
      'verify your selections',
      'tax payment election submitted successfully',
    ],
  },
  {
    name: 'earlier',
    line: earlier,
    leaveAccounts: 'Back',
    accountNumber: 'KF 10 59306',
    stateRate: '',
    stateTaxPercentage: null,
    events: ['tax payment election submitted successfully'],
  },
])(
  'the $name page leads from the start to one submitted election',
  async ({ line, leaveAccounts, accountNumber, stateRate, stateTaxPercentage, events }) => {
    startLine(line);
    // The line outlives the test, so it is put back even when an expectation fails.
    onTestFinished(() => startLine(current));
    const phone = standIn();
    await openApp(getTaxWizardLink(AWARD, VEST_DATE));
    await expect
      .element(page.getByText('There are 3 steps to this process that are described below:'))
      .toBeVisible();
    await press('Get Started', 'Choose Tax Payment Method');
    await radio('Cash').click();
    await expect.element(page.getByLabelText('Federal')).toHaveValue(25);
    // A rate of 40 is a number, but out of range: it must bar the way and say why.
    await page.getByLabelText('Federal').fill('40');
    await expect.element(button('Next')).toBeDisabled();
    await expect.element(page.getByText(/is not within allowable range/)).toBeVisible();
    await page.getByLabelText('Federal').fill('30.5');
    // In a number field, a trailing minus is bad input, for which the browser reports an empty
    // value. Next must be barred until the minus is gone, and the 30.5 must survive it.
    await userEvent.type(page.getByLabelText('Federal'), '-');
    await expect.element(button('Next')).toBeDisabled();
    await userEvent.keyboard('{Backspace}');
    await page.getByLabelText('State').fill(stateRate);
    await press('Next', 'Choose Proceeds Method');
    await expect.element(radio('KOL-FinSvc Account (default)')).toBeChecked();
    // The other account is picked here, and the button pressed next decides whether that counts.
    await page.getByTestId('selector-container').click();
    await page.getByText('KF 22 00518').click();
    await press(leaveAccounts, 'Choose Proceeds Method');
    await press('Next', 'Verify your selections');
    await page.getByRole('checkbox').click();
    // The double click stands for an impatient tap; the count of PUT requests below shows that
    // only one election goes out.
    await button('Submit').dblClick();
    await expect.element(heading).toHaveTextContent('Your request has been submitted successfully.');

    const body = phone.requestsTo('PUT')[0]?.body;
    expect(phone.requestsTo('PUT')).toHaveLength(1);
    expect(phone.requestsTo('PUT')[0]?.path).toBe(
      `/tax-elections/tax-election/${encodeURIComponent(AWARD)}/${VEST_DATE}`,
    );
    // The body may be recorded as text or as an object, so both are brought to the same form. The
    // shares are kept here, hence no way for cash.
    expect(typeof body === 'string' ? JSON.parse(body) : body).toEqual({
      taxPaymentMethod: 'CASH',
      shareDeliveryMethod: 'PW_ACCOUNT',
      cashDeliveryMethod: null,
      federalTaxPercentage: 30.5,
      stateTaxPercentage,
      accountNumber,
      carryForward: true,
      nameOnCertificate: '',
    });
    expect(milestones(phone.analytics)).toEqual(events);
    await button('Done').click();
    // Comparing the whole list also rules out other messages to the phone on the way.
    expect(phone.messages.map(({ action }) => action)).toEqual(['closeModal']);
    // The vest date is left in the storage of the browser, where it can be read after the wizard
    // has closed.
    expect(localStorage.getItem('form.settlementDate')).toBe(VEST_DATE);
  },
);

test('a failed election goes out again as it was, and nothing of it shows in the next one', async () => {
  const phone = standIn();
  // The call returns a function that takes the failing answer away again. It is used only after
  // the first attempt, so the first PUT fails and the second gets through.
  const letThrough = phone.answer('PUT', reply('Bad gateway', 502));
  await openApp(getTaxWizardLink(AWARD, VEST_DATE));
  await press('Get Started', 'Choose Tax Payment Method');
  await radio('Sell All').click();
  await press('Next', 'Choose Proceeds Method');
  await radio('Check (U.S. Currency Only)').click();
  await press('Next', 'Verify your selections');
  await button('Submit').click();
  letThrough();
  await button('Refresh').click();
  await expect.element(button('Done')).toBeVisible();
  const [first, second, ...others] = phone.requestsTo('PUT').map(({ body }) => body);
  expect(first).toMatchObject({ taxPaymentMethod: 'SELL_ALL', cashDeliveryMethod: 'CHECK' });
  // The second body must equal the first, and the empty list shows that no third request followed.
  expect([second, others]).toEqual([first, []]);

  // Changing the hash keeps the page and its state, unlike opening the app anew. The other
  // election has sent nothing, so its success address leads to the start, and the default is
  // chosen again instead of Sell All.
  window.location.hash = OTHER.replace('start', 'success');
  await expect.element(heading).toHaveTextContent('Tax Payment Election');
  await press('Get Started', 'Choose Tax Payment Method');
  await expect.element(radio('Withhold (default)')).toBeChecked();
});

test('a late answer for another payment method changes nothing', async () => {
  const phone = standIn();
  // The delivery options are asked for once for each payment method, and both answers are held
  // back to choose their order.
  const release = phone.hold('share-delivery-options');
  await openApp(OTHER);
  await press('Get Started', 'Choose Tax Payment Method');
  await press('Next', 'Choose Proceeds Method');
  await press('Back', 'Choose Tax Payment Method');
  await radio('Sell All').click();
  await press('Next', 'Choose Proceeds Method');
  // The options of Sell All have to be on the page before the rest is let through. Only then does
  // the answer for the first payment method come late, when it could replace the newer one.
  release(2);
  await expect.element(radio('Check (U.S. Currency Only)')).toBeVisible();
  release();
  await press('Next', 'Verify your selections');
  // The second definition names the delivery of the shares. With all of them sold there is none,
  // so an option from the late answer would show here.
  await expect.element(page.getByRole('definition').nth(1)).toHaveTextContent('N/A');
});

test('a delivery that needs a form takes it along, and its vest date', async () => {
  const phone = standIn();
  await openApp(OTHER);
  await press('Get Started', 'Choose Tax Payment Method');
  await press('Next', 'Choose Proceeds Method');
  await radio('Sell Remaining').click();
  await radio('U.S. ACH transfer to a U.S. Financial Instituion').click();
  await press('Next', 'ACH Transfer to a U.S. Financial Institution');
  await page.getByLabelText('Phone Number').fill('212-555-0123');
  // Leaving the form half filled must keep its entries for the return.
  await press('Back', 'Choose Proceeds Method');
  await press('Next', 'ACH Transfer to a U.S. Financial Institution');
  await expect.element(page.getByLabelText('Phone Number')).toHaveValue('212-555-0123');
  // This press leads nowhere, as the form still lacks the bank's details. The address is tried
  // next.
  await button('Next').click();
  // Not even by its address can a form be passed by that is not valid, or that was left half way.
  const openEnd = async () => {
    window.location.hash = OTHER.replace('start', 'verify');
    await expect.element(heading).toHaveTextContent('ACH Transfer to a U.S. Financial Institution');
  };
  await openEnd();
  await page.getByLabelText('Bank Routing Number').fill('021000021');
  await page.getByLabelText('Account Number', { exact: true }).fill('4711');
  await radio('Checking').click();
  await page.getByRole('checkbox', { name: /I hereby authorize/ }).click();
  await press('Next', 'Verify your selections');
  // The form was complete, but leaving it by Back marks it as incomplete again, even though each
  // field is filled. It takes another Next to reach the end.
  await press('Back', 'ACH Transfer to a U.S. Financial Institution');
  await page.getByLabelText('Phone Number').fill('212-555-0124');
  await press('Back', 'Choose Proceeds Method');
  await openEnd();
  await press('Next', 'Verify your selections');
  await button('Submit').click();
  await expect.element(button('Done')).toBeVisible();
  // An election with a form goes to an address of its own, which carries the vest date. The phone
  // number must be the last one typed, and the list allows no second request.
  expect(phone.requestsTo('PUT')).toMatchObject([
    {
      path: `/tax-elections/tax-election/tax-forms/RA-20311/${nextYear}-09-15`,
      body: {
        shareDeliveryMethod: 'SELL_REMAINING',
        cashDeliveryMethod: 'ACH_TRANSFER',
        achForm: { contactInfo: { phone: '212-555-0124' } },
      },
    },
  ]);
});

// A transfer needs a form and stays at its address. A check needs none, so the form step finds no
// type and sends the participant to the start.
test.each([
  ['ACH_TRANSFER', 'ACH Transfer to a U.S. Financial Institution'],
  ['CHECK', 'Tax Payment Election'],
])('the address of the form leads a sale paid by %s to "%s"', async (cashDeliveryMethod, title) => {
  const phone = standIn();
  phone.answer('cash-delivery-options', reply([{ cashDeliveryMethod, defaultSelection: true }]));
  phone.answer(
    'share-delivery-options',
    reply([
      { shareDeliveryMethod: 'SELL_REMAINING', defaultSelection: true, cashDeliveryMethodRequired: true },
    ]),
  );
  await openApp(OTHER.replace('start', 'form'));
  await expect.element(heading).toHaveTextContent(title);
});

test('a rate that is not allowed cannot be passed by', async () => {
  standIn();
  await openApp(getTaxWizardLink(AWARD, VEST_DATE).replace('start', 'tax-payment-method'));
  await radio('Cash').click();
  await page.getByLabelText('Federal').fill('99');
  // The hash is changed within the open page, so the refused rate of 99 is still there when the
  // later step is asked for.
  window.location.hash = getTaxWizardLink(AWARD, VEST_DATE).replace('start', 'verify');
  await expect.element(heading).toHaveTextContent('Choose Tax Payment Method');
  await expect.element(button('Next')).toBeDisabled();
});

test.each([
  ['current', current],
  ['earlier', earlier],
])('an election of the %s line that says nothing of its delivery cannot be handed in', async (_, line) => {
  startLine(line);
  onTestFinished(() => startLine(current));
  const phone = standIn();
  // The earlier line does not wait for the settings of the forms.
  if (line === earlier) phone.hold('/sof-code');
  // Neither delivery is marked as the default, so nothing is elected until the participant picks
  // one, and the address of the last step leads back to this choice.
  phone.answer(
    'share-delivery-options',
    reply([
      { shareDeliveryMethod: 'PW_ACCOUNT' },
      { shareDeliveryMethod: 'SELL_REMAINING', cashDeliveryMethodRequired: true },
    ]),
  );
  await openApp(OTHER.replace('start', 'verify'));
  await expect.element(heading).toHaveTextContent('Choose Proceeds Method');
  await expect.element(button('Next')).toBeDisabled();
  await radio('KOL-FinSvc Account').click();
  await press('Next', 'Verify your selections');
  // Who has the shares sold may leave the way of the cash to the company.
  phone.answer('cash-delivery-options', reply([{ cashDeliveryMethod: 'CHECK' }]));
  // The sale offers a way for the cash without a default. It stays unchecked and Next still works,
  // whereas an unchosen delivery of the shares barred it above.
  await press('Back', 'Choose Proceeds Method');
  await radio('Sell Remaining').click();
  await expect.element(radio('Check (U.S. Currency Only)')).not.toBeChecked();
  await press('Next', 'Verify your selections');
});

test.each([
  ['tax-payment-method', 'Withhold (default)'],
  ['proceeds-method', 'KOL-FinSvc Account (default)'],
])('a vesting that could not be valued is asked for again at its %s', async (step, choice) => {
  const phone = standIn();
  // A quote without a price lets no vesting be valued.
  const answerAgain = phone.answer('/stock-quote', reply({}));
  await openApp(OTHER.replace('start', step));
  await expect.element(button('Refresh')).toBeVisible();
  // The details depend on the price, so no request for them may go out before Refresh has brought
  // one.
  expect(phone.requestsTo('/election/tax-election/')).toEqual([]);
  answerAgain();
  await button('Refresh').click();
  await expect.element(radio(choice)).toBeVisible();
});

// Both replies arrive without a failure but hold nothing of the participant, so they must lead to
// Refresh rather than to a wizard with gaps.
test.each([null, {}])('a summary of the participant that is %j is asked for again', async (summary) => {
  const phone = standIn();
  const answerAgain = phone.answer('/participant-summary', reply(summary));
  await openApp(OTHER);
  await expect.element(button('Refresh')).toBeVisible();
  answerAgain();
  await button('Refresh').click();
  await press('Get Started', 'Choose Tax Payment Method');
});

test('a tax rate that is missing is not told as 0', async () => {
  const phone = standIn();
  // Only the rate is taken out of the usual reply. The page must say N/A, as a 0 would read like a
  // real rate.
  phone.answer('/participant-summary', replyWith({ ajcaFedTaxRate: null }));
  await openApp(OTHER.replace('start', 'verify'));
  await expect.element(page.getByText(/currently N\/A%/)).toBeVisible();
});

test.each([{ cash: [{ cashDeliveryMethod: 'CHECK', defaultSelection: true }] }, { cash: null }])(
  'an election that is verified after a reload names the delivery that it hands in: %j',
  async ({ cash }) => {
    const phone = standIn();
    // Who keeps the shares has no cash to deliver, whatever could be done with it.
    phone.answer('cash-delivery', reply(cash));
    // Opening the last step directly is like a reload: no answers are left, so the delivery has to
    // come from the defaults, once these are loaded.
    await openApp(getTaxWizardLink(AWARD, VEST_DATE).replace('start', 'verify'));
    await expect.element(page.getByRole('definition').nth(1)).toHaveTextContent('KOL-FinSvc Account');
    await button('Submit').click();
    await expect.element(button('Done')).toBeVisible();
    const [body] = phone.requestsTo('PUT').map((request) => request.body);
    // The offered check must not slip into the election, even though it is marked as the default
    // way for cash.
    expect(body).toMatchObject({ shareDeliveryMethod: 'PW_ACCOUNT', cashDeliveryMethod: null });
  },
);
