/*
 * Checks how texts are filled with values, and how loaded texts are laid over the built-in one.
 */
import { expect, test } from 'vitest';
import { fetchKvSuccess, readTexts, texts, textsFrom } from './texts.ts';

// A mark without a value stays as it is, and a value fills only the first of its marks. The last
// row holds signs that `replace` would expand in a plain replacement string.
test.each<[text: string, values: (string | number)[], shown: string]>([
  ['{0} of {1} read', [3, 10], '3 of 10 read'],
  ['{0} of {1} read', [3], '3 of {1} read'],
  ['{0} and {0}', [5], '5 and {0}'],
  ['In {0}', ["$& Awards $'"], "In $& Awards $'"],
])('"%s" with %j reads "%s"', (text, values, shown) => {
  expect(textsFrom({ 'titlebar.progress': text })('titlebar.progress', ...values)).toBe(shown);
});

test('only one text is there from the start, and the service can replace it', () => {
  // An undefined state makes the reducer fall back to its built-in text.
  const start = texts(undefined, { type: 'START' });
  expect(textsFrom(start)('global.new.label')).toBe('');
  expect(textsFrom(start)('error.default')).toMatch(/^Sorry/);
  const loaded = texts(start, fetchKvSuccess(readTexts({ keyValues: { 'error.default': 'Closed' } })));
  expect(textsFrom(loaded)('error.default')).toBe('Closed');
});
