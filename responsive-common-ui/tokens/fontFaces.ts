const FACES = [
  'HouseLight',
  'HouseLightBold',
  'HouseLightItalic',
  'HouseRegular',
  'HouseRegularBold',
  'HouseRegularItalic',
];

const FORMATS = { eot: 'embedded-opentype', woff2: 'woff2', woff: 'woff', ttf: 'truetype' };

/** The addresses of the files that were in the folder when the page was built. */
const files = import.meta.glob<string>('./fonts/*', { eager: true, query: '?url', import: 'default' });

/**
 * The style rules of the house typeface. Where its files are missing, nothing is asked for: a face shows only if
 * the phone has it.
 */
export function fontFaces(display: 'auto' | 'swap' | 'fallback' = 'auto'): string {
  return FACES.map((face) => {
    const sources = Object.entries(FORMATS).flatMap(([ending, format]) => {
      const address = files[`./fonts/${face}.${ending}`];
      return address ? [`url("${address}") format("${format}")`] : [];
    });
    const source = sources.join(', ') || `local("${face}")`;
    return `@font-face { font-family: "${face}"; font-display: ${display}; src: ${source}; }`;
  }).join('\n');
}
