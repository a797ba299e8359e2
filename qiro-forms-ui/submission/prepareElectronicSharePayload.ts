import { readStorage } from '@zek/responsive-common-ui/host';
import { isGroup } from '../engine/field.ts';
import { SETTLEMENT_DATE } from './settlementDate.ts';

const MISSING_LOCAL_STORAGE_VARIABLE_SETTLEMENT_DATE = `Please set 'form.settlementDate' in localStorage in order to validate electronic share form. Value depends on the flow: 
ESPP -> purchaseDate (ESPPOfferingPeriod), 
Tax Payment Election -> vestDate, 
Transaction Wizard -> tradeDate`;

/**
 * Turns the values of a share transfer, in place, into what the services take: without what its destination has no use
 * for, and with the settlement date. Hosts that do not give it have left it in storage.
 */
export function prepareElectronicSharePayload(
  payload: Record<string, unknown>,
  settlementDate = readStorage(SETTLEMENT_DATE),
): Record<string, unknown> {
  const isDomestic = payload.finalDestination === 'domestic';
  // An instruction on file has the date of its own transfer.
  const { settlementDate: earlierDate, ...destination } = isGroup(payload.destination)
    ? payload.destination
    : {};
  if (!settlementDate) console.error(MISSING_LOCAL_STORAGE_VARIABLE_SETTLEMENT_DATE);

  payload.destination = {
    ...destination,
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
