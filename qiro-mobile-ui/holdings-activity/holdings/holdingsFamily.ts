import type { DateArray } from '@zek/responsive-common-ui';
import type { ComponentType } from 'react';
import type { HoldingsListingKey } from '#core/holdings/holdingsFilters.ts';
import type { Field } from '#core/records/field.ts';
import type { MobileState } from '#core/state.ts';
import type { TextKey } from '#core/texts/index.ts';
import type { ActionTable } from './actions/recordActions.ts';
import type { ActionSource } from './actions/useRecordActions.ts';
import type { Holding } from './holding.ts';

/** The row of a listing: one line with the record's date and menu, then a line for each field. */
export interface RowTable<Item extends Holding> {
  testId: string;
  arrowTestId: string;
  dateLabel: TextKey;
  /** What tells grants of one day apart. */
  identity?: readonly Field<Item>[];
  /** The fields that a test finds by their ids. */
  fields: readonly Field<Item>[];
  /** What the record is worth. */
  values: readonly Field<Item>[];
  /** The ids of the records that are connected with another one. */
  selectConnectedIds?: (state: MobileState) => readonly string[];
}

export interface DetailsViewProps<Item extends Holding> {
  listingId: HoldingsListingKey;
  record: Item;
  /** Hears which of its tabs is open, if there are any. */
  onTab: (name: string) => void;
}

/** One type of awards or shares: how its listing and the details of its records look. */
export interface Listing<Item extends Holding> {
  selectRecords: (state: MobileState) => readonly Item[];
  /** The date by which a record is known. */
  dateOf: (record: Item) => DateArray | null;
  /** The labels of what the details page says first: the record's date and identifier. */
  header: { date: TextKey; identifier: TextKey };
  /** In px. The listing draws only the rows in view, and has to know where each of them stands. */
  rowHeight: number;
  row: RowTable<Item>;
  /** Fills the details page between the header and the buttons, which the page draws itself. */
  DetailsView: ComponentType<DetailsViewProps<Item>>;
  /** What the buttons of the details page do. */
  buttons: ActionTable<Item>;
}

/** Awards or shares: what all of their listings have in common. */
export interface HoldingsFamily<Item extends Holding> extends ActionSource<Item> {
  route: string;
  listings: Readonly<Partial<{ [Key in HoldingsListingKey]: Listing<Item> }>>;
  /** What the menus of the listings do. */
  menu: ActionTable<Item>;
}

/** What each page of a listing works with. */
export interface HoldingPageProps<Item extends Holding> {
  family: HoldingsFamily<Item>;
  listingId: HoldingsListingKey;
  listing: Listing<Item>;
}
