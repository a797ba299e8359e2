import { expect, test } from 'vitest';
import { type ListedArticle, readArticle } from '#core/content/article.ts';
import { selectArticles, selectAwardTypes } from '#core/content/listedArticles.ts';
import { useAppSelector } from '#core/state.ts';
import { current, earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { standInTagManager } from '#testing/standInTagManager.ts';
import { QuickTourTeaser } from './QuickTourTeaser.tsx';
import { Teaser } from './Teaser.tsx';

/**
 * Four tags exceed the limit of both layouts. "R&D" needs encoding in an address, and the second
 * tag has 22 characters, of which 20 are shown before the dots.
 */
const article: ListedArticle = {
  ...readArticle({
    id: 'a1',
    headline: 'First',
    leadText: 'Read me',
    actionLabel: 'Read article',
    actionIcon: 'None',
    awardTypeId: 'RSA',
    sectionId: 's1',
    subcategory: 'Basics',
    tags: ['R&D', 'a tag of 21 characters', 'third', 'fourth'],
  }),
  readAt: null,
  savedAt: null,
  flag: 'new',
};

const part = <Teaser article={article} place="list" />;

/**
 * Reads the article from the store at each render, so that the star can change with it; the fixed
 * article above would stay unsaved. It draws nothing as long as the store does not have the
 * article.
 */
const Saved = () => {
  const saved = useAppSelector(selectArticles).find(({ id }) => id === 'rsa-accept');
  return saved && <Teaser article={saved} place="list" />;
};

test('the star keeps an article and gives it back, and follows the service', async () => {
  const reports = standInTagManager();
  const { phone, screen } = await openPortal('/', { part: <Saved />, participant: 'almostNothing' });
  const star = screen.getByRole('button', { name: 'Favorites: Accept your award in time' });
  await expect.element(star).toHaveAttribute('aria-pressed', 'false');

  // Holding the reply makes the time between press and answer visible: the star must not turn
  // before the service has answered.
  const release = phone.hold('/bookmarks');
  await star.click();
  await expect.element(star).toHaveAttribute('aria-pressed', 'false');
  release();
  await expect.element(star).toHaveAttribute('aria-pressed', 'true');
  expect(phone.requestsTo('POST /participant-content/bookmarks').map(({ body }) => body)).toEqual([
    { maskedParticipantId: 'MP-7f3a90', dateSaved: expect.any(Number), id: 'rsa-accept' },
  ]);
  // This press starts from a saved article, so it takes the other branch of the star and removes
  // the bookmark.
  await star.click();
  await expect.element(star).toHaveAttribute('aria-pressed', 'false');
  expect(reports.map(({ rule }) => rule)).toEqual(['event', 'event']);
});

// Each row gives the layout's name, its line, the texts of the tag links and the number of links
// marked "lnk_actiona1".
test.each([
  ['a phone', current, ['#R&D', '#a tag of 21 characte...'], 0],
  ['a wide screen', earlier, ['#R&D', '#a tag of 21 characte...', '#third'], 1],
])('on %s a teaser shows so many tags and links', async (_, line, tags, iconLinks) => {
  const isWide = line === earlier;
  const { screen } = await openPortal('/', { part, line, isWide });
  const links = screen.getByRole('listitem').getByRole('link');
  expect(links.elements().map(({ textContent }) => textContent)).toEqual(tags);
  // An unencoded "&" would end the tags item of the query after "R".
  expect(links.first().element().getAttribute('href')).toBe('#/content/search/tags?tags=R%26D');
  expect(screen.container.querySelectorAll('[data-unique="lnk_actiona1"]')).toHaveLength(iconLinks);
  expect(screen.container.querySelector('.teaser__imageWrapper--new')?.getAttribute('data-flag')).toBe('New');
});

const ofImage = {
  eventInfo: { eventName: 'article thumbnail', type: 'thumbnail' },
  attributes: { itemUrl: '/awardtype/RSA/s1/a1' },
};

// The same article is reported differently by place. Only a list on the page of an award type or
// article fills subCategory2 and subCategory4; the dashboard and a panel leave them empty. The
// last column is subCategory4 for a tap on the headline, which is filled on an article page alone.
test.each([
  ['/', 'list', { subCategory2: '', subCategory3: 's1', subCategory4: '' }, ''],
  ['/awardtype/RSA', 'panel', { subCategory2: '', subCategory3: 's1', subCategory4: '' }, ''],
  ['/awardtype/RSA', 'list', { subCategory2: 'Basics', subCategory3: 's1', subCategory4: 'First' }, ''],
  [
    '/awardtype/RSA/s1/a0',
    'list',
    { subCategory2: 'Basics', subCategory3: 's1', subCategory4: 'First' },
    'First',
  ],
] as const)(
  'taps at %s in a %s tell the place of the article',
  async (route, place, category, ofHeadline) => {
    const reports = standInTagManager();
    const { screen } = await openPortal(route, { part: <Teaser article={article} place={place} /> });
    const tap = (name: string) => {
      const link = screen.container.querySelector<HTMLElement>(`[data-unique="${name}"]`);
      // Keeps the browser from following the link. Otherwise the first tap would change the route,
      // and the later ones would be reported from another page.
      link?.addEventListener('click', (event) => event.preventDefault());
      // A missing link passes silently here, but its report is then absent and the comparison of
      // the list below fails.
      link?.click();
    };
    tap('lnk_actionLabela1');
    tap('lnk_teasera1');
    // The picture's link is tapped, and its report expected, only in a list.
    if (place === 'list') tap('lnk_articleImagea1');
    expect(reports.map(({ data }) => data.event)).toMatchObject([
      {
        eventInfo: { eventName: 'Read article', type: 'link' },
        category,
        attributes: { itemID: 'a1', itemName: 'First', itemUrl: '#/awardtype/RSA/s1/a1' },
      },
      { eventInfo: { eventName: 'Article link' }, category: { subCategory4: ofHeadline } },
      ...(place === 'list' ? [ofImage] : []),
    ]);
  },
);

/**
 * Takes the first award type of the store, and draws nothing while there is none.
 */
const FirstTour = () => {
  const [awardType] = useAppSelector(selectAwardTypes);
  return awardType && <QuickTourTeaser awardType={awardType} />;
};

test('the teaser of a quick tour opens the tour of its award type', async () => {
  const { store, screen } = await openPortal('/', { part: <FirstTour />, line: earlier, isWide: true });
  await screen.getByRole('button', { name: 'Quick Tour' }).click();
  // Looks at the store and not at a window: the teaser's part is done once the tour is open with
  // the content of its own award type.
  expect(store.getState().quickTour).toMatchObject({
    isOpen: true,
    ofAwardType: { name: 'Restricted Stock', htmlContent: expect.stringContaining('Restricted stock is') },
  });
});
