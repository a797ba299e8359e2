import { decodeSegment, pathSegment } from '@zek/responsive-common-ui/host';
import type { Id } from '@zek/responsive-common-ui/resources';

/** Where the phone app opens a wizard for one record. */

/** Stock purchase election, for a lot of shares. */
export const getEsppWizardLinkById = (unitNumber: Id) => `/wizard/espp/byId/${pathSegment(unitNumber)}/start`;

/** Stock purchase election, for an election on file. `purchaseDate` is written like "2024-03-05". */
export const getEsppWizardLinkByCompositeKey = ({
  planId,
  offeringPeriodId,
  purchaseDate,
}: {
  planId: Id;
  offeringPeriodId: Id;
  purchaseDate: string;
}) =>
  `/wizard/espp/byCompositeKey/${[planId, offeringPeriodId, purchaseDate].map(pathSegment).join('/')}/start`;

/** Grant agreement. */
export const getOgcWizardLink = (grantId: Id) => `/wizard/ogc/${pathSegment(grantId)}/start`;

/** Tax payment election, for a part of an award that vests. `vestDate` is written like "2024-03-05". */
export const getTaxWizardLink = (awardNumber: Id, vestDate: string) =>
  `/wizard/tax/${pathSegment(awardNumber)}/${vestDate}/start`;

/**
 * The names in such an address: the wizard, and then what identifies the record, letter by letter. The router's own
 * reading takes "%2F" within an id for a slash.
 */
export const readWizardLink = (address: string): string[] => address.split('/').slice(2).map(decodeSegment);
