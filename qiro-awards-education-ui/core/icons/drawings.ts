interface Path {
  d: string;
  fill?: string;
  stroke?: string;
  width?: number;
}

export interface Drawing {
  width: number;
  height: number;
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

const square = (...paths: Path[]): Drawing => ({ width: 24, height: 24, paths });

/** A kind of content, which the editors name. */
const content = (title: string, ...paths: Path[]): Drawing => ({ ...square(...paths), title, isSized: true });

const STAR = 'M12.0 1.9L14.9 8.9L22.5 9.5L16.7 14.4L18.5 21.8L12.0 17.8L5.5 21.8L7.3 14.4L1.5 9.5L9.1 8.9Z';

const drawings = {
  arrowdown: { width: 24, height: 14, paths: [stroke('M2 2l10 10L22 2', 2)] },
  arrowlightright: { width: 14, height: 24, paths: [stroke('M2.5 2.5L12 12l-9.5 9.5')] },
  arrowback: square(stroke('M21.5 12h-19M10 4.5L2.5 12l7.5 7.5')),
  check: square(stroke('M2.5 13l6 6L21.5 5', 2.5)),
  checklist: content(
    'checklist',
    stroke('M2 1.5h20v21H2ZM11.5 6.2h7M11.5 10.1h7M11.5 14h7M11.5 17.9h7', 1.4),
    stroke('M5 6.2l1.2 1.2 2.3-2.6M5 10.1l1.2 1.2 2.3-2.6M5 14l1.2 1.2 2.3-2.6M5 17.9l1.2 1.2 2.3-2.6', 1.2),
  ),
  document: content(
    'document',
    stroke(
      'M12 6.5C10 4.5 6.5 3.8 1.5 3.8v14.7c5 0 8.5.7 10.5 2.7 2-2 5.5-2.7 10.5-2.7V3.8c-5 0-8.5.7-10.5 2.7Zm0 0v14.7',
    ),
  ),
  graphic: content(
    'graphic',
    stroke('M1.5 9h15.5v13.5H1.5ZM4.5 9V5.5h15.5v13.5h-3M7.5 5.5V2h15v13.5h-2.5'),
    stroke('M3.5 20l3.8-5 2.8 3.2 2-2 2.9 3.8', 1.2),
    shape('M12.7 11.2a1.3 1.3 0 1 1 0 2.6 1.3 1.3 0 0 1 0-2.6Z'),
  ),
  headphones: square(
    stroke(
      'M2.5 15v-2.5a9.5 9.5 0 0 1 19 0V15M2.5 14h4v7.5h-2a2 2 0 0 1-2-2ZM21.5 14h-4v7.5h2a2 2 0 0 0 2-2Z',
    ),
  ),
  image: square(stroke('M1.5 7h5l2-3h7l2 3h5v13.5h-21ZM12 17.5a4.2 4.2 0 1 0 0-8.4 4.2 4.2 0 0 0 0 8.4Z')),
  insights: content(
    'insights',
    stroke(
      'M6.3 20.5a4.8 4.8 0 1 0 0-9.6 4.8 4.8 0 0 0 0 9.6ZM17.7 20.5a4.8 4.8 0 1 0 0-9.6 4.8 4.8 0 0 0 0 9.6Z',
    ),
    stroke(
      'M2 13.5 4.5 5a1.7 1.7 0 0 1 1.6-1.3H8A1.7 1.7 0 0 1 9.7 5.4v2.1h4.6V5.4A1.7 1.7 0 0 1 16 3.7h1.9A1.7 1.7 0 0 1 19.5 5l2.5 8.5M11.1 14.2a1.7 1.7 0 0 1 1.8 0',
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
    stroke('M12 9V5.3M15 11l3.5-1.1M13.9 14.6l2.2 3M10.1 14.6l-2.2 3M9 11 5.5 9.9'),
    stroke('M12 15.2a3.2 3.2 0 1 0 0-6.4 3.2 3.2 0 0 0 0 6.4Z'),
    shape(
      'M12 .9a2.1 2.1 0 1 1 0 4.2 2.1 2.1 0 0 1 0-4.2ZM20.6 7.1a2.1 2.1 0 1 1 0 4.2 2.1 2.1 0 0 1 0-4.2ZM17.3 17.2a2.1 2.1 0 1 1 0 4.2 2.1 2.1 0 0 1 0-4.2ZM6.7 17.2a2.1 2.1 0 1 1 0 4.2 2.1 2.1 0 0 1 0-4.2ZM3.4 7.1a2.1 2.1 0 1 1 0 4.2 2.1 2.1 0 0 1 0-4.2Z',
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
  pdf: {
    width: 24,
    height: 12,
    paths: [
      {
        d: 'M1.5 0h21A1.5 1.5 0 0 1 24 1.5v9a1.5 1.5 0 0 1-1.5 1.5h-21A1.5 1.5 0 0 1 0 10.5v-9A1.5 1.5 0 0 1 1.5 0Z',
        fill: 'var(--kol-chestnut)',
      },
      {
        d: 'M4 9.3V2.8h1.9a2 2 0 0 1 0 4H4M10.3 2.8v6.4h1.2a3.2 3.2 0 0 0 0-6.4ZM20.7 2.8h-3.4v6.5M17.3 6.1h2.9',
        stroke: 'var(--kol-white)',
        width: 1.3,
      },
    ],
    title: 'pdf',
    isSized: true,
  },
  pdf2: content('pdf2', stroke('M4 1.5h10.5L20 7v15.5H4ZM14.5 1.5V7H20M7.5 11.5h9M7.5 15h9M7.5 18.5h9')),
  podcast: content(
    'podcast',
    stroke('M3.5 16v-3.5a8.5 8.5 0 0 1 17 0V16'),
    stroke('M3.5 15.5v5M20.5 15.5v5', 3),
  ),
  search: square(stroke('M10 17a7 7 0 1 0 0-14 7 7 0 0 0 0 14ZM15.2 15.2l6 6', 3)),
  mobilesearch: square(stroke('M10 17.5a7.5 7.5 0 1 0 0-15 7.5 7.5 0 0 0 0 15ZM15.5 15.5l6 6')),
  speaker: content('speaker', stroke('M1.5 8.5H6l6.5-5v17l-6.5-5H1.5ZM16.5 12h6M16 7.5l4.5-3M16 16.5l4.5 3')),
  star: square(stroke(STAR)),
  survey: content(
    'survey',
    stroke('M14.5 8.5v-5h-12v18H11M6 1.5h5v3.5H6ZM5.5 9h6M5.5 12.5h4M5.5 16h3'),
    stroke(
      'M13.6 12.4c-1.3 4.6 3.8 9.9 8.5 8.8l.7-3.1-3-1.5-1.4 1.3c-1.1-.6-1.9-1.5-2.4-2.6l1.3-1.3-1.1-2.9Z',
    ),
  ),
  tools: content(
    'tools',
    stroke(
      'M22.2 6.4 19 7.3l-1.9-1.9.9-3.2a5.5 5.5 0 0 0-6.4 7.2l-8.9 8.9a2.1 2.1 0 0 0 3 3l8.9-8.9a5.5 5.5 0 0 0 7.6-6Z',
    ),
    stroke(
      'M8 10.2 4.9 7.1 3.5 6.8 1.8 4l2-2 2.8 1.7.3 1.4L10 8.2M14.6 16.8l4.3 4.3a1.9 1.9 0 0 0 2.7-2.7l-4.3-4.3',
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
    stroke(
      'M2 11.5h14.5v10H2ZM16.5 15l6-2.5v8l-6-2.5M5.8 8.8a3.3 3.3 0 1 0 0-6.6 3.3 3.3 0 0 0 0 6.6ZM13 8.8a3.3 3.3 0 1 0 0-6.6 3.3 3.3 0 0 0 0 6.6Z',
    ),
  ),
  webinar: content('webinar', stroke('M1.5 3.5h21v14h-21ZM7.5 21.5h9M12 17.5v4')),
  webinar2: content(
    'webinar2',
    stroke('M12 4 1 9.5 12 15l11-5.5ZM5.5 12v5.5c3 3 10 3 13 0V12M23 9.5v7'),
    shape('M23 15.5l1 4h-2Z'),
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

export const icons: Readonly<Record<string, Drawing>> = { ...drawings, ...variants };
