import { type DateArray, utils } from '@zek/responsive-common-ui';
import type { ValidationKey } from '../../texts/index.ts';

/** The latest date of birth that the forms take: the 18th birthday was yesterday. */
export function latestBirthDate(now = new Date()): Date {
  const date = new Date(now);
  date.setFullYear(now.getFullYear() - 18, now.getMonth(), now.getDate() - 1);
  return date;
}

export function birthDateFailure(birthDate: DateArray | null, now?: Date): ValidationKey | '' {
  const date = utils.arrayToDate(birthDate);
  if (!date) return 'validation.birthdate.invalid';
  return date > latestBirthDate(now) ? 'validation.birthdate.invalid_max_date' : '';
}
