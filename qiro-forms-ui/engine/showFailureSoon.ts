import { scrollIntoViewSoon } from './scrollIntoViewSoon.ts';

const TAKES_FOCUS = ':is(input, select):enabled, [tabindex="-1"]';

/** Brings what is wrong into view. The focus goes to its control, where the participant mends it. */
export async function showFailureSoon(find: () => Element | null): Promise<void> {
  let place = (await scrollIntoViewSoon(find)) ?? null;
  // A message stands beside its control.
  while (place && !place.matches(TAKES_FOCUS))
    place = place.querySelector(TAKES_FOCUS) ?? place.parentElement;
  if (place instanceof HTMLElement) place.focus({ preventScroll: true });
}
