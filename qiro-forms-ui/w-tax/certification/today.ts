import type { DateArray } from '@zek/responsive-common-ui';

/** The day on which a form is signed. */
export function today(): DateArray {
  const now = new Date();
  return [now.getFullYear(), now.getMonth() + 1, now.getDate()];
}
