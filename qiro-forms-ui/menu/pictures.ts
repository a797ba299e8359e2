/*
 * Builds the menu's pictures from SVG paths in shared colours, once when the module loads, for use
 * as image sources.
 */
import { KOL_COLORS } from '@zek/responsive-common-ui';
import { picture, stroke } from '@zek/responsive-common-ui/icon';

const { LINK, STONE, CONCRETE } = KOL_COLORS;

export const viewPicture = picture(
  20,
  `<path d="M5 2.5h7l3.5 3.5v11.5H5z" stroke="${LINK}" stroke-width="1.4"/>${stroke('M12 2.5V6h3.5M7.5 10h5M7.5 13h5', LINK, 1.4)}`,
);

/**
 * A plus: both lines run from 4 to 16 and cross at 10,10.
 */
export const addPicture = picture(20, stroke('M10 4v12M4 10h12', LINK, 1.6));

/** A blank sheet on a round badge. */
export const noFormsPicture = picture(
  72,
  `<circle cx="36" cy="36" r="36" fill="${CONCRETE}"/>
  <path d="M25 19h15l8 8v26H25z" stroke="${STONE}" stroke-width="2"/>${stroke('M40 19v8h8M31 36h11M31 43h11', STONE, 2)}`,
);
