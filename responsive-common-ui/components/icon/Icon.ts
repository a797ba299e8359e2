/*
 * Builds the kit's pictures as SVG text and turns them into `data:` addresses, so an `img` can
 * show them without a request. `stroke` and `disc` write the shapes, `picture` wraps and encodes
 * them, and `Icon` holds the results, made once when the module loads. A picture in an `img` takes
 * no styles from the page, so its colors have to be written into it.
 */
import { KOL_COLORS, PICTURE_COLORS } from '../../tokens/tokens.ts';

const { LINK, PRIMARY_TEXT, TERTIARY_TEXT, WHITE, BLACK, RED, CHESTNUT, STONE } = KOL_COLORS;
const { GREEN, AMBER } = PICTURE_COLORS;

export { PICTURE_COLORS };

/** A picture of `size` by `size` units as an address that an `img` can show. */
export function picture(size: number, content: string): string {
  // The view box equals the size, so one unit of a path is one pixel at natural size. Nothing is
  // filled unless a shape says so. The round caps turn a tiny stroke such as `v.1` into the dot of
  // an icon.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${size} ${size}" fill="none" stroke-linecap="round" stroke-linejoin="round">${content}</svg>`;
  // Encoding is needed because a bare `#` would cut the address short.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

/** A stroke along `path`, as part of a picture. */
export const stroke = (path: string, color: string, width = 1.5) =>
  `<path d="${path}" stroke="${color}" stroke-width="${width}"/>`;

/**
 * Fits a picture of 24 units, leaving 2 free on each side.
 */
const disc = (color: string) => `<circle cx="12" cy="12" r="10" fill="${color}"/>`;

/** The pictures that the kit's controls show. */
export const Icon = {
  ArrowDown: picture(16, stroke('M4 6l4 4 4-4', LINK)),
  ArrowUp: picture(24, stroke('M12 19V5M6 11l6-6 6 6', PRIMARY_TEXT, 2)),
  BigArrowDown: picture(24, stroke('M5 9l7 7 7-7', LINK, 2)),
  BigArrowUp: picture(24, stroke('M5 15l7-7 7 7', LINK, 2)),
  Calendar: picture(
    24,
    `<rect x="4" y="5.5" width="16" height="14.5" rx="1.5" stroke="${TERTIARY_TEXT}" stroke-width="1.5"/>${stroke('M4 10h16M8.5 3.5v4M15.5 3.5v4', TERTIARY_TEXT)}`,
  ),
  Checkmark: picture(16, stroke('M3 8.5l3.5 3.5L13 4.5', PRIMARY_TEXT)),
  CheckmarkThick: picture(16, stroke('M3 8.5l3.5 3.5L13 4.5', WHITE, 2.5)),
  ChevronDown: picture(24, stroke('M6 9.5l6 6 6-6', PRIMARY_TEXT)),
  CloseMark: picture(24, stroke('M6 6l12 12M18 6L6 18', PRIMARY_TEXT)),
  IconError: picture(24, `${disc(CHESTNUT)}${stroke('M12 7v6M12 16.6v.1', WHITE, 2)}`),
  IconInfo: picture(24, `${disc(LINK)}${stroke('M12 11.5v5M12 7.6v.1', WHITE, 2)}`),
  IconOk: picture(24, `${disc(GREEN)}${stroke('M7.5 12.5l3 3 6-6.5', WHITE, 2)}`),
  IconWarn: picture(
    24,
    `<path d="M12 3.5l9.5 16.5h-19z" fill="${AMBER}" stroke="${AMBER}" stroke-width="1.5"/>${stroke('M12 9.5v5M12 17.3v.1', BLACK, 2)}`,
  ),
  Info: picture(
    24,
    `<circle cx="12" cy="12" r="9.5" stroke="${LINK}" stroke-width="1.5"/>${stroke('M12 11v6M12 7.4v.1', LINK, 1.8)}`,
  ),
  RedTick: picture(24, stroke('M5 12.5l4.5 4.5L19 7.5', RED, 2)),
  Refresh: picture(24, stroke('M19 12a7 7 0 1 1-2.2-5.1M19 4v4h-4', LINK, 1.8)),
  SelectorArrowRight: picture(24, stroke('M9.5 6l6 6-6 6', PRIMARY_TEXT)),
  Spinner: picture(26, `<path d="M13 1.5A11.5 11.5 0 1 0 24.5 13" stroke="${STONE}" stroke-width="1.5"/>`),
} as const;
