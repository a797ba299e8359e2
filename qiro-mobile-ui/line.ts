/** What a release of the mobile app can do, by name. Screens ask for an ability, never for a version. */
export interface Line {
  /** The build that the page's version mark names. */
  version: string;
  /** Text shows in a fall-back typeface until the house typeface has loaded. */
  showsTextBeforeFonts: boolean;
  /** Request data reach the phone app untouched: JSON text from a request, a record from a cancellation. */
  sendsBodiesAsGiven: boolean;
  /** Shares delivered from awards come in parts of a share, like purchased ones. */
  splitsAwardShares: boolean;
}

export const current: Line = {
  version: '5.8.1-20250505',
  showsTextBeforeFonts: true,
  sendsBodiesAsGiven: false,
  splitsAwardShares: true,
};

export const earlier: Line = {
  version: '4.10.0-20240312',
  showsTextBeforeFonts: false,
  sendsBodiesAsGiven: true,
  splitsAwardShares: false,
};

/** The release that this page runs. */
export let line = current;

/** Called once, by the page, before anything else runs. */
export function startLine(record: Line): void {
  line = record;
}
