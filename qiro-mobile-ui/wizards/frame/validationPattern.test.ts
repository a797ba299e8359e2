import { expect, test } from 'vitest';
import { VALIDATION_PATTERN } from './validationPattern.ts';

test.each(['ab@c.de', 'ann.lee@mail.example.com', 'ab@cd.ef.g'])('%s is an e-mail address', (text) => {
  expect(VALIDATION_PATTERN.EMAIL_ADDRESS.test(text)).toBe(true);
});

test.each([
  'a@b.com',
  'ab@c.d',
  'a..b@c.com',
  'ab.@c.com',
  'ab@.com',
  'ab@c@d.com',
  'ab c@d.com',
  'ab@com',
  '',
])('"%s" is none', (text) => {
  expect(VALIDATION_PATTERN.EMAIL_ADDRESS.test(text)).toBe(false);
});
