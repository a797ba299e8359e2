import type { Slide } from './useSlideEnd.ts';

/** What the owner of a panel asks for. */
interface StackState {
  showStack: boolean;
  isHidden: boolean;
}

/** The panel's slide after its owner has changed what is asked for; none while the panel is closed. */
export function stackSlide(slide: Slide | undefined, before: StackState, now: StackState): Slide | undefined {
  if (now.showStack && !before.showStack) return 'slideRightToCenter';
  if (slide === 'slideCenterToRight') return now.showStack ? slide : undefined;
  if (slide && now.isHidden) return 'slideCenterToLeft';
  return slide === 'slideCenterToLeft' ? 'slideLeftToCenter' : slide;
}
