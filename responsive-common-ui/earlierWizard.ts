/* The kit of the earlier transaction wizard, which offers less than 1.3.0. Whoever imports it draws with its looks. */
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

const { BLACK_DARKEST, BLUE_PREFILL, LEMONGRASS, ...KOL_COLORS } = ALL_COLORS;

export { KOL_COLORS };

export const hooks = { useInitialRender, useOnResizeHandler, useOnScrollHandler };
export const utils = { debounce, getNow, handlePostMessage, throttle };

startKitLine(earlierWizardKit);
