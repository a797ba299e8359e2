import { isInReach, reply, type StandInPhone, standIn } from '@zek/dev/testing';
import { StrictMode } from 'react';
import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { current, earlier, startLine } from '../line.ts';
import { CatReporting, type CatReportingProps, catQueries } from './index.ts';
import { queryClient } from './requests/queryClient.ts';

let phone: StandInPhone;

/**
 * What the phone app was told on closing, in order. An empty list means that it was not asked to
 * close.
 */
const closings = () =>
  phone.messages.filter(({ action }) => action === 'closeModal').map(({ value }) => value);
/**
 * An event has its name under one of two keys. Object() is there because Reflect.get throws on
 * anything that is not an object.
 */
const milestones = () =>
  phone.analytics.map(
    (event) => Reflect.get(Object(event), 'trackEvent') ?? Reflect.get(Object(event), 'trackState'),
  );

beforeEach(() => {
  phone = standIn('almostNothing');
  // Any value sends the requests through the phone app.
  localStorage.setItem('proxy', 'false');
  startLine(current);
});
afterEach(() => {
  // Countries cached by one test would otherwise spare the next one its request and upset the
  // counts of requests.
  queryClient.clear();
  vi.restoreAllMocks();
});

async function open(props: CatReportingProps = {}) {
  const screen = await render(<CatReporting {...props} />);
  const press = (testId: string) => screen.getByTestId(testId).click();
  // An option's test id is made of its list's id and its value, so the list is opened first and
  // the option then pressed.
  const choose = async (list: string, value: string) => {
    await press(list);
    await press(`${list}_option-item-${value}`);
  };
  // A locator searches only when it is used, so it can be made here, before a type is chosen and
  // the input exists.
  const identifier = screen.getByTestId('identifier-value_input');
  // The type goes first because the other two fields are not there without it. The spaces around
  // the number are deliberate: they show whether it is kept as typed.
  const fill = async () => {
    await choose('select-identifier-type', 'PASSPORT');
    await identifier.fill(' P-12.3 ');
    await choose('country-select', '2');
  };
  return { screen, press, choose, identifier, fill };
}

test('an entry is reviewed and submitted once, and its number reaches neither console nor storage', async () => {
  const log = vi.spyOn(console, 'log');
  localStorage.setItem('useDebug', 'true');
  const { screen, press, fill } = await open();
  // The countries are asked for only once a type is chosen, so opening the flow sends nothing.
  expect(phone.requests).toEqual([]);
  await expect(catQueries.fetchCatIdentifierAvailable()).resolves.toBe(false);
  await expect.element(screen.getByTestId('btn-next')).toBeDisabled();
  await fill();
  await press('btn-next');
  // The match is exact because the earlier line's "Preview Screen" would pass a loose one.
  await expect.element(screen.getByRole('heading', { name: 'Preview', exact: true })).toBeVisible();
  await expect.element(screen.getByTestId('identifier-value_input')).toBeDisabled();

  // Both clicks are dispatched without a pause in which the button could become disabled, so the
  // flow itself has to turn down the second. One PUT may result.
  const submit = screen.getByTestId('btn-submit').element();
  submit.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  submit.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  await expect.element(screen.getByText('Your information has been successfully added.')).toBeVisible();
  expect(phone.requestsTo('/countries/CDB')).toHaveLength(1);
  // The body has the country's name, not the "2" of the chosen option, and the identifier with its
  // spaces.
  expect(phone.requestsTo('PUT')).toEqual([
    {
      method: 'PUT',
      path: '/participants/cat-reporting/identifier',
      body: { country: 'AUSTRIA', identifier: ' P-12.3 ', identifierType: 'PASSPORT' },
    },
  ]);
  await expect(catQueries.fetchCatIdentifierAvailable()).resolves.toBe(true);

  await press('btn-close');
  expect(closings()).toEqual([{ isSuccess: true }]);
  expect(milestones()).toEqual([
    'login|CAT verification|CAT verification',
    'identifier selected',
    'submit identifier details',
    'submitted identifier details successfully',
  ]);
  // The number is looked for without its spaces, so that a trimmed copy would be found too.
  expect(JSON.stringify([log.mock.calls, { ...localStorage }, { ...sessionStorage }])).not.toContain(
    'P-12.3',
  );
});

test('a failed submission keeps the entry and can be sent again', async () => {
  const onError = vi.fn();
  const onSuccess = vi.fn();
  const { screen, press, identifier, fill } = await open({ onError, onSuccess, finishButtonText: 'Go on' });
  await fill();
  await press('btn-next');
  // The function returned here ends the failing answer. Until it is called, each PUT gets a 500.
  const recover = phone.answer('PUT', reply(null, 500));
  await press('btn-submit');
  await press('error-header');
  await press('btn-submit');
  await press('error-refresh-btn');
  // The first failure was left by the cross and the second by "Try Again". Both only reset the
  // submission, so the review is back each time.
  expect(onError).toHaveBeenCalledTimes(2);

  await press('btn-back');
  await expect.element(identifier).toHaveValue(' P-12.3 ');
  await press('btn-next');
  recover();
  await press('btn-submit');
  await screen.getByRole('button', { name: 'Go on' }).click();
  // Two failed attempts and the one after recover() make three.
  expect(phone.requestsTo('PUT')).toHaveLength(3);
  // The callback must get no arguments, so the click event may not be passed on to it.
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith();
  expect(phone.messages).toEqual([]);
});

// A status of 200 is not enough: a payload of the wrong shape has to count as a failure and be
// retried like a 500.
test.each([
  { what: 'fail', payload: null, status: 500 },
  { what: 'are no list', payload: { message: 'Out of order' }, status: 200 },
  { what: 'name no country', payload: [{ countryId: 4 }, null], status: 200 },
])('countries that $what three times are asked for again with the next type', async ({ payload, status }) => {
  // Drops the wait between retries but spreads the other defaults, so that the number of attempts
  // stays as configured.
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retryDelay: 0 } });
  const recover = phone.answer('/countries', reply(payload, status));
  const { screen, press, choose, fill } = await open();
  await choose('select-identifier-type', 'PASSPORT');
  await expect.element(screen.getByTestId('error-title')).toBeVisible();
  // There is no cross, because this error is given no handler for closing.
  expect(screen.getByTestId('error-header').query()).toBeNull();
  await press('error-refresh-btn');
  // Trying again clears the type, which brings back the placeholder and switches the query off.
  // The count therefore stays at three until a type is chosen, and the next request is the fourth.
  await expect
    .element(screen.getByTestId('select-identifier-type'))
    .toHaveAccessibleName('Select Your Identifier');
  expect(phone.requestsTo('/countries')).toHaveLength(3);

  recover();
  await fill();
  await expect.element(screen.getByTestId('btn-next')).toBeEnabled();
  expect(phone.requestsTo('/countries')).toHaveLength(4);
});

test('a country may have a text for an id, and share it with another one', async () => {
  const names = ['Atlantis', 'Avalon'];
  phone.answer('/countries', reply(names.map((name) => ({ name, countryId: 'A ' }))));
  const { screen, press, choose } = await open();
  await choose('select-identifier-type', 'PASSPORT');
  for (const name of names) {
    await press('country-select');
    // Both options have the same test id, so only the name tells them apart.
    await screen.getByTestId('country-select_option-item-A').filter({ hasText: name }).click();
    await expect.element(screen.getByTestId('country-select')).toHaveAccessibleName(`Selected ${name}`);
  }
});

test('the review begins at its top, whatever scrolls around the flow', async () => {
  const { screen, press, fill } = await open();
  // Makes the container the element that scrolls. Scrolling the window would leave it at 200, and
  // the test would fail.
  Object.assign(screen.container.style, { height: '300px', overflow: 'auto' });
  await fill();
  screen.container.scrollTop = 200;
  await press('btn-next');
  await expect.element(screen.getByRole('heading', { name: 'Preview' })).toBeVisible();
  expect(screen.container.scrollTop).toBe(0);
});

test('each screen takes over the focus of the one before', async () => {
  const { screen, press, fill } = await open();
  // Reads the text of whatever has the focus. It is polled below because the focus moves only
  // after the new screen has rendered.
  const title = () => document.activeElement?.textContent;
  await fill();
  // From the country list, the first Tab reaches "Skip" and the second "Next", which Enter
  // presses.
  await userEvent.keyboard('{Tab}{Tab}{Enter}');
  await expect.poll(title).toBe('Preview');
  const recover = phone.answer('PUT', reply(null, 500));
  await press('btn-submit');
  await expect.poll(title).toBe('Sorry, something went wrong.');
  await screen.getByRole('button', { name: 'Try Again' }).click();
  await expect.poll(title).toBe('Preview');
  recover();
  await press('btn-submit');
  await expect.poll(title).toBe('Your information has been successfully added.');
});

test('the identifier takes what identifiers are made of, up to the length of its type', async () => {
  const { screen, choose, identifier, fill } = await open();
  await fill();
  // The slash and the underscore are dropped, while the digit and the apostrophe stay. That makes
  // 8 + 2 = 10 characters.
  await userEvent.type(identifier, '/4_’');
  await expect.element(identifier).toHaveValue(' P-12.3 4’');
  // Of these nine digits only five fit, since 10 + 5 reaches a passport's limit of 15.
  await userEvent.type(identifier, '567890123');
  await expect.element(identifier).toHaveValue(' P-12.3 4’56789');

  // A new type empties the identifier and brings its own limit, but the country stays.
  await choose('select-identifier-type', 'FOREIGN_TAX');
  await expect.element(identifier).toHaveValue('');
  await expect.element(identifier).toHaveAttribute('maxlength', '20');
  await expect.element(screen.getByTestId('country-select')).toHaveAccessibleName('Selected AUSTRIA');
});

test('in the earlier line a new type keeps the identifier', async () => {
  startLine(earlier);
  const { screen, press, choose, identifier, fill } = await open();
  await fill();
  await choose('select-identifier-type', 'FOREIGN_TAX');
  await expect.element(identifier).toHaveValue(' P-12.3 ');
  await expect.element(identifier).toHaveAttribute('maxlength', '100');
  await press('btn-next');
  await expect.element(screen.getByRole('heading', { name: 'Preview Screen' })).toBeVisible();
});

describe('leaving', () => {
  test.each([
    { userType: 'RI', button: 'Skip', tracked: ['skip'] },
    { userType: undefined, button: 'Skip', tracked: ['skip'] },
    { userType: 'MRPE', button: 'Cancel', tracked: [] },
  ])('asks a participant of type $userType first', async ({ userType, button, tracked }) => {
    const { screen, press } = await open({ userType });
    expect(screen.getByTestId('btn-x-close').elements()).toHaveLength(button === 'Cancel' ? 1 : 0);
    await screen.getByRole('button', { name: button }).click();
    // In this dialog "btn-confirm" means staying, as Escape does, and "btn-close-confirm" further
    // down means leaving.
    await press('btn-confirm');
    await press('btn-exit');
    await userEvent.keyboard('{Escape}');
    await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
    expect(phone.messages).toEqual([]);
    await press('btn-exit');
    await press('btn-close-confirm');
    expect(closings()).toEqual([{ isSuccess: true }]);
    // The first milestone is the showing of the flow, which the current line tracks on opening.
    // The earlier line does not, so its test compares the whole list.
    expect(milestones().slice(1)).toEqual(tracked);
  });

  test.each([
    { userType: 'RE', button: 'Logout', tracked: ['logout'] },
    { userType: 'RP', button: 'Cancel', tracked: [] },
  ])('is immediate for type $userType in the earlier line', async ({ userType, button, tracked }) => {
    startLine(earlier);
    const { screen } = await open({ userType });
    await screen.getByRole('button', { name: button }).click();
    expect(closings()).toEqual([{}]);
    expect(milestones()).toEqual(tracked);
  });

  test.each([
    { release: current, closing: { isSuccess: true } },
    { release: earlier, closing: {} },
  ])('by the cross of the last screen tells $closing', async ({ release, closing }) => {
    startLine(release);
    const { press, fill } = await open({ userType: 'RP' });
    await fill();
    await press('btn-next');
    await press('btn-submit');
    await press('btn-x-close');
    expect(closings()).toEqual([closing]);
  });

  test('is left to the micro-frontend that embeds the flow', async () => {
    const onSkip = vi.fn();
    const { screen, press } = await open({ userType: 'RP', onSkip, cancelButtonText: 'Not now' });
    await screen.getByRole('button', { name: 'Not now' }).click();
    await press('btn-x-close');
    // The button and the cross each call onSkip once, without arguments, and neither asks first.
    expect(onSkip.mock.calls).toEqual([[], []]);
    expect(phone.messages).toEqual([]);
  });
});

test('a double tap does not go on to press the button of the next screen', async () => {
  startLine(earlier);
  const { screen, press, fill } = await open({ userType: 'RP' });
  await fill();
  // Only the timeouts are faked: the wait before "Submit" can be reached stands still, however
  // slow the test runs.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // Brings back the real timers even if an expectation fails before the line that does so below.
  onTestFinished(() => void vi.useRealTimers());
  await screen.getByTestId('btn-next').dblClick();
  // Nor does a third one, before there was time to review the entry.
  expect(isInReach(await screen.getByTestId('btn-submit').findElement())).toBe(false);
  expect(phone.requestsTo('PUT')).toEqual([]);
  vi.advanceTimersByTime(1200);
  vi.useRealTimers();

  phone.answer('PUT', reply(null, 500));
  await press('btn-submit');
  await press('error-header');
  // A detail of 2 marks the second click of a double click. In the earlier line this cross closes
  // without asking, so an empty list of messages shows that the click was ignored.
  const secondTap = new MouseEvent('click', { bubbles: true, detail: 2 });
  (await screen.getByTestId('btn-x-close').findElement()).dispatchEvent(secondTap);
  expect(phone.messages).toEqual([]);
});

test('the showing is tracked once, also where React mounts twice', async () => {
  // Strict mode runs effects twice on mounting in development, which would track twice without a
  // guard.
  await render(<CatReporting />, { wrapper: StrictMode });
  await expect.poll(milestones).toHaveLength(1);
});
