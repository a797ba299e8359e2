/*
 * Checks what happens when an action is chosen for an award or a lot of shares, both from a row's
 * menu and from the buttons of the details. The simulated services record what the app sends out:
 * messages to the phone app, analytics and requests. A test usually opens a record with
 * openRecord, picks an action with choose and compares those records. Places are given as a route
 * with the id that the services know the holding by.
 */
import { reply, standIn, textsOf } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';
import { HOLDING_ACTION } from './holdingActions.ts';

/**
 * Opens a listing or the details of a record for which the services offer every action, one of them twice. Of two
 * entries for it, the later one counts.
 */
async function openRecord(route: string, id: string, settings: number[] = []) {
  const services = standIn();
  // The seven known actions and one repeated. The exact lookups in choose would find two items if
  // the repetition reached the screen.
  const actions = [...Object.keys(HOLDING_ACTION), 'VIEW_RESTRICTIONS'];
  services.answer(
    '/actions/',
    reply([
      { id, actions: [] },
      { id, actions },
    ]),
  );
  // With no settings given the reply is an empty list; [4831] becomes one entry with that sofCode.
  services.answer('company-cct-settings', reply(settings.map((sofCode) => ({ sofCode }))));
  // Opened last, so that the answers are in place before the first request.
  await openApp(`/holdings/${route}`);
  return services;
}

/** Chooses an action from the menu of the first row, or by its button where the details are open. */
async function choose(action: string) {
  const menu = page.getByTestId('kebab-menu-record').first();
  const button = page.getByRole('button', { name: action, exact: true });
  // The query below looks once and doesn't wait, so one of the two must be on screen before it
  // decides.
  await expect.element(menu.or(button).first()).toBeVisible();
  if (menu.query()) {
    await menu.click();
    await page.getByRole('menuitem', { name: action, exact: true }).click();
  } else {
    await button.click();
  }
}

const inModal = (value: string) => [{ appName: 'mobileUI', action: 'openModal', value }];
/**
 * Unlike the other messages, this one carries no address.
 */
const transaction = [{ appName: 'transactionUI', action: 'openModal', value: null }];
const taxElections = [{ appName: 'mobileUI', action: 'open', value: '/activity/tax-payment-elections' }];

/**
 * Two parts in a route open a listing, three the details of one record.
 */
const awards = { route: 'awards/AWARDS_OPTIONS', id: 'OP-9034' };
const option = { route: 'awards/AWARDS_OPTIONS/OP-9034', id: 'OP-9034' };
const restricted = { route: 'awards/AWARDS_RSA/RA-20311', id: 'RA-20311' };
const purchased = { route: 'shares/SHARES_ESPP', id: '881007' };
/**
 * The address names the lot S3, while its actions are keyed by 881007.
 */
const purchase = { route: 'shares/SHARES_ESPP/S3', id: '881007' };
const delivery = { route: 'shares/SHARES_AWARDS/S4', id: '902215' };

// An empty list means that the phone app must not be told anything, as with a disbursement
// request.
test.each([
  [awards, 'Accept Agreement', inModal('/wizard/ogc/OP-9034/start')],
  [awards, 'View/Update Elections', taxElections],
  [awards, 'Start/Model Transaction', transaction],
  [option, 'Accept Agreement', inModal('/wizard/ogc/OP-9034/start')],
  [option, 'View/Update Elections', taxElections],
  [option, 'Start/Model Transaction', transaction],
  [option, 'Request disbursement', []],
  [purchased, 'View/Update Elections', inModal('/wizard/espp/byId/881007/start')],
  [purchased, 'Start/Model Transaction', transaction],
  [purchase, 'View/Update Elections', inModal('/wizard/espp/byId/881007/start')],
  [purchase, 'Accept Agreement', []],
  [delivery, 'Start/Model Transaction', transaction],
  [delivery, 'View/Update Elections', []],
])('at $route, "%s" tells the phone app %j', async ({ route, id }, action, messages) => {
  const services = await openRecord(route, id);
  await choose(action);
  // Waiting for the click to be reported makes sure that it was handled before the messages are
  // compared. The pattern fits both the menu's wording, with "three dots", and the button's.
  await expect
    .poll(() => services.analytics)
    .toContainEqual(
      expect.objectContaining({ trackEvent: expect.stringMatching(/^click on (three dots )?\w/) }),
    );
  expect(services.messages).toEqual(messages);
});

// The restricted award is the exception: its transaction still goes through when the others are
// refused.
test.each([
  { ...awards, isStopped: true },
  { ...option, isStopped: true },
  { ...restricted, isStopped: false },
  { ...purchased, isStopped: true },
  { ...delivery, isStopped: true },
])(
  'with transactions switched off, at $route they are refused: $isStopped',
  async ({ isStopped, ...place }) => {
    // The setting 4831 is what switches transactions off here.
    const { messages } = await openRecord(place.route, place.id, [4831]);
    await choose('Start/Model Transaction');
    if (isStopped) {
      await expect.element(page.getByText('Transaction on mobile is currently unavailable')).toBeVisible();
    }
    expect(messages).toEqual(isStopped ? [] : transaction);
  },
);

test.each([
  { startModel: true, items: ['View Details', 'Start/Model Transaction'] },
  { startModel: false, items: ['View Details'] },
])(
  'the menu of purchased shares has $items where startModel is $startModel',
  async ({ startModel, items }) => {
    // Doesn't use openRecord, since that offers every action; here the services name only one for
    // the lot.
    const { answer } = standIn();
    answer('/actions/shares', reply([{ id: purchased.id, actions: ['VIEW_DETAILS'] }]));
    answer('/asset-value', reply({ startModel }));
    await openApp(`/holdings/${purchased.route}`);
    await page.getByTestId('kebab-menu-record').first().click();
    // The services never list the transaction in this test, so its presence must come from
    // startModel in the reply on the asset value. The order of the items counts too.
    expect(textsOf('[role=menuitem]')).toEqual(items);
  },
);

// The reported name tells the menu from the button, and in these rows an award's details add
// "information" to the type of holding.
test.each([
  [awards, 'click on three dots view restrictions', 'awards|stock options'],
  [option, 'click on view restrictions button', 'awards|stock options|information'],
  [delivery, 'click on view restrictions button', 'shares|awards'],
])('at $route, the restrictions are reported and shown', async ({ route, id }, clickName, holdingType) => {
  const { analytics, requests } = await openRecord(route, id);
  await choose('View Restrictions');
  await expect.element(page.getByRole('dialog')).toBeVisible();
  // The restrictions must be the latest request. For the delivery the path is
  // /restrictions/share-restrictions/902215, for the awards it has grant-restrictions.
  expect(requests.at(-1)?.path).toBe(
    `/restrictions/${route.startsWith('awards') ? 'grant' : 'share'}-restrictions/${id}`,
  );
  expect(analytics.at(-1)).toEqual({
    trackEvent: clickName,
    event: 'componentClick',
    details: {
      'app.componentName': 'zek holdings',
      'app.componentClickName': clickName,
      'app.holdingType': holdingType,
    },
  });
});

test('a dialog ends with the page that it was opened on', async () => {
  await openRecord(awards.route, awards.id);
  const dialog = page.getByRole('dialog');
  await choose('View Restrictions');
  await expect.element(dialog).toBeVisible();
  // Changes the address without closing the dialog first, as the browser's back button could.
  window.location.hash = '/holdings/shares';
  await expect.element(page.getByText('Employee Stock Purchase Plan')).toBeVisible();
  expect(dialog.elements()).toHaveLength(0);
  // Coming back shows whether the dialog was really closed or merely out of sight with its page.
  window.location.hash = `/holdings/${awards.route}`;
  await expect.element(page.getByTestId('kebab-menu-record').first()).toBeVisible();
  expect(dialog.elements()).toHaveLength(0);
});

test('an agreement is downloaded behind a veil, and each failure has a notice of its own', async () => {
  const { hold, answer } = await openRecord(option.route, option.id);
  const veil = page.getByTestId('ogc-agreement-loader');
  const notices = page.getByText("We couldn't retrieve the agreement file. Please try again later.");

  // Without the hold, the reply could arrive before the veil is seen.
  const release = hold('/agreements/file/ogc/OP-9034');
  await choose('View Agreement');
  await expect.element(veil).toBeVisible();
  release();
  await expect.element(veil).not.toBeInTheDocument();
  expect(notices.elements()).toHaveLength(0);

  answer('/agreements/', reply('down', 503));
  // The second failure must add a notice rather than replace the first, which relies on their ids
  // being different.
  for (const count of [1, 2]) {
    await choose('View Agreement');
    await expect.poll(() => notices.elements()).toHaveLength(count);
  }
  // A click dismisses the notice it hits and leaves the other standing.
  await notices.first().click();
  await expect.poll(() => notices.elements()).toHaveLength(1);
});
