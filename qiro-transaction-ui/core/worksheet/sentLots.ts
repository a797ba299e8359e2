/*
 * Turns a lot back into a row that the service reads. `sentLot` lays what the order takes over the
 * row as it came, then keeps only the members listed for grants or for shares. The release decides
 * whether number and total go back as received or as they were read.
 */
import type { Row } from '@zek/responsive-common-ui/resources';
import { comesInParts, LOT_MEMBERS, type LotKind } from '#core/offer/lots.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { line } from '#line';
import { sentQuantity } from './sentValues.ts';

/** The members of a row that go back to the service, in their order. */
const SENT_MEMBERS: Readonly<Record<LotKind, readonly string[]>> = {
  grants: [
    'optionsVested',
    'optionsCancelled',
    'optionsOutstanding',
    'sharesHeld',
    'sharesHeldEncrypted',
    'holdingPeriodEndDate',
    'grantExpiringSoonEnabled',
    'grantSelectedEnabled',
    'grantExerciseQuantity',
    'grantExerciseQuantityEncrypted',
    'grantRestrictionList',
    'currency',
    'fx_rate',
    'grantNumber',
    'extnl_flag',
    'equalized_flag',
    'option_date',
    'total_shares_granted',
    'option_price',
    'grant_acceptance_code',
    'sof_grnt_seln_c',
    'type_i',
    'total_column',
  ],
  shares: [
    'trusteeUser',
    'trusteeName',
    'shareExerciseQuantity',
    'shareSelectedEnabled',
    'shareThirdPartyTransferEnabled',
    'grantRestrictionList',
    'shareProductLevelBlockEnabled',
    'purchaseNumber',
    'purchaseDate',
    'esppFairMktValue',
    'availableShares',
    'shareProductId',
    'valueAtBid',
    'unrealisedValue',
    'disqualifiedDispositionFlag',
    'unavailableShare',
    'purchasePrice',
    'pendingSharesSale',
    'sharesPurchased',
    'shareSold',
    'withdrawShares',
    'shareOrigin',
    'planType',
    'performanceAward',
  ],
};

/** A row of the service with what the order takes of it. */
export function sentLot(lot: JudgedLot): Row {
  const { kind, row, number, total, isSelected } = lot;
  const members = LOT_MEMBERS[kind];
  // Later members win over those of the row. So 'G2 ' with 100.7 goes back as 'G2' with 100, but
  // unchanged where orders are sent as kept.
  const changed: Row = {
    ...row,
    ...(!line.sendsOrdersAsKept && {
      [members.number]: number,
      [members.total]: comesInParts(row) ? row[members.total] : total,
    }),
    [members.quantity]: sentQuantity(lot),
    [members.isSelected]: isSelected,
  };
  // The list sets the order of members. Only undefined ones are dropped, so null is still sent; a
  // member missing from the list is lost, even if it was set above.
  return Object.fromEntries(
    SENT_MEMBERS[kind].filter((name) => changed[name] !== undefined).map((name) => [name, changed[name]]),
  );
}
