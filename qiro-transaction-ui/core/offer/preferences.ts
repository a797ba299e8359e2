import type { DateArray } from '@zek/responsive-common-ui';
import {
  readCode,
  readDate,
  readPart,
  readRecord,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import { isProduct } from './products.ts';

/** What the company and the law allow a participant, as the service says when the wizard opens. */
export interface Preferences {
  companyName: string;
  ajcaTaxRate: string;
  hasRSA: boolean;
  hasESPP: boolean;
  /** Circumstances that every later request repeats. */
  circumstances: Circumstances;
  blackoutEnd: DateArray | null;
  /** None where nothing can be transacted anew; an open order can still be changed. */
  modes: readonly TransactionMode[];
}

export interface Circumstances {
  blackoutEnabled: boolean;
  insiderEnabled: boolean;
  pinBlockEnabled: boolean;
  phase3CompanyEnabled: boolean;
  crdbEnabled: boolean;
}

export const NO_CIRCUMSTANCES: Circumstances = {
  blackoutEnabled: false,
  insiderEnabled: false,
  pinBlockEnabled: false,
  phase3CompanyEnabled: false,
  crdbEnabled: false,
};

/** A real transaction, or a model of one, with what can be done in it. */
export interface TransactionMode {
  /** "real" or "model". */
  mode: string;
  isOffered: boolean;
  attributes: readonly Attribute[];
  products: readonly EligibleProduct[];
}

export interface EligibleProduct {
  code: string;
  isOffered: boolean;
  attributes: readonly Attribute[];
}

export interface Attribute {
  name: string;
  isEnabled: boolean;
}

export function readPreferences(reply: unknown): Preferences {
  const preferences = readRecord(reply);
  return {
    companyName: readText(preferences.companyName),
    ajcaTaxRate: readText(preferences.ajcaTaxRate),
    hasRSA: preferences.hasRSA === true,
    hasESPP: preferences.hasESPP === true,
    circumstances: {
      blackoutEnabled: preferences.blackoutEnabled === true,
      insiderEnabled: preferences.insiderEnabled === true,
      pinBlockEnabled: preferences.pinBlockEnabled === true,
      phase3CompanyEnabled: preferences.phase3CompanyEnabled === true,
      crdbEnabled: preferences.crdbEnabled === true,
    },
    blackoutEnd: readDate(readPart(preferences.blackoutPeriod).endDate),
    modes: readRows(preferences.userPreferencesDto).map((entry) => ({
      mode: readCode(entry.transactionMode).toLowerCase(),
      isOffered: entry.transactionModeEnabled === true,
      attributes: readAttributes(entry.transactionModeAttributes),
      products: readRows(entry.eligibleProducts)
        .map((product) => ({
          code: readCode(product.productIdentifier),
          isOffered: product.productEnabled === true,
          attributes: readAttributes(product.productAttributes),
        }))
        // Without a code it has no name, either.
        .filter(({ code }) => code),
    })),
  };
}

const readAttributes = (list: unknown): Attribute[] =>
  readRows(list).map(({ attributeName, attributeEnabled }) => ({
    name: readCode(attributeName),
    isEnabled: attributeEnabled === true,
  }));

/**
 * Whether the participant may choose a mode. A real transaction is barred by any attribute that it carries, and where
 * the service offers no model beside it.
 */
export const isModeAllowed = ({ mode, isOffered, attributes }: TransactionMode, preferences: Preferences) =>
  isOffered &&
  (mode !== 'real' ||
    (attributes.length === 0 && preferences.modes.length > 1 && !preferences.circumstances.crdbEnabled));

export const isProductAllowed = ({ code, isOffered }: EligibleProduct): boolean =>
  isOffered && isProduct(code);

export const findMode = (preferences: Preferences | undefined, mode: string): TransactionMode | undefined =>
  preferences?.modes.find((entry) => entry.mode === mode);

/** Whether the participant can go on with what was chosen: a later reply may bar what an earlier one has offered. */
export function isChoiceAllowed(preferences: Preferences, mode: string, product: string): boolean {
  const entry = findMode(preferences, mode);
  const chosen = entry?.products.find(({ code }) => code === product);
  return entry && chosen ? isModeAllowed(entry, preferences) && isProductAllowed(chosen) : false;
}
