/*
 * Builds the answer that lists what a participant can transact of one product. The holdings are
 * picked by product, turned into grant rows or share rows, and left out where nothing is
 * available. With isRestricted set, rows also get restrictions according to their place among the
 * holdings, and the bounds of an order shrink. The function for reopening an order starts from
 * this same answer and marks its first row.
 */
import { type DateArray, dashDate } from '../dates.ts';
import { STOCK_PRICE } from '../holdings/amounts.ts';
import type { AwardHolding } from '../holdings/award.ts';
import type { ShareHolding } from '../holdings/shares.ts';
import type { Participant } from '../participant.ts';

/** Types of restrictions, one lot after the other. The last bars nothing that the wizard knows of. */
const RESTRICTIONS = [2795, 2690, 4082, 4075, 1111];

const restrictionOf = (isRestricted: boolean, index: number, createdOn: DateArray) => {
  // The first row stays free of restrictions, and the later ones walk through the list and start
  // over: index 1 gets 2795, index 5 gets 1111, and index 6 gets 2795 again.
  const restrictionType = isRestricted && index > 0 && RESTRICTIONS[(index - 1) % RESTRICTIONS.length];
  return restrictionType
    ? [
        {
          restrictionType,
          creationDate: createdOn,
          startDate: createdOn,
          endDate: null,
          restrictionReason: 'R01',
          restrictionReasonDesc: 'Company policy',
        },
      ]
    : [];
};

/**
 * Options and SARs share this row, so each figure falls back from the field of one to that of the
 * other. As ?? passes over only null and undefined, a pendingExercisable of 0 stays 0, and hasSome
 * then drops the row.
 */
const grantRow = ({ award }: AwardHolding, index: number, isRestricted: boolean) => ({
  // The services pad numbers with blanks.
  grantNumber: `${award.id} `,
  option_date: award.grantDate,
  grant_date: award.grantDate,
  expire_date: award.expirationDate ?? null,
  option_price: award.grantPrice,
  total_column: award.pendingExercisable ?? award.sarsExercisable,
  total_shares_granted: award.optionsGranted ?? award.sarsGranted ?? 0,
  type_i: award.product === 'GRANT_OPTIONS' ? 'NQ' : 'SAR',
  currency: 'USD',
  fx_rate: 1,
  dq_app_flag: 0,
  grantExerciseQuantity: 0,
  grantExpiringSoonEnabled: index === 0,
  grantRestrictionList: restrictionOf(isRestricted, index, award.grantDate),
});

const shareRow = ({ share }: ShareHolding, index: number, isRestricted: boolean) => {
  const isPurchase = share.type === 'SHARES_ESPP';
  // The date is read as month/day/year, so "3/5/2024" gives month 3, day 5 and year 2024; it goes
  // out again with the year first. The defaults fill in only for parts that the split does not
  // yield.
  const [month = 1, day = 1, year = 2000] = String(share.purchaseDate).split('/').map(Number);
  return {
    // Purchases of one plan have one number: only their dates tell them apart.
    purchaseNumber: ` ${isPurchase ? 'ESPP1' : share.unitNumber}`,
    purchaseDate: `${dashDate([year, month, day])} 00:00:00.0`,
    purchasePrice: share.costOtherBasis,
    availableShares: share.sharesAvailable,
    unavailableShare: share.sharesUnavailable,
    shareProductId: isPurchase ? 'ESPP' : 'RSA',
    shareOrigin: isPurchase ? null : 'E',
    planType: isPurchase ? 'ESPP' : '',
    disqualifiedDispositionFlag:
      isPurchase && index === 0 ? 'common.status.disqualifying' : 'common.status.qualifying',
    shareExerciseQuantity: 0,
    shareProductLevelBlockEnabled: isRestricted && index === 2,
    shareThirdPartyTransferEnabled: isRestricted && index === 0,
    trusteeUser: null,
    trusteeName: isRestricted && index === 0 ? 'Harrow Trustees' : null,
    grantRestrictionList: restrictionOf(isRestricted, index, [year, month, day]),
  };
};

const orderTypes = (...codes: string[]) =>
  codes.map((orderTypesCode) => ({
    orderTypesCode,
    selectedGrantOrderTypeAttributes: [{ computedAttributesInfo: { gtcExpirationDays: '30' } }],
  }));

/**
 * A grant row carries total_column and a share row availableShares, so one check serves both. A
 * total that is null or undefined is not above 0 either, and its row goes too.
 */
const hasSome = (row: object) =>
  Object.entries(row).some(([name, value]) => TOTALS.includes(name) && value > 0);
/**
 * These names have to match the columns that grantRow and shareRow write: a row without either
 * name counts as empty and disappears from the answer.
 */
const TOTALS = ['total_column', 'availableShares'];

/** What can be transacted of a product, and the ways to pick and to sell it. */
export function exercisableLots({ awards, shares, transactions }: Participant, product: string) {
  const { isRestricted, marketStatus } = transactions;
  // Both SAR products list the same awards. Another product, such as SELLSHARES, finds no entry,
  // and this undefined sends the rest of the function to the shares. The list that does not apply
  // is answered as null, while one that applies but has no rows is an empty array. Rows are
  // filtered after they are mapped, so an omitted lot still uses up its index and its turn in the
  // restrictions.
  const grants = { ESOP: awards.options, CASHSETTLEDSAR: awards.SAR, STOCKSETTLEDSAR: awards.SAR }[product];
  const types = grants ? orderTypes('0', '1', '2') : orderTypes('0', '1', '2', '3', '4');
  return {
    exerciseType: product,
    stockPrice: STOCK_PRICE,
    fairMarketValue: STOCK_PRICE - 0.65,
    marketStatus,
    minShares: isRestricted ? 10 : 1,
    maxShares: isRestricted ? 500 : 100_000,
    blockTradeMaxShares: isRestricted ? 300 : 50_000,
    grantsSharesDto: [
      { grantsSelectionMode: 'SELECTALL', selectedGrantOrderTypeMode: types },
      { grantsSelectionMode: 'ENTERTARGETAMOUNT', selectedGrantOrderTypeMode: types },
      { grantsSelectionMode: 'SELECTGRANTSMYSELF', selectedGrantOrderTypeMode: types },
    ],
    grantView2Attributes: [
      {
        attributeName: 'gridSettings',
        computedAttributesInfo: { showDispCol: 'true', ...(isRestricted && { ALLOWDISQISO: 'true' }) },
      },
    ],
    grantExercisableDto:
      grants?.map((grant, index) => grantRow(grant, index, isRestricted)).filter(hasSome) ?? null,
    shareExercisableDto: grants
      ? null
      : shares.map((share, index) => shareRow(share, index, isRestricted)).filter(hasSome),
  };
}
