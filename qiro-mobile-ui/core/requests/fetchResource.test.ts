import { expect, test, vi } from 'vitest';
import { reply, standIn } from '../../testing/standIns.ts';
import { mobileStore } from '../store/mobileStore.ts';
import { type StoredResource, selectRecord } from '../store/selectRecord.ts';
import { fetchResource, loadResource } from './fetchResource.ts';
import type { ParametersOf } from './requestTable.ts';
import { invalidateResource, replyFailedRequests, resetResource } from './resourceActions.ts';

function start() {
  mobileStore.clearStore();
  const { dispatch, getState } = mobileStore.getStore();
  return {
    ...standIn(),
    dispatch,
    // Reads the state anew at each call, so a record taken earlier can be compared with the
    // present one.
    record: (key: StoredResource) => selectRecord(getState(), key),
    // The promise settles once the outcome is written or dropped. A failed request does not reject
    // it, since `fetchResource` catches the error and puts it into the record.
    fetch: <Key extends StoredResource>(key: Key, ...parameters: ParametersOf<Key>) =>
      dispatch(fetchResource(key, ...parameters)),
  };
}

/**
 * The id doubles as the tax, which shows whose reply ended up in the record.
 */
const taxesOf = (id: string) => ({ status: 200, payload: [{ federalTax: id }] });

// Both requests write to the one TAX record. B is asked for second and has the higher id, so when
// A is released its id no longer matches `latest` and its payload is not dispatched.
test('a late reply never shows up under another record', async () => {
  const app = start();
  const release = app.hold('/taxes/A/');
  app.answer('/taxes/B/', () => taxesOf('B'));
  const late = app.fetch('TAX', { id: 'A', vestDate: 1 });
  await app.fetch('TAX', { id: 'B', vestDate: 1 });
  release();
  await late;
  expect(app.record('TAX')).toMatchObject({ data: [{ federalTax: 'B' }], isLoading: false, error: null });
});

// `next` is not awaited before the check: the start of a request is dispatched before the thunk
// first waits, so the record is already emptied by then.
test('what was loaded for one record is gone as soon as another is asked for', async () => {
  const app = start();
  app.answer('/taxes/A/', () => taxesOf('A'));
  await app.fetch('TAX', { id: 'A', vestDate: 1 });
  const release = app.hold('/taxes/B/');
  const next = app.fetch('TAX', { id: 'B', vestDate: 1 });
  expect(app.record('TAX')).toMatchObject({ data: [], isLoading: true });
  release();
  await next;
});

// The reset takes away the `latest` request that the reply is compared with, so the reply counts
// as superseded although no newer request exists.
test('a reply to a record that was reset meanwhile is dropped', async () => {
  const app = start();
  const release = app.hold('/market/stock-quote');
  const request = app.fetch('STOCK_QUOTE');
  app.dispatch(resetResource('STOCK_QUOTE'));
  release();
  await request;
  expect(app.record('STOCK_QUOTE')).toMatchObject({ data: [], dataDidInvalidate: true, isLoading: false });
});

// Unlike a reset, an invalidation lets the reply in but leaves the record marked as out of date.
// Of the two loads that follow, the second finds one under way and sends nothing, which makes two
// requests in all.
test('a list asked for before a change counts as out of date when it arrives', async () => {
  const app = start();
  const release = app.hold('/activities/all');
  const request = app.fetch('ORDERS');
  app.dispatch(invalidateResource('ORDERS'));
  release();
  await request;
  expect(app.record('ORDERS')).toMatchObject({ dataDidInvalidate: true, isLoading: false });
  app.dispatch(loadResource('ORDERS'));
  app.dispatch(loadResource('ORDERS'));
  // `loadResource` returns no promise to await, so the record is polled until the reply is in.
  await vi.waitFor(() => expect(app.record('ORDERS')).toMatchObject({ dataDidInvalidate: false }));
  expect(app.requests).toHaveLength(2);
});

test('a failure is kept until all errors are cleared, and nothing else is touched by that', async () => {
  const app = start();
  await app.fetch('AWARDS_RSA');
  app.answer('/market/stock-quote', reply(undefined, 503));
  await app.fetch('STOCK_QUOTE');
  app.dispatch(loadResource('STOCK_QUOTE'));
  // One request for the awards and one for the quote: loading after a failure does not ask again
  // while the error stands.
  expect(app.requests).toHaveLength(2);
  expect(app.record('STOCK_QUOTE').error).toBe('Request failed (503)');

  const awards = app.record('AWARDS_RSA');
  app.dispatch(replyFailedRequests());
  expect(app.record('STOCK_QUOTE').error).toBeNull();
  // Compares identity and not content, so a record without an error must remain the very same
  // object.
  expect(app.record('AWARDS_RSA')).toBe(awards);
});

// The services answer with success here; it is the transform that throws on the shape, inside the
// `try` of `fetchResource`, and so the record gets an error. `as const` keeps each key paired with
// its own parameters for the type checker.
test.each([
  { key: 'ORDERS', parameters: [], payload: { message: 'maintenance' } },
  { key: 'GRANT_RESTRICTIONS', parameters: [{ id: 'G1' }], payload: null },
  { key: 'SHARES_ESPP_DETAILS', parameters: [{ unitNumber: '9001' }], payload: 'maintenance' },
] as const)('a reply of another shape than $key have is a failure', async ({ key, parameters, payload }) => {
  const app = start();
  app.answer('/', reply(payload));
  await app.fetch(key, ...parameters);
  expect(app.record(key)).toMatchObject({ data: [], error: expect.any(String) });
});
