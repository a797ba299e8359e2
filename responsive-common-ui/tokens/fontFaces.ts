const FACES = [
  'HouseLight',
  'HouseLightBold',
  'HouseLightItalic',
  'HouseRegular',
  'HouseRegularBold',
  'HouseRegularItalic',
];

const FORMATS = { eot: 'embedded-opentype', woff2: 'woff2', woff: 'woff', ttf: 'truetype' };

/**
 * The style rules that load the house typeface. A page's typefaces stand in the folder "fonts" beside its
 * scripts: `scriptUrl` is the `import.meta.url` of the page's own module.
 */
export function fontFaces(scriptUrl: string, display: 'auto' | 'swap' | 'fallback' = 'auto'): string {
  return FACES.map((face) => {
    const sources = Object.entries(FORMATS).map(
      ([ending, format]) => `url("${new URL(`fonts/${face}.${ending}`, scriptUrl)}") format("${format}")`,
    );
    return `@font-face { font-family: "${face}"; font-display: ${display}; src: ${sources.join(', ')}; }`;
  }).join('\n');
}
