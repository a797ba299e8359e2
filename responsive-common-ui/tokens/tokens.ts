/** The kit's palette. The same values stand in tokens.css for style sheets; a test holds the two together. */
export const KOL_COLORS = {
  LINK: '#007099',
  KIWI: '#d7d760',
  LEMONGRASS: '#DEDFB3',
  PRIMARY_TEXT: '#1c1c1c',
  TERTIARY_TEXT: '#646464',
  TERTIARY_TEXT_CUSTOM: '#3a3a3a',
  CONCRETE: '#f5f5f5',
  CHARLOTTE: '#e6f5fb',
  TUNDORA: '#444444',
  RED: '#e60000',
  RED_CUSTOM: '#ff0000',
  WHITE: '#ffffff',
  BLACK: '#000000',
  BLACK_DARKEST: '#090A0A',
  BLACK_OVERLAY: 'rgba(0, 0, 0, 0.6)',
  MERCURY: '#e6e6e6',
  ALTO: '#d7d7d7',
  GEYSER: '#dee2e9',
  LAGOON: '#009bd2',
  ERROR_BG: '#f7e1df',
  STONE: '#bebebe',
  GALLERY: '#eeeeee',
  CHESTNUT: '#9a3d37',
  INFO: '#dee2e9',
  BLUE_PREFILL: '#deeaf2',
} as const;

/** Colours that only the kit's pictures have. */
export const PICTURE_COLORS = { GREEN: '#3d7a3a', AMBER: '#e0a526' } as const;

/**
 * Sizes are strings with their unit, ready for a style object. This text has two line heights to
 * choose from; the input boxes take the one of 24px.
 */
export const KOL_BODY_1 = { FONT_SIZE: '16px', LINE_HEIGHT_22: '22px', LINE_HEIGHT_24: '24px' } as const;
export const KOL_BODY_2 = { FONT_SIZE: '14px', LINE_HEIGHT: '22px' } as const;
export const KOL_BODY_3 = { FONT_SIZE: '12px', LINE_HEIGHT: '16px' } as const;
export const KOL_HEADER_4 = { FONT_SIZE: '24px', LINE_HEIGHT_32: '32px' } as const;
export const KOL_HEADER_5 = { FONT_SIZE: '18px', LINE_HEIGHT: '24px' } as const;

export const KOL_SPACING = { S: '8px', M: '16px', L: '24px', XL: '32px' } as const;

/**
 * A whole value for the border shorthand: '#d7d7d7' gives "1px solid #d7d7d7".
 */
export const KOL_BORDER = (color: string) => `1px solid ${color}`;

/** Names of the key frames in tokens.css. */
export const KOL_ANIMATION = { FADE_IN: 'kol-fade-in', SPIN: 'kol-spin' } as const;

/**
 * The first name in each list has to match a face in fontFaces.ts letter for letter, or the
 * browser moves on to Arial. Bold is a family of its own here, not a font weight, so a style picks
 * it by LIGHT_BOLD alone.
 */
export const KOL_FONT_FAMILY = {
  REGULAR: '"HouseRegular", Arial, Helvetica, sans-serif',
  LIGHT: '"HouseLight", Arial, Helvetica, sans-serif',
  LIGHT_BOLD: '"HouseLightBold", Arial, Helvetica, sans-serif',
} as const;
