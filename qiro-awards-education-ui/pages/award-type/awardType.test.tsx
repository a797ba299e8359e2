/*
 * Opens the whole portal at award type routes and checks the headings shown, the final address and
 * the page views reported. The first test moves between two sub-categories, and the second follows
 * outdated links through their redirects. Pages settle asynchronously, so most expectations poll.
 */
import { expect, test } from 'vitest';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { standInTagManager } from '#testing/standInTagManager.ts';

const headings = (screen: Awaited<ReturnType<typeof openPortal>>['screen']) =>
  screen
    .getByRole('heading', { level: 2 })
    .elements()
    .map(({ textContent }) => textContent);

test('a sub-category shows its own sections, and reports itself within the page of its award type', async () => {
  const reports = standInTagManager();
  const { store, screen } = await openPortal('/awardtype/OPT', { line: earlier, isWide: true });
  // The test needs two sub-categories to switch between, so it looks for an award type that has
  // them.
  const awardType = store
    .getState()
    .dashboard?.awardTypes.find(({ subCategories }) => subCategories.length > 1);
  const [first, second] = awardType?.subCategories ?? [];
  window.location.hash = `/awardtype/${awardType?.id}/${first?.id}`;
  await expect.poll(() => headings(screen)).toContain(first?.sections[0]?.name);
  // Waiting for this first report matters: the slice below skips it, so that what remains comes
  // from the click.
  await expect.poll(() => reports).toHaveLength(1);
  await screen.getByRole('link', { name: second?.name }).click();
  await expect.poll(() => headings(screen)).toContain(second?.sections[0]?.name);
  expect(headings(screen)).not.toContain(first?.sections[0]?.name);
  await expect
    .poll(() => reports.slice(1))
    .toMatchObject([{ rule: 'pageLoad', data: { page: { category: { subCategory2: second?.name } } } }]);
});

// The last row takes two redirects: the unknown sub-category leads to the award type, which has no
// sections of its own and leads on to its first sub-category.
test.each([
  ['/awardtype/GONE', '#/'],
  ['/awardtype/RSA/gone', '#/awardtype/RSA'],
  ['/awardtype/OPT/gone', '#/awardtype/OPT/opt-understand'],
])('an old link to %s leads to %s, and only that page is reported', async (route, hash) => {
  const reports = standInTagManager();
  await openPortal(route);
  await expect.poll(() => window.location.hash).toBe(hash);
  await expect.poll(() => reports).toHaveLength(1);
  expect(reports[0]?.data.root?.pageInstanceID).not.toMatch(/gone/i);
});
