import { reply, standIn } from '@zek/dev/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { current, earlier, startLine } from '../../line.ts';
import { catQueries } from '../index.ts';

/**
 * The rising number gives each import an address of its own, such as `./endpoints.ts?load=1`, so
 * the module is evaluated again instead of coming from the cache. The modules it imports in turn
 * keep their plain address and stay shared, which is why `startLine` also takes effect in a fresh
 * copy.
 */
let loads = 0;

/** A module as a page loads it that finds what is now in storage. */
const load = <Module>(name: string): Promise<Module> =>
  import(/* @vite-ignore */ `./${name}?load=${++loads}`);
const loadEndpoints = async () => (await load<typeof import('./endpoints.ts')>('endpoints.ts')).ENDPOINTS;
const loadClient = async () =>
  (await load<typeof import('./speedbumpsRequest.ts')>('speedbumpsRequest.ts')).speedbumpsRequest;

// The line and both storages outlive a test, so what one test sets would otherwise reach the next.
afterEach(() => {
  startLine(current);
  localStorage.clear();
  sessionStorage.clear();
  vi.restoreAllMocks();
});

test("paths follow the API version and the older application's address", async () => {
  const plain = await loadEndpoints();
  expect(plain.CAT_REPORTING_IDENTIFIER_AVAILABLE()).toBe(
    '/QIROVA/participants/v1/participants/cat-reporting/identifier/available',
  );
  expect(plain.CAT_REPORTING_IDENTIFIER_AVAILABLE(false)).toBe('/DRAVWebApp/speedbumps/cat-reporting.do');

  localStorage.setItem('apiVersion', 'v2');
  sessionStorage.setItem('baseUrl', '/older');
  // `plain` keeps the paths it was loaded with, so only a second load can show the changed
  // settings.
  const changed = await loadEndpoints();
  expect(changed.COUNTRIES('CDB')).toBe('/QIROVA/platform-services/v2/platform-services/countries/CDB');
  expect(changed.CAT_REPORTING_IDENTIFIER_AVAILABLE(false)).toBe('/older/speedbumps/cat-reporting.do');
});

// Nine base-32 digits hold the time in both patterns. The current line then has a decimal number
// of at most ten digits, as the largest 32-bit value is 4294967295; the earlier one has a zero and
// hexadecimal digits.
test.each([
  { line: current, random: /^fetch-\d+-[0-9a-v]{9}\d{1,10}-\/QIROVA/ },
  { line: earlier, random: /^fetch-\d+-[0-9a-v]{9}0[0-9a-f]+-\/QIROVA/ },
])('a request of the line $line.version has an id of its own', async ({ line, random }) => {
  const phone = standIn();
  localStorage.setItem('proxy', 'false');
  startLine(line);
  const request = await loadClient();
  await request({ url: '/QIROVA/platform-services/v1/platform-services/countries/CDB' });
  expect(phone.handed).toMatchObject([
    { appName: 'speedbumpsUI', action: 'fetch', id: expect.stringMatching(random), value: { body: {} } },
  ]);
});

// Only `true` and its text count as a yes, and other readable answers as a no. The markup of a
// maintenance page must make the request fail instead, which the `catch` turns into 'nobody
// knows'.
test.each([
  { answer: true, isOnFile: true },
  { answer: 'true', isOnFile: true },
  { answer: false, isOnFile: false },
  { answer: 'false', isOnFile: false },
  { answer: null, isOnFile: false },
  { answer: { identifier: null }, isOnFile: false },
  { answer: 'N', isOnFile: false },
  { answer: '<!-- 17 --><title>Maintenance</title>', isOnFile: 'nobody knows' },
])('the answer $answer says of an identifier on file: $isOnFile', async ({ answer, isOnFile }) => {
  standIn().answer('/identifier/available', reply(answer));
  localStorage.setItem('proxy', 'false');
  const told = catQueries.fetchCatIdentifierAvailable().catch(() => 'nobody knows');
  await expect(told).resolves.toBe(isOnFile);
});

// Both 'apikey' and 'apiHeaders' name the same header here, and the value from 'apiHeaders' wins.
// The number 1 arrives as text, since header values are strings.
test('without the phone app a request goes straight to the services, with the headers from storage', async () => {
  localStorage.setItem('baseurl', 'https://services.test');
  localStorage.setItem('apikey', 'key');
  localStorage.setItem('apiHeaders', '{"apikey":"other","x-trace":1}');
  const request = await loadClient();
  const fetch = vi.spyOn(window, 'fetch').mockResolvedValue(new Response('true'));
  await expect(request({ url: '/a' })).resolves.toMatchObject({ data: true });
  expect(fetch.mock.lastCall?.[0]).toBe('https://services.test/a');
  expect(Object.fromEntries(new Headers(fetch.mock.lastCall?.[1]?.headers))).toEqual({
    'content-type': 'application/json',
    apikey: 'other',
    'x-trace': '1',
  });
});
