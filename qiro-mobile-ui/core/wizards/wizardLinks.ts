import { pathSegment } from '@zek/responsive-common-ui/host';

/** Where the phone app opens a wizard for one record. */

/** Stock purchase election, for a lot of shares. */
export const getEsppWizardLinkById = (unitNumber: string | number) =>
  `/wizard/espp/byId/${pathSegment(unitNumber)}/start`;

/** Stock purchase election, for an election on file. `purchaseDate` is written like "2024-03-05". */
export const getEsppWizardLinkByCompositeKey = ({
  planId,
  offeringPeriodId,
  purchaseDate,
}: {
  planId: string | number;
  offeringPeriodId: string | number;
  purchaseDate: string;
}) =>
  `/wizard/espp/byCompositeKey/${[planId, offeringPeriodId, purchaseDate].map(pathSegment).join('/')}/start`;

/** Grant agreement. */
export const getOgcWizardLink = (grantId: string | number) => `/wizard/ogc/${pathSegment(grantId)}/start`;

/** Tax payment election, for a part of an award that vests. `vestDate` is written like "2024-03-05". */
export const getTaxWizardLink = (awardNumber: string, vestDate: string) =>
  `/wizard/tax/${pathSegment(awardNumber)}/${vestDate}/start`;
