import { isRecord } from '@zek/responsive-common-ui/host';
import {
  FRACTIONAL_SHARE_FLAG,
  MASKED_VALUE,
  TRANSACTION_WIZARD_DISABLE,
} from '../configuration/appConfig.ts';
import type { SofCodeSetting } from '../requests/replies/index.ts';

/** Whether the number that a value begins with is zero: 0, "0.00", "0 USD". */
export const isZero = (value: unknown) => Number.parseFloat(String(value)) === 0;

const hasSetting = (settings: readonly SofCodeSetting[], code: number) =>
  settings.some(({ sofCode }) => String(sofCode) === String(code));

export const isTransactionWizardDisabled = (settings: readonly SofCodeSetting[] = []) =>
  hasSetting(settings, TRANSACTION_WIZARD_DISABLE);

export const isFractionalShareEnabled = (settings: readonly SofCodeSetting[] = []) =>
  hasSetting(settings, FRACTIONAL_SHARE_FLAG.SOF_CODE);

/** Whether two lists have equal members at every position. */
export const arraysEqual = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((member, index) => member === other[index]);

/** Hides an encrypted identifier, which ends in "==", from the participant's eyes. */
export function maskEncrypted<Value>(value: Value): Value | string {
  return typeof value === 'string' && value.trim().endsWith('==') ? MASKED_VALUE : value;
}

/**
 * The same state without its errors: the outermost `error` of every branch becomes null. Only the path to
 * a cleared error is copied; lists, dates, functions and file contents stay the objects that they are.
 */
export function clearErrors<State>(state: State): State {
  if (!isBranch(state)) return state;
  if ('error' in state) return state.error === null ? state : { ...state, error: null };

  let cleared = state;
  for (const [name, member] of Object.entries(state)) {
    const clearedMember = clearErrors(member);
    if (clearedMember !== member) cleared = { ...cleared, [name]: clearedMember };
  }
  return cleared;
}

function isBranch(value: unknown): value is Record<string, unknown> {
  return isRecord(value) && Object.getPrototypeOf(value) === Object.prototype;
}
