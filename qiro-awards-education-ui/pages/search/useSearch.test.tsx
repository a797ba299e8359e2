import { reply, type StandInPhone } from '@zek/dev/testing';
import { useLocation } from 'react-router';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { earlier, type Line } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { useSearch } from './useSearch.ts';

function Results() {
  const { search } = useLocation();
  const { groups, isLoading, askForMore } = useSearch(search);
  return (
    <>
      <output>{isLoading ? 'Loading' : groups.map(({ results }) => results.length).join()}</output>
      <button type="button" onClick={() => askForMore()}>
        All
      </button>
      <button type="button" onClick={() => askForMore(0)}>
        First
      </button>
    </>
  );
}

/**
 * An `output` element has the role "status". Its text is "Loading", or one number per dashboard,
 * such as "10,4".
 */
const found = () => page.getByRole('status').element().textContent;

/**
 * Expected for the first dashboard alone, as `awards` narrows no other.
 */
const AWARDS = 'awardTypeIds=RSA,OPT,ESPP,PSA';

/** The queries of the searches that were asked for. */
const sent = (phone: StandInPhone) => phone.requestsTo('/search').map(({ path }) => path.replace(/.*\?/, ''));

test('a search looks into both dashboards in turn, page by page', async () => {
  const { phone } = await openPortal('/content/search/query?q=a', { part: <Results /> });
  await expect.poll(found).toMatch(/^10,\d+$/);
  expect(sent(phone)).toEqual([
    `q=a&page=1&pageSize=10&${AWARDS}&dashboardTypeIds=awardeducation&restrictForMobile=true`,
    'q=a&page=1&pageSize=10&dashboardTypeIds=financialwellness&restrictForMobile=true',
  ]);

  await page.getByRole('button', { name: 'All' }).click();
  await expect.poll(found).toMatch(/^20,\d+$/);
  await page.getByRole('button', { name: 'First' }).click();
  await expect.poll(found).toMatch(/^30,\d+$/);
  // The first two queries were checked above. For a single dashboard `searchDashboard` appends the
  // award types to the query itself, so in the last one they stand before `page`, which is 3
  // because page 2 came with "All".
  expect(sent(phone).slice(2)).toEqual([
    `q=a&page=2&pageSize=10&${AWARDS}&dashboardTypeIds=awardeducation&restrictForMobile=true`,
    'q=a&page=2&pageSize=10&dashboardTypeIds=financialwellness&restrictForMobile=true',
    `q=a&${AWARDS}&page=3&pageSize=10&dashboardTypeIds=awardeducation&restrictForMobile=true`,
  ]);
});

test.each<{ name: string; participant?: 'restricted'; line?: Line; isWide?: boolean; queries: string[] }>([
  {
    name: 'a company without financial wellness',
    participant: 'restricted',
    queries: [`q=a&page=1&pageSize=10&${AWARDS}&dashboardTypeIds=awardeducation&restrictForMobile=true`],
  },
  {
    name: 'the earlier build on a desktop',
    line: earlier,
    isWide: true,
    queries: [
      `q=a&page=1&pageSize=0&${AWARDS}&dashboardTypeIds=awardeducation`,
      'q=a&page=1&pageSize=0&dashboardTypeIds=financialwellness',
    ],
  },
])('$name searches in its own way', async ({ queries, ...opening }) => {
  const { phone } = await openPortal('/content/search/query?q=a', { part: <Results />, ...opening });
  // Fits one dashboard or two. A number shows once the last dashboard has answered, so the list of
  // queries is complete by then.
  await expect.poll(found).toMatch(/^\d+/);
  expect(sent(phone)).toEqual(queries);
});

test('the results of a search that was left never show, and its failure raises nothing', async () => {
  const { phone, store } = await openPortal('/content/search/query?q=a', { part: <Results /> });
  await expect.poll(found).toMatch(/^10/);
  // Keeps the search for "tax" unanswered while the address moves on to a tag. When `release` lets
  // it go, it is no longer the newest request, and `receive` drops its outcome.
  const release = phone.hold('q=tax');
  window.location.hash = '/content/search/query?q=tax';
  await expect.poll(found).toBe('Loading');
  window.location.hash = '/content/search/tags?tags=Nothing';
  await expect.poll(found).toBe('0,0');
  release();
  phone.answer('financialwellness', reply({ statusCode: 500 }));
  window.location.hash = '/content/search/query?q=b';
  await expect.poll(() => store.getState().error).toBe('error.searchfailed');
  // A failed search counts as finished, with no groups, so the loading state must end.
  await expect.poll(found).not.toBe('Loading');
});
