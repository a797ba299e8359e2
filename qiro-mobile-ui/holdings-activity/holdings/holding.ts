import type { DateArray } from '@zek/responsive-common-ui';
import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import type { ComponentType } from 'react';
import type { ListingKey } from '../../core/filters/filterDefinitions.ts';
import type { ListingFilter } from '../../core/filters/filterSections.ts';
import type { HoldingsState } from '../../core/store/holdingsReducer.ts';
import type { MobileStoreState } from '../../core/store/mobileStore.ts';
import type { TextKey } from '../../core/texts/index.ts';
import type { Field } from '../records/field.ts';
import type { ActionTable } from './actions/recordActions.ts';

/** What an award and a lot of shares have in common. */
export interface Holding {
  id: string;
  hasRestrictions: boolean;
}

/** The row of a listing: one line with the record's date and menu, then a line for each field. */
export interface RowTable<Row extends Holding> {
  testId: string;
  arrowTestId: string;
  dateLabel: TextKey;
  /** What tells grants of one day apart. */
  identity?: readonly Field<Row>[];
  /** The fields that a test finds by their ids. */
  fields: readonly Field<Row>[];
  /** What the record is worth. */
  values: readonly Field<Row>[];
  /** The ids of the records that are connected with another one. */
  selectConnectedIds?: (state: MobileStoreState) => readonly string[];
}

export interface DetailsViewProps<Row extends Holding> {
  listingId: ListingKey;
  record: Row;
}

/** One type of awards or shares: how its listing and the details of its records look. */
export interface Listing<Row extends Holding> {
  title: TextKey;
  /** Its place in the store. */
  select: (holdings: HoldingsState) => { filter: ListingFilter; fetch: FetchState<readonly Row[]> };
  /** The date by which a record is known. */
  dateOf: (record: Row) => DateArray | undefined;
  /** The labels of what the details page says first: the record's date and identifier. */
  header: { date: TextKey; identifier: TextKey };
  /** In px, all of it: the listing draws only the rows in view. */
  rowHeight: number;
  row: RowTable<Row>;
  /** Fills the details page between the header and the buttons, which the page draws itself. */
  DetailsView: ComponentType<DetailsViewProps<Row>>;
  /** What the buttons of the details page do. */
  buttons: ActionTable<Row>;
}

export type RestrictionsResource = 'GRANT_RESTRICTIONS' | 'SHARE_RESTRICTIONS';

/** Awards or shares: what all of their listings have in common. */
export interface HoldingsFamily<Row extends Holding> {
  route: string;
  listings: Readonly<Partial<Record<ListingKey, Listing<Row>>>>;
  /** The resource that says what the participant may do with each record. */
  actionsResource: 'AWARDS_ACTIONS' | 'SHARES_SUMMARY_ACTIONS';
  restrictionsResource: RestrictionsResource;
  /** What the menus of the listings do. */
  menu: ActionTable<Row>;
  /** The name under which the services and the participant know a record. */
  identify: (record: Row) => string;
}

/** What each page of a listing works with. */
export interface HoldingPageProps<Row extends Holding> {
  family: HoldingsFamily<Row>;
  listingId: ListingKey;
  listing: Listing<Row>;
}
