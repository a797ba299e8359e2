import { type RefObject, useEffectEvent, useLayoutEffect } from 'react';
import { useAppSelector } from '#core/state.ts';
import { focusHeading, useBusyFocus } from '#core/steps/focusHeading.ts';
import { useStepName } from '#core/steps/useSteps.ts';

/** Begins each step at the first heading of its page. The last step comes later and begins at its own. */
export function useStepFocus(page: RefObject<HTMLElement | null>, isShown: boolean, isBusy: boolean): void {
  const step = useStepName();
  const hasBegun = useAppSelector(({ order }) => order.completed !== null);
  const focus = useEffectEvent(() => {
    // A wizard that has just been opened takes no focus. After Refresh, an element around the step has it.
    const hasFocus = document.activeElement !== document.body;
    if (!(hasBegun || hasFocus) || step === 'finish') return;
    focusHeading(page.current?.querySelector<HTMLElement>('h1, h3') ?? null);
  });
  // Chosen options scroll into view in an effect: the page has to start at its top before that.
  useLayoutEffect(() => {
    if (isShown && step) focus();
  }, [isShown, step]);
  useBusyFocus(isBusy);
}
