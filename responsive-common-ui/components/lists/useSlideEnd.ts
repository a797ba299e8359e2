import { type RefObject, useEffect, useEffectEvent } from 'react';

/** The slides of lists and stacks, named by where the panel comes from and goes to. */
export type Slide = 'slideRightToCenter' | 'slideCenterToRight' | 'slideCenterToLeft' | 'slideLeftToCenter';

/** Calls `onEnd` when the element's slide is over: at once where animations are switched off. */
export function useSlideEnd(
  reference: RefObject<HTMLElement | null>,
  slide: Slide | undefined,
  onEnd: () => void,
): void {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!slide) return;
    let isCurrent = true;
    const animations = reference.current?.getAnimations() ?? [];
    Promise.allSettled(animations.map(({ finished }) => finished)).then(() => {
      if (isCurrent) end();
    });
    return () => {
      isCurrent = false;
    };
  }, [reference, slide]);
}
