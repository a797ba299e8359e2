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
export interface RowTable<Record extends Holding> {
  testId: string;
  arrowTestId: string;
  dateLabel: TextKey;
  /** What tells grants of one day apart. */
  identity?: readonly Field<Record>[];
  /** The fields that a test finds by their ids. */
  fields: readonly Field<Record>[];
  /** What the record is worth. */
  values: readonly Field<Record>[];
  /** The ids of the records that are connected with another one. */
  selectConnectedIds?: (state: MobileState) => readonly string[];
}

export interface DetailsViewProps<Record extends Holding> {
  listingId: HoldingsListingKey;
  record: Record;
  /** Hears which of its tabs is open, if there are any. */
  onTab: (name: string) => void;
}

/** One type of awards or shares: how its listing and the details of its records look. */
export interface Listing<Record extends Holding> {
  selectRecords: (state: MobileState) => readonly Record[];
  /** The date by which a record is known. */
  dateOf: (record: Record) => DateArray | null;
  /** The labels of what the details page says first: the record's date and identifier. */
  header: { date: TextKey; identifier: TextKey };
  /** In px. The listing draws only the rows in view, and has to know where each of them stands. */
  rowHeight: number;
  row: RowTable<Record>;
  /** Fills the details page between the header and the buttons, which the page draws itself. */
  DetailsView: ComponentType<DetailsViewProps<Record>>;
  /** What the buttons of the details page do. */
  buttons: ActionTable<Record>;
}

/** Awards or shares: what all of their listings have in common. */
export interface HoldingsFamily<Record extends Holding> extends ActionSource<Record> {
  route: string;
  listings: Readonly<Partial<{ [Key in HoldingsListingKey]: Listing<Record> }>>;
  /** What the menus of the listings do. */
  menu: ActionTable<Record>;
}

/** What each page of a listing works with. */
export interface HoldingPageProps<Record extends Holding> {
  family: HoldingsFamily<Record>;
  listingId: HoldingsListingKey;
  listing: Listing<Record>;
}
