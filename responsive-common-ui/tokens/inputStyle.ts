import type { CSSProperties } from 'react';
import { KOL_BODY_1, KOL_COLORS, KOL_FONT_FAMILY } from './tokens.ts';

const FONT = { fontSize: KOL_BODY_1.FONT_SIZE, lineHeight: KOL_BODY_1.LINE_HEIGHT_24 };

/** The look that the labelled input boxes share. */
export const COMMON_INPUT_STYLE = {
  label: { ...FONT, color: KOL_COLORS.TERTIARY_TEXT, fontFamily: KOL_FONT_FAMILY.REGULAR },
  /** Moves the label up once the box has a value or the focus. */
  labelShrink: { transform: 'translate(0, 1.5px) scale(0.875)' },
  input: { ...FONT, color: KOL_COLORS.PRIMARY_TEXT, fontFamily: KOL_FONT_FAMILY.LIGHT_BOLD },
  inputFormControl: { marginTop: '24px' },
  container: { height: '68px' },
} as const satisfies Record<string, CSSProperties>;

export const COMMON_LABEL_FONT_CSS = COMMON_INPUT_STYLE.label;
export const COMMON_INPUT_FONT_CSS = COMMON_INPUT_STYLE.input;
