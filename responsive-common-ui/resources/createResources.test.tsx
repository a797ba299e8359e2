/*
 * Exercises the resources through a real store and small screens, with a sender that leaves every
 * request open until the test answers it. This lets replies arrive late, out of order or after a
 * reset. The tests follow a record from its first request through reloads, failures and
 * invalidations, and cover data loaded ahead of a screen up to a change of address.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import type { ClientRequest } from '../host/index.ts';
import { createResources, readList } from './index.ts';

interface Grant {
  name: string;
}

/** Requests in the order in which they came; each waits until the test answers it. */
let requests: (ClientRequest & { reply(data: unknown): Promise<void>; refuse(): Promise<void> })[] = [];

const resources = createResources(
  (request) =>
    new Promise((resolve, reject) => {
      requests.push({
        ...request,
        // Wrapped in act, so that React has handled the reply before the test goes on.
        reply: (data) => act(async () => resolve({ status: 200, data })),
        refuse: () => act(async () => reject(new Error('Out of order'))),
      });
    }),
  {
    GRANTS: {
      request: ({ year }: { year: number }) => ({ url: `/grants/${year}` }),
      // Also the guard against malformed replies: one that is no list ends as an error, and a null
      // entry is dropped.
      read: (reply) => readList<Grant>(reply),
      initial: [],
    },
    QUOTE: { request: () => ({ url: '/quote' }), read: Number, isAlwaysFresh: true },
  },
);

function Grants({ year }: { year?: number }) {
  // Without a year the query is null, which means that nothing is asked for yet.
  const { data, isLoading, error, reload } = resources.useResource('GRANTS', year ? { year } : null);
  return (
    <button type="button" onClick={reload}>
      {year && `${year}: `}
      {data.map(({ name }) => name).join(' ') || 'nothing'}
      {isLoading && ' loading'}
      {error}
    </button>
  );
}

/**
 * QUOTE declares no initial value, so its data can be undefined until the first reply.
 */
const Quote = () => <p>Price {resources.useResource('QUOTE').data ?? 'unknown'}</p>;

let store = createStore();
function createStore() {
  return configureStore({ reducer: combineReducers({ resources: resources.reducer }) });
}

const show = (children: ReactNode) => render(<Provider store={store}>{children}</Provider>);

// A new store for each test, as records outlive the screens that asked for them.
beforeEach(() => {
  requests = [];
  store = createStore();
});

test('two screens with different queries keep a record each, and ask once', async () => {
  const screen = await show([<Grants key="1" year={2024} />, <Grants key="2" year={2025} />]);
  await expect.element(screen.getByText('2024: nothing loading')).toBeVisible();
  expect(requests.map(({ url }) => url)).toEqual(['/grants/2024', '/grants/2025']);

  // Answered in reverse order, to show that a reply goes to the record of its own query.
  await requests[1]?.reply([{ name: 'new' }]);
  await requests[0]?.reply([{ name: 'old' }, null]);
  await expect.element(screen.getByText('2024: old')).toBeVisible();
  await expect.element(screen.getByText('2025: new')).toBeVisible();
  expect(requests).toHaveLength(2);
});

test('a record outlives its screen until another query takes its place', async () => {
  const screen = await show(<Grants year={2024} />);
  await requests[0]?.reply([{ name: 'old' }]);
  // Takes the screen away but keeps the store, as when a participant moves to another page.
  await screen.rerender(<Provider store={store}>{null}</Provider>);
  await screen.rerender(<Provider store={store}>{<Grants year={2024} />}</Provider>);
  await expect.element(screen.getByText('2024: old')).toBeVisible();
  expect(requests).toHaveLength(1);

  await screen.rerender(<Provider store={store}>{<Grants year={2025} />}</Provider>);
  await expect.element(screen.getByText('2025: nothing loading')).toBeVisible();
  // Records are kept under the JSON of their query; that of 2024 went when the only screen turned
  // to 2025.
  expect(Object.keys(store.getState().resources.GRANTS ?? {})).toEqual(['{"year":2025}']);
});

test('only the newest request writes, and none after a reset', async () => {
  const screen = await show(<Grants year={2024} />);
  // A click reloads while the first request is still open, so two are under way for the same
  // record.
  await screen.getByRole('button').click();
  await requests[1]?.reply([{ name: 'newest' }]);
  // The older request is answered last and must not overwrite "newest".
  await requests[0]?.reply([{ name: 'late' }]);
  await expect.element(screen.getByText('2024: newest')).toBeVisible();

  await screen.getByRole('button').click();
  // The reset comes while the third request is open: its reply is dropped, and the screen that is
  // still shown loads anew from the initial value.
  await act(() => store.dispatch(resources.reset('GRANTS')));
  await requests[2]?.reply([{ name: 'forgotten' }]);
  await expect.element(screen.getByText('2024: nothing loading')).toBeVisible();
});

test('a failure stays until it is retried, and an invalidation during a request asks again after it', async () => {
  const screen = await show(<Grants year={2024} />);
  await requests[0]?.refuse();
  await expect.element(screen.getByText('2024: nothingOut of order')).toBeVisible();
  // A failed request is not repeated by itself.
  expect(requests).toHaveLength(1);

  await act(() => store.dispatch(resources.replyFailedRequests()));
  // The retry is still open here. Its reply is shown when it comes, but already counts as
  // outdated, so a third request follows.
  await act(() => store.dispatch(resources.invalidate('GRANTS')));
  await requests[1]?.reply([{ name: 'outdated' }]);
  await expect.element(screen.getByText('2024: outdated loading')).toBeVisible();
  await requests[2]?.reply('no list');
  // The failed reading leaves the data from before in place, beside the error.
  await expect.element(screen.getByText('2024: outdatedThe reply is no list')).toBeVisible();
});

test('what has to be fresh is asked for at each opening', async () => {
  const screen = await show(<Quote />);
  await requests[0]?.reply(5);
  await expect.element(screen.getByText('Price 5')).toBeVisible();
  await screen.rerender(<Provider store={store}>{null}</Provider>);
  await screen.rerender(<Provider store={store}>{<Quote />}</Provider>);
  await expect.element(screen.getByText('Price 5')).toBeVisible();
  // The second opening shows the old price at once and asks again behind it.
  expect(requests).toHaveLength(2);
});

test('what was loaded ahead is fresh for the first screen alone', async () => {
  store.dispatch(resources.loadAhead('QUOTE'));
  await requests[0]?.reply(5);
  const screen = await show(<Quote />);
  await expect.element(screen.getByText('Price 5')).toBeVisible();
  // The screen takes over the answer loaded ahead, although QUOTE is always to be fresh; the next
  // opening asks again.
  expect(requests).toHaveLength(1);
  await screen.rerender(<Provider store={store}>{null}</Provider>);
  await screen.rerender(<Provider store={store}>{<Quote />}</Provider>);
  expect(requests).toHaveLength(2);
});

test('what was loaded ahead is gone with its address, but for what a screen shows', async () => {
  store.dispatch(resources.loadAhead('QUOTE'));
  store.dispatch(resources.loadAhead('GRANTS', { year: 2024 }));
  await requests[0]?.reply(5);
  const screen = await show(<Quote />);
  // At this moment a screen shows the quote, while the grants are still under way with no screen
  // of their own.
  window.dispatchEvent(new Event('hashchange'));
  // This reply comes after the address has changed, so it must not fill the record.
  await requests[1]?.reply([{ name: 'old' }]);
  await screen.rerender(
    <Provider store={store}>{[<Quote key="1" />, <Grants key="2" year={2024} />]}</Provider>,
  );
  await expect.element(screen.getByText('2024: nothing loading')).toBeVisible();
  await expect.element(screen.getByText('Price 5')).toBeVisible();
  // The grants are drawn after the quote, so their request is the newest.
  await requests.at(-1)?.reply([{ name: 'new' }]);
  await expect.element(screen.getByText('2024: new')).toBeVisible();
});

test('what would follow on data loaded ahead is not asked for once their address was left', async () => {
  const loadBoth = async () => {
    await store.dispatch(resources.loadAhead('QUOTE'));
    await store.dispatch(resources.loadAhead('GRANTS', { year: 2024 }));
  };
  // Not awaited: it stops at the first load, whose request stays open until the reply below.
  loadBoth();
  await show(<Quote />);
  window.dispatchEvent(new Event('hashchange'));
  await requests[0]?.reply(5);
  // The quote was answered after the change of address, so the step to the grants never came.
  expect(requests).toHaveLength(1);
});

test('nothing is asked for while the query is missing', async () => {
  const screen = await show(<Grants />);
  // The exact match also rules out " loading", which would be there if a request were under way.
  await expect.element(screen.getByText('nothing', { exact: true })).toBeVisible();
  expect(requests).toEqual([]);
});
