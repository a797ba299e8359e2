/*
 * Renders FeaturedStream with the award types of the store, once as a phone and once as a wide
 * screen. The phone test grows the list to its end, and the wide one follows a heading link.
 */
import { expect, test } from 'vitest';
import { selectAwardTypes } from '#core/content/listedArticles.ts';
import { useAppSelector } from '#core/state.ts';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { FeaturedStream } from './FeaturedStream.tsx';

/**
 * The selector hook needs a component inside the portal's store, which this one provides.
 */
const AllFeatured = () => <FeaturedStream awardTypes={useAppSelector(selectAwardTypes)} />;

test('a phone lists the other articles below the featured one, and ever more of them', async () => {
  const { screen } = await openPortal('/', { part: <AllFeatured />, participant: 'almostNothing' });
  const articles = screen.getByRole('heading', { level: 3 });
  const button = screen.getByRole('button', { name: 'Show More' });
  // The counts are the featured article plus 2, 6 and 10 others, so two presses reach the end.
  for (const shown of [3, 7, 11]) {
    await expect.element(articles).toHaveLength(shown);
    if (shown < 11) await button.click();
  }
  await expect.element(button).not.toBeInTheDocument();
  // The focus goes on from the first article of the last press.
  expect(document.activeElement).toHaveAccessibleName(articles.nth(7).element().textContent ?? '');
  await expect.element(screen.getByRole('heading', { level: 2 })).not.toBeInTheDocument();
});

test('a wide screen leads from each featured block to its award type', async () => {
  const { screen } = await openPortal('/', { part: <AllFeatured />, line: earlier, isWide: true });
  // The link names the first sub-category itself, so it needs no redirect from the award type
  // page.
  await screen.getByRole('button', { name: 'View All in Stock Options' }).click();
  expect(location.hash).toBe('#/awardtype/OPT/opt-understand');
});
