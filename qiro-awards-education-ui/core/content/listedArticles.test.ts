/*
 * Checks what pages derive from a dashboard and a participant: the order of lists, flags, featured
 * and recommended articles, and that unchanged input gives the same objects. Articles are written
 * as short strings, which become raw replies and pass through the real readers, actions and
 * reducers before a selector runs on the state. Results are mostly compared as ids joined by
 * spaces, so order and duplicates count too.
 */
import { expect, test } from 'vitest';
import { createPortalStore } from '#app/store.ts';
import { fetchParticipantSuccess, readParticipant } from '#core/participant/participant.ts';
import type { PortalState } from '#core/state.ts';
import { fetchDataSuccess, readDashboard } from './dashboard.ts';
import {
  selectAwardTypes,
  selectFavourites,
  selectMarking,
  selectNewArticles,
  selectRecent,
  selectRecommended,
} from './listedArticles.ts';

/**
 * Articles dated above 100 are new unless a test sets another `lastLogin`.
 */
const LAST_LOGIN = 100;

/** An article is its id and its date, and recommended with a "!": "a 120 !". */
const article = (text: string) => {
  const [id, publicationDate, recommended] = text.split(' ');
  return { id, publicationDate: Number(publicationDate), isRecommended: recommended === '!' };
};

/**
 * Each award type id leads to its sections, and each section is a list of article texts. The ids
 * in `read` and `saved` stand in the order of time.
 */
interface Given {
  awardTypes: Record<string, string[][]>;
  read?: string[];
  saved?: string[];
  lastLogin?: number;
}

function portal({ awardTypes, read = [], saved = [], lastLogin = LAST_LOGIN }: Given): PortalState {
  const store = createPortalStore();
  const sections = (lists: string[][]) =>
    lists.map((articles, index) => ({ id: String(index), articles: articles.map(article) }));
  const list = Object.entries(awardTypes).map(([id, lists]) => ({ id, sections: sections(lists) }));
  store.dispatch(fetchDataSuccess(readDashboard({ awardTypes: list })));
  // The position gives the time, from 1 on: in `read: ['c', 'a']`, c was read at 1 and a at 2.
  const participant = {
    participantInfo: { lastLogin },
    awards: [],
    interactions: read.map((id, index) => ({ id, interactionTimestamp: index + 1 })),
    bookmarks: saved.map((id, index) => ({ id, dateSaved: index + 1 })),
  };
  store.dispatch(fetchParticipantSuccess(readParticipant(participant)));
  return store.getState();
}

const ids = (articles: readonly { id: string }[]) => articles.map(({ id }) => id).join(' ');

test('an award type lists its sections in turn, each with what is recommended and then with the newest', () => {
  const [awardType] = selectAwardTypes(
    portal({
      awardTypes: {
        A: [
          ['a 10', 'b 30', 'c 20 !'],
          ['d 90', 'e 90'],
        ],
      },
    }),
  );
  // Dates order articles only within a section: d and e are the newest of all, yet follow the
  // first section. They share a date and so keep their order.
  expect(ids(awardType?.allArticles ?? [])).toBe('c b a d e');
  expect(awardType?.allArticles[3]).toMatchObject({ awardTypeId: 'A', sectionId: '1', subCategoryId: '' });
});

test('the articles of sub-categories take the place of those beside them', () => {
  const store = createPortalStore();
  const subCategories = [{ id: 's', sections: [{ id: 'x', articles: [article('a 1')] }] }];
  const sections = [{ id: 'y', articles: [article('b 2')] }];
  store.dispatch(fetchDataSuccess(readDashboard({ awardTypes: [{ id: 'A', sections, subCategories }] })));
  // The lengths must match as well, so this also proves that b is left out.
  expect(selectAwardTypes(store.getState())[0]?.allArticles).toMatchObject([
    { id: 'a', subCategoryId: 's', sectionId: 'x' },
  ]);
});

test.each([
  { name: 'the newest unread one', articles: ['a 10', 'b 30', 'c 20'], read: ['b'], featured: 'c' },
  { name: 'the first of one date', articles: ['a 10', 'b 10'], read: [], featured: 'a' },
  { name: 'the newest where all are read', articles: ['a 10', 'b 30'], read: ['a', 'b'], featured: 'b' },
  {
    name: 'a read one where the others are recommended',
    articles: ['a 10', 'b 30 !'],
    read: ['a'],
    featured: 'a',
  },
  { name: 'nothing where all are recommended', articles: ['a 10 !'], read: [], featured: undefined },
])('an award type features $name', ({ articles, read, featured }) => {
  expect(selectAwardTypes(portal({ awardTypes: { A: [articles] }, read }))[0]?.featured?.id).toBe(featured);
});

// The article is dated 120. A last login at 120 makes it old, as only a later date is new.
test.each([
  { name: 'read, though it is new', given: { read: ['a'] }, flag: 'read' },
  { name: 'new since the last visit', given: {}, flag: 'new' },
  { name: 'old', given: { lastLogin: 120 }, flag: '' },
  { name: 'new to nobody who comes for the first time', given: { lastLogin: 0 }, flag: '' },
])('an article is $name', ({ given, flag }) => {
  const state = portal({ awardTypes: { A: [['a 120']] }, ...given });
  expect(selectAwardTypes(state)[0]?.allArticles[0]?.flag).toBe(flag);
});

test('what was read and saved is listed from the latest on, by its first mark, and by award type', () => {
  const state = portal({
    awardTypes: { A: [['a 1', 'b 2']], B: [['b 2', 'c 3']] },
    read: ['c', 'a', 'c'],
    saved: ['a', 'b', 'unknown'],
  });
  // c was read at 1 and at 3. The first reading counts, so a, read at 2, comes before it.
  expect(ids(selectRecent(state))).toBe('a c');
  // b stands in two award types and is listed twice; the unknown id matches no article and drops
  // out.
  expect(ids(selectFavourites(state))).toBe('b b a');
});

test('on a first visit every unread article counts as new', () => {
  const awardTypes = { A: [['a 50', 'b 150']], B: [['c 160', 'd 170']] };
  expect(ids(selectNewArticles(portal({ awardTypes, read: ['c'] })))).toBe('b d');
  // With no last login every date is later, so even a, from 50, is listed, though its flag would
  // stay empty.
  expect(ids(selectNewArticles(portal({ awardTypes, lastLogin: 0 })))).toBe('b a d c');
});

// In both cases a is featured. The second leaves no unread article beside it, so the choice falls
// back to all articles, read ones included.
test.each([
  { name: 'what no award type features', articles: ['a 30', 'b 20', 'c 10 !'], read: [], recommended: 'c b' },
  {
    name: 'anything where only featured ones are unread',
    articles: ['a 30', 'b 20 !'],
    read: ['b'],
    recommended: 'b a',
  },
])('the dashboard recommends $name', ({ articles, read, recommended }) => {
  expect(ids(selectRecommended(portal({ awardTypes: { A: [articles] }, read })))).toBe(recommended);
});

test('lists stay the same while nothing that they show has changed', () => {
  const store = createPortalStore();
  const before = store.getState();
  store.dispatch({ type: 'SOMETHING_ELSE' });
  // Holds only while every reducer returns its old state for an action it does not know.
  expect(store.getState()).toBe(before);
  const state = portal({ awardTypes: { A: [['a 1']] } });
  expect(selectAwardTypes({ ...state, error: 'error.default' })).toBe(selectAwardTypes(state));
  // The copied participant is a new object with the same fields, and the marking depends on those
  // alone.
  expect(selectMarking({ ...state, participant: { ...state.participant } })).toBe(selectMarking(state));
});
