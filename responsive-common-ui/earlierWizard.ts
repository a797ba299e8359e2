import { useInitialRender } from './hooks/useInitialRender.ts';
import { useOnResizeHandler } from './hooks/useOnResizeHandler.ts';
import { useOnScrollHandler } from './hooks/useOnScrollHandler.ts';
import { handlePostMessage } from './host/hostMessage.ts';
import { earlierWizardKit, startKitLine } from './line.ts';
import { debounce } from './timing/debounce.ts';
import { getNow } from './timing/getNow.ts';
import { throttle } from './timing/throttle.ts';
import { KOL_COLORS as ALL_COLORS } from './tokens/tokens.ts';

export * from './everyRelease.ts';
export { COLORS as KOL_COLORS };

export const hooks = { useInitialRender, useOnResizeHandler, useOnScrollHandler };
export const utils = { debounce, getNow, handlePostMessage, throttle };

const { BLACK_DARKEST, BLUE_PREFILL, LEMONGRASS, ...COLORS } = ALL_COLORS;

startKitLine(earlierWizardKit);
