/*
 * Checks where headings break and where they are cut, with a fixed letter width instead of a
 * browser's measuring.
 */
import { expect, test } from 'vitest';
import { breakName } from './breakName.ts';

/** Every letter takes ten pixels; the cell keeps 21 to itself. */
const measure = (text: string) => text.length * 10;

test.each([
  ['Grant Date', 200, ['Grant Date'], false],
  ['Number of Shares', 125, ['Number of', 'Shares'], false],
  ['a bb cc dd ee ff', 60, ['a', 'bb', 'cc', 'd'], true],
  ['Performance', 100, ['Perfo'], true],
  ['One Two Three Four Five Six', 75, ['One', 'Two', 'Three', 'Fo'], true],
])('%j in %i pixels takes the lines %j', (name, width, lines, isCut) => {
  expect(breakName(name, width, false, measure)).toEqual({ lines, isCut });
});

// The room is 75 - 21 = 54, so Value with its 50 pixels fits. The arrow takes 15, and 50 is more
// than 39.
test('the arrow of the sorting takes room from the last word', () => {
  expect(breakName('Grant Value', 75, false, measure).lines).toEqual(['Grant', 'Value']);
  expect(breakName('Grant Value', 75, true, measure)).toEqual({ lines: ['Grant', 'Va'], isCut: true });
});
