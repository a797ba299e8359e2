/*
 * Builds the pictures once, when the module loads: `stroke` turns path data and a colour, at times
 * with a width, into a line, and `picture` wraps the drawing at the size given first. Paths are
 * drawn to that size, so both have to change together: the circle in a picture of 80 is centred on
 * 40 with radius 38.
 */
import { KOL_COLORS } from '@zek/responsive-common-ui';
import { PICTURE_COLORS, picture, stroke } from '@zek/responsive-common-ui/icon';

const { PRIMARY_TEXT, RED, LEMONGRASS } = KOL_COLORS;

/** The pictures of the wizards, as addresses that an `img` can show. */
export const WizardPicture = {
  Success: picture(
    80,
    `<circle cx="40" cy="40" r="38" fill="${LEMONGRASS}"/>${stroke('M25 41l10.5 10.5L56 30', PRIMARY_TEXT, 3)}`,
  ),
  Warning: picture(
    80,
    `<circle cx="40" cy="40" r="38" stroke="${RED}" stroke-width="2.5"/>${stroke('M40 22v24M40 56.5v.5', RED, 4)}`,
  ),
  Contribution: picture(32, stroke('M6 22h20v4H6zM8 22v-4h16v4M16 5v9M12 10.5l4 4 4-4', PRIMARY_TEXT)),
  Distribution: picture(32, stroke('M5 10h17M18 6l4 4-4 4M27 22H10M14 18l-4 4 4 4', PRIMARY_TEXT)),
  Taxes: picture(
    32,
    stroke('M8 4h16v24l-4-2.5-4 2.5-4-2.5L8 28zM12.5 19.5l7-8M13 12.2v.1M19 18.8v.1', PRIMARY_TEXT),
  ),
  GreenTick: picture(20, stroke('M3.5 10.5l4.5 4.5 8.5-10', PICTURE_COLORS.GREEN, 2.5)),
  RedCross: picture(16, stroke('M3 3l10 10M13 3L3 13', RED, 2)),
  Confirmation: picture(32, stroke('M7 5h18v22H7zM11.5 16.5l3 3 6-6.5', PRIMARY_TEXT)),
} as const;
