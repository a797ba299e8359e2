/**
 * Holds the drawings of the icons as plain data, looked up by lower-case name. Small helpers turn
 * path strings into drawings, and a second table lets further names point at drawings that exist
 * already. Both tables are merged into the one that `Icon` searches. `Picture` then makes the box
 * of a drawing its `viewBox` and turns the paths into `path` elements. Colours are either
 * `currentColor`, which follows the surrounding text, or a style variable that stays the same
 * wherever the icon stands.
 */
interface Path {
  /**
   * Also serves as the React key of the path, so no two paths of one drawing may have the same
   * `d`. Coordinates count in units of the drawing's own box, not in pixels.
   */
  d: string;
  /**
   * Where it is left out, `Picture` puts in `none`; SVG by itself would fill the path with black.
   */
  fill?: string;
  /**
   * Where it is left out, the path gets no outline, and `width` has no effect.
   */
  stroke?: string;
  /**
   * Thickness in units of the box, so it scales with the picture: 1.5 in a box of 24 and 3.9 in
   * one of 64 both come to about a sixteenth of the width.
   */
  width?: number;
}

/**
 * A picture needs `width`, `height` and `paths`. The other two fields also depend on the build:
 * `Picture` checks `line.hasTitledIcons` and `line.hasSizedIcons` before it uses them. Where no
 * title is shown, the picture is hidden from screen readers.
 */
export interface Drawing {
  /**
   * Together with `height` it gives the `viewBox`: the 24 and 14 of `arrowdown` become `0 0 24
   * 14`. Neither may be 0, as SVG draws nothing in an empty box.
   */
  width: number;
  height: number;
  /**
   * Painted from first to last. In `pdf` the white lines come after the filled box, which would
   * cover them otherwise.
   */
  paths: readonly Path[];
  /** What the earlier build calls it. */
  title?: string;
  /** The earlier builds also give the drawing a size, which the frame overrules. */
  isSized?: true;
}

/** A line that takes the colour of its place. */
const stroke = (d: string, width = 1.5): Path => ({ d, stroke: 'currentColor', width });

/** A shape that takes the colour of its place. */
const shape = (d: string): Path => ({ d, fill: 'currentColor' });

/**
 * The box of 24 by 24 that many icons share, with neither title nor size. `alert` spreads the
 * result to add a title, and so gets no size in any build.
 */
const square = (...paths: Path[]): Drawing => ({ width: 24, height: 24, paths });

/** A kind of content, which the editors name. The earlier builds also give it the size of its box. */
const content = (title: string, width: number, height: number, ...paths: Path[]): Drawing => ({
  width,
  height,
  paths,
  title,
  isSized: true,
});

/**
 * Ten corners in absolute coordinates for the box of 24. They run from 1.5 to 22.5 across, which
 * leaves room at both sides for the line, half of whose width falls outside the outline.
 */
const STAR = 'M12.0 1.9L14.9 8.9L22.5 9.5L16.7 14.4L18.5 21.8L12.0 17.8L5.5 21.8L7.3 14.4L1.5 9.5L9.1 8.9Z';

/**
 * Keys must be in lower case, since `Icon` lowers a name before it looks; a key with a capital
 * would never be found. `satisfies` checks the rows against `Drawing` but keeps the exact keys, so
 * a misspelt name in `variants` does not compile. A new row also changes the counts that the test
 * of `Icon` expects, 36 names and 30 drawings.
 */
const drawings = {
  arrowdown: { width: 24, height: 14, paths: [stroke('M2 2l10 10L22 2', 2)] },
  arrowlightright: { width: 14, height: 24, paths: [stroke('M2.5 2.5L12 12l-9.5 9.5')] },
  arrowback: square(stroke('M21.5 12h-19M10 4.5L2.5 12l7.5 7.5')),
  check: square(stroke('M2.5 13l6 6L21.5 5', 2.5)),
  checklist: content(
    'checklist',
    54,
    54,
    stroke('M2.9 1.7h48.2v50.6H2.9ZM25.8 13h16.9M25.8 22.4h16.9M25.8 31.8h16.9M25.8 41.2h16.9', 3.4),
    stroke(
      'M10.1 13l2.9 2.9 5.5-6.3M10.1 22.4l2.9 2.9 5.5-6.3M10.1 31.8l2.9 2.9 5.5-6.3M10.1 41.2l2.9 2.9 5.5-6.3',
      2.9,
    ),
  ),
  document: content(
    'document',
    15,
    12,
    stroke(
      'M7.5 2.19C6.23 .92 4.01 .48 .83 .48v9.33c3.17 0 5.4 .44 6.67 1.71 1.27-1.27 3.49-1.71 6.67-1.71V.48c-3.17 0-5.4 .44-6.67 1.71Zm0 0v9.33',
      1,
    ),
  ),
  graphic: content(
    'graphic',
    61,
    62,
    stroke('M2 22.2h42v36.6H2ZM10.2 22.2V12.7h42v36.6h-8.1M18.3 12.7V3.2h40.7v36.6h-6.8', 4.1),
    stroke('M7.5 52l10.3-13.6 7.6 8.7 5.4-5.4 7.9 10.3', 3.3),
    shape('M32.4 28.2a3.5 3.5 0 1 1 0 7 3.5 3.5 0 0 1 0-7Z'),
  ),
  headphones: square(
    stroke(
      'M2.5 15v-2.5a9.5 9.5 0 0 1 19 0V15M2.5 14h4v7.5h-2a2 2 0 0 1-2-2ZM21.5 14h-4v7.5h2a2 2 0 0 0 2-2Z',
    ),
  ),
  image: square(stroke('M1.5 7h5l2-3h7l2 3h5v13.5h-21ZM12 17.5a4.2 4.2 0 1 0 0-8.4 4.2 4.2 0 0 0 0 8.4Z')),
  insights: content(
    'insights',
    64,
    45,
    stroke(
      'M18 43.2a11.8 11.8 0 1 0 0-23.6 11.8 11.8 0 0 0 0 23.6ZM46 43.2a11.8 11.8 0 1 0 0-23.6 11.8 11.8 0 0 0 0 23.6Z',
      3.7,
    ),
    stroke(
      'M7.4 25.9L13.6 5a4.2 4.2 0 0 1 3.9-3.2H22.2A4.2 4.2 0 0 1 26.3 6v5.2h11.3V6A4.2 4.2 0 0 1 41.8 1.8h4.7A4.2 4.2 0 0 1 50.4 5l6.1 20.9M29.8 27.7a4.2 4.2 0 0 1 4.4 0',
      3.7,
    ),
  ),
  interact: square(
    stroke(
      'M9.2 15.5V9a1.7 1.7 0 0 1 3.4 0v5.2l5 1.1a2.1 2.1 0 0 1 1.6 2.4l-.8 5h-7.9l-4.3-5c-1-1.2.6-2.7 1.8-1.8Z',
    ),
    stroke('M7.2 11.4a4.4 4.4 0 1 1 7.4 0M4.7 13.3a7.5 7.5 0 1 1 12.4 0', 1.2),
  ),
  interactives: content(
    'interactives',
    63,
    64,
    stroke(
      'M31.5 25.7V14.8M40.3 31.6l10.3-3.2M37.1 42.2l6.5 8.8M25.9 42.2l-6.5 8.8M22.7 31.6L12.4 28.3',
      4.4,
    ),
    stroke('M31.5 43.9a9.4 9.4 0 1 0 0-18.8 9.4 9.4 0 0 0 0 18.8Z', 4.4),
    shape(
      'M31.5 1.8a6.2 6.2 0 1 1 0 12.4 6.2 6.2 0 0 1 0-12.4ZM56.8 20.1a6.2 6.2 0 1 1 0 12.4 6.2 6.2 0 0 1 0-12.4ZM47.1 49.8a6.2 6.2 0 1 1 0 12.4 6.2 6.2 0 0 1 0-12.4ZM15.9 49.8a6.2 6.2 0 1 1 0 12.4 6.2 6.2 0 0 1 0-12.4ZM6.2 20.1a6.2 6.2 0 1 1 0 12.4 6.2 6.2 0 0 1 0-12.4Z',
    ),
  ),
  info: { width: 8, height: 24, paths: [shape('M1.5 1h5v5h-5ZM1.5 9h5v14h-5Z')] },
  mediumclose: square(stroke('M3 3l18 18M21 3 3 21', 2)),
  alert: {
    ...square(
      { d: 'M12 2.5 22.5 21h-21Z', fill: 'currentColor', stroke: 'currentColor', width: 2 },
      { d: 'M12 9v6M12 18v.1', stroke: 'var(--kol-white)', width: 2.2 },
    ),
    title: 'Asset 5',
  },
  pdf: content(
    'pdf',
    26,
    14,
    {
      d: 'M1.63 .5h22.75A1.63 1.63 0 0 1 26 2.13v9.75a1.63 1.63 0 0 1-1.63 1.63h-22.75A1.63 1.63 0 0 1 0 11.88v-9.75A1.63 1.63 0 0 1 1.63 .5Z',
      fill: 'var(--kol-chestnut)',
    },
    {
      d: 'M4.33 10.57V3.53h2.06a2.17 2.17 0 0 1 0 4.33H4.33M11.16 3.53v6.93h1.3a3.47 3.47 0 0 0 0-6.93ZM22.43 3.53h-3.68v7.04M18.74 7.11h3.14',
      stroke: 'var(--kol-white)',
      width: 1.4,
    },
  ),
  pdf2: content(
    'pdf2',
    47,
    62,
    stroke('M2 2.8h28.2L45 17.6v41.6H2ZM30.2 2.8V17.6H45M11.4 29.7h24.2M11.4 39.1h24.2M11.4 48.5h24.2', 4),
  ),
  podcast: content(
    'podcast',
    46,
    38,
    stroke('M5.8 25.8v-7.1a17.2 17.2 0 0 1 34.5 0V25.8', 3),
    stroke('M5.8 24.8v10.1M40.2 24.8v10.1', 6.1),
  ),
  search: square(stroke('M10 17a7 7 0 1 0 0-14 7 7 0 0 0 0 14ZM15.2 15.2l6 6', 3)),
  mobilesearch: square(stroke('M10 17.5a7.5 7.5 0 1 0 0-15 7.5 7.5 0 0 0 0 15ZM15.5 15.5l6 6')),
  speaker: content(
    'speaker',
    61,
    56,
    stroke(
      'M2 18.5H14.2l17.6-13.6v46.1l-17.6-13.6H2ZM42.7 28h16.3M41.3 15.8l12.2-8.1M41.3 40.2l12.2 8.1',
      4.1,
    ),
  ),
  star: square(stroke(STAR)),
  survey: content(
    'survey',
    58,
    64,
    stroke('M33.9 24v-13.3h-31.9v47.9H24.6M11.3 5.4h13.3v9.3H11.3ZM10 25.3h16M10 34.7h10.6M10 44h8', 4),
    stroke(
      'M31.5 34.4c-3.5 12.2 10.1 26.3 22.6 23.4l1.9-8.2-8-4-3.7 3.5c-2.9-1.6-5.1-4-6.4-6.9l3.5-3.5-2.9-7.7Z',
      4,
    ),
  ),
  tools: content(
    'tools',
    62,
    62,
    stroke(
      'M59.7 15.3L50.6 17.9l-5.4-5.4 2.5-9a15.5 15.5 0 0 0-18.1 20.3l-25.1 25.1a5.9 5.9 0 0 0 8.5 8.5l25.1-25.1a15.5 15.5 0 0 0 21.4-16.9Z',
      4.2,
    ),
    stroke(
      'M19.6 26L10.9 17.3 6.9 16.4 2.1 8.5l5.6-5.6 7.9 4.8 .8 3.9L25.2 20.4M38.2 44.6l12.1 12.1a5.4 5.4 0 0 0 7.6-7.6l-12.1-12.1',
      4.2,
    ),
  ),
  trophy: square(
    shape('M6.5 1.5h11V9a5.5 5.5 0 0 1-11 0ZM10.9 14h2.2v4h-2.2ZM7 18h10v4.5H7Z'),
    stroke('M7 4H2.5v2A4.5 4.5 0 0 0 7 10.5M17 4h4.5v2a4.5 4.5 0 0 1-4.5 4.5', 1.8),
  ),
  trophycolored: {
    width: 32,
    height: 32,
    paths: [
      {
        d: 'M9.5 6H4v2.5A5.5 5.5 0 0 0 9.5 14M22.5 6H28v2.5a5.5 5.5 0 0 1-5.5 5.5',
        stroke: 'var(--kol-red)',
        width: 2,
      },
      { d: 'M9.5 3h13v9.5a6.5 6.5 0 0 1-13 0ZM16 19v6', stroke: 'var(--kol-tundora)', width: 2 },
      { d: 'M9 28h14', stroke: 'var(--kol-red)', width: 2 },
    ],
  },
  video: square(stroke('M1.5 3.5h21v14h-21ZM7.5 21.5h9M12 17.5v4M10 7.3v6.4l5.2-3.2Z')),
  video2: content(
    'video2',
    58,
    43,
    stroke(
      'M7.8 20.8h30v20.7H7.8ZM37.8 28l12.4-5.2v16.5l-12.4-5.2M15.7 15.2a6.8 6.8 0 1 0 0-13.6 6.8 6.8 0 0 0 0 13.6ZM30.6 15.2a6.8 6.8 0 1 0 0-13.6 6.8 6.8 0 0 0 0 13.6Z',
      3.1,
    ),
  ),
  webinar: content('webinar', 64, 51, stroke('M4.5 2h54.9v36.6h-54.9ZM20.2 49h23.5M32 38.6v10.5', 3.9)),
  webinar2: content(
    'webinar2',
    60,
    55,
    stroke(
      'M29.7 7.6L1.9 21.5 29.7 35.4l27.8-13.9ZM13.3 27.8v13.9c7.6 7.6 25.3 7.6 32.8 0V27.8M57.5 21.5v17.7',
      3.8,
    ),
    shape('M57.5 36.7l2.5 10.1h-5.1Z'),
  ),
} satisfies Record<string, Drawing>;

/** Names that share the drawing of another one; the style tells them apart. */
const variants = {
  arrowup: drawings.arrowdown,
  arrowlightleft: drawings.arrowlightright,
  starfilled: drawings.star,
  trophygold: drawings.trophy,
  trophysilver: drawings.trophy,
  trophybronze: drawings.trophy,
};

/**
 * Variants come last, so one named like a drawing would replace it. The values are the same
 * objects, not copies. With keys widened to `string`, the type no longer tells whether a name
 * exists, so `Icon` asks with `Object.hasOwn`, which also keeps out inherited names such as
 * `constructor`.
 */
export const icons: Readonly<Record<string, Drawing>> = { ...drawings, ...variants };
