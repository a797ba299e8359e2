import { type FieldTree, isGroup, withFields } from '../../engine/field.ts';
import type { InputDescriptor } from '../../engine/fields/FieldDescriptor.ts';
import { firstFailure, lastFailure } from '../../engine/rules/rules.ts';
import type { WTaxAnswers } from './wTaxAnswers.ts';

type Row = Pick<InputDescriptor, 'path' | 'rules'>;

/** A field that is edited shows the first rule that it breaks; after a check of its step, the last one. */
const SPEAKING_RULE = { edited: firstFailure, checked: lastFailure };

/** The fields of a table with their errors: a broken rule, or else what the services object to. */
export function fieldsOf(answers: WTaxAnswers, rows: readonly Row[]): FieldTree {
  const { checks, objections } = answers;
  const fields = rows.map(({ path, rules }) => {
    const value = valueAt(answers, path);
    const check = checks[path];
    const failure = check ? SPEAKING_RULE[check](rules, value, () => undefined) : '';
    const error = failure || objections[path] || '';
    return [path, { value, isDirty: check !== undefined, isValid: error === '', error }];
  });
  return withFields({}, Object.fromEntries(fields));
}

export const keepsRules = (answers: WTaxAnswers, rows: readonly Row[]): boolean =>
  rows.every(({ path, rules }) => firstFailure(rules, valueAt(answers, path), () => undefined) === '');

/** Shows the error of every field of a table, also of those that nobody has edited. */
export const withChecked = (answers: WTaxAnswers, rows: readonly Row[]): WTaxAnswers => ({
  ...answers,
  checks: { ...answers.checks, ...Object.fromEntries(rows.map(({ path }) => [path, 'checked' as const])) },
});

/** Shows the errors of edited fields from now on, and drops what the services objected to them before. */
export const withEdited = (answers: WTaxAnswers, ...paths: string[]): WTaxAnswers => ({
  ...answers,
  checks: { ...answers.checks, ...Object.fromEntries(paths.map((path) => [path, 'edited' as const])) },
  objections: without(answers.objections, paths),
});

/** Hides the errors of fields, as if nobody had edited them. */
export const withoutRemarks = (answers: WTaxAnswers, ...paths: string[]): WTaxAnswers => ({
  ...answers,
  checks: without(answers.checks, paths),
  objections: without(answers.objections, paths),
});

const valueAt = (answers: WTaxAnswers, path: string) =>
  path.split('.').reduce<unknown>((part, name) => (isGroup(part) ? part[name] : undefined), answers);

const without = <Value>(record: Readonly<Record<string, Value>>, names: readonly string[]) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));
