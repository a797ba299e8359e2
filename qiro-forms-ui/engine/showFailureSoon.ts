import { scrollIntoViewSoon } from './scrollIntoViewSoon.ts';

const TAKES_FOCUS = ':is(input, select):enabled, [tabindex="-1"]';

/** Brings an error into view, and gives the focus to the control where the participant can mend it. */
export async function showFailureSoon(find: () => Element | null): Promise<void> {
  let place = await scrollIntoViewSoon(find);
  // `find` may give the message, which stands beside its control.
  while (place && !place.matches(TAKES_FOCUS))
    place = place.querySelector(TAKES_FOCUS) ?? place.parentElement;
  if (place instanceof HTMLElement) place.focus({ preventScroll: true });
}
