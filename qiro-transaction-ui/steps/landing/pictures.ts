/*
 * Builds the line drawings of the landing page, stored under the names by which its statements
 * look them up.
 */
import { picture, stroke } from '@zek/responsive-common-ui/icon';

/**
 * Used in the rectangle's markup and in the strokes, which keeps them alike.
 */
const COLOR = '#1c1c1c';

/** A card, arrows and a rising line. */
export const pictures = {
  credit: picture(
    40,
    `<rect x="5" y="10" width="30" height="20" rx="2.5" stroke="${COLOR}" stroke-width="1.6"/>${stroke('M5 16h30M10 24.5h8', COLOR, 1.6)}`,
  ),
  transactions: picture(40, stroke('M8 15h23M25 9l6 6-6 6M32 26H9M15 20l-6 6 6 6', COLOR, 1.6)),
  equities: picture(40, stroke('M6 33h28M8 27l8-9 6 5 11-14M26 9h7v7', COLOR, 1.6)),
};
