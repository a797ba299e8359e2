import { readStorage } from '@zek/responsive-common-ui/host';
import { isGroup } from '../engine/field.ts';
import { SETTLEMENT_DATE } from './settlementDate.ts';

const MISSING_LOCAL_STORAGE_VARIABLE_SETTLEMENT_DATE = `Please set 'form.settlementDate' in localStorage in order to validate electronic share form. Value depends on the flow: 
ESPP -> purchaseDate (ESPPOfferingPeriod), 
Tax Payment Election -> vestDate, 
Transaction Wizard -> tradeDate`;

/**
 * Turns the values of a share transfer, in place, into what the services take: with the settlement date that the
 * host left in storage, and without what its destination has no use for.
 */
export function prepareElectronicSharePayload(payload: Record<string, unknown>): Record<string, unknown> {
  const isDomestic = payload.finalDestination === 'domestic';
  const settlementDate = readStorage(SETTLEMENT_DATE);
  if (!settlementDate) console.error(MISSING_LOCAL_STORAGE_VARIABLE_SETTLEMENT_DATE);

  payload.destination = {
    ...(isGroup(payload.destination) && payload.destination),
    ...(settlementDate && { settlementDate }),
    ...(isDomestic && { countryId: null }),
  };
  if (isDomestic) {
    const { email, fax, ...advisor } = isGroup(payload.advisor) ? payload.advisor : {};
    payload.advisor = advisor;
    delete payload.clearingFirm;
  }
  delete payload.finalDestination;
  return payload;
}
