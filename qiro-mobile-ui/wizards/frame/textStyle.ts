import { KOL_BODY_2, KOL_BODY_3, KOL_COLORS, KOL_FONT_FAMILY } from '@zek/responsive-common-ui';
import type { CSSProperties } from 'react';

/** How the values of a wizard's summary are written: larger and light on its first page. */
export const getTextStyle = (isLight: boolean): CSSProperties => ({
  fontFamily: isLight ? KOL_FONT_FAMILY.LIGHT : KOL_FONT_FAMILY.REGULAR,
  fontSize: isLight ? KOL_BODY_2.FONT_SIZE : KOL_BODY_3.FONT_SIZE,
  lineHeight: isLight ? KOL_BODY_2.LINE_HEIGHT : KOL_BODY_3.LINE_HEIGHT,
  color: KOL_COLORS.PRIMARY_TEXT,
});
