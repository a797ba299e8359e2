export * from './everyRelease.ts';

// What the earlier releases lack, in whole or in part.

export { Combobox, type ComboboxProps } from './components/inputs/Combobox.tsx';
export { MuiTooltip, type MuiTooltipProps } from './components/overlays/MuiTooltip.tsx';
export { ROverflowTooltip, type ROverflowTooltipProps } from './components/renderers/ROverflowTooltip.tsx';
export { hooks } from './hooks/index.ts';
export { KOL_DATEPICKER_THEME } from './tokens/datePickerTheme.ts';
export { COMMON_INPUT_FONT_CSS, COMMON_INPUT_STYLE, COMMON_LABEL_FONT_CSS } from './tokens/inputStyle.ts';
export { KOL_COLORS, KOL_SPACING } from './tokens/tokens.ts';
export { utils } from './utils.ts';
