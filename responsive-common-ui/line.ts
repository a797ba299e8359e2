import { isEarlierLine } from '#release';

/** What a release of the kit can do, by name. Controls ask for an ability, never for a version. */
export interface KitLine {
  /** Selects the token values in tokens.css: the root of an app and its overlays are marked with it. */
  release: '2.4.0' | '1.3.0' | 'earlier-wizard';
  /** A checkbox can be big, and its label can take the font around it. */
  sizesCheckboxes: boolean;
  /** A chosen radio can be a dark disc. */
  invertsRadios: boolean;
  /** A date can be typed, and a wrong one marked. */
  typesDates: boolean;
  /** Radios come in three sizes. */
  sizesRadios: boolean;
  /** A date field takes a pattern and a style, and can be empty: its first day leaves the calendar open. */
  adaptsDateFields: boolean;
  /** A list follows the height that its owner gives it, and not only that of the window. */
  followsOwnersHeight: boolean;
  /** A section can be simple or done, and shows its mark also where it has no title. */
  variesSections: boolean;
  /** A modal without a title keeps no room for one. */
  omitsEmptyTitles: boolean;
  /** Pills that are still loading end in a spinner. */
  showsLoadingPills: boolean;
  /** A text on one line can have something beside it. */
  putsContentBesideText: boolean;
  /** A switch holds a check mark, and can have a text beside it. */
  labelsSwitches: boolean;
  /** The arrow of a tooltip can stand any number of pixels from the left. */
  placesArrowsFreely: boolean;
  /** A tap on what lies inside a tooltip's anchor is one on the anchor. */
  countsWholeAnchor: boolean;
}

export const kit240: KitLine = {
  release: '2.4.0',
  sizesCheckboxes: true,
  invertsRadios: true,
  typesDates: true,
  sizesRadios: true,
  adaptsDateFields: true,
  followsOwnersHeight: true,
  variesSections: true,
  omitsEmptyTitles: true,
  showsLoadingPills: true,
  putsContentBesideText: true,
  labelsSwitches: true,
  placesArrowsFreely: true,
  countsWholeAnchor: true,
};

export const kit130: KitLine = {
  ...kit240,
  release: '1.3.0',
  sizesCheckboxes: false,
  invertsRadios: false,
  typesDates: false,
};

/** The kit of the earlier transaction wizard, older than 1.3.0. */
export const earlierWizardKit: KitLine = {
  ...kit130,
  release: 'earlier-wizard',
  sizesRadios: false,
  adaptsDateFields: false,
  followsOwnersHeight: false,
  variesSections: false,
  omitsEmptyTitles: false,
  showsLoadingPills: false,
  putsContentBesideText: false,
  labelsSwitches: false,
  placesArrowsFreely: false,
  countsWholeAnchor: false,
};

/** The release that this page draws with. */
export let kitLine = isEarlierLine ? kit130 : kit240;

/** Draws with another release: that of the earlier wizard, or one that a test is about. */
export function startKitLine(line: KitLine): void {
  kitLine = line;
}
