/** A table that maps each name to itself. */
function named<const Names extends readonly string[]>(...names: Names) {
  // `Object.fromEntries` alone would lose the exact names, so the cast restores the literals that
  // the `const` type parameter captured: `named('ORDERS')` is `{ ORDERS: 'ORDERS' }`, typed just
  // so. A name given twice ends up as one member.
  return Object.fromEntries(names.map((name) => [name, name])) as { [Name in Names[number]]: Name };
}

/** Resource keys: each names a fetched resource, its record in the store and its actions. */
export const CoreResource = named(
  'STOCK_QUOTE',
  'COMPANY_SUMMARY',
  'COMPANY_SETTINGS',
  'PLATFORM_SETTINGS',
  'CURRENCY_SUMMARY',
  'PARTICIPANT_SUMMARY',
  'ASSET_SUMMARY_VALUE',
  'WIRE_EXPRESS_DELIVERY_FEE',
);

/**
 * One key may begin another, as ORDERS begins ORDERS_VIEW_DETAILS. Their actions stay apart
 * because types are compared whole: ORDERS_REQUEST_SUCCESS is not
 * ORDERS_VIEW_DETAILS_REQUEST_SUCCESS.
 */
export const ActivityResource = named(
  'ESPP_ELECTIONS_VIEW_DETAILS',
  'ESPP_ELECTIONS_VIEW_TRANSACTIONS',
  'ORDERS_VIEW_DETAILS',
  'TAX_PAYMENT_ELECTIONS_VIEW_DETAILS',
  'TAX_PAYMENT_ELECTIONS_VIEW_TRANSACTIONS',
  'TAX_PAYMENT_ELECTIONS_VIEW_LAPSES',
  'CASH_DISBURSEMENTS',
  'ESPP_ELECTIONS',
  'ORDERS',
  'TAX_PAYMENT_ELECTIONS',
  'AVAILABLE_TYPES',
);

/** The six award lists. */
export const AWARD_RESOURCES = named(
  'AWARDS_RSA',
  'AWARDS_OPTIONS',
  'AWARDS_SAR',
  'AWARDS_RC',
  'AWARDS_PSA',
  'AWARDS_PC',
);

/**
 * SHARES_ACTIONS is written out because its value differs from its name, which `named` cannot
 * express. `as const` keeps that value a literal; widened to `string`, it would turn `ResourceKey`
 * into plain `string` and let misspelt keys compile.
 */
export const HoldingsResource = {
  ...AWARD_RESOURCES,
  ...named(
    'AWARDS_ACTIONS',
    'VESTINGS_RSA_UNVESTED',
    'VESTINGS_RSA_VESTED',
    'VESTINGS_VESTED',
    'VESTINGS_UNVESTED',
    'VESTINGS_FUTURE_VESTING',
    'GRANTS_EXERCISE',
    'GRANT_RESTRICTIONS',
    'SHARE_RESTRICTIONS',
    'SHARES_TRANSACTIONS',
    'SHARES_SUMMARY',
  ),
  SHARES_ACTIONS: 'SHARES_SUMMARY_ACTIONS',
  ...named(
    'SHARES_AWARDS',
    'SHARES_AWARDS_DETAILS',
    'SHARES_ESPP',
    'SHARES_ESPP_DETAILS',
    'SHARES_ESPP_OFFERING_PERIOD',
    'SHARES_ESPP_TRANSACTIONS',
    'OTHER_HOLDINGS_SUMMARY',
    'OTHER_HOLDINGS_ACTIONS',
    'TAX',
    'TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS',
    'GET_OGC_AGREEMENT_FILE',
  ),
} as const;

/**
 * Action types are built from the key alone, so two resources must not share a value, even across
 * tables: both would answer to the same actions.
 */
export const WizardResource = named(
  'CASH_DELIVERY_OPTIONS',
  'CASH_DELIVERY_SUB_OPTIONS',
  'LANGUAGE_PROPERTIES',
  'OGC_AGREEMENTS_GRANTS',
  'OGC_GRANTS_SUMMARY',
  'UPDATE_OGC_AGREEMENTS_GRANTS',
  'SHARE_DETAIL',
  'ELIGIBLE_OFFERING_PERIOD',
  'TAX_ELECTION_DETAILS',
  'TAX_ELECTION_CONFIGURATION',
  'ESPP_ELECTION_DETAILS',
  'DISTRIBUTION_METHODS',
  'PLAN_CONFIGS',
  'MODELING',
  'SHARE_DELIVERY_OPTIONS',
  'SUBMIT_CONTRIBUTION',
  'SUBMIT_CONTRIBUTION_DISTRIBUTION',
  'SUBMIT_TAX_ELECTIONS',
  'SUBMIT_TAX_ELECTION_FORM',
  'TAX_PAYMENT_OPTIONS',
);

type Values<Table> = Table[keyof Table];

export type AwardResourceKey = Values<typeof AWARD_RESOURCES>;
/**
 * A name added to one of these tables joins the union by itself; the keys of a new table are
 * accepted by `buildActionType` once it is listed here.
 */
export type ResourceKey =
  | Values<typeof CoreResource>
  | Values<typeof ActivityResource>
  | Values<typeof HoldingsResource>
  | Values<typeof WizardResource>;
