/*
 * Renders ContentStream and UpNext on their own inside an opened portal, with made-up articles.
 * The first test presses the button of a section through a list of expected counts and compares
 * the reported clicks. The second moves the slider past its end.
 */
import { expect, test } from 'vitest';
import { type ListedArticle, readArticle } from '#core/content/article.ts';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { standInTagManager } from '#testing/standInTagManager.ts';
import { ContentStream } from './ContentStream.tsx';
import { UpNext } from './UpNext.tsx';

/**
 * Ids and headlines count from 0, so the slider starts at Article 0 and one press brings Article
 * 1.
 */
const createArticles = (count: number): ListedArticle[] =>
  Array.from({ length: count }, (_, index) => ({
    ...readArticle({ id: `a${index}`, headline: `Article ${index}`, awardTypeId: 'RSA', sectionId: 's1' }),
    readAt: null,
    savedAt: null,
    flag: '',
  }));

// The steps are the counts before the first press and after each one. For 20 articles, presses add
// 15, then the last 2, then go back to 3, which makes three reports.
test.each([
  [2, [2], ''],
  [3, [3], ''],
  [4, [3, 4, 3], 'Show more,Show less'],
  [20, [3, 18, 20, 3], 'Show more,Show more,Show less'],
])('a section of %i articles shows %j of them, button by button', async (count, steps, events) => {
  const reports = standInTagManager();
  const { screen } = await openPortal('/awardtype/RSA', {
    part: (
      <ContentStream
        awardTypeId="RSA"
        sections={[{ id: 's1', name: 'All About It', articles: createArticles(count) }]}
      />
    ),
  });
  // The locator looks the button up anew at each use, so it finds it under either label, Show more
  // or Show less.
  const button = screen.getByRole('button', { name: /^Show/ });
  for (const [index, shown] of steps.entries()) {
    if (index > 0) await button.click();
    await expect.poll(() => screen.container.querySelectorAll('.teaser__gridItem').length).toBe(shown);
  }
  // The longer rows end where they began, with few articles, so the button offers showMore again.
  if (steps.length === 1) await expect.element(button).not.toBeInTheDocument();
  else await expect.element(button).toHaveAttribute('data-unique', 'btn_AllAboutItshowMore');
  expect(reports.map(({ data }) => Object(data.event).eventInfo.eventName).join()).toBe(events);
});

test('the next article comes by a button on wide screens, round and round', async () => {
  const { screen } = await openPortal('/', {
    part: <UpNext heading="Stock Options" articles={createArticles(2)} />,
    line: earlier,
    isWide: true,
  });
  await expect.element(screen.getByRole('heading', { name: 'Up Next in Stock Options' })).toBeVisible();
  const onView = () => screen.container.querySelector('.slider__slide:not([inert]) h3')?.textContent;
  // With two articles the second press wraps around to the first.
  for (const headline of ['Article 1', 'Article 0']) {
    await screen.getByRole('button', { name: 'Show Next' }).click();
    await expect.poll(onView).toBe(headline);
  }
});
