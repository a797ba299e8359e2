import { firstFailure, lastFailure, type Rule } from '../../engine/rules/rules.ts';
import type { FieldState } from '../../engine/store/field.ts';
import type { WTaxAnswers } from './wTaxAnswers.ts';

const SPEAKING_RULE = { edited: firstFailure, checked: lastFailure };

/**
 * A field as its control shows it. While it is edited, the first rule that it breaks speaks; once the whole step
 * was checked, the last one. Where it breaks none, the services may still object.
 */
export function toField<Value>(
  { checks, objections }: WTaxAnswers,
  path: string,
  value: Value,
  rules: readonly Rule[] = [],
): FieldState<Value> {
  const check = checks[path];
  const failure = check ? SPEAKING_RULE[check](rules, value, () => undefined) : '';
  const error = failure || objections[path] || '';
  return { value, isDirty: check !== undefined, isValid: error === '', error };
}

/** Lets fields say from now on what is wrong with them. What the services said of them before is settled. */
export const withEdited = (answers: WTaxAnswers, ...paths: string[]): WTaxAnswers => ({
  ...answers,
  checks: { ...answers.checks, ...Object.fromEntries(paths.map((path) => [path, 'edited' as const])) },
  objections: without(answers.objections, paths),
});

/** Takes back all that is said of fields. */
export const withoutRemarks = (answers: WTaxAnswers, ...paths: string[]): WTaxAnswers => ({
  ...answers,
  checks: without(answers.checks, paths),
  objections: without(answers.objections, paths),
});

const without = <Value>(record: Readonly<Record<string, Value>>, names: readonly string[]) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));
