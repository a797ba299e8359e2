/*
 * Covers the text lookup from both sides: keys that the app writes itself, which the compiler
 * checks, and values from a service, which may be anything and must come back readable. Most tests
 * share the lookup `t`; the test of `add` extends it in place, so later tests see those texts too.
 */
import { expect, test, vi } from 'vitest';
import { createTexts, lazyTexts, withServerTexts } from './index.ts';

const t = createTexts({
  common: {
    'common.n_a': 'N/A',
    'common.reset': 'Reset',
    'common.Reset': 'Reset Filter',
    'fee.range': 'From {{ min }}% to {{max}}, {{max}} at most',
    'fee.server': 'I am a {0}U.S. Citizen{1}',
    '1283': 'Cash',
    '0': 'None',
  },
  forms: { 'button.next': 'Next' },
});

test('a key is matched whole, with or without its namespace', () => {
  expect(t('common.n_a')).toBe('N/A');
  // The key is split at its first colon, and the dot after it is an ordinary letter of the key.
  expect(t('common:common.n_a')).toBe('N/A');
  expect(t('common.Reset')).toBe('Reset Filter');
  expect(t('forms:button.next')).toBe('Next');
});

test('values are inserted as they are, everywhere they belong', () => {
  // The value goes in through a replacer function and in a single pass, so neither `$&` nor the
  // `{{min}}` inside it is interpreted.
  expect(t('fee.range', { min: 1, max: '<b>$&{{min}}' })).toBe(
    'From 1% to <b>$&{{min}}, <b>$&{{min}} at most',
  );
  expect(t('fee.server')).toBe('I am a {0}U.S. Citizen{1}');
});

test.each([
  ['1283', 'Cash'],
  [1283, 'Cash'],
  [0, 'None'],
  ['forms:button.next', 'Next'],
  ['', ''],
  [null, ''],
  [undefined, ''],
] as const)('the service value %j shows as %j', (value, text) => {
  expect(t.code(value)).toBe(text);
});

// Some of these come close to a key: "constructor" is only inherited by the table, "button.next"
// needs its prefix, and "Note: 5" names a namespace that does not exist.
test.each([
  'OPN',
  '2.5',
  'constructor',
  '__proto__',
  'button.next',
  'Note: 5',
  'common:',
  ':',
  '$t(common.n_a)',
  '{{min}}',
])('the service value %j is no key and shows as it is', (value) => {
  expect(t.code(value)).toBe(value);
});

test('a service value that has no text shows as the fallback where one is given', () => {
  expect(t.code('method.9', '')).toBe('');
  expect(t.code('1283', '')).toBe('Cash');
  expect(t.code('fee.range', '', { min: 1, max: 2 })).toBe('From 1% to 2, 2 at most');
});

test('other marks and single tables work alike', () => {
  // An array serves as values by its indexes: `%{0}` takes 1 and `%{1}` takes 4, while `{0}` lacks
  // the percent sign and stays.
  const other = createTexts({ common: { step: 'Step %{0} of %{1} {0}' } }, '%{name}');
  expect(other('step', [1, 4])).toBe('Step 1 of 4 {0}');
});

// The check lies in the type checker, which reports an expected error that does not occur; nothing
// is asserted at run time.
test('keys without text and places without value do not compile', () => {
  // @ts-expect-error no such key
  t('common.missing');
  // @ts-expect-error `max` is missing
  t('fee.range', { min: 1 });
  // @ts-expect-error both are missing
  t('fee.range');
});

test('later tables are made once, when the first one lacks a text', () => {
  const make = vi.fn(() => ({ 'review.title': 'Review' }));
  const later = createTexts({ common: { title: 'Start' } }, '{{name}}', [lazyTexts(make)]);
  expect([later('title'), make.mock.calls.length]).toEqual(['Start', 0]);
  expect([later.code('review.title'), later.code('common:review.title')]).toEqual(['Review', 'Review']);
  // A value without text searches the later table again, but the table made before is reused, so
  // the count stays at 1.
  expect([later.code('Option 7'), make.mock.calls.length]).toEqual(['Option 7', 1]);
});

test('a part of the app that loads later adds its texts to the same lookup', () => {
  const more = t.add({ common: { 'wizard.next': 'Go on, {{name}}' }, terms: { title: 'Terms' } });
  expect(more('wizard.next', { name: 'Ann' })).toBe('Go on, Ann');
  expect(more('terms:title')).toBe('Terms');
  // `add` returns the same function under a wider type, so `t` finds the new key as well.
  expect(t.code('wizard.next')).toBe(more.code('wizard.next'));
});

test('the wording of a service comes before that of the app, where it has one', () => {
  // An empty wording and one that is no string both give way to the app's text.
  const texts = withServerTexts(t, { 'common.n_a': 'None of {0}', 'common.reset': '', 'common.Reset': 5 });
  expect(texts.code('common.n_a', '', { 0: '<b>' })).toBe('None of <b>');
  expect(texts.code('common.reset')).toBe('Reset');
  expect(texts.code('common.Reset')).toBe('Reset Filter');
  expect(texts.code('constructor')).toBe('constructor');
});
