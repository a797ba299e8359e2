/*
 * Drives one request client through five profiles, checking for each how ids are built, whether a
 * 302 succeeds, how a failure reads, when time runs out and when the proxy switch is read. A stub
 * `post` collects the ids of proxied requests, and answers are dispatched as messages that carry
 * the latest id. Fake timers hold the clock still, so the time within an id is known beforehand.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type ClientProfile, createClient, generateId, RequestError, toJsonBody } from './index.ts';

const NOW = 1_709_596_800_000;
const TIME_IN_BASE_32 = NOW.toString(32);

interface Expected {
  name: string;
  profile: Omit<ClientProfile, 'post' | 'settings'>;
  readsProxySwitch: 'at load' | 'at each request';
  id: RegExp;
  accepts302: boolean;
  failure: string;
}

const common = {
  toBody: toJsonBody,
  lastSuccessStatus: 299,
  toFailureText: JSON.stringify,
  timeout: 30_000,
} as const;

/**
 * The "0" after the base 32 time is the leading digit of the random fraction: 0.5 is "0.8" in base
 * 16, and "08" without its dot. In the failure texts, `JSON.stringify` puts quotes around a text
 * payload and `String` does not.
 */
const microFrontends: Expected[] = [
  {
    name: 'the mobile app',
    profile: { ...common, randomPart: generateId, cacheBreaker: (now) => `timestamp=${now}` },
    readsProxySwitch: 'at load',
    id: new RegExp(`^fetch-${NOW}-${TIME_IN_BASE_32}0[0-9a-f]*-/a\\?b=1&timestamp=${NOW}$`),
    accepts302: false,
    failure: '"no"',
  },
  {
    name: 'the forms',
    profile: { ...common, cacheBreaker: String },
    readsProxySwitch: 'at load',
    id: new RegExp(`^fetch-${NOW}-/a\\?b=1&${NOW}$`),
    accepts302: false,
    failure: '"no"',
  },
  {
    name: 'the speedbumps',
    profile: { ...common, randomPart: () => `${Date.now().toString(32)}4294967295` },
    readsProxySwitch: 'at each request',
    id: new RegExp(`^fetch-${NOW}-${TIME_IN_BASE_32}4294967295-/a\\?b=1$`),
    accepts302: false,
    failure: '"no"',
  },
  {
    name: 'the transaction wizard',
    profile: { ...common, randomPart: generateId, lastSuccessStatus: 399, toFailureText: String },
    readsProxySwitch: 'at load',
    id: new RegExp(`^fetch-${NOW}-${TIME_IN_BASE_32}0[0-9a-f]*-/a\\?b=1$`),
    accepts302: true,
    failure: 'no',
  },
  {
    name: 'the education portal',
    profile: { ...common, lastSuccessStatus: 399, toFailureText: String, timeout: 60_000 },
    readsProxySwitch: 'at load',
    id: new RegExp(`^fetch-${NOW}-/a\\?b=1$`),
    accepts302: true,
    failure: 'no',
  },
];

/**
 * A stored text that is not empty turns the proxy on, so "false" does too; removing the item turns
 * it off.
 */
const readSettings = () => ({ usesProxy: Boolean(localStorage.getItem('proxy')), baseUrl: '', headers: {} });

beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  localStorage.setItem('proxy', 'false');
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  localStorage.clear();
});

test.each(microFrontends)('one client serves $name', async (expected) => {
  const ids: string[] = [];
  const atLoad = readSettings();
  const request = createClient({
    ...expected.profile,
    post: ({ id }) => ids.push(id),
    settings: expected.readsProxySwitch === 'at load' ? () => atLoad : readSettings,
  });
  const answer = (status: number) => {
    const data = { action: 'fetch', id: ids.at(-1), value: { status, payload: 'no' } };
    window.dispatchEvent(new MessageEvent('message', { data, source: window }));
  };

  // The client runs as far as `post` before this call returns, so the id can be read without
  // waiting.
  const redirected = request({ url: '/a?b=1' });
  expect(ids.at(-1)).toMatch(expected.id);
  answer(302);
  if (expected.accepts302) await expect(redirected).resolves.toEqual({ status: 302, data: 'no' });
  else await expect(redirected).rejects.toThrow();

  const refused = request({ url: '/a' });
  answer(404);
  await expect(refused).rejects.toEqual(new RequestError(expected.failure, 'REQUEST_ERROR', 404));

  const unanswered = request({ url: '/a' });
  vi.advanceTimersByTime(expected.profile.timeout - 1);
  // Both answered requests have cleared their timers, so the one left is this request's, a
  // millisecond before its end.
  expect(vi.getTimerCount()).toBe(1);
  vi.advanceTimersByTime(1);
  await expect(unanswered).rejects.toEqual(new RequestError('Request timed out', 'REQUEST_TIMEOUT'));

  const fetch = vi.spyOn(window, 'fetch').mockResolvedValue(new Response('[]'));
  localStorage.removeItem('proxy');
  void request({ url: '/a' });
  // Settings read at load still choose the proxy, so nothing is fetched; those read anew find the
  // item gone.
  expect(fetch).toHaveBeenCalledTimes(expected.readsProxySwitch === 'at load' ? 0 : 1);
});
