/*
 * Dispatches the participant's actions in a portal whose service is played by `phone`, then
 * compares the requests that went out with what the store holds. `phone.answer` replaces a reply
 * and returns a function that ends the replacement, so one test can go through failure and
 * success. A failed bookmark is expected to raise an error message, while other failures stay
 * silent. `actions.ts` remembers unclear bookmarks and requests under way outside the store, so
 * opening a new portal does not clear them.
 */
import { reply } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import type { PortalStore } from '#core/state.ts';
import { earlier, type Line } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { earnTrophy, favouriteArticle, hideQuickTour, markAsRead } from './actions.ts';
import { trophiesWereSeen } from './participant.ts';

/**
 * Spread at the place where each body has the participant's id, since the order of the keys is
 * checked too.
 */
const mine = { maskedParticipantId: 'MP-7f3a90' };
const now = expect.any(Number);
const participantOf = (store: PortalStore) => store.getState().participant;

const trophy = { screenName: 'OPT', trophyLevel: 'LEVEL_2' } as const;

test.each([
  {
    name: 'reading an article',
    action: markAsRead('opt-vesting'),
    request: 'POST /participant-content/interactions',
    body: { id: 'opt-vesting', interactionTimestamp: now, ...mine },
    list: 'interactions',
    error: null,
  },
  {
    name: 'saving an article',
    action: favouriteArticle('add', 'opt-vesting'),
    request: 'POST /participant-content/bookmarks',
    body: { ...mine, dateSaved: now, id: 'opt-vesting' },
    list: 'bookmarks',
    error: 'error.favorites.notfavorited',
  },
  {
    name: 'hiding a quick tour',
    action: hideQuickTour('awardeducation'),
    request: 'POST /participant-content/hidden-quicktour-elements',
    body: { ...mine, screenName: 'awardeducation' },
    list: 'hiddenQuickTourElements',
    error: null,
  },
  {
    name: 'earning a trophy',
    action: earnTrophy(trophy),
    request: 'POST /participant-content/trophies',
    body: { ...trophy, receivingTimestamp: now },
    list: 'achievedTrophies',
    error: null,
  },
] as const)('$name is kept once the service has taken it', async ({ action, request, body, list, error }) => {
  const { phone, store } = await openPortal();
  const before = participantOf(store)[list];
  const mend = phone.answer(request, reply({}, 500));
  await store.dispatch(action);
  expect(phone.requestsTo(request)).toHaveLength(1);
  expect(participantOf(store)[list]).toBe(before);
  expect(store.getState().error).toBe(error);

  mend();
  // For a bookmark, the failed attempt left the id unclear. The service is asked first, does not
  // have it, and so the request goes out a second time.
  await store.dispatch(action);
  const sent = phone.requestsTo(request);
  expect(sent).toHaveLength(2);
  expect(sent[1]?.body).toEqual(body);
  // `toEqual` ignores the order of keys, so it is compared separately.
  expect(Object.keys(sent[1]?.body ?? {})).toEqual(Object.keys(body));
  // A new trophy in the store also has `isNew`, which was not sent; hence `objectContaining`.
  expect(participantOf(store)[list]).toEqual([...before, expect.objectContaining(body)]);
});

// The request for a removal depends on the build. The current one sends the same POST as for
// saving; the earlier one sends a DELETE on a phone and a wrapped call on a desktop. The inner
// body of that call is a string, so a pattern checks it, order of keys included.
test.each<{ name: string; line?: Line; isWide?: boolean; request: string; body: unknown }>([
  {
    name: 'the current build',
    request: 'POST /participant-content/bookmarks',
    body: { ...mine, dateSaved: now, id: 'opt-three-ways' },
  },
  {
    name: 'the earlier build on a phone',
    line: earlier,
    request: 'DELETE /participant-content/bookmarks/opt-three-ways?maskedParticipantId=MP-7f3a90&dateSaved=',
    body: undefined,
  },
  {
    name: 'the earlier build on a desktop',
    line: earlier,
    isWide: true,
    request: 'POST /api.do',
    body: {
      requestUri: '/v1/participantContent/bookmarks/deleteParticipantBookmark',
      body: expect.stringMatching(
        /^{"maskedParticipantId":"MP-7f3a90","dateSaved":\d+,"id":"opt-three-ways"}$/,
      ),
    },
  },
])('$name takes an article off the saved ones', async ({ line, isWide, request, body }) => {
  const { phone, store } = await openPortal('/', { line, isWide });
  expect(participantOf(store).bookmarks).toHaveLength(2);
  // A second tap comes to nothing: it would save the article again.
  await Promise.all([1, 2].map(() => store.dispatch(favouriteArticle('delete', 'opt-three-ways'))));
  expect(participantOf(store).bookmarks).toHaveLength(1);
  expect(phone.requestsTo(request).at(-1)?.body).toEqual(body);
  expect(phone.requestsTo('opt-three-ways').length).toBeLessThan(2);
});

test('signs that mean something in an address go there encoded', async () => {
  // Left as it is, the slash would split the path, and a plus in the query could be read as a
  // space. Both ids are checked: `a+b/c==` becomes `a%2Bb%2Fc%3D%3D`, and `M+P/1` becomes
  // `M%2BP%2F1`.
  const id = 'a+b/c==';
  const { phone, store } = await openPortal('/', {
    line: earlier,
    prepare: (asked) =>
      void asked.answer(
        '/participant-info-aggregated',
        reply({ participantInfo: { maskedParticipantId: 'M+P/1' }, awards: [], bookmarks: [{ id }] }),
      ),
  });
  await store.dispatch(favouriteArticle('delete', id));
  const address = '/participant-content/bookmarks/a%2Bb%2Fc%3D%3D?maskedParticipantId=M%2BP%2F1&dateSaved=';
  expect(phone.requestsTo(`DELETE ${address}`)).toHaveLength(1);
});

test.each([500, 503, 504])(
  'a bookmark that is saved, but answered with %i, is neither sent again nor taken back',
  async (status) => {
    const { phone, store } = await openPortal();
    // Saving and removing are the same POST in this build, so both count here.
    const sent = () => phone.requestsTo('POST /participant-content/bookmarks').length;
    const isSaved = () => participantOf(store).bookmarks.some(({ id }) => id === 'opt-vesting');
    const mendBookmarks = phone.answer('/bookmarks', async (request, respond) => {
      await respond(request);
      return { status, payload: {} };
    });
    // The check after the failed request fails as well, so the first attempt ends in an error
    // although the service has the bookmark.
    const mendParticipant = phone.answer('/participant-info', reply({}, 504));
    await store.dispatch(favouriteArticle('add', 'opt-vesting'));
    expect(store.getState().error).toBe('error.favorites.notfavorited');

    mendParticipant();
    // The id is still unclear, so the service is asked first. It has the bookmark, and the store
    // takes it over without another request: 1 sent, saved.
    await store.dispatch(favouriteArticle('add', 'opt-vesting'));
    expect([sent(), isSaved()]).toEqual([1, true]);
    // The id is clear again, so the removal goes out at once. Its answer is an error, but the
    // check finds the bookmark gone: 2 sent, not saved.
    await store.dispatch(favouriteArticle('delete', 'opt-vesting'));
    expect([sent(), isSaved()]).toEqual([2, false]);
    mendBookmarks();
    await store.dispatch(favouriteArticle('add', 'opt-vesting'));
    expect([sent(), isSaved()]).toEqual([3, true]);
  },
);

test('an article that is opened again before the service has answered is told of once', async () => {
  const { phone, store } = await openPortal();
  // The first call holds the name `read opt-vesting`, so the two beside it return at once. The
  // later call is stopped by the article's entry in `interactions` instead.
  await Promise.all([1, 2, 3].map(() => store.dispatch(markAsRead('opt-vesting'))));
  await store.dispatch(markAsRead('opt-vesting'));
  expect(phone.requestsTo('/interactions')).toHaveLength(1);
});

test('requests of one moment to one address each get their own reply', async () => {
  const { phone, store } = await openPortal();
  const release = phone.hold('/trophies');
  const both = Promise.all(
    [trophy, { ...trophy, screenName: 'RSA' }].map((each) => store.dispatch(earnTrophy(each))),
  );
  // Both requests must be waiting before one is released. Their award types differ, so `once`
  // holds neither back.
  await expect.poll(() => phone.requestsTo('/trophies')).toHaveLength(2);
  // The second request is answered first, which is why RSA enters the store before OPT.
  release(2);
  release();
  await both;
  const news = () => participantOf(store).achievedTrophies.filter(({ isNew }) => isNew);
  expect(news().map(({ screenName }) => screenName)).toEqual(['RSA', 'OPT']);
  // Takes the mark `isNew` off but keeps the trophies: one from the start and two new ones make
  // three.
  store.dispatch(trophiesWereSeen());
  expect(news()).toEqual([]);
  expect(participantOf(store).achievedTrophies).toHaveLength(3);
});

test('the older web application gets one chance to renew the session', async () => {
  const { phone, store } = await openPortal('/', { line: earlier, isWide: true });
  const { length } = phone.requests;
  const refuse = reply({ message: 'expired' }, 401);
  let refusals = 1;
  // `refusals--` compares before it counts down: with 1, the first request is refused and the
  // repeated one is answered.
  phone.answer('POST /api.do', (request, respond) =>
    refusals-- > 0 ? refuse(request, respond) : respond(request),
  );
  await store.dispatch(markAsRead('opt-vesting'));
  expect(phone.requests.slice(length).map(({ path }) => path)).toEqual([
    '/api.do',
    '/refreshToken.do',
    '/api.do',
  ]);
  expect(participantOf(store).interactions.at(-1)).toMatchObject({ id: 'opt-vesting' });

  // Now the repeated request is refused as well, and the bookmark ends in an error message.
  refusals = 2;
  await store.dispatch(favouriteArticle('add', 'opt-vesting'));
  expect(store.getState().error).toBe('error.favorites.notfavorited');
});
