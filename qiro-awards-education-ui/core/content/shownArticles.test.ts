/*
 * Runs the reducer by hand, each state fed into the next step, without a store.
 */
import { expect, test } from 'vitest';
import { countShown, showFewArticles, showMoreArticles, shownArticles } from './shownArticles.ts';

const place = { awardTypeId: 'RSA', sectionId: 'basics' };

// Each step adds 15 to the first 3 and stops at the total: 18, 33, then 48 cut to 40.
test.each([
  { total: 40, counts: [18, 33, 40] },
  { total: 18, counts: [18] },
])('a section of $total articles shows $counts of them, and then few again', ({ total, counts }) => {
  let state = shownArticles(undefined, { type: 'START' });
  for (const count of counts) {
    state = shownArticles(state, showMoreArticles({ ...place, total }));
    expect(countShown(state, place)).toBe(count);
  }
  expect(countShown(state, { ...place, subCategoryId: 'taxes' })).toBe(3);
  expect(countShown(shownArticles(state, showFewArticles(place)), place)).toBe(3);
});
