import { createServices, type Services } from '@zek/dev/services';
import { StrictMode } from 'react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { current, earlier, startLine } from '../line.ts';
import { CatReporting, type CatReportingProps, catQueries } from './index.ts';
import { queryClient } from './requests/queryClient.ts';

interface PostedMessage {
  action: string;
  id: string;
  value: Record<string, unknown>;
}

const COUNTRIES_PATH = '/QIROVA/platform-services/v1/platform-services/countries/CDB';
const IDENTIFIER_PATH = '/QIROVA/participants/v1/participants/cat-reporting/identifier';

let posted: PostedMessage[];
let services: Services;
/** Paths whose requests fail. */
let failing: string[];

const phone = {
  postMessage(message: PostedMessage) {
    posted.push(message);
    if (message.action !== 'fetch') return;
    const { method, uri, body } = message.value;
    const { status, payload } = services({ method: String(method), url: String(uri), body });
    const value = failing.includes(String(uri)) ? { status: 500 } : { status, payload };
    setTimeout(() => window.postMessage({ action: 'fetch', id: message.id, value }), 20);
  },
};

const valuesOf = (action: string) =>
  posted.filter((message) => message.action === action).map(({ value }) => value);
const requestsTo = (path: string) => valuesOf('fetch').filter(({ uri }) => uri === path);
const milestones = () => valuesOf('analytics').map(({ trackEvent, trackState }) => trackEvent ?? trackState);

beforeEach(() => {
  posted = [];
  services = createServices();
  failing = [];
  Object.assign(window, { phone });
  localStorage.setItem('handler', 'phone');
  localStorage.setItem('proxy', 'false');
  startLine(current);
});
afterEach(() => {
  queryClient.clear();
  localStorage.clear();
  vi.restoreAllMocks();
});

async function open(props: CatReportingProps = {}) {
  const screen = await render(<CatReporting {...props} />);
  const press = (testId: string) => screen.getByTestId(testId).click();
  const choose = async (list: string, value: string) => {
    await press(list);
    await press(`${list}_option-item-${value}`);
  };
  const identifier = screen.getByTestId('identifier-value_input');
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
  expect(requestsTo(COUNTRIES_PATH)).toEqual([]);
  await expect(catQueries.fetchCatIdentifierAvailable()).resolves.toBe(false);
  await expect.element(screen.getByTestId('btn-next')).toBeDisabled();
  await fill();
  await press('btn-next');
  await expect.element(screen.getByRole('heading', { name: 'Preview', exact: true })).toBeVisible();
  await expect.element(screen.getByTestId('identifier-value_input')).toBeDisabled();

  const submit = screen.getByTestId('btn-submit').element();
  submit.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  submit.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  await expect.element(screen.getByText('Your information has been successfully added.')).toBeVisible();
  expect(requestsTo(COUNTRIES_PATH)).toEqual([{ method: 'GET', uri: COUNTRIES_PATH, body: {} }]);
  expect(requestsTo(IDENTIFIER_PATH)).toEqual([
    {
      method: 'PUT',
      uri: IDENTIFIER_PATH,
      body: '{"country":"AUSTRIA","identifier":" P-12.3 ","identifierType":"PASSPORT"}',
    },
  ]);
  await expect(catQueries.fetchCatIdentifierAvailable()).resolves.toBe(true);

  await press('btn-close');
  expect(valuesOf('closeModal')).toEqual([{ isSuccess: true }]);
  expect(milestones()).toEqual([
    'login|CAT verification|CAT verification',
    'identifier selected',
    'submit identifier details',
    'submitted identifier details successfully',
  ]);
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
  failing = [IDENTIFIER_PATH];
  await press('btn-submit');
  await press('error-header');
  await press('btn-submit');
  await press('error-refresh-btn');
  expect(onError).toHaveBeenCalledTimes(2);

  await press('btn-back');
  await expect.element(identifier).toHaveValue(' P-12.3 ');
  await press('btn-next');
  failing = [];
  await press('btn-submit');
  await screen.getByRole('button', { name: 'Go on' }).click();
  expect(requestsTo(IDENTIFIER_PATH)).toHaveLength(3);
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith();
  expect(valuesOf('closeModal')).toEqual([]);
});

test('countries that cannot be had after three tries are asked for again with the next type', async () => {
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retryDelay: 0 } });
  failing = [COUNTRIES_PATH];
  const { screen, press, choose, fill } = await open();
  await choose('select-identifier-type', 'PASSPORT');
  await expect.element(screen.getByTestId('error-title')).toBeVisible();
  expect(screen.getByTestId('error-header').query()).toBeNull();
  await press('error-refresh-btn');
  await expect
    .element(screen.getByTestId('select-identifier-type'))
    .toHaveAccessibleName('Select Your Identifier');
  expect(requestsTo(COUNTRIES_PATH)).toHaveLength(3);

  failing = [];
  await fill();
  await expect.element(screen.getByTestId('btn-next')).toBeEnabled();
  expect(requestsTo(COUNTRIES_PATH)).toHaveLength(4);
});

test('the identifier takes what identifiers are made of, up to the length of its type', async () => {
  const { screen, choose, identifier, fill } = await open();
  await fill();
  await userEvent.type(identifier, '/4_’');
  await expect.element(identifier).toHaveValue(' P-12.3 4’');
  await userEvent.type(identifier, '567890123');
  await expect.element(identifier).toHaveValue(' P-12.3 4’56789');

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
    await press('btn-confirm');
    expect(valuesOf('closeModal')).toEqual([]);
    await press('btn-exit');
    await press('btn-close-confirm');
    expect(valuesOf('closeModal')).toEqual([{ isSuccess: true }]);
    expect(milestones().slice(1)).toEqual(tracked);
  });

  test.each([
    { userType: 'RE', button: 'Logout', tracked: ['logout'] },
    { userType: 'RP', button: 'Cancel', tracked: [] },
  ])('is immediate for type $userType in the earlier line', async ({ userType, button, tracked }) => {
    startLine(earlier);
    const { screen } = await open({ userType });
    await screen.getByRole('button', { name: button }).click();
    expect(valuesOf('closeModal')).toEqual([{}]);
    expect(milestones()).toEqual(tracked);
  });

  test('is left to the micro-frontend that embeds the flow', async () => {
    const onSkip = vi.fn();
    const { screen, press } = await open({ userType: 'RP', onSkip, cancelButtonText: 'Not now' });
    await screen.getByRole('button', { name: 'Not now' }).click();
    await press('btn-x-close');
    expect(onSkip.mock.calls).toEqual([[], []]);
    expect(valuesOf('closeModal')).toEqual([]);
  });
});

test('a double tap does not go on to press the button of the next screen', async () => {
  startLine(earlier);
  const { screen, press, fill } = await open({ userType: 'RP' });
  await fill();
  await screen.getByTestId('btn-next').dblClick();
  await expect.element(screen.getByTestId('btn-submit')).toBeVisible();
  expect(requestsTo(IDENTIFIER_PATH)).toEqual([]);

  failing = [IDENTIFIER_PATH];
  await press('btn-submit');
  await press('error-header');
  const secondTap = new MouseEvent('click', { bubbles: true, detail: 2 });
  (await screen.getByTestId('btn-x-close').findElement()).dispatchEvent(secondTap);
  expect(valuesOf('closeModal')).toEqual([]);
});

test('the showing is tracked once, also where React mounts twice', async () => {
  await render(<CatReporting />, { wrapper: StrictMode });
  await vi.waitFor(() => expect(milestones()).toHaveLength(1));
});
