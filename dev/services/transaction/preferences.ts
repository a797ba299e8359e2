/*
 * Tells the wizard which modes and products to offer. The same product list is built for real
 * transactions and, if startModel is set, a second time for modeling.
 */
import { thisYear } from '../dates.ts';
import type { Participant } from '../participant.ts';
import { PRODUCTS } from './rules.ts';

/** Whether the participant may transact or only model, and what. */
export function userPreferences({ companyName, profile, startModel, transactions }: Participant) {
  const { blackoutEnabled, insiderEnabled, closedProducts } = transactions;
  // Closed products bind real transactions only: in the MODEL list, each product stays enabled.
  const eligibleProducts = (isReal: boolean) =>
    PRODUCTS.map((productIdentifier) => {
      // A closed product is not left out. It stays in the list with productEnabled false and a
      // grantBlockFlag, so CASHSETTLEDSAR in closedProducts still gives an entry for REAL.
      const isClosed = isReal && closedProducts.includes(productIdentifier);
      return {
        productIdentifier,
        productEnabled: !isClosed,
        productAttributes: isClosed ? [{ attributeName: 'grantBlockFlag', attributeEnabled: true }] : [],
      };
    });
  return {
    companyName,
    ajcaTaxRate: profile.ajcaFedTaxRate,
    hasRSA: true,
    hasESPP: true,
    blackoutEnabled,
    blackoutPeriod: { startDate: [thisYear, 1, 2], endDate: [thisYear, 12, 30] },
    insiderEnabled,
    pinBlockEnabled: false,
    phase3CompanyEnabled: false,
    crdbEnabled: false,
    userPreferencesDto: [
      {
        transactionMode: 'REAL',
        transactionModeEnabled: true,
        transactionModeAttributes: insiderEnabled ? [{ attributeName: 'insiderFlag' }] : [],
        eligibleProducts: eligibleProducts(true),
      },
      ...(startModel
        ? [
            {
              transactionMode: 'MODEL',
              transactionModeEnabled: true,
              transactionModeAttributes: [],
              eligibleProducts: eligibleProducts(false),
            },
          ]
        : []),
    ],
  };
}
