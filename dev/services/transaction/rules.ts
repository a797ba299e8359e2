/** What company and law allow a participant in the transaction wizard. */
export interface TransactionRules {
  blackoutEnabled: boolean;
  insiderEnabled: boolean;
  /** Products that the participant may not transact now. */
  closedProducts: readonly string[];
  /** Grants and lots carry restrictions of every type in turn, and orders have narrow bounds. */
  isRestricted: boolean;
  marketStatus: 'OPEN' | 'CLOSED' | 'HOLIDAY';
  /** Nothing can be transacted before a tax form is submitted. */
  needsTaxForm: boolean;
  /** Cash in the participant's account. */
  availableCash: number;
}

export const PRODUCTS = [
  'ESOP',
  'SELLSHARES',
  'TRANSFERSHARES',
  'CASHSETTLEDSAR',
  'STOCKSETTLEDSAR',
  'GETCASH',
];

/** Everything can be transacted. */
export const unrestricted: TransactionRules = {
  blackoutEnabled: false,
  insiderEnabled: false,
  closedProducts: [],
  isRestricted: false,
  marketStatus: 'OPEN',
  needsTaxForm: false,
  availableCash: 12_650,
};

export const restrictedInEveryWay: TransactionRules = {
  blackoutEnabled: true,
  insiderEnabled: false,
  closedProducts: ['CASHSETTLEDSAR', 'GETCASH'],
  isRestricted: true,
  marketStatus: 'CLOSED',
  needsTaxForm: false,
  availableCash: 0,
};
