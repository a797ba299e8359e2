import type { TextKey } from '#core/texts/index.ts';
import type { LotKind } from './lots.ts';

/** What a participant can do in the wizard, by the codes of the services. */
export type Product =
  'ESOP' | 'SELLSHARES' | 'TRANSFERSHARES' | 'CASHSETTLEDSAR' | 'STOCKSETTLEDSAR' | 'GETCASH';

export type Proceeds = 'cash' | 'shares';

export interface ProductTraits {
  /** What the proceeds are. Without it, the participant chooses. */
  proceeds?: Proceeds;
  /** The proceeds whose delivery methods are offered, whatever was chosen. */
  deliveries?: Proceeds;
  /** What the participant picks from: grants, or lots of shares. Cash is no more than an amount. */
  lotKind: LotKind | null;
  /** The costs of an exercise have to be covered. */
  hasCosts: boolean;
  /** How texts of the details step call the product. */
  word: 'esop' | 'sars' | 'shares';
  /** The product's category in a placed order. */
  category: 'ESOP' | 'SAR' | 'SHARES' | 'CD';
  /** The agreements that come before the details. */
  agreements: 'options' | 'sars' | 'shares' | null;
  /** What the finish page counts, and the row of the worksheet that says how many. */
  counted: { label: TextKey; row: '206' | '223' | '404' } | null;
}

const sars = {
  lotKind: 'grants',
  word: 'sars',
  category: 'SAR',
  agreements: 'sars',
  counted: { label: 'FinishPage.valueType.NumberOfSARs', row: '206' },
} as const;

const shares = {
  lotKind: 'shares',
  hasCosts: false,
  word: 'shares',
  category: 'SHARES',
  agreements: 'shares',
} as const;

const PRODUCTS: Readonly<Record<Product, ProductTraits>> = {
  ESOP: {
    lotKind: 'grants',
    hasCosts: true,
    word: 'esop',
    category: 'ESOP',
    agreements: 'options',
    counted: { label: 'FinishPage.valueType.NumberOfOptions', row: '206' },
  },
  CASHSETTLEDSAR: { ...sars, deliveries: 'cash', hasCosts: false },
  STOCKSETTLEDSAR: { ...sars, hasCosts: true },
  SELLSHARES: {
    ...shares,
    proceeds: 'cash',
    counted: { label: 'FinishPage.valueType.NumberOfShares', row: '223' },
  },
  TRANSFERSHARES: {
    ...shares,
    proceeds: 'shares',
    counted: { label: 'FinishPage.valueType.NumberOfShares', row: '404' },
  },
  GETCASH: {
    proceeds: 'cash',
    lotKind: null,
    hasCosts: false,
    word: 'shares',
    category: 'CD',
    agreements: null,
    counted: null,
  },
};

export const isProduct = (code: string): code is Product => Object.hasOwn(PRODUCTS, code);

/** The traits of a product. An open order can name one that is not in the table: it is treated as an exercise. */
export const traitsOf = (product: string): ProductTraits =>
  isProduct(product)
    ? PRODUCTS[product]
    : { ...PRODUCTS.ESOP, category: 'SAR', counted: { label: 'FinishPage.valueType.Other', row: '206' } };
