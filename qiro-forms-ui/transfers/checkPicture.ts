/*
 * Draws the sample check as SVG text and packs it into a data URI once, when the module loads.
 * Small helpers return the markup for texts, lines and pointers, with colors from the shared
 * palette.
 */
import { KOL_COLORS } from '@zek/responsive-common-ui';

const { PRIMARY_TEXT, TERTIARY_TEXT, CONCRETE, STONE, LINK, WHITE } = KOL_COLORS;

/**
 * `y` is the baseline of the text. The content goes into the markup as it stands, so it has to be
 * valid SVG text already.
 */
const text = (x: number, y: number, size: number, color: string, content: string, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${color}" text-anchor="${anchor}">${content}</text>`;
const rule = (path: string) => `<path d="${path}" stroke="${STONE}"/>`;
/**
 * The check ends at y = 151, so the stroke runs from 152 to 162 with the label below it. `x` has
 * to be that of the number above, as 60 is for the routing number.
 */
const pointer = (x: number, label: string) =>
  `<path d="M${x} 152v10" stroke="${LINK}" stroke-width="1.5"/>${text(x, 174, 11, LINK, label, 'middle')}`;

/** A sample check, with the names of the numbers at its lower edge. */
export const checkPicture = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180" font-family="Arial, Helvetica, sans-serif">
  <rect x="1" y="1" width="318" height="150" rx="6" fill="${CONCRETE}" stroke="${STONE}"/>
  ${text(14, 24, 12, PRIMARY_TEXT, 'Your Name')}${text(14, 38, 10, TERTIARY_TEXT, 'Your Address')}
  ${text(306, 24, 12, PRIMARY_TEXT, '0101', 'end')}
  ${text(196, 46, 10, TERTIARY_TEXT, 'Date')}${rule('M222 47h84')}
  ${text(14, 72, 10, TERTIARY_TEXT, 'Pay to')}${rule('M48 73h180')}
  <rect x="238" y="58" width="68" height="18" fill="${WHITE}" stroke="${STONE}"/>${text(244, 71, 10, TERTIARY_TEXT, '$')}
  ${rule('M14 94h292')}
  ${text(14, 116, 10, TERTIARY_TEXT, 'Memo')}${rule('M48 117h92M196 117h110')}
  <g font-family="Courier New, monospace">
    ${text(60, 141, 13, PRIMARY_TEXT, '012345678', 'middle')}
    ${text(170, 141, 13, PRIMARY_TEXT, '000123456789', 'middle')}
    ${text(272, 141, 13, PRIMARY_TEXT, '0101', 'middle')}
  </g>
  ${pointer(60, 'Routing Number')}${pointer(170, 'Account Number')}${pointer(272, 'Check Number')}
</svg>`,
)}`;
