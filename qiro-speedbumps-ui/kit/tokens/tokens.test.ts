/*
 * Guards the colours, kept once in CSS and once in code, against drifting apart.
 */
import { expect, test } from 'vitest';
import './tokens.css';
import { KOL_COLORS } from './tokens.ts';

test('style sheets and code have the same colours', () => {
  const style = getComputedStyle(document.documentElement);
  // BUTTON_GREEN, for example, is looked up as "--kit-button-green"; a property that is not set
  // gives an empty text and fails.
  const inStyleSheets = Object.keys(KOL_COLORS).map((name) => [
    name,
    style.getPropertyValue(`--kit-${name.toLowerCase().replaceAll('_', '-')}`),
  ]);
  const inCode = Object.entries(KOL_COLORS).map(([name, value]) => [name, value.toLowerCase()]);
  expect(inStyleSheets).toEqual(inCode);
});
