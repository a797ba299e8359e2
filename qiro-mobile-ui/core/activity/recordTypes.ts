/*
 * Names the fixed strings by which orders, sales, taxes and elections are told apart; nothing here
 * runs. `as const` keeps each string as a literal type, and `satisfies` checks the text keys
 * against `TextKey` without widening them.
 */
import type { TextKey } from '#core/texts/index.ts';

/** What the services write in activity records, compared letter by letter. */

/** Order types, each a text key, as the filter of orders groups them. */
export const ORDER_TYPE_GROUPS = {
  LIMIT: ['common.ordertypecode1', 'common.ordertypecode2'],
  MARKETS: ['common.ordertypecode0'],
  OTHER: ['common.ordertypecode3', 'common.ordertypecode4', 'common.ordertypecode5', 'common.n_a'],
} as const satisfies Record<string, readonly TextKey[]>;

/**
 * The value for OPTIONS is `esop`, not the word in its name, and equals `ORDER_PLAN_TYPE.ESOP`.
 */
export const ORDER_PRODUCT_TYPE = { SHARES: 'shares', OPTIONS: 'esop', SAR: 'sar' } as const;

export const ORDER_PLAN_TYPE = {
  ESOP: 'esop',
  ESPP: 'espp',
  MULT: 'mult',
  PCA: 'pca',
  RSA: 'rsa',
  SAR: 'sar',
  SHARES: 'shares',
} as const;

export const SALE_TRANSACTION_TYPE = { SALE: 'SALE', ZEDUZEDIR: 'ZEDUZEDIR' } as const;

/**
 * SELL_REMAINING stands for the shorter `SELL REM`, space included.
 */
export const TAX_TRANSACTION_TYPE = { SELL_REMAINING: 'SELL REM', TAX: 'TAX' } as const;

export const TAX_PLAN_TYPE = { RCA: 'RCA' } as const;

/**
 * These keys spell `eventype` with one t, unlike those of `TAX_PAYMENT_EVENT_TYPE`, and must match
 * the texts as they are.
 */
export const ESPP_EVENT_TYPE = {
  CONTRIBUTIONS: 'activity.espp.eventype.contribution',
  DISTRIBUTIONS: 'activity.espp.eventype.distribution',
} as const satisfies Record<string, TextKey>;

export const TAX_PAYMENT_EVENT_TYPE = {
  RESTRICTED_AWARD: 'activity.taxpaymentelections.eventtype.ra',
  RESTRICTED_CASH_AWARD: 'activity.taxpaymentelections.eventtype.rca',
  PERFORMANCE_AWARD: 'activity.taxpaymentelections.eventtype.pa',
  PERFORMANCE_CASH_AWARD: 'activity.taxpaymentelections.eventtype.pca',
} as const satisfies Record<string, TextKey>;
