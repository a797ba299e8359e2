/*
 * Builds the flow's own pictures from SVG markup, once, when the module loads. The colours are
 * written into the markup because the screens use the results as the `src` of an image, where the
 * page's style sheets do not reach.
 */
import { picture } from '../kit/pictures/Picture.ts';
import { KOL_COLORS } from '../kit/tokens/tokens.ts';

const { ALTO, BUTTON_GREEN, CHESTNUT, CONCRETE, PRIMARY_TEXT, STONE, WHITE } = KOL_COLORS;

export const closePicture = picture(
  24,
  24,
  `<path d="M6 6l12 12M18 6L6 18" stroke="${PRIMARY_TEXT}" stroke-width="1.5"/>`,
);

/**
 * The disc spans 2 to 70 on both axes, which leaves a margin of 2 within the 72.
 */
export const successPicture = picture(
  72,
  72,
  `<circle cx="36" cy="36" r="34" fill="${BUTTON_GREEN}"/><path d="M21 37.5l10 10 20-22" stroke="${WHITE}" stroke-width="4"/>`,
);

/** A document that did not go through. */
export const errorPicture = picture(
  120,
  96,
  `<rect x="24" y="6" width="60" height="80" rx="4" fill="${CONCRETE}" stroke="${ALTO}" stroke-width="2"/>
  <path d="M36 24h36M36 36h36M36 48h20" stroke="${STONE}" stroke-width="3"/>
  <circle cx="82" cy="70" r="20" fill="${CHESTNUT}" stroke="${WHITE}" stroke-width="4"/>
  <path d="M82 60v12M82 79.5v.1" stroke="${WHITE}" stroke-width="4"/>`,
);
