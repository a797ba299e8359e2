/*
 * Runs the built host pages in a real Chromium browser, with the phone app and the partner both
 * simulated. The pages are built once and kept as text. Each test then calls `open`, which fills
 * in the values, answers the network requests itself and records requests, console lines and what
 * reaches the native handlers. Tests drive a page through its global functions or through messages
 * posted from its frame, and compare those records and the frame's content with what is expected.
 */
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import '../dev/journeys/shareBrowser.ts';
import { fillPlaceholders } from '../dev/partner/fillPlaceholders.ts';
import { relayDocument, sessionValues } from '../dev/partner/session.ts';
import { buildHostPages, HOST_PAGES } from './build.ts';
import type { HostPage } from './placeholders.ts';

/**
 * Names under `.test` are reserved, so they belong to no real site. The three differ in origin,
 * which is what the message checks compare.
 */
const PHONE = 'https://phone.test';
const PARTNER = 'https://partner.test';
const STRANGER = 'https://stranger.test';
const PARTNER_PAGE = join(import.meta.dirname, '../dev/partner/partner.html');
/**
 * What the native handler receives, as JSON text, when the frame loads a document without the
 * relay form.
 */
const FORM_MISSING = '{"uid":"{ACFAD806-E120-490C-982A-E47EB3641386}"}';

const values = sessionValues(PARTNER);
/**
 * Filled in by `beforeAll`, so it may be read only inside tests, not while the test tables are
 * being set up.
 */
const templates: Record<HostPage, string> = { yt_sigfig_iframe: '', fastlink: '', pfm: '' };
let browser: Browser;

beforeAll(async () => {
  const folder = await mkdtemp(join(tmpdir(), 'host-pages-'));
  await buildHostPages(folder);
  for (const page of HOST_PAGES) templates[page] = await readFile(join(folder, `${page}.html`), 'utf8');
  // The pages are held as strings by now, so the folder is no longer needed.
  await rm(folder, { recursive: true });
  browser = await chromium.connect(inject('browserAddress'));
});
// The browser is undefined if the setup failed before connecting; the optional call keeps that
// first error the only one.
afterAll(() => browser?.close());

/** Opens a page as the phone app does, with its values filled in and its native handlers in place. */
async function open(name: HostPage, changed: Record<string, string> = {}, relay = relayDocument(PARTNER)) {
  // A new context for each call keeps cookies from carrying over between pages. The viewport's
  // height is the source of the `844px` expected below.
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const requests: string[] = [];
  const received: string[] = [];
  const logged: string[] = [];
  page.on('console', (message) => logged.push(message.text()));

  await context.route('**', (route) => {
    const address = new URL(route.request().url());
    requests.push(`${route.request().method()} ${address.href}`);
    // Each origin but the phone's gets the same partner page, whatever the path, so a stranger or
    // another port is answered too.
    if (address.origin !== PHONE) return route.fulfill({ path: PARTNER_PAGE });
    // `changed` is spread last, so a test can replace single placeholders and keep the other
    // session values.
    const body =
      address.pathname === '/relay.html'
        ? relay
        : fillPlaceholders(templates[name], { ...values[name], ...changed });
    return route.fulfill({ contentType: 'text/html', body });
  });
  await page.exposeFunction('receive', (text: string) => received.push(text));
  // This must be in place before `goto`, as the page may call a handler while it loads. The
  // listener is registered ahead of the page's own, so the timeout puts `heard` after all
  // listeners of that message have run.
  await page.addInitScript(`
    window.YTWebViewHandler = window.FinanceWebViewHandler = { postMessage: receive };
    addEventListener('message', () => setTimeout(() => console.log('heard')));
  `);
  await page.goto(`${PHONE}/${name}.html`);

  const frame = page.frameLocator('iframe');
  return {
    page,
    frame,
    requests,
    received,
    logged,
    shows: (path: string) => frame.getByText(`This page is ${path}.`).waitFor(),
    frameSize: () => page.locator('iframe').evaluate(({ style }) => [style.width, style.height]),
    /** Lets the partner's page in the frame post a message, and waits until the host page has handled it. */
    async post(message: unknown) {
      // Waiting starts before the message is posted; otherwise the log entry could come and go
      // unseen.
      const heard = page.waitForEvent('console', (entry) => entry.text() === 'heard');
      // The message carries the origin of whichever document the frame shows at this moment.
      await frame.locator('body').evaluate((_, data) => parent.postMessage(data, '*'), message);
      await heard;
    },
  };
}

/**
 * The shape that `readMiniApps` accepts. Called without arguments it makes an offer of no
 * mini-apps.
 */
const offer = (...finappAuthenticationInfos: unknown[]) => ({
  fnToCall: 'multiFinappUrls',
  data: { finappAuthenticationInfos },
});

test.each(HOST_PAGES)('%s stands alone and has each placeholder once', (name) => {
  expect(templates[name]).not.toMatch(/\b(src|href)="/);
  for (const placeholder of Object.keys(values[name])) {
    // Two parts mean that the placeholder occurs exactly once.
    expect(templates[name].split(placeholder)).toHaveLength(2);
  }
});

test.each([
  ['yt_sigfig_iframe', '<cookie-value>', '/guidance'],
  ['fastlink', '<cookie-value>', '/widget'],
  ['pfm', 'cookie-value', '/service'],
] as const)('%s sets a cookie of any characters and shows the partner', async (name, placeholder, path) => {
  // The value holds quotes, a backslash and `$&`, which a plain string replacement would expand to
  // the matched text. The attributes after the semicolons do not come back from `document.cookie`.
  const { page, shows } = await open(name, { [placeholder]: `a="it's $& \\n"; path=/; secure` });
  await shows(path);
  expect(await page.evaluate(() => document.cookie)).toBe(`a="it's $& \\n"`);
});

// Each text would end or confuse a script element, or close the `plaintext` tag that the
// placeholders follow. HTML has no way to close that tag, so the markup stays text. Had it run,
// `received` would hold `run`.
test.each([
  '</script><script>receive("run")</script>',
  '<!--<script>',
  '</plaintext><img src="" onerror="receive(`run`)">',
])('%s in a value is text: no script runs, and the page works', async (markup) => {
  for (const [name, placeholder, path] of [
    ['yt_sigfig_iframe', '<cookie-value>', '/guidance'],
    ['fastlink', '<cookie-value>', '/widget'],
    ['pfm', 'cookie-value', '/service'],
  ] as const) {
    const { page, received, shows } = await open(name, { [placeholder]: `a=${markup}` });
    await shows(path);
    expect(await page.evaluate(() => document.cookie)).toBe(`a=${markup}`);
    expect(received).toEqual([]);
  }
});

test('the relay form is submitted once, and again after each refresh', async () => {
  const { page, frame, requests, received, shows, frameSize } = await open('yt_sigfig_iframe');
  const submissions = () => requests.filter((request) => request === `POST ${PARTNER}/guidance`).length;
  await shows('/guidance');
  expect(await frameSize()).toEqual(['100%', '844px']);

  await page.evaluate('setIframeHeight(480)');
  // Brings the relay form back without the page's doing. The button staying there and the count of
  // 1 show that it is not submitted again, and the height of 480 shows that a later load does not
  // resize the frame.
  await page.evaluate('frames[0].location = "relay.html"');
  await frame.getByRole('button', { name: 'Continue' }).waitFor();
  expect(submissions()).toBe(1);
  expect(await frameSize()).toEqual(['100%', '480px']);

  await page.evaluate('refreshPage()');
  await shows('/guidance');
  expect(submissions()).toBe(2);

  // A refresh with an address goes straight there. After the frame has strayed, the next refresh
  // returns to that address, and the count stays at 2 because the form is not used.
  await page.evaluate(`refreshPage("${PARTNER}/goals")`);
  await shows('/goals');
  await page.frames()[1]?.goto(`${PARTNER}/elsewhere`);
  await page.evaluate('refreshPage("")');
  await shows('/goals');
  expect(submissions()).toBe(2);
  expect(received).toEqual([]);
});

test('the phone app hears of each document without a relay form', async () => {
  const { page, received, frameSize } = await open('yt_sigfig_iframe', {}, '<form name="other"></form>');
  // The report comes some time after loading, hence the polling.
  await expect.poll(() => received).toEqual([FORM_MISSING]);
  expect(await frameSize()).toEqual(['100%', '844px']);

  // If this address ran as script, `run` would stand between the two reports.
  await page.evaluate(`refreshPage('javascript:parent.receive("run")')`);
  await page.evaluate('refreshPage()');
  await expect.poll(() => received).toEqual([FORM_MISSING, FORM_MISSING]);
});

test('the guidance page carries messages both ways', async () => {
  const { page, frame, received, shows, post } = await open('yt_sigfig_iframe');
  await shows('/guidance');
  await post({ height: 900 });
  await post('ready');
  // Messages are passed on as JSON text, so a plain string arrives with its quotes.
  expect(received).toEqual(['{"height":900}', '"ready"']);

  await page.evaluate(`sendToSigFig('{"goal":[1,null]}')`);
  await frame.getByText('{"goal":[1,null]}', { exact: true }).waitFor();
  await expect(page.evaluate(`sendToSigFig('{goal}')`)).rejects.toThrow('JSON');
});

test('logging out asks the partner and leaves the page as it is', async () => {
  const { page, requests, shows } = await open('yt_sigfig_iframe');
  await shows('/guidance');
  await page.evaluate('logout()');
  await expect.poll(() => requests).toContain(`GET ${PARTNER}/logout`);
  await shows('/guidance');
});

test.each([
  ['yt_sigfig_iframe', '{sendMessageTargetOrigin}', '/guidance'],
  ['fastlink', '<yodleeRelayStateURL>', '/widget'],
] as const)('%s ignores messages of another origin', async (name, placeholder, path) => {
  // Another port makes another origin. The page now expects port 444 while the frame still posts
  // from the partner without it.
  const { page, received, shows, post } = await open(name, { [placeholder]: `${PARTNER}:444` });
  await shows(path);
  await post(offer({ finappURL: `${PARTNER}/first` }));
  await shows(path);
  expect(page.url()).toBe(`${PHONE}/${name}.html`);
  expect(received).toEqual([]);
});

test('the aggregation page moves to the first mini-app', async () => {
  const { page, logged, shows, post } = await open('fastlink');
  await shows('/widget');
  // None of these may move the page: another kind of message, one without data, an empty offer,
  // and one whose first address is not a web address. In the last, the valid second entry is not
  // tried instead.
  for (const message of [
    { fnToCall: 'close' },
    { fnToCall: 'multiFinappUrls' },
    offer(),
    offer({ finappURL: 'javascript:document.body.remove()' }, { finappURL: `${PARTNER}/second` }),
  ]) {
    await post(message);
  }
  await shows('/widget');

  await post(offer({ finappURL: `${PARTNER}/first?token=secret` }, { finappURL: `${PARTNER}/second` }));
  await page.waitForURL(`${PARTNER}/first?token=secret`);
  // The token from the address must not show up in the log. The set drops repeated lines.
  expect(new Set(logged)).toEqual(new Set(['COOKIE VALUE SET', 'Message received', 'heard']));
});

// An entry's position is its path, so `/1` is the second entry. In the second case the number 7
// comes first but does not match the tab `'7'`; the text `'7'` does.
test.each([
  ['the first entry of its tab', ['accounts', 'budget', 'budget'], '/1'],
  ['no entry with a number for an id', [7, '7'], '/1', '7'],
  ['the service when no entry is of its tab', ['accounts'], '/service'],
])('the personal-finance page shows %s', async (_, ids, path, tab = 'budget') => {
  const { received, shows, post, frameSize } = await open('pfm', { '<tab-id>': tab });
  await shows('/service');
  expect(await frameSize()).toEqual(['', '']);
  const message = offer(...ids.map((finappId, index) => ({ finappId, finappURL: `${PARTNER}/${index}` })));
  await post(message);
  await shows(path);
  // The offer is also handed on to the phone app, whether or not an entry matched.
  expect(received).toEqual([JSON.stringify(message)]);
  expect(await frameSize()).toEqual(['100%', '844px']);
});

test('the personal-finance page hears only the partner that it last showed', async () => {
  const { page, received, shows, post } = await open('pfm');
  await shows('/service');
  const script = offer({ finappId: 'budget', finappURL: 'javascript:parent.receive("run")' });
  const next = offer({ finappId: 'budget', finappURL: `${STRANGER}/budget` });
  // The script address is not loaded and the partner's origin still counts, since the next offer
  // is heard. That offer moves the frame to the stranger, whose messages count from then on.
  await post(script);
  await post(next);
  await shows('/budget');
  await post('from the mini-app');
  // The frame goes back without the host page's doing, so the partner's origin is no longer the
  // expected one and its message is missing from `received`.
  await page.frames()[1]?.goto(`${PARTNER}/service`);
  await post('from the service');
  expect(received).toEqual([JSON.stringify(script), JSON.stringify(next), '"from the mini-app"']);

  await page.evaluate('setIframeHeight(480)');
  expect((await page.locator('iframe').boundingBox())?.height).toBe(480);
});
