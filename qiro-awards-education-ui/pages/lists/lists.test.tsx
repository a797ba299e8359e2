/*
 * Tests the lists from two sides: sortArticles is called directly with a few articles, and the
 * portal is opened at a route, with some answers replaced, to read what the page shows. Two of the
 * portal tests then set the hash themselves, to reach another page without opening the portal
 * again.
 */
import { reply, replyWith, textsOf } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { readArticle } from '#core/content/article.ts';
import { openPortal } from '#testing/openPortal.tsx';
import { type SortKey, sortArticles } from './sorting.ts';

/**
 * The ties matter: b and a share a date, b and Z a relevance, so the order from before a sort
 * shows through. The ids spell the expected order.
 */
const articles = [
  readArticle({ id: 'b', headline: 'banks', publicationDate: 2, relevance: 5 }),
  readArticle({ id: 'Z', headline: 'Zero', publicationDate: 3, relevance: 5 }),
  readArticle({ id: 'a', headline: 'awards', publicationDate: 2, relevance: 9 }),
];

// Headlines go up, but down in a search; dates and relevance go down. By headline and then date,
// Zab stays Zab, as the dates 3, 2, 2 leave a before b. A final mostRecent drops the earlier
// sorting and gives the articles as they came, bZa.
test.each<[keys: SortKey[], isSearch: boolean, order: string]>([
  [['mostRecent'], false, 'bZa'],
  [['publicationDate'], false, 'Zba'],
  [['relevance'], false, 'abZ'],
  [['headline'], false, 'Zab'],
  [['headline'], true, 'baZ'],
  [['headline', 'publicationDate'], false, 'Zab'],
  [['headline', 'mostRecent'], false, 'bZa'],
])('sorted by %j (search: %s), articles come as %s', (keys, isSearch, order) => {
  expect(
    sortArticles(articles, keys, { isSearch })
      .map(({ id }) => id)
      .join(''),
  ).toBe(order);
});

test.each([
  ['/content/new/all', 'New Articles'],
  ['/content/favorites/all', 'Favorites'],
  ['/content/recents/all', 'Recently Viewed'],
  ['/content/mostpopular/all', 'Most Popular'],
  ['/content/search/query?q=tax', /^\d+ Results for tax$/],
  ['/content/search/tags?tags=Taxes', 'Articles tagged #Taxes'],
])('%s lists articles', async (route, name) => {
  const { screen } = await openPortal(route);
  await expect.element(screen.getByRole('heading', { level: 1, name })).toBeVisible();
  await expect.element(screen.getByRole('heading', { level: 3 }).first()).toBeVisible();
});

test('an article that a list holds twice stays there twice in any order, and leaves it at once', async () => {
  // Relevance falls from 9 to 6 along the list, so sorting by it gives babc, the order of the
  // answer.
  const articles = ['b', 'a', 'b', 'c'].map((id, index) => ({ id, headline: id, relevance: 9 - index }));
  const awardTypes = [{ id: 'RSA', name: 'Stock', sections: [{ id: 'basics', articles }] }];
  // The index serves as the date: c, with 1, was saved after b, with 0, and leads on the
  // dashboard. The one bookmark of b yields two teasers, hence cbb.
  const bookmarks = ['b', 'c'].map((id, dateSaved) => ({ id, dateSaved }));
  const { screen } = await openPortal('/content/mostpopular/all', {
    prepare: (phone) => {
      phone.answer('/mostpopular', reply({ results: articles }));
      phone.answer('/dashboard', reply({ id: 'small', disableQuicktour: true, awardTypes }));
      phone.answer('/participant-info', reply({ awards: [], bookmarks }));
    },
  });
  const shown = (place: string) => textsOf(`${place} .teaser__hl`).join('');
  // This list opens by relevance, so the alphabetical order is clicked first; otherwise the check
  // of babc would pass without any sorting.
  for (const [order, expected] of Object.entries({ Alphabetical: 'abbc', Relevance: 'babc' })) {
    await screen.getByRole('button', { name: order }).click();
    await expect.poll(() => shown('.aggregatedContent__list')).toBe(expected);
  }

  window.location.hash = '/';
  await expect.poll(() => shown('.favorites__list')).toBe('cbb');
  await screen.getByRole('tabpanel').first().getByRole('button', { name: 'Favorites: c' }).click();
  await expect.poll(() => shown('.favorites__list')).toBe('bb');
});

test('without a limit, the dashboard shows all saved articles', async () => {
  const { screen } = await openPortal('/', {
    prepare: (phone) => phone.answer('/dashboard', replyWith({ favoritesLimit: undefined })),
  });
  await expect.element(screen.getByRole('heading', { name: 'Favorites (2)' })).toBeVisible();
  // The heading counts the saved articles and not the teasers, so the shown items are counted too.
  expect(
    screen.getByRole('tabpanel', { name: 'Favorites (2)' }).getByRole('listitem').elements().length,
  ).toBeGreaterThan(1);
});

test('the search takes letters, digits and blanks, and keeps blanks at its end', async () => {
  const { phone, screen } = await openPortal('/');
  const field = screen.getByRole('textbox', { name: 'Search articles' });
  await field.fill('tax ');
  // The hyphen makes the field refuse the whole input: it keeps the earlier value with its blank,
  // instead of turning into 'tax'.
  await field.fill('tax-');
  await expect.element(field).toHaveValue('tax ');
  await screen.getByRole('button', { name: 'Search articles' }).click();
  await expect.poll(() => phone.requestsTo('/search').length).toBe(2);
  expect(location.hash).toBe('#/content/search/query?q=tax%20');
});

test('a list that opens from far down a page starts at its top', async () => {
  const { screen } = await openPortal('/content/recents/all');
  await expect.element(screen.getByRole('heading', { name: 'Recently Viewed' })).toBeVisible();
  // Without this scroll, the position would be 0 from the start and the last check would prove
  // nothing.
  window.scrollTo(0, 500);
  window.location.hash = '/content/new/all';
  await expect.element(screen.getByRole('heading', { name: 'New Articles' })).toBeVisible();
  expect(window.scrollY).toBe(0);
});
