/*
 * Opens a page of each app in a browser whose storage either throws when it is read or is null,
 * and expects the usual content without an uncaught error.
 */
import { expect, test } from 'vitest';
import { openPage, preparePhones } from './openPhone.ts';

preparePhones();

/** Web views that keep nothing either refuse the storage or have none. */
const withoutStorage = {
  refused: `{ get() { throw new DOMException('The operation is insecure', 'SecurityError') } }`,
  missing: '{ value: null }',
};

test.each([
  { page: 'qiro-mobile-ui/index.html#/holdings', shows: 'Stock Options', storage: 'refused' },
  { page: 'qiro-mobile-ui/index.html#/activity', shows: 'Order Type', storage: 'missing' },
  {
    page: 'qiro-transaction-ui/index.html#/start',
    shows: 'Start/Model Transaction',
    storage: 'missing',
  },
  { page: 'qiro-speedbumps-ui/index.html', shows: 'Select Your Identifier', storage: 'refused' },
  { page: 'qiro-forms-ui/index.html', shows: 'Forms', storage: 'missing' },
] as const)('$page works where storage is $storage', async ({ page: path, shows, storage }) => {
  const page = await openPage();
  const failures: Error[] = [];
  page.on('pageerror', (error) => failures.push(error));
  // The script is put together as text because a getter that throws could not be handed over as an
  // argument. It runs before the code of the page, so even the first access to either storage
  // meets the replacement.
  await page.addInitScript(`for (const name of ['localStorage', 'sessionStorage']) {
    Object.defineProperty(window, name, ${withoutStorage[storage]});
  }`);
  await page.goto(`/dist/qiro-latest/${path}`);
  await page.getByText(shows).first().waitFor();
  expect(failures).toEqual([]);
});
