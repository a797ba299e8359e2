/** The back-to-top button: times in ms, lengths in px. */
export const BACK_TO_TOP_DEFAULT = {
  ANIMATION_DURATION: 250,
  PARENT_POSITION_TOP_FIX: 56,
  PARENT_POSITION_RIGHT_FIX: 56,
  SCROLL_TO: 0,
  TOP_POSITION: 10,
} as const;

/** The segmented switch, in px. */
export const SWITCH_DEFAULT = { ACTIVE_BAR_INIT_LEFT_PADDING: 2, TAB_MIN_WIDTH: 50 } as const;

export const RCURRENCY_DEFAULTS = { FRACTIONAL: 0, NOT_AVAILABLE: 'N/A', PREFIX: 'prefix' } as const;

export const RDATE_DEFAULTS = { ARRAY_OF_DATE: 3, NOT_AVAILABLE: 'N/A' } as const;

export const SELECTOR_DEFAULTS = { PLACEHOLDER_TEXT: 'Please select...' } as const;

export const NOTIFICATION_TYPE = { INFO: 'info', WARN: 'warn', ERROR: 'error', OK: 'ok' } as const;

/** How far a step of a transaction is. */
export const TRANSACTION_STATUS = { PENDING: 'PENDING', DONE: 'DONE' } as const;

export const TABS_VARIANT = { SCROLLABLE: 'scrollable', FULL_WIDTH: 'fullWidth' } as const;

export const DEFAULT_DATE_FORMAT = 'MM/dd/yyyy';

/** Patterns of the date controls: 03/05/2024 and March 05, 2024. */
export const DATE_FORMAT = { DEFAULT: DEFAULT_DATE_FORMAT, TEXT: 'MMMM dd, yyyy' } as const;
