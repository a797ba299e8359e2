import { isEarlierLine } from '@zek/responsive-common-ui/release';

/** What a release of the transaction wizard can do, by name. Screens ask for an ability, never for a version. */
export interface Line {
  /** The build that the page's version mark names. */
  version: string;
  /** The element that the app is drawn into where it runs as a page of its own. */
  pageElement: string;
  /** Participants say who they are before a transaction where regulatory reporting lacks it. */
  hasIdentityCheck: boolean;
  /** Quotes are asked for before anybody looks at them, as everything else is, and then kept. */
  loadsQuotesAhead: boolean;
  /** Instructions for a transfer are given in the wizard; the platform can switch each form off. */
  hasTransferForms: boolean;
  /** The phone's Back leaves the landing page at once; only the steps have an entry of their own for it. */
  leavesLandingAtOnce: boolean;
  /** The phone app can say which product is transacted. */
  takesPrefilledProduct: boolean;
  /** A chosen option comes to the middle of the screen. */
  centersChoices: boolean;
  /** A step takes the place of the one before it in the web view's history. */
  replacesSteps: boolean;
  /** Analytics learn of each step that is completed or left, and of each notice. */
  reportsSteps: boolean;
  /** The phone app gets records of analytics in its own form, and not as they were made. */
  convertsAnalytics: boolean;
  /** Analytics learn how the question before a change was answered. */
  reportsChanges: boolean;
  /** No step shows while the company has switched the wizard off. */
  hidesStepsWhenSwitchedOff: boolean;
  /** Questions can be asked where nothing can be transacted. */
  keepsContactsOpen: boolean;
  /** The console tells of failures that nobody waited for. */
  warnsOfRejections: boolean;
  /** The first page asks for every company setting that the wizard knows. */
  landsWithAllSettings: boolean;
  /** Dialogs fade in over a blurred page. */
  fadesDialogs: boolean;
  /** What the phone app changes in its settings holds from the next direct request on. */
  followsSettings: boolean;
  /** Requests carry numbers of lots and limits as they were received or typed, and quantities as numbers. */
  sendsOrdersAsKept: boolean;
  /** After a refused order the phone app opens the wizard anew; otherwise the same order can be placed again. */
  startsAnewAfterRefusal: boolean;
  /** The data collector tells products, kinds of proceeds, deliveries and costs apart. */
  marksOptions: boolean;
  /** Ids of the options for a delivery, where they are not called like their groups. */
  deliveryIds: { method?: string; account?: string };
  /** How fields are marked that take letters and digits. */
  nameOfLettersAndDigits: 'AlphaNumeric' | 'AlphaNumaric';
  /** A limit order that is changed gets another limit before anything else. */
  asksForNewLimit: boolean;
  /** An open withdrawal can also be delivered in another way. */
  redirectsWithdrawals: boolean;
  /** Next says which choice it waits for. */
  namesMissingChoice: boolean;
  /** Where no lot can be transacted in the chosen way, the wizard ends; otherwise another way can be chosen. */
  endsWhenBarred: boolean;
  /** The company can also bar the lots of an order whose time of sale is not chosen. */
  barsWithoutOrderTypes: boolean;
  /** Each lot holds what the services say, be it nothing or a part of a share. */
  keepsLotsAsSent: boolean;
  /** Each notice of the details step has a title. */
  titlesEveryNotice: boolean;
  /** Messages about grants name them by their dates, not by their numbers. */
  namesGrantsByDate: boolean;
  /** Place Order stays closed from the first press on, also where its questions were left. */
  closesReviewOnPress: boolean;
  /** Whoever confirms that an order needs instructions places it by that; nothing is said of parts of shares. */
  placesOnceConfirmed: boolean;
  /** The element of the wizard has a class of its own while the review or the last step shows. */
  marksLastSteps: boolean;
  /** The last step leaves out what it knows nothing of. */
  omitsUnknownOnFinish: boolean;
}

export const current: Line = {
  version: '5.7.2-20250226',
  pageElement: 'transaction-ui',
  hasIdentityCheck: true,
  loadsQuotesAhead: false,
  hasTransferForms: true,
  leavesLandingAtOnce: false,
  takesPrefilledProduct: false,
  centersChoices: true,
  replacesSteps: true,
  reportsSteps: true,
  convertsAnalytics: true,
  reportsChanges: false,
  hidesStepsWhenSwitchedOff: true,
  keepsContactsOpen: true,
  warnsOfRejections: false,
  landsWithAllSettings: true,
  fadesDialogs: true,
  followsSettings: false,
  sendsOrdersAsKept: false,
  startsAnewAfterRefusal: true,
  marksOptions: true,
  deliveryIds: {},
  nameOfLettersAndDigits: 'AlphaNumeric',
  asksForNewLimit: true,
  redirectsWithdrawals: false,
  namesMissingChoice: false,
  endsWhenBarred: true,
  barsWithoutOrderTypes: false,
  keepsLotsAsSent: false,
  titlesEveryNotice: true,
  namesGrantsByDate: false,
  closesReviewOnPress: true,
  placesOnceConfirmed: false,
  marksLastSteps: false,
  omitsUnknownOnFinish: true,
};

export const earlier: Line = {
  version: '1.20.0-20230427',
  pageElement: 'qirova-transaction-ui',
  hasIdentityCheck: false,
  loadsQuotesAhead: true,
  hasTransferForms: false,
  leavesLandingAtOnce: true,
  takesPrefilledProduct: true,
  centersChoices: false,
  replacesSteps: false,
  reportsSteps: false,
  convertsAnalytics: false,
  reportsChanges: true,
  hidesStepsWhenSwitchedOff: false,
  keepsContactsOpen: false,
  warnsOfRejections: true,
  landsWithAllSettings: false,
  fadesDialogs: false,
  followsSettings: true,
  sendsOrdersAsKept: true,
  startsAnewAfterRefusal: false,
  marksOptions: false,
  deliveryIds: { method: 'deliveryOneType', account: 'subDeliveryAcouunt' },
  nameOfLettersAndDigits: 'AlphaNumaric',
  asksForNewLimit: false,
  redirectsWithdrawals: true,
  namesMissingChoice: true,
  endsWhenBarred: false,
  barsWithoutOrderTypes: true,
  keepsLotsAsSent: true,
  titlesEveryNotice: false,
  namesGrantsByDate: true,
  closesReviewOnPress: false,
  placesOnceConfirmed: true,
  marksLastSteps: true,
  omitsUnknownOnFinish: false,
};

/** The release that this page runs. */
export let line = isEarlierLine ? earlier : current;

/** Lets a test run the other release. */
export function startLine(record: Line): void {
  line = record;
}
