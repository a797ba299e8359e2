/*
 * Opens the wizard in a browser and checks its frame: what happens when services fail or say
 * nothing, where the focus goes, and where the address may lead. A simulated phone answers the
 * requests, and a test can replace single answers before or after the wizard opens. Changes to
 * window.location.hash stand for the phone's back and forward.
 */
import { reply, replyWith } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { openLots, openWizard } from '../../testing/openWizard.tsx';

const question = page.getByText('Do you want to do a real or model a transaction?');
const splash = page.getByText('Sorry, something went wrong').first();

/**
 * Listed in the order in which they are asked for, since the test compares the whole list.
 */
const FRAME = [
  '/participants/participant-summary',
  '/company/company-cct-settings',
  '/platform-services/sof-code',
  '/taxes/w-tax-form',
  '/properties',
];

// One failing service has all of the frame asked for again. The path "/" fails every service, so
// the preferences have to be fetched again as well.
test.each([
  ...FRAME.map((path) => ({ path, asked: FRAME })),
  { path: '/', asked: [...FRAME, '/participant-action/user-preferences'] },
])(
  'without $path nothing can be transacted, until Refresh has asked for all again',
  async ({ path, asked }) => {
    let recover = () => {};
    const { phone, press } = await openWizard('/', 'everything', (services) => {
      recover = services.answer(path, reply(null, 500));
    });
    await expect.element(splash).toBeVisible();
    // The question may be missing or merely hidden; both count as not shown.
    expect(question.query()?.checkVisibility() ?? false).toBe(false);
    // Drops the requests of the first load, so that only those of Refresh are compared.
    phone.requests.length = 0;
    recover();
    await press('Refresh');
    await expect.element(question).toBeVisible();
    await expect.element(splash).not.toBeInTheDocument();
    expect(phone.requests.map((request) => request.path)).toEqual(asked);
  },
);

// Each inner array is a list of arguments, so the last case passes an empty array.
test.each([[null], [''], [{}], [[]]])(
  "settings, texts and quotes of which a service has nothing to say (%j) are in nobody's way",
  async (nothing) => {
    const { press } = await openWizard('/', 'everything', (services) => {
      for (const path of ['/company-cct-settings', '/sof-code', '/properties', '/stock-indexes'])
        services.answer(path, reply(nothing));
    });
    await expect.element(question).toBeVisible();
    await press('View Quotes');
    await expect.element(page.getByRole('dialog')).toBeVisible();
    await expect.element(page.getByText('Bid Change')).not.toBeInTheDocument();
    await expect.element(splash).not.toBeInTheDocument();
  },
);

/**
 * Matches the whole name, so that a longer label containing it is not taken for the button.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });

test('a window is crossed out by a tap or a character, and gives the focus to the first button of the step', async () => {
  const { pick, press } = await openWizard();
  await pick('Start a transaction');
  await pick('Sell Shares');
  await press('View Summary');
  await expect.element(button('close')).toHaveFocus();
  await press('close');
  await expect.element(button('Next')).toHaveFocus();

  await press('View Summary');
  // Shift and Tab are keys but not characters: they may move the focus, yet must not close the
  // window.
  await userEvent.keyboard('{Shift}{Tab}');
  await expect.element(page.getByText('Transaction Summary')).toBeVisible();
  // Puts the focus back inside the window, wherever Shift and Tab have taken it.
  button('close').element().focus();
  await userEvent.keyboard('x');
  await expect.element(page.getByText('Transaction Summary')).not.toBeInTheDocument();
});

test('a question closes where its step is left, and leads nowhere', async () => {
  const { begin, pick, press, chooseSale } = await openWizard();
  await begin('Sell Shares');
  await pick('Check');
  await press('Next');
  await chooseSale('Sell all exercisable', 'Sell shares at market price');
  await press('Next');
  const notice = page.getByText('Fractional Share Transaction');
  await expect.element(notice).toBeVisible();

  window.location.hash = '/';
  await expect.element(question).toBeVisible();
  await expect.element(notice).not.toBeInTheDocument();
  // Nothing of the closed question may linger: Next leads to step 2 as it would on a first visit.
  await press('Next');
  await press('I Agree');
  await expect.element(page.getByText('Step 2 of 4')).toBeVisible();
});

test('the phone leads forward past no step whose button was closed meanwhile', async () => {
  const { phone, begin } = await openWizard();
  await begin('Get Cash');
  const amount = page.getByLabelText('Amount to move (USD)');
  await expect.element(amount).toBeVisible();
  // Takes the usual answer and only switches off every mode in it, so the rest of the preferences
  // stays as it was.
  phone.answer('/user-preferences', async (request, respond) => {
    const { status, payload } = await respond(request);
    const { userPreferencesDto } = Object(payload);
    const barred = userPreferencesDto.map((mode: object) => ({ ...mode, transactionModeEnabled: false }));
    return { status, payload: { ...Object(payload), userPreferencesDto: barred } };
  });
  window.location.hash = '/';
  // Waits until the new preferences have arrived; going forward earlier would still be allowed.
  await expect.element(button('Next')).toBeDisabled();
  window.location.hash = '/details';
  // The address itself must return to the first step, which takes a moment after the change, hence
  // the poll.
  await expect.poll(() => window.location.hash).toBe('#/');
  await expect.element(question).toBeVisible();
  await expect.element(amount).not.toBeInTheDocument();
});

test('who comes forward to lots after the terms have changed goes on where they belong', async () => {
  const { phone } = await openLots();
  await expect.element(page.getByText('What do you want to sell, and when?')).toBeVisible();
  const blackout = { blackoutEnabled: true, blackoutPeriod: { endDate: [2026, 3, 14] } };
  phone.answer('/user-preferences', replyWith(blackout));
  window.location.hash = '/';
  // The end date [2026, 3, 14] appears as 3/14/2026. Seeing it proves that the new terms are in
  // before the way forward is tried.
  await expect.element(page.getByText(/restriction ending on 3\/14\/2026 and/)).toBeVisible();
  window.location.hash = '/details';
  await expect.element(page.getByText('What do you want to sell, and when?')).toBeVisible();
});

test('by keyboard, every step begins at its heading', async () => {
  const { pick } = await openWizard();
  const pressKey = async (name: string) => {
    // A disabled button takes no focus, and Enter would then go elsewhere.
    await expect.element(button(name)).toBeEnabled();
    button(name).element().focus();
    await userEvent.keyboard('{Enter}');
  };
  // Without exact, "Get Cash" would also match the heading of the placed order.
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await pick('Start a transaction');
  await pick('Get Cash');
  await pressKey('Next');
  await expect.element(heading('Get Cash')).toHaveFocus();
  await page.getByLabelText('Amount to move (USD)').fill('100');
  await pick('Include in my paycheck');
  await pressKey('Next');
  // Both steps have the same heading, so the count has to show that the step has changed before
  // the focus is checked.
  await expect.element(page.getByText('Step 3 of 3')).toBeVisible();
  await expect.element(heading('Get Cash')).toHaveFocus();
  await pressKey('Back');
  await pressKey('Back');
  await expect.element(heading('Do you want to do a real or model a transaction?')).toHaveFocus();
  await pressKey('Next');
  await expect.element(heading('Get Cash')).toHaveFocus();
  await pressKey('Next');
  await pressKey('Place Order');
  await expect.element(heading('Get Cash order placed successfully')).toHaveFocus();
});

test('who has to hand in a tax form reads so, and can choose nothing', async () => {
  await openWizard('/', 'everything', (phone) => {
    phone.answer('/w-tax-form', reply({ submissionRequired: true }));
  });
  await expect.element(page.getByText('You do not have a valid form on file')).toBeVisible();
  await expect.element(question).toBeVisible();
  const mode = page.getByRole('radio').first();
  await expect.element(mode).toBeVisible();
  // The choices stay visible, but an inert ancestor keeps them from being used.
  expect(mode.element().closest('[inert]')).not.toBeNull();
  await expect.element(button('Next')).toBeDisabled();
  // The click must get through: the contact link has to work although nothing can be chosen.
  await button('KOL Financial Services').click();
});
