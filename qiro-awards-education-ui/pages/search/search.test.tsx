/*
 * Drives the whole portal through its search and tag pages and checks what shows, what is
 * requested and what is reported. Each test opens an address with `openPortal`, changes replies
 * through `prepare` before the start or `phone.answer` later, and moves on by clicks or by writing
 * the hash. Requests and drawing take time, so a test first awaits a sign that the page has
 * settled, and then reads further values directly.
 */
import { reply } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { standInTagManager } from '#testing/standInTagManager.ts';

type Screen = Awaited<ReturnType<typeof openPortal>>['screen'];

/**
 * Reads the page at the moment of the call and does not wait, so callers poll it until the
 * expected number stands there.
 */
const headlines = (screen: Screen) =>
  screen
    .getByRole('tabpanel')
    .getByRole('heading')
    .elements()
    .map(({ textContent }) => textContent);

test('further pages of both dashboards bring every result once, until all are there', async () => {
  const { screen } = await openPortal('/content/search/query?q=a');
  const heading = screen.getByRole('heading', { name: /^\d+ Results for a$/ });
  await expect.element(heading).toBeVisible();
  const count = Number.parseInt(heading.element().textContent ?? '', 10);
  const button = screen.getByRole('button', { name: 'Show More' });
  // With a count of 23 this expects 10, then 20, and ends at 23 after two clicks. Each batch must
  // be there before the next click, since `useSearch` ignores a call for more while a request
  // runs.
  for (let shown = 10; shown < count; shown = Math.min(shown + 10, count)) {
    await expect.poll(() => headlines(screen).length).toBe(shown);
    await button.click();
  }
  await expect.poll(() => headlines(screen).length).toBe(count);
  expect(new Set(headlines(screen)).size).toBe(count);
  await expect.element(button).not.toBeInTheDocument();
  // The first article of the last batch, which must get the focus. 23 results give index 20; 20
  // give index 10, where a plain division without the `- 1` would point past the end.
  const firstOfLast = headlines(screen)[10 * Math.floor((count - 1) / 10)];
  expect(document.activeElement).toHaveAccessibleName(firstOfLast ?? '');
});

test('a search that fails in the second dashboard says so, and shows no half of the results', async () => {
  const { screen } = await openPortal('/content/search/query?q=a', {
    // Matches the second dashboard's request alone. `searchByQuery` rejects as a whole then, so
    // the results of the first are dropped too.
    prepare: (phone) => phone.answer('dashboardTypeIds=financialwellness', reply({ statusCode: 500 })),
  });
  await expect.element(screen.getByRole('alert')).toBeVisible();
  await expect.element(screen.getByRole('tabpanel')).not.toBeInTheDocument();
});

test('a found article opens, also where the service does not say in which section it stands', async () => {
  const { screen } = await openPortal('/content/search/query?q=vesting', {
    prepare: (phone) =>
      phone.answer(
        '/search',
        reply({
          totalresultscount: 1,
          results: [{ id: 'rsa-accept', awardTypeId: 'RSA', headline: 'Accept' }],
        }),
      ),
  });
  // The one reply serves the searches of both dashboards, so the link can stand there more than
  // once.
  await screen.getByRole('link', { name: 'Accept' }).last().click();
  await expect
    .element(screen.getByRole('heading', { level: 1, name: 'Accept your award in time' }))
    .toBeVisible();
});

test('a tag with special signs is searched for as it is', async () => {
  const { phone, screen } = await openPortal('/content/search/tags?tags=R%26D%20%2B%20%C3%A9');
  await expect.element(screen.getByText('No articles found')).toBeVisible();
  // The query must go on still encoded: a bare `&` would end the tag after "R", and a bare `+`
  // would be read as a space.
  expect(phone.requestsTo('/search')[0]?.path).toContain('?tags=R%26D%20%2B%20%C3%A9&page=1');
});

test('a search for a tag is reported once, whichever of its results are chosen', async () => {
  const reports = standInTagManager();
  const { screen } = await openPortal('/content/search/query?q=Vesting', { line: earlier, isWide: true });
  const searches = () =>
    reports
      .filter(({ rule }) => rule === 'search' || rule === 'hashtag')
      .map(({ rule, data }) => `${rule}: ${data.search.attributes.term}`);
  await expect.poll(searches).toEqual(['search: Vesting']);
  window.location.hash = '/content/search/tags?tags=Vesting';
  await expect.poll(searches).toHaveLength(2);
  const tab = screen.getByRole('tab', { name: /^Financial Wellness/ });
  await tab.click();
  await expect.element(tab).toHaveAttribute('aria-selected', 'true');
  // A choice of dashboard changes the address but not `tags='Vesting'`, the search shown last, so
  // no third report may come.
  expect(searches()).toHaveLength(2);
  window.location.hash = '/content/search/tags?tags=Savings';
  await expect.poll(searches).toEqual(['search: Vesting', 'hashtag: Vesting', 'hashtag: Savings']);
});

test('an article that cannot be opened leads back to the search with its words', async () => {
  const { phone, screen } = await openPortal('/content/search/query?q=tax');
  const heading = screen.getByRole('heading', { name: /^\d+ Results for tax$/ });
  await expect.element(heading).toBeVisible();
  // Set once the search has its results, so that the article is what fails.
  phone.answer('/article', reply({ statusCode: 500 }));
  window.location.hash = '/awardtype/RSA/basics/rsa-accept';
  await screen.getByRole('alert').getByRole('button').click();
  await expect.element(heading).toBeVisible();
});
