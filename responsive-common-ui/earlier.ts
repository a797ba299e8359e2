/* The kit as release 1.3.0 offers it. */
import { KOL_COLORS as ALL_COLORS } from './tokens/tokens.ts';

export * from './everyRelease.ts';

// What the kit of the earlier transaction wizard lacks.

export { MuiTooltip, type MuiTooltipProps } from './components/overlays/MuiTooltip.tsx';
export { ROverflowTooltip, type ROverflowTooltipProps } from './components/renderers/ROverflowTooltip.tsx';
export { hooks } from './hooks/index.ts';
export { KOL_DATEPICKER_THEME } from './tokens/datePickerTheme.ts';
export { KOL_SPACING } from './tokens/tokens.ts';
export { utils } from './utils.ts';

const { BLACK_DARKEST, ...KOL_COLORS } = ALL_COLORS;

export { KOL_COLORS };
