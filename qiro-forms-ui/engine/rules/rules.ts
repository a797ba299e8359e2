import type { ValidationKey } from '../../texts/index.ts';
import { VALIDATION_PATTERNS } from './patterns.ts';

/** Gives the value of any field of the form by its path, for rules that depend on another field. */
export type ValueAt = (path: string) => unknown;

/** Says what is wrong with a value, or the empty text. */
export type Rule = (value: unknown, valueAt: ValueAt) => ValidationKey | '';

export const isEmpty = (value: unknown) => value === null || value === undefined || value === '';

/** Fails for a text that `accepts` refuses. A value that is not there passes. */
const text =
  (accepts: (text: string) => boolean, message: ValidationKey): Rule =>
  (value) =>
    value === null || value === undefined || accepts(String(value)) ? '' : message;

export const required =
  (message: ValidationKey): Rule =>
  (value) =>
    isEmpty(value) ? message : '';

export const pattern = (name: keyof typeof VALIDATION_PATTERNS, message: ValidationKey) =>
  text((value) => VALIDATION_PATTERNS[name].test(value), message);

export const atMost = (length: number, message: ValidationKey) =>
  text((value) => value.length <= length, message);

export const atLeast = (length: number, message: ValidationKey) =>
  text((value) => value.length >= length, message);

export const plainText = pattern(
  'ALPHA_NUMERIC_WITH_SOME_SPECIAL',
  'validation.only_alpha_numeric_with_some_special',
);

/** An at sign between a name and a domain with a dot, without blanks. */
export const email = (message: ValidationKey) =>
  text((value) => value === '' || /^[^\s@]+@[^\s@.]+(?:\.[^\s@.]+)+$/.test(value), message);

export const shortLocalPart = text(
  (value) => value.indexOf('@') <= 64,
  'validation.email.local_part_more_than_64',
);

export const whenEmpty =
  (path: string, rule: Rule): Rule =>
  (value, valueAt) =>
    isEmpty(valueAt(path)) ? rule(value, valueAt) : '';

export const whenFilled =
  (path: string, rule: Rule): Rule =>
  (value, valueAt) =>
    isEmpty(valueAt(path)) ? '' : rule(value, valueAt);

/** What a field says while it is being changed: the first objection. */
export function firstFailure(
  rules: readonly Rule[] = [],
  value: unknown,
  valueAt: ValueAt,
): ValidationKey | '' {
  for (const rule of rules) {
    const failure = rule(value, valueAt);
    if (failure) return failure;
  }
  return '';
}

/** What a field says when the whole form is checked: the last objection, which is the most exact one. */
export function lastFailure(
  rules: readonly Rule[] = [],
  value: unknown,
  valueAt: ValueAt,
): ValidationKey | '' {
  return firstFailure(rules.toReversed(), value, valueAt);
}
