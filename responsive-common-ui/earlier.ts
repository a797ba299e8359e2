import { KOL_COLORS as ALL_COLORS } from './tokens/tokens.ts';

export * from './everyRelease.ts';

// What the earlier transaction wizard lacks, in whole or in part.

export { MuiTooltip, type MuiTooltipProps } from './components/overlays/MuiTooltip.tsx';
export { ROverflowTooltip, type ROverflowTooltipProps } from './components/renderers/ROverflowTooltip.tsx';
export { hooks } from './hooks/index.ts';
export { KOL_DATEPICKER_THEME } from './tokens/datePickerTheme.ts';
export { KOL_SPACING } from './tokens/tokens.ts';
export { utils } from './utils.ts';
export { COLORS as KOL_COLORS };

const { BLACK_DARKEST, ...COLORS } = ALL_COLORS;
