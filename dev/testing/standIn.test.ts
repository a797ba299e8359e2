import { createClient, handlePostMessage, toJsonBody } from '@zek/responsive-common-ui/host';
import { describe, expect, test, vi } from 'vitest';
import { reply, standIn } from './index.ts';

const QUOTE = '/QIROVA/market/v1/market/stock-quote';
const IDENTIFIER = '/QIROVA/participants/v1/participants/cat-reporting/identifier';

describe.each([
  { way: 'through the phone app', usesProxy: true },
  { way: 'directly', usesProxy: false },
])('requests that go $way', ({ usesProxy }) => {
  const request = createClient({
    post: (message) => handlePostMessage({ appName: 'mobileUI', action: 'fetch', ...message }),
    toBody: toJsonBody,
    cacheBreaker: String,
    lastSuccessStatus: 299,
    toFailureText: String,
    timeout: 30_000,
    settings: () => ({ usesProxy, baseUrl: '', headers: {} }),
  });

  test('reach the services, or what the test answers in their place', async () => {
    const phone = standIn('extreme');
    const data = { identifierType: 'PASSPORT', identifier: 'P1', country: 'Austria' };
    await request({ url: IDENTIFIER, method: 'PUT', data });
    await expect(request({ url: `${IDENTIFIER}/available` })).resolves.toMatchObject({ data: true });

    // The text must occur in "method path", so this catches the GET below but would let a PUT to
    // the same path through. Status 503 lies above lastSuccessStatus, so the request rejects.
    phone.answer('GET /participants/cat-reporting', reply('closed', 503));
    await expect(request({ url: `${IDENTIFIER}/available` })).rejects.toThrow('closed');
    expect(phone.requestsTo('PUT')).toEqual([
      { method: 'PUT', path: '/participants/cat-reporting/identifier', body: data },
    ]);
    // One PUT and two GETs: a request is recorded before it is answered, so the one that the test
    // answered counts too.
    expect(phone.requests).toHaveLength(3);
  });

  test('are answered in the order that the test wants', async () => {
    const phone = standIn();
    const release = phone.hold('/stock-quote');
    const answered: string[] = [];
    const ask = (name: string) => request({ url: QUOTE }).then(() => answered.push(name));
    const all = [ask('first'), ask('second'), ask('third')];
    // Numbers count from 1 in order of arrival. Awaiting each released reply before the next
    // release fixes the order in `answered`.
    release(3);
    await all[2];
    release(1);
    await all[0];
    expect(() => release(4)).toThrow('no request 4');
    // Without a number, this frees the second request and ends the holding, so "fourth" is not
    // kept.
    release();
    await Promise.all([...all, ask('fourth')]);
    expect(answered).toEqual(['third', 'first', 'second', 'fourth']);
  });

  test('take effect also where their replies are lost', async () => {
    const phone = standIn();
    phone.lose('PUT');
    const data = { identifierType: 'PASSPORT', identifier: 'P1', country: 'Austria' };
    // Through the phone app no reply ever comes, so the client's own time-out has to end the wait;
    // 100 ms keeps that short.
    const lost = request({ url: IDENTIFIER, method: 'PUT', data, timeout: 100 });
    await expect(lost).rejects.toThrow('Request timed out');
    // The service had handled the PUT before its reply was lost, so the identifier is there.
    await expect(request({ url: `${IDENTIFIER}/available` })).resolves.toMatchObject({ data: true });
  });
});

test('messages of an app stand apart from its analytics, whether they come as records or as text', () => {
  const phone = standIn();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  handlePostMessage({ appName: 'forms', action: 'closeModal' });
  // Set between the two messages so that the first arrives as a record and the second as text.
  localStorage.setItem('isPayloadStringify', 'true');
  handlePostMessage({ appName: 'fromsUI', action: 'analytics', value: { trackState: 'ACH' } });
  expect(phone.messages).toEqual([{ appName: 'forms', action: 'closeModal', value: null }]);
  expect(phone.analytics).toEqual([{ trackState: 'ACH' }]);
  expect(phone.handed.map(({ action }) => action)).toEqual(['closeModal', 'analytics']);
});
