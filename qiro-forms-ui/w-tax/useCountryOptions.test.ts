/*
 * Checks that country names are trimmed and blank or null ones dropped.
 */
import { expect, test } from 'vitest';
import { namesOf } from './useCountryOptions.ts';

test('a country without a name is none to choose', () => {
  expect(namesOf([{ name: ' INDIA' }, { name: null }, { name: ' ' }])).toEqual(['INDIA']);
});
