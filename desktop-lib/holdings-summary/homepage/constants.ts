/*
 * Gathers the values that the home page code compares against or looks up. Some are literals,
 * while others are read from the document, the build settings and session storage when the module
 * is first evaluated and then stay as they are until the page loads anew.
 */
import { buildSetting, readStorage } from '@zek/responsive-common-ui/host';

/** A record in which every name stands for itself. */
const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

/**
 * A script may run before the body exists; the mode is then false.
 */
export const DEV_MODE = document.body?.dataset.environment === 'dev';

/** Stands in place of an amount that is hidden. */
export const OTHER_HOLDINGS_VALUE_MASK = '*****';

/** Years in the past of which snapshots are loaded. */
export const SNAPSHOT_PERIOD_LIMIT = 10;

export const EVENT_TYPES = { GRAND: 'grand', VESTING: 'vesting' } as const;

/**
 * The names are kept as literal types, so AWARD_TYPES.CASH has the type 'CASH' and not just
 * string.
 */
export const AWARD_TYPES = named(
  'GRANT_OPTIONS',
  'GRANT_RESTRICTED',
  'GRANT_PERFORMANCE',
  'GRANT_SAR',
  'GRANT_RESTRICTED_CASH',
  'GRANT_PERFORMANCE_CASH',
  'SHARES',
  'CASH',
  'OTHER_HOLDING',
);

/**
 * Takes CASH out and keeps the rest. AssetType follows from this, so a name added to AWARD_TYPES
 * also needs an entry in the table of holding types in shapeHoldings.ts, or that table no longer
 * compiles.
 */
const { CASH: _CASH, ...assetTypes } = AWARD_TYPES;
export const ASSET_TYPES = assetTypes;
export type AssetType = keyof typeof ASSET_TYPES;

export const FUTURE_PERFORMANCE = {
  NONE: 'NONE',
  LATEST_MARKET_PRICE: 'latest_market_price',
  STATIC_PRICE: 'static_price',
  DERIVE_FROM_GROWN_RATE: 'derive_from_grown_rate',
  FUTURE_PRICE_CHANGES_BY_DATE: 'future_price_changes_by_date',
} as const;

export const HOLDING_EVENT_TYPES = named(
  'EXPIRATION',
  'LAPSE',
  'VESTING',
  'ISSUE',
  'EXERCISE',
  'CANCEL',
  'MULTIPLIER',
);

/**
 * Key and value differ here, so comparisons must use the value: LINE stands for 'VALUE'.
 */
export const CHART_TYPES = { LINE: 'VALUE', BAR: 'QUANTITY' } as const;

export const TIME_FILTER_STATES = named('FUTURE', 'PAST');

/** What may stand in a field while somebody types a number. */
export const REGEXP = {
  POSITIVE_INTEGER: /^\d*$/,
  POSITIVE_FLOAT: /^\d*\.?\d*$/,
  POSITIVE_NEGATIVE_INTEGER: /^-?\d*$/,
  POSITIVE_NEGATIVE_FLOAT: /^-?(\d+\.?\d*|\.\d+)$/,
} as const;

/**
 * The priorities are texts, so a strict comparison with the number 1 fails.
 */
export const MESSAGE_PRIORITY = { HIGH: '1', LOW: '2' } as const;

export const YT_ENROLL_OVERLAY = {
  CONVERGENCE_ENTERTAINMENT_SCREEN_MODAL_ID: 'convergence-ternlow-entertainment-screen',
  DEFAULT_VTL_URL: buildSetting('DEFAULT_VTL_URL'),
  ENTERTAINMENT_SCREEN_MODAL_ID: 'ternlow-entertainment-screen',
  STARTING_PAGE: 'WELCOME_SCREEN',
} as const;

export const YT_CONVERGENCE_PAGE = named('WELCOME_SCREEN', 'ENROLLED_SCREEN');

/**
 * The two flags are true only for the exact text 'true'; a missing entry or other text gives
 * false. Later writes to the storage do not show here.
 */
export const SESSION = {
  FIRST_TIME_AFTER_LOGIN: readStorage('firstTimeAfterLogin', 'session') === 'true',
  IS_OPENED_IN_VTL: readStorage('IS_OPENED_IN_VTL', 'session') === 'true',
  VTL_URL: readStorage('vtl.url', 'session'),
} as const;

export const UPCOMING_EVENTS_TYPES = named('ESPP_PURCHASE_REMINDER');
