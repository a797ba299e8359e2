/*
 * Holds the tokens in code and the loaded style sheet together, by reading what the browser made
 * of tokens.css.
 */
import { expect, test } from 'vitest';
import './tokens.css';
import { KOL_ANIMATION, KOL_COLORS } from './tokens.ts';

test('style sheets and code have the same colours', () => {
  const style = getComputedStyle(document.documentElement);
  const inStyleSheets = Object.keys(KOL_COLORS).map((name) => [
    name,
    style.getPropertyValue(`--kol-${name.toLowerCase().replaceAll('_', '-')}`),
  ]);
  // Only this side is put in lower case, so the style sheet has to write its colours in small
  // letters.
  const inCode = Object.entries(KOL_COLORS).map(([name, value]) => [name, value.toLowerCase()]);
  expect(inStyleSheets).toEqual(inCode);
});

test('every animation has its key frames', () => {
  const keyframes = [...document.styleSheets]
    .flatMap((sheet) => [...sheet.cssRules])
    .flatMap((rule) => (rule instanceof CSSKeyframesRule ? [rule.name] : []));
  expect(keyframes).toEqual(expect.arrayContaining(Object.values(KOL_ANIMATION)));
});
