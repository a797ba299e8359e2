import { isEarlierLine } from '@zek/responsive-common-ui/release';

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
  /** The details of shares delivered from awards say of them what their listing says. */
  repeatsListedShares: boolean;
  /** A company can switch transactions off; its setting is asked for. */
  canSwitchTransactionsOff: boolean;
  /** A grant's agreement can be downloaded; otherwise a notice says where to read it. */
  downloadsAgreements: boolean;
  /** Actions of a record that read otherwise than the texts have it. */
  actionLabels: ReadonlyMap<string, string>;
  /** Notices show over the holdings too, such as one of a cancellation that failed. */
  notifiesOverHoldings: boolean;
  /** Placeholders fill a holdings tab while its code loads. */
  fillsLoadingTabs: boolean;
  /** The arrows at the end of list rows carry test ids. */
  marksRowArrows: boolean;
  /** The dialog that cancels a cash disbursement shows that it is at work. */
  showsDisbursementProgress: boolean;
  /** Analytics hear of a cash disbursement's change before the phone app opens it. */
  reportsDisbursementChangeFirst: boolean;
  /** A tax election names no account where the shares go to the participant's own, primary one. */
  leavesOutPrimaryAccount: boolean;
  /** The tax election waits for the settings that say which transfer forms it offers. */
  needsFormSettings: boolean;
  /** Analytics hear of each step of a tax election, not only of its end. */
  reportsElectionSteps: boolean;
  /** A price of 0 shows; otherwise it counts as missing. */
  showsZeroPrices: boolean;
  /** What a plan words itself around a grant's agreement may be formatted and hold links. */
  formatsGrantTexts: boolean;
  /** The phone app is told that the file of an agreement does not lie on another site. */
  marksOpenedFiles: boolean;
}

export const current: Line = {
  version: '5.8.1-20250505',
  showsTextBeforeFonts: true,
  sendsBodiesAsGiven: false,
  splitsAwardShares: true,
  repeatsListedShares: true,
  canSwitchTransactionsOff: true,
  downloadsAgreements: true,
  actionLabels: new Map(),
  notifiesOverHoldings: true,
  fillsLoadingTabs: false,
  marksRowArrows: true,
  showsDisbursementProgress: true,
  reportsDisbursementChangeFirst: true,
  leavesOutPrimaryAccount: true,
  needsFormSettings: true,
  reportsElectionSteps: true,
  showsZeroPrices: true,
  formatsGrantTexts: true,
  marksOpenedFiles: false,
};

export const earlier: Line = {
  version: '4.10.0-20240312',
  showsTextBeforeFonts: false,
  sendsBodiesAsGiven: true,
  splitsAwardShares: false,
  repeatsListedShares: false,
  canSwitchTransactionsOff: false,
  downloadsAgreements: false,
  actionLabels: new Map([
    ['VIEW_AGREEMENT', 'View/Accept Agreement'],
    ['ACCEPT_AGREEMENT', 'View/Accept Agreement'],
    // This release has no text for it, so that the text's key shows.
    ['REQUEST_DISBURSEMENT', 'holdings.actions.REQUEST_DISBURSEMENT'],
  ]),
  notifiesOverHoldings: false,
  fillsLoadingTabs: true,
  marksRowArrows: false,
  showsDisbursementProgress: false,
  reportsDisbursementChangeFirst: false,
  leavesOutPrimaryAccount: false,
  needsFormSettings: false,
  reportsElectionSteps: false,
  showsZeroPrices: false,
  formatsGrantTexts: false,
  marksOpenedFiles: true,
};

/** The release that this page runs. */
export let line = isEarlierLine ? earlier : current;

/** Lets a test run the other release. */
export function startLine(record: Line): void {
  line = record;
}
