/** Line drawings in a box of 96 by 96. */
const MOTIFS = {
  sapling:
    '<path d="M48 84V40M48 56C30 56 22 46 22 30c18 0 26 10 26 26ZM48 44c0-18 9-28 28-28 0 19-10 28-28 28ZM26 84h44"/>',
  signature:
    '<path d="M20 12h40l16 16v56H20ZM60 12v16h16M32 40h32M32 52h32M32 72c6-10 10-10 10-2s6 4 10-2 4 4 12 0"/>',
  screen: '<path d="M10 18h76v50H10ZM34 84h28M48 68v16M41 32v22l19-11Z"/>',
  scales:
    '<path d="M48 12v72M30 84h36M16 26h64M16 26 6 56h20ZM80 26 70 56h20ZM6 56c0 12 20 12 20 0M70 56c0 12 20 12 20 0"/>',
  coins:
    '<path d="M12 62c0-10 40-10 40 0s-40 10-40 0v14c0 10 40 10 40 0V62M44 30c0-10 40-10 40 0s-40 10-40 0v14c0 10 40 10 40 0V30"/>',
  calendar: '<path d="M14 20h68v62H14ZM14 38h68M32 12v14M64 12v14M34 60l10 10 20-20"/>',
  fork: '<path d="M48 86V56M48 56C48 40 24 44 24 20M48 56c0-16 24-12 24-36M14 30l10-12 10 12M62 30l10-12 10 12"/>',
  gap: '<path d="M10 84V50h26v34M60 84V24h26v60M4 84h88M36 50h14M50 50V24h10"/>',
  globe:
    '<circle cx="48" cy="48" r="36"/><path d="M12 48h72M48 12c-22 22-22 50 0 72M48 12c22 22 22 50 0 72"/>',
  basket: '<path d="M10 42h76l-10 40H20ZM28 42 42 14M68 42 54 14M36 54v16M48 54v16M60 54v16"/>',
  key: '<circle cx="30" cy="48" r="18"/><path d="M48 48h40v14M74 48v10"/><circle cx="26" cy="48" r="4"/>',
  waves:
    '<path d="M8 52c10-10 16-10 26 0s18 10 28 0 18-10 26 0M8 72c10-10 16-10 26 0s18 10 28 0 18-10 26 0M48 14v24M38 28l10 10 10-10"/>',
  hourglass: '<path d="M24 12h48M24 84h48M30 12c0 22 36 50 36 72M66 12c0 22-36 50-36 72M40 74h16"/>',
  sound: '<path d="M12 40v16M26 28v40M40 14v68M54 32v32M68 22v52M82 40v16"/>',
  chart: '<path d="M12 12v72h74M24 68l18-20 14 10 26-34M68 24h14v14"/>',
  lock: '<path d="M20 42h56v42H20ZM32 42V30c0-22 32-22 32 0v12M48 58v12"/>',
  target:
    '<circle cx="44" cy="52" r="34"/><circle cx="44" cy="52" r="18"/><path d="M44 52 82 14M70 12v14h14"/>',
} as const;

/**
 * Derived from the keys of the table, so a new drawing there extends both this type and the names
 * that `drawPicture` accepts.
 */
export type Motif = keyof typeof MOTIFS;

/** Ground, shapes and lines of a picture. */
const PALETTES = [
  ['#e3eee9', '#c5dcd2', '#1d5c4b'],
  ['#e6ecf5', '#c9d7ea', '#2b4a7f'],
  ['#f6ebdd', '#ecd5b5', '#8a4b14'],
  ['#efe7f1', '#dccbe1', '#643a74'],
] as const;

/**
 * Looks at own keys only: names such as "constructor", which each object inherits, are no motifs.
 */
const isMotif = (name: string): name is Motif => Object.hasOwn(MOTIFS, name);

/**
 * The file of a picture's name: "key.svg" is the picture of an article, "icon-key.svg" a small sign for light
 * grounds, and "icon-key_negative.svg" the same for dark ones.
 */
export function drawPicture(file: string): string | undefined {
  // The name is matched lazily because `\w` also takes underscores; a greedy match would swallow
  // "_negative" into the name. "icon-key_negative.svg" gives "icon-", "key" and "_negative". Where
  // nothing matches, the name falls back to the empty text, which the next check turns into
  // undefined.
  const [, icon, name = '', negative] = /^(icon-)?(\w+?)(_negative)?\.svg$/.exec(file) ?? [];
  if (!isMotif(name)) return undefined;
  const lines = (color: string, width: number) =>
    `fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`;
  // The box of 96 is shown at 32 pixels, a third of its size, so the stroke of 6 comes out 2
  // pixels wide.
  if (icon)
    return `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 96 96" ${lines(negative ? '#fff' : '#333', 6)}>${MOTIFS[name]}</svg>`;

  // The position in the table settles colours and circles, so a motif looks the same on each call.
  // A motif inserted in the middle changes the look of those after it.
  const place = Object.keys(MOTIFS).indexOf(name);
  // For "key", at position 10, the remainder is 2 and gives the third palette. The remainder stays
  // within the table, so the fallback isn't reached.
  const [ground, shapes, color] = PALETTES[place % PALETTES.length] ?? PALETTES[0];
  // Lies between 40 and 519. For "key", 970 % 480 is 10, so the large circle is centred at 50 and
  // the small one at 430; the small one wraps round at 640.
  const left = 40 + ((place * 97) % 480);
  // Scaled by 2, the motif takes 192 by 192, and the offsets 224 and 84 leave equal margins in 640
  // by 360. The stroke of 4 doubles to 8 as well.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360" viewBox="0 0 640 360">
  <path d="M0 0h640v360H0z" fill="${ground}"/>
  <g fill="${shapes}"><circle cx="${left}" cy="300" r="170"/><circle cx="${(left + 380) % 640}" cy="40" r="110"/></g>
  <g transform="translate(224 84) scale(2)" ${lines(color, 4)}>${MOTIFS[name]}</g>
</svg>`;
}
