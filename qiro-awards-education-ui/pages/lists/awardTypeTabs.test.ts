/*
 * Checks the tabs made from award types, their counts and the chosen one, that a tab's id picks as
 * many articles as its label says, and when there are no tabs.
 */
import { expect, test } from 'vitest';
import { readArticles } from '#core/content/article.ts';
import { articlesOf, awardTypeTabs } from './awardTypeTabs.ts';

const A = { id: 'A', name: 'Options' };
const B = { id: 'B', name: 'Purchase Plan' };
/**
 * Both articles belong to A, so B counts 0 and still keeps its tab.
 */
const articles = readArticles([
  { id: '1', awardTypeId: 'A' },
  { id: '2', awardTypeId: 'A' },
]);

test('a list is narrowed by award types, also by one that has nothing', () => {
  const tabs = awardTypeTabs([A, B], articles, 'B');
  expect(tabs.map(({ label }) => label)).toEqual(['Options (2)', 'Purchase Plan (0)', 'All (2)']);
  expect(tabs.map(({ qa }) => qa)).toEqual(['ATab', 'BTab', 'allTab']);
  // Comparing the whole filtered list also proves that no second tab is selected.
  expect(tabs.filter(({ isSelected }) => isSelected)).toEqual([tabs[1]]);
  expect(tabs.map(({ id }) => articlesOf(articles, id).length)).toEqual([2, 0, 2]);
});

test.each([
  { name: 'one award type', awardTypes: [A], listed: articles },
  { name: 'no article', awardTypes: [A, B], listed: [] },
])('$name needs no tabs', ({ awardTypes, listed }) => {
  expect(awardTypeTabs(awardTypes, listed, 'all')).toEqual([]);
});
