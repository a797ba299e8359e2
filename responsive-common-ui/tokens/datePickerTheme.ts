import type { CSSProperties } from 'react';
import { KOL_COLORS, KOL_FONT_FAMILY } from './tokens.ts';

const { CONCRETE, LINK, PRIMARY_TEXT, TUNDORA } = KOL_COLORS;
const fontFamily = KOL_FONT_FAMILY.REGULAR;

/** The look of the calendar, by its parts. */
export const KOL_DATEPICKER_THEME = {
  view: { maxWidth: '100%' },
  toolbar: { backgroundColor: CONCRETE },
  toolbarText: { color: LINK, fontFamily },
  selectedToolbarText: { color: PRIMARY_TEXT },
  day: { color: PRIMARY_TEXT, fontFamily },
  /** Also while the pointer is over it. */
  selectedDay: { backgroundColor: TUNDORA, fontFamily },
  disabledDay: { color: CONCRETE },
  today: { color: PRIMARY_TEXT },
} as const satisfies Record<string, CSSProperties>;
