import { reply, type StandInPhone } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import type { Trophy, TrophyLevel } from '#core/participant/participant.ts';
import { articleWasRead } from '#core/participant/participant.ts';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { readingProgress, trophyToEarn } from './readingProgress.ts';

/**
 * The first articles count as read, the rest do not. Only null matters to readingProgress, so any
 * number would do for the time.
 */
const articles = (read: number, total: number) =>
  Array.from({ length: total }, (_, index) => ({ readAt: index < read ? 1 : null }));

// Percentages are rounded down, so 2 of 3 is 66. For 1 of 150 that would give 0, which is raised
// to 1, and 0 of 0 must not divide by zero. The rows with 29 and 57 fail if the code divides
// first: 0.29 * 100 is slightly less than 29 in floating point.
test.each([
  [0, 0, 0],
  [1, 150, 1],
  [29, 100, 29],
  [57, 100, 57],
  [2, 3, 66],
  [150, 150, 100],
])('%s of %s articles are %s percent', (read, total, percentage) => {
  expect(readingProgress(articles(read, total))).toEqual({ read, total, percentage });
});

const percentages = { LEVEL_1: 30, LEVEL_2: 60, LEVEL_3: 90 };

// A threshold counts as reached when it is met exactly, hence 29 and 30. With 95 percent and only
// LEVEL_1, the answer is LEVEL_2, as no level is jumped. Holding LEVEL_2 alone leads on to
// LEVEL_3, without making up for LEVEL_1. After LEVEL_3 there is no next level.
test.each<[number, TrophyLevel[], TrophyLevel | undefined]>([
  [29, [], undefined],
  [30, [], 'LEVEL_1'],
  [95, ['LEVEL_1'], 'LEVEL_2'],
  [95, ['LEVEL_2'], 'LEVEL_3'],
  [95, ['LEVEL_1', 'LEVEL_2', 'LEVEL_3'], undefined],
])('who has read %s percent and has %j earns %s', (read, levels, next) => {
  // The index serves as the time of receipt, so the last level in a row is the newest, from which
  // trophyToEarn goes on.
  const trophies = levels.map(
    (trophyLevel, index): Trophy => ({ screenName: 'RSA', trophyLevel, receivingTimestamp: index }),
  );
  // Out of 100 articles, the number read is also the percentage.
  const awardType = { id: 'RSA', allArticles: articles(read, 100) };
  expect(trophyToEarn(awardType, trophies, percentages)).toBe(next);
});

/** The trophies that the service was told of. */
const earned = (phone: StandInPhone) =>
  phone.requests.flatMap(({ body }) => JSON.stringify(body ?? '').match(/LEVEL_\d/) ?? []);

test('who has the bronze trophy and reads everything earns the others in turn, each once, and is told of it', async () => {
  const { phone, store, screen } = await openPortal('/content', { line: earlier, isWide: true });
  const [awardType] = store.getState().dashboard?.awardTypes ?? [];
  // Articles stand in sections directly below the award type and in those of its subcategories.
  // Both are needed to read everything.
  const sections = [
    ...(awardType?.sections ?? []),
    ...(awardType?.subCategories ?? []).flatMap((subCategory) => subCategory.sections),
  ];
  for (const { id } of sections.flatMap((section) => section.articles)) {
    store.dispatch(articleWasRead({ id, interactionTimestamp: 1, maskedParticipantId: '' }));
  }
  window.location.hash = '/';
  const close = screen.getByRole('dialog').getByRole('button', { name: 'Close' });
  await expect.element(close).toBeVisible();
  // Silver and gold are both new here, yet the message box keeps only the latest for each award
  // type, so one list item is expected.
  await expect
    .element(screen.getByRole('dialog').getByRole('listitem'))
    .toHaveTextContent(`You have earned the Gold trophy in ${awardType?.name}.`);
  // Comparing the whole list also proves that bronze is not sent again and that no level goes out
  // twice. Gold follows once the list of trophies has grown by silver, which makes
  // useEarnedTrophies run again.
  expect(earned(phone)).toEqual(['LEVEL_2', 'LEVEL_3']);
  await close.click();
  await expect.element(close).not.toBeInTheDocument();
});

test('an odd trophy is left out, and an earned one shows its date also without a percentage to reach', async () => {
  const { screen } = await openPortal('/myprogress', {
    prepare(phone) {
      const earned = {
        screenName: 'RSA',
        trophyLevel: 'LEVEL_1',
        receivingTimestamp: Date.UTC(2025, 2, 5, 12),
      };
      // The second entry has a level that TROPHIES does not know, the third has neither level nor
      // time.
      const achievedTrophies = [earned, { ...earned, trophyLevel: 'LEVEL_9' }, { screenName: 'RSA' }];
      phone.answer('/participant-info-aggregated', reply({ awards: [{ name: 'RSA' }], achievedTrophies }));
      phone.answer('/dashboard', reply({ awardTypes: [{ id: 'RSA', name: 'Restricted Stock' }] }));
    },
  });
  // Date.UTC counts months from zero, so 2 is March. Noon keeps the day the same in time zones
  // less than twelve hours ahead of UTC.
  await expect.element(screen.getByText('Earned on 03/05/2025')).toBeVisible();
  expect(screen.container.querySelectorAll('.tooltip__title')).toHaveLength(1);
});

test('on a phone, a card leads to the progress in every award type', async () => {
  const { screen } = await openPortal('/');
  await screen.getByRole('link', { name: /My Progress/ }).click();
  await expect.element(screen.getByRole('heading', { name: 'My Progress' })).toBeVisible();
  await expect.element(screen.getByText(/of the articles to earn this trophy/).first()).toBeVisible();
});

test('on a desktop, trophies explain themselves on the dashboard alone, and their page has no tour', async () => {
  const { screen } = await openPortal('/myprogress', { line: earlier, isWide: true });
  const missing = /of the articles to earn this trophy/;
  // A locator is looked up at each use, so this one can find nothing here and the buttons of the
  // dashboard later.
  const withTooltip = screen.getByRole('button', { name: missing });
  // Waits for the text first. Otherwise the count of zero below would also hold on a page that has
  // not rendered yet.
  await expect.element(screen.getByText(missing).first()).toBeInTheDocument();
  expect(withTooltip.elements()).toHaveLength(0);
  await screen.getByRole('button', { name: 'Quick Tour of Awards Education' }).click();
  expect(screen.getByRole('dialog').elements()).toHaveLength(0);

  window.location.hash = '/';
  await withTooltip.first().click();
  await expect.poll(() => document.querySelector('.tooltip__base')?.textContent).toMatch(missing);
});
