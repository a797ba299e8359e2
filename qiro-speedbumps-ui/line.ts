import { isEarlierLine } from '@zek/responsive-common-ui/release';

/** What a release of the speedbumps can do, by name. Screens ask for an ability, never for a version. */
export interface Line {
  /** The build that the page's version mark names. */
  version: string;
  /** The exit button of everyone but retail-plus users: its text's key, and its name in the analytics. */
  exit: 'skip' | 'logout';
  /** The exit button asks for confirmation first. */
  confirmsExit: boolean;
  /** What the phone app hears when the participant leaves by another way than the last button. */
  exitValue: { readonly isSuccess?: true };
  /** Each type of identifier has a field of its own, with its own length and empty at first. */
  hasFieldPerType: boolean;
  /** The analytics learn that the flow is shown. */
  tracksShowing: boolean;
  /** Request ids draw on the cryptographic random source. */
  hasCryptographicIds: boolean;
  previewTitle: 'cr:header.preview' | 'cr:header.preview.screen';
}

export const current: Line = {
  version: '3.3.2-20250130-3594923a',
  exit: 'skip',
  confirmsExit: true,
  exitValue: { isSuccess: true },
  hasFieldPerType: true,
  tracksShowing: true,
  hasCryptographicIds: true,
  previewTitle: 'cr:header.preview',
};

export const earlier: Line = {
  version: '2.1.3-20240402-901a8511',
  exit: 'logout',
  confirmsExit: false,
  exitValue: {},
  hasFieldPerType: false,
  tracksShowing: false,
  hasCryptographicIds: false,
  previewTitle: 'cr:header.preview.screen',
};

/** The release that this page runs. */
export let line = isEarlierLine ? earlier : current;

/** Lets a test run the other release. */
export function startLine(record: Line): void {
  line = record;
}
