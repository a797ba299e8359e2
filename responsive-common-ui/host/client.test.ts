/*
 * Checks both ways a request can travel: as a message posted to the phone app, whose reply comes
 * back as a window `message` event with the same id, and directly through `fetch` when the
 * settings turn the proxy off. The tests share the list of sent messages, a clock that stands
 * still and `localStorage`, all reset between tests. Most of them send first, then reply, and only
 * then await the result.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import {
  type ClientProfile,
  createClient,
  handlePostMessage,
  pathSegment,
  RequestError,
  readHeaders,
  toJsonBody,
} from './index.ts';

const sent: { id: string; value: Record<string, unknown> }[] = [];
const lastSent = () => sent[sent.length - 1] ?? { id: '', value: {} };

/**
 * The common ground that tests spread and override. Its `post` only collects messages, so a
 * request stays open until the test replies or moves the clock.
 */
const profile: ClientProfile = {
  post: (message) => sent.push(message as (typeof sent)[number]),
  toBody: toJsonBody,
  lastSuccessStatus: 299,
  toFailureText: JSON.stringify,
  timeout: 30_000,
  settings: () => ({ usesProxy: true, baseUrl: '', headers: {} }),
};

/**
 * Listeners run before `dispatchEvent` returns, so a reply has been heard by the time the next
 * line runs.
 */
const hear = (data: unknown) => window.dispatchEvent(new MessageEvent('message', { data }));
/**
 * The default id is looked up at each call and belongs to the latest request; to answer an earlier
 * one, pass its id.
 */
const reply = (status?: unknown, payload?: unknown, id = lastSent().id) =>
  hear({ action: 'fetch', id, value: { status, payload } });

beforeEach(() => {
  sent.length = 0;
  // Ids and cache breakers contain the time, so it is fixed to make them predictable. Time-outs on
  // the faked timers fire only when a test advances them.
  vi.useFakeTimers({ now: 1_709_596_800_000 });
});
// Stored keys such as `handler` or `useDebug` steer the code under test and would otherwise carry
// over into the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  localStorage.clear();
});

test('a request goes out as the phone app expects it, and its reply comes back', async () => {
  const request = createClient({
    ...profile,
    randomPart: () => 'r1',
    cacheBreaker: (now) => `timestamp=${now}`,
  });
  const result = request({ url: '/a?b=1', method: 'POST', data: {} });
  // The address already has a query, so the cache breaker joins it with "&", and the id ends with
  // that full address.
  expect(lastSent().id).toBe('fetch-1709596800000-r1-/a?b=1&timestamp=1709596800000');
  // Comparing the JSON text pins the order of the keys too, which an object comparison would
  // ignore.
  expect(JSON.stringify(lastSent().value)).toBe(
    '{"method":"POST","uri":"/a?b=1&timestamp=1709596800000","body":"{}"}',
  );
  // The status arrives as text here and must come out as the number 201.
  reply('201', [1]);
  await expect(result).resolves.toEqual({ status: 201, data: [1] });
});

test('a profile names the methods, and a request can go to another place than its others', async () => {
  const request = createClient({ ...profile, toMethod: (method) => method?.toLowerCase() });
  const named = request({ url: '/a', method: 'PUT' });
  expect(lastSent().value).toMatchObject({ method: 'put' });
  // This reply has to come before the next request is sent, because `reply` answers the latest
  // one.
  reply(200);
  await named;
  const unnamed = request({ url: '/a' });
  expect(lastSent().value).not.toHaveProperty('method');
  reply(200);
  await unnamed;

  const fetch = vi.spyOn(window, 'fetch').mockResolvedValue(new Response('1'));
  const settings = { usesProxy: false, baseUrl: 'https://api.test', headers: {} };
  // The request's own `baseUrl` wins over the one in the settings, so `fetch` gets the bare path.
  await createClient({ ...profile, settings: () => settings })({ url: '/a', baseUrl: '' });
  expect(fetch).toHaveBeenCalledWith('/a', expect.anything());
});

// With 299 as the last success, 304 fails as well, and so does a reply without a status. The
// payload goes through `JSON.stringify`, hence the quotes around a text; without a payload the
// status makes the message.
test.each([
  [404, 'no such order', '"no such order"'],
  [304, { a: 1 }, '{"a":1}'],
  [500, undefined, 'Request failed (500)'],
  [undefined, undefined, 'Request failed (no status)'],
])('a reply with status %s and payload %j fails with a text', async (status, payload, text) => {
  const result = createClient(profile)({ url: '/a' });
  reply(status, payload);
  await expect(result).rejects.toEqual(new RequestError(text, 'REQUEST_ERROR', status));
});

// Status 200 does not help: a sign-in page in place of data must fail the request, or a PUT would
// seem accepted. The rows put a line break, an XML declaration, or a byte order mark and a comment
// before the markup, or leave out the doctype.
test.each([
  '\n<!DOCTYPE html><title>Sign in</title>',
  '<?xml version="1.0"?><html/>',
  '\uFEFF<!-- 17 --><html></html>',
  '<head><title>Sign in</title></head>',
])('the page %j answers no question, and accepts nothing that was submitted', async (signIn) => {
  const request = createClient(profile);
  const results = [request({ url: '/a' }), request({ url: '/a', method: 'PUT' })];
  for (const { id } of sent) reply(200, signIn, id);
  const failure = {
    status: 'rejected',
    reason: new RequestError('A web page answered', 'REQUEST_ERROR', 200),
  };
  // `allSettled` shows both failures, where `Promise.all` would stop at the first.
  expect(await Promise.allSettled(results)).toEqual([failure, failure]);
});

// Asking for an `arraybuffer` lifts the check for web pages, so markup is passed on as the file's
// content.
test('a file that the phone app hands over as text may begin like a page', async () => {
  const result = createClient(profile)({ url: '/a', responseType: 'arraybuffer' });
  reply(200, '<svg/>');
  await expect(result).resolves.toEqual({ status: 200, data: '<svg/>' });
});

// URL parsing takes a backslash for a slash and "%2e%2E" for "..", so such ids must be escaped to
// stay one segment. "." and ".." are refused with 400 before anything is posted.
test.each([
  ['..', false],
  ['.', false],
  ['a\\..\\..', true],
  ['%2e%2E', true],
  ['..a', true],
])('the id "%s" leads to no other service, and is sent: %j', async (id, isSent) => {
  const result = createClient(profile)({ url: `/order/${pathSegment(id)}?next=/../` });
  if (isSent) reply(200);
  else await expect(result).rejects.toMatchObject({ cause: 'REQUEST_ERROR', status: 400 });
  expect(sent).toHaveLength(Number(isSent));
  // Resolving the address as a browser would reveals any step out of the order path; for a refused
  // id the list is empty and the count above is the check.
  for (const { value } of sent)
    expect(new URL(String(value.uri), 'https://api.test').pathname).toMatch(/^.order.[^/]+$/);
});

// Advancing by the full 100 ms settles the promise, so the successful reply after it finds nothing
// left to change.
test('a request that nobody answers ends after the time-out, and a later reply changes nothing', async () => {
  const result = createClient(profile)({ url: '/a', timeout: 100 });
  vi.advanceTimersByTime(100);
  reply(200);
  await expect(result).rejects.toThrow('Request timed out');
});

// The clock stands still and the addresses match, so the ids must differ by something other than
// these. Replying in reverse order shows that the id, not the order, pairs them.
test('requests of one millisecond are answered each with its own reply', async () => {
  const request = createClient(profile);
  const [first, second] = [request({ url: '/a' }), request({ url: '/a' })];
  const [firstId, secondId] = sent.map(({ id }) => id);
  reply(200, 'second', secondId);
  reply(200, 'first', firstId);
  await expect(Promise.all([first, second])).resolves.toMatchObject([{ data: 'first' }, { data: 'second' }]);
});

// The echo has the right action and id but no status; taken for a reply, it would fail the
// request.
test('the echo of a request does not answer it', async () => {
  const result = createClient(profile)({ url: '/a' });
  const { id, value } = lastSent();
  hear({ appName: 'mobileUI', action: 'fetch', id, value });
  reply(200, 'true');
  await expect(result).resolves.toMatchObject({ data: 'true' });
});

test('tracing shows that a reply came, and not what it says', async () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  localStorage.setItem('useDebug', '1');
  const result = createClient(profile)({ url: '/a' });
  reply(200, { iban: 'DE02' });
  await expect(result).resolves.toMatchObject({ data: { iban: 'DE02' } });
  expect(log.mock.calls).toEqual([['receiveMessage', expect.objectContaining({ id: lastSent().id })]]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('DE02');
});

// A text that is already JSON must not be quoted a second time, so both rows send the same body.
test.each([
  { name: 'a value', data: { b: 1 } },
  { name: 'its JSON text', data: '{"b":1}' },
])('a direct request sends $name as JSON with its headers, and reads the reply', async ({ data }) => {
  const fetch = vi.spyOn(window, 'fetch').mockResolvedValue(new Response('{"ok":true}', { status: 200 }));
  const request = createClient({
    ...profile,
    // The base ends with a slash and the path begins with one, yet the address has just one. Of
    // two header names that differ only in case the later wins; `Headers` itself would join them
    // to "k, other".
    settings: () => ({
      usesProxy: false,
      baseUrl: 'https://api.test/',
      headers: { ApiKey: 'k', apikey: 'other' },
    }),
  });
  await expect(request({ url: '/a', method: 'PUT', data })).resolves.toEqual({
    status: 200,
    data: { ok: true },
  });
  const [address, { method, body, headers } = {}] = fetch.mock.calls[0] ?? [];
  expect([address, method, body]).toEqual(['https://api.test/a', 'PUT', '{"b":1}']);
  expect([...new Headers(headers)]).toEqual([
    ['apikey', 'other'],
    ['content-type', 'application/json'],
  ]);
});

test('a direct request fails with what the service says, or after the time-out', async () => {
  const direct = { usesProxy: false, baseUrl: '', headers: {} };
  const request = createClient({ ...profile, lastSuccessStatus: 399, settings: () => direct });
  const fetch = vi.spyOn(window, 'fetch');
  // 302 fails although the profile accepts up to 399. A response's body can be read only once, so
  // each round makes its own.
  for (const status of [302, 503]) {
    fetch.mockResolvedValue(new Response('closed', { status }));
    await expect(request({ url: '/a' })).rejects.toEqual(
      new RequestError('"closed"', 'REQUEST_ERROR', status),
    );
  }

  // Settles only when its signal is aborted, so the time-out has to reach `fetch` through that
  // signal.
  fetch.mockImplementation(
    (_, init) =>
      new Promise((_, reject) => {
        init?.signal?.addEventListener('abort', () => reject(init.signal?.reason));
      }),
  );
  // Nothing advances the fake clock here, so this time-out must come from a timer that vitest does
  // not replace.
  const unanswered = request({ url: '/a', timeout: 1 });
  await expect(unanswered).rejects.toEqual(new RequestError('Request timed out', 'REQUEST_TIMEOUT'));
});

// Stored headers override the key and become texts, as 2 becomes "2". What is not a JSON object is
// ignored, and the key still goes out.
test.each([
  [null, null, {}],
  ['k', null, { 'X-Key': 'k' }],
  ['k', '{"X-Key":"other","X-Level":2}', { 'X-Key': 'other', 'X-Level': '2' }],
  ['k', 'X-Level: 2', { 'X-Key': 'k' }],
  ['k', '["X-Level"]', { 'X-Key': 'k' }],
])('with the key %s and the headers %s in storage, direct requests carry %j', (key, headers, expected) => {
  if (key) localStorage.setItem('apikey', key);
  if (headers) localStorage.setItem('apiHeaders', headers);
  expect(readHeaders('X-Key')).toEqual(expected);
});

describe('handlePostMessage', () => {
  test('fills in the envelope in its order and follows the settings at each call', () => {
    const post = vi.fn();
    // The stored `handler` names the property of `window` that receives the messages.
    Object.assign(window, { nativeApp: { postMessage: post } });
    localStorage.setItem('handler', 'nativeApp');
    handlePostMessage({ appName: 'mobileUI', action: 'openModal' });
    // Changed between two calls without any new setup, so the second call must read storage again;
    // it then posts one JSON text, which also pins the order of the keys.
    localStorage.setItem('isPayloadStringify', 'true');
    handlePostMessage({ appName: 'mobileUI', action: 'open', value: '/activity' });
    expect(post.mock.calls).toEqual([
      [
        {
          appName: 'mobileUI',
          entryPoint: 'index.html',
          action: 'openModal',
          id: 1_709_596_800_000,
          value: null,
        },
        '*',
      ],
      [
        '{"appName":"mobileUI","entryPoint":"index.html","action":"open","id":1709596800000,"value":"/activity"}',
        '*',
      ],
    ]);
  });

  test('keeps request bodies out of the console and survives a missing phone app', () => {
    const log = vi.spyOn(console, 'log').mockImplementation(() => {});
    // No such property exists on `window`, so posting fails; the error must end in the console and
    // not reach the caller.
    localStorage.setItem('handler', 'nobody');
    handlePostMessage({
      appName: 'mobileUI',
      action: 'fetch',
      value: { uri: '/a', body: '{"iban":"DE02"}' },
    });
    expect(JSON.stringify(log.mock.calls)).not.toContain('DE02');
    expect(log.mock.calls.map(([label]) => label)).toEqual(['%cpostMessage', '%cintercepted error']);
  });
});
