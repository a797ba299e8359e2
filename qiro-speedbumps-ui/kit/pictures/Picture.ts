/*
 * Builds the kit's pictures as SVG text and turns each into a data address, so that an `img` shows
 * it without a request of its own. Small helpers give the markup for strokes and discs, `picture`
 * wraps it in a sized `svg`, and `Picture` collects the results. All of this runs once, while the
 * module loads, so the helper constants must stand above `Picture`.
 */
import { INFO_DISC, KOL_COLORS } from '../tokens/tokens.ts';

const { PRIMARY_TEXT, TUNDORA, MERCURY, RED, WHITE, CHESTNUT, BUTTON_GREEN, WARNING_BG, LINK } = KOL_COLORS;

/** A picture of `width` by `height` units as an address that an `img` can show. */
export function picture(width: number, height: number, content: string): string {
  // An `img` reads SVG as XML, which needs the `xmlns`. The content inherits `fill="none"` and the
  // round ends; these make a path as short as "v.1" show as a dot.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none" stroke-linecap="round" stroke-linejoin="round">${content}</svg>`;
  // Encoding is needed because a bare "#" in the markup would start the address's fragment and cut
  // the picture off there.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

const stroke = (path: string, color: string, width = 1) =>
  `<path d="${path}" stroke="${color}" stroke-width="${width}"/>`;

/**
 * Shared by `EyeOpen` and `EyeCrossedOut`, which only adds a slash, so a change here alters both.
 */
const eye = `${stroke('M1 8s2.6-4.5 7-4.5S15 8 15 8s-2.6 4.5-7 4.5S1 8 1 8z', TUNDORA)}<circle cx="8" cy="8" r="2" stroke="${TUNDORA}"/>`;

/**
 * For pictures of 24 by 24: it reaches from 1 to 23, leaving one unit free on each side.
 */
const disc = (color: string) => `<circle cx="12" cy="12" r="11" fill="${color}"/>`;

/** The arc grows and shrinks while it turns, in one cycle of three seconds. */
const turningArc = `
  <circle cx="27.5" cy="27.5" r="25" stroke="${RED}" stroke-width="3" pathLength="100" stroke-dasharray="1 100">
    <animate attributeName="stroke-dasharray" values="1 100;70 100;1 100" dur="3s" repeatCount="indefinite" calcMode="spline" keyTimes="0;0.5;1" keySplines="0.4 0 0.6 1;0.4 0 0.6 1"/>
    <animateTransform attributeName="transform" type="rotate" from="0 27.5 27.5" to="1080 27.5 27.5" dur="3s" repeatCount="indefinite"/>
  </circle>`;

/** The pictures that the kit's controls show. */
export const Picture = {
  ChevronDown: picture(16, 16, stroke('M3 5.5l5 5 5-5', PRIMARY_TEXT)),
  ChevronUp: picture(16, 16, stroke('M3 10.5l5-5 5 5', PRIMARY_TEXT)),
  Clear: picture(17, 16, stroke('M3.5 3l10 10M13.5 3l-10 10', TUNDORA)),
  ChevronRight: picture(16, 16, stroke('M5.5 3l5 5-5 5', LINK)),
  Close: picture(24, 24, stroke('M5 5l14 14M19 5L5 19', PRIMARY_TEXT)),
  Error: picture(24, 24, `${disc(CHESTNUT)}${stroke('M12 6.5v7M12 17v.1', WHITE, 2)}`),
  EyeCrossedOut: picture(16, 16, `${eye}${stroke('M2.5 13.5l11-11', TUNDORA)}`),
  EyeOpen: picture(16, 16, eye),
  Info: picture(24, 24, `${disc(INFO_DISC)}${stroke('M12 11v6M12 7v.1', WHITE, 2)}`),
  Spinner: picture(
    55,
    55,
    `<circle cx="27.5" cy="27.5" r="25" stroke="${MERCURY}" stroke-width="3"/>${turningArc}`,
  ),
  Success: picture(24, 24, `${disc(BUTTON_GREEN)}${stroke('M7 12.5l3.5 3.5L17 9', WHITE, 2)}`),
  Warning: picture(
    24,
    24,
    `<path d="M12 2.5l10.5 18.5h-21z" fill="${WARNING_BG}" stroke="${WARNING_BG}"/>${stroke('M12 9v6M12 18v.1', PRIMARY_TEXT, 2)}`,
  ),
} as const;
