/*
 * Runs one small wizard through the step functions: which earlier step still holds somebody up,
 * and which neighbours and number a step has. The journeys are plain data, so whether "account" is
 * on the way and what is complete vary independently.
 */
import { expect, test } from 'vitest';
import { asksNothing, countSteps, incompleteBefore, stepBeside, type WizardStep } from './steps.ts';

interface Journey {
  isSold?: boolean;
  complete?: readonly string[];
}

const completes = (name: string) => (journey: Journey) => journey.complete?.includes(name) ?? false;

const STEPS = [
  { name: 'start', isComplete: asksNothing, isUncounted: true },
  { name: 'amount', isComplete: completes('amount') },
  { name: 'account', isTaken: ({ isSold }) => isSold === true, isComplete: completes('account') },
  { name: 'summary', isComplete: completes('summary') },
] as const satisfies readonly WizardStep<string, Journey>[];

test.each<[Journey, opened: string, belongs: string | undefined]>([
  [{}, 'start', undefined],
  [{}, 'amount', undefined],
  [{}, 'summary', 'amount'],
  [{ complete: ['amount'] }, 'summary', undefined],
  // Who has left out several, begins with the first.
  [{ isSold: true }, 'summary', 'amount'],
  // An answer can bring back a step that was not on the way.
  [{ isSold: true, complete: ['amount'] }, 'summary', 'account'],
  [{ isSold: true, complete: ['account'] }, 'summary', 'amount'],
  [{ isSold: true, complete: ['amount', 'account'] }, 'summary', undefined],
  [{}, 'unknown', undefined],
])('with %j, whoever opens "%s" belongs at %s', (journey, opened, belongs) => {
  // The type arguments widen the names to string. Inferred from STEPS they would be its literal
  // names, and a plain string such as "unknown" would not compile.
  expect(incompleteBefore<Journey, WizardStep<string, Journey>>(STEPS, opened, journey)?.name).toBe(belongs);
});

test.each<[Journey, way: string[], numbers: number[]]>([
  [{}, ['start', 'amount', 'summary'], [0, 1, 2]],
  [{ isSold: true }, ['start', 'amount', 'account', 'summary'], [0, 1, 2, 3]],
])('with %j the way leads through %j', (journey, way, numbers) => {
  const steps: readonly WizardStep<string, Journey>[] = STEPS;
  for (const [index, name] of way.entries()) {
    // At the ends of the way the index falls outside the array, which gives the undefined expected
    // there.
    expect(stepBeside(steps, name, 'next', journey)?.name).toBe(way[index + 1]);
    expect(stepBeside(steps, name, 'previous', journey)?.name).toBe(way[index - 1]);
    // "start" has no number, so it gives 0 and is left out of the count: four steps on the way
    // make a count of 3.
    expect(countSteps(steps, name, journey)).toEqual({ step: numbers[index], count: way.length - 1 });
  }
});
