/*
 * Draws the page's pictures as inline SVG in the kit's colors, for use as image sources.
 */
import { KOL_COLORS } from '@zek/responsive-common-ui';
import { picture, stroke } from '@zek/responsive-common-ui/icon';

const { PRIMARY_TEXT, STONE, CONCRETE, LINK, WHITE } = KOL_COLORS;

/**
 * The shaft runs left from x = 20 to x = 4; the head's tip, (10 - 6, 6 + 6), meets its end at (4,
 * 12).
 */
export const backPicture = picture(24, stroke('M20 12H4M10 6l-6 6 6 6', PRIMARY_TEXT));

/** A form that has arrived. */
export const submittedPicture = picture(
  80,
  `<path d="M20 10h28l12 12v48H20z" fill="${CONCRETE}" stroke="${STONE}" stroke-width="2"/>${stroke('M48 10v12h12M28 34h24M28 42h14', STONE, 2)}
  <circle cx="58" cy="60" r="14" fill="${LINK}"/>${stroke('M51.5 60.5l4.5 4.5 8.5-9.5', WHITE, 3)}`,
);
