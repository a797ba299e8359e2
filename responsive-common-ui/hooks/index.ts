import { useInitialRender } from './useInitialRender.ts';
import { useIsOverflow } from './useIsOverflow.ts';
import { useOnResizeHandler } from './useOnResizeHandler.ts';
import { useOnScrollHandler } from './useOnScrollHandler.ts';
import { useWindowSize } from './useWindowSize.ts';

/** What a control calls while it is drawn, to follow the window and its own size. */
export const hooks = {
  useInitialRender,
  useIsOverflow,
  useOnResizeHandler,
  useOnScrollHandler,
  useWindowSize,
};
