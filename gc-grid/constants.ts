/** The key of the column that holds a menu of actions. */
export const ACTIONS = 'actions';

/** Stands in every value that the services hide. */
export const MASKING_PATTERN = '***';

/** An amount that is not known yet. */
export const TBD = -1;

export const DEFAULT_CURRENCY = 'USD';
export const DEFAULT_LOCALE = 'en';
export const QA_LOCATOR = 'data-unique';

// Sizes in pixels that the stylesheet shares.
export const BORDERS_WIDTH = 2;
export const LEVEL_INDENT = 20;
export const MIN_COLUMN_WIDTH = 76;
/** What a header cell takes beside its text: two margins and a border. */
export const CELL_PADDING = 21;
/** What a cell of a row takes beside its text. */
export const DATA_CELL_PADDING = 20;

export const DEFAULT_LABELS = {
  total: 'Total',
  summary: 'Subtotal',
  expandAll: 'Expand All',
  collapseAll: 'Collapse All',
  totalRows: 'Total Rows',
  tbd: 'TBD',
  connectedGrants: 'Connected Grants',
  emptyRecords: 'No records have been found that meet your criteria.',
};

/** The grid's own texts. A caller's texts take the place of all of them: what they lack is empty. */
export type GridLabels = Partial<typeof DEFAULT_LABELS>;
