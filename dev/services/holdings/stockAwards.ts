/*
 * Builds the holdings of awards that are paid in shares, with and without a performance condition.
 * Past vestings are first joined with the outcome of delivery, and these rows then feed the
 * available total, the vested details and the taxes. Delivered shares still count towards the
 * value of the award, next to the unvested ones. Past vestings are priced at their own dates, and
 * today's value at the current stock price.
 */
import { thisYear } from '../dates.ts';
import { STOCK_PRICE, vestTaxes } from './amounts.ts';
import {
  type AwardHolding,
  type AwardSeed,
  commonMembers,
  type Performance,
  potentialValue,
  priceOn,
  taxesOf,
  vestingsOf,
} from './award.ts';

/**
 * The list of retirement taxes exists for ineligible awards too, but is empty, so that a request
 * for it finds a list and not undefined.
 */
export function restricted(seed: AwardSeed & { isRetirementEligible?: boolean }): AwardHolding {
  const { granted, vested, cancelled, unvested, past, coming } = vestingsOf(seed);
  // Keeps the date and quantity of each vesting and adds what was delivered of it, so that the
  // later steps read one row.
  const rows = past.map((row) => ({ ...row, ...delivery(row.quantity) }));
  // Without past vestings the sum is 0. Two vestings of 100 deliver 70 each, so 140 are available.
  const available = rows.reduce((sum, { delivered }) => sum + delivered, 0);
  // Today's value leaves out the withheld shares: 200 unvested and 140 available make 340 * 52.4 =
  // 17816.
  return {
    granted,
    award: {
      ...commonMembers(seed, 'GRANT_RESTRICTED', (unvested + available) * STOCK_PRICE),
      settlementType: 'common.shares',
      awardsUnitsGranted: granted,
      awardsUnitsPrice: priceOn(seed.grantDate),
      awardsUnitsVested: vested,
      awardsUnitsUnvested: unvested,
      awardsUnitsCancelled: cancelled,
      sharesPending: 0,
      sharesAvailable: available,
      ...seed.odd,
    },
    details: {
      vested: rows.map(({ vestDate, quantity, delivered, disposition }) => ({
        vestDate,
        fmvCostBasis: priceOn(vestDate),
        numberOfShares: quantity,
        shareDispositionDetail: disposition,
        sharesPending: 0,
        sharesAvailable: delivered,
        displayTaxInfo: true,
      })),
      unvested: coming.map(({ vestDate, quantity }) => ({
        vestDate,
        numberOfShares: quantity,
        restrictionStart: seed.grantDate,
        restrictionEnd: vestDate,
      })),
      'tax-retirement-eligibility-transactions': seed.isRetirementEligible
        ? [{ ...vestTaxes(unvested * STOCK_PRICE, STOCK_PRICE), transactionDate: [thisYear - 1, 12, 15] }]
        : [],
    },
    coming,
    taxes: taxesOf(rows, priceOn),
  };
}

/**
 * The attained and unattained totals equal the vested and unvested ones. A potential value is
 * added only where the seed asks for it, and it covers the unvested part.
 */
export function performance(seed: AwardSeed & Performance): AwardHolding {
  // The multiplier leads from target to attained units, so the vested rows divide by it to get the
  // target back: 150 attained at 1.5 come from a target of 100. It must not be zero. Coming rows
  // show 1, as nothing is attained yet.
  const { multiplier = 1 } = seed;
  const { granted, vested, cancelled, unvested, past, coming } = vestingsOf(seed);
  // The quantities in the seed are those after the multiplier, so delivery works on attained
  // units.
  const rows = past.map((row) => ({ ...row, ...delivery(row.quantity) }));
  const available = rows.reduce((sum, { delivered }) => sum + delivered, 0);
  return {
    granted,
    award: {
      ...commonMembers(seed, 'GRANT_PERFORMANCE', (unvested + available) * STOCK_PRICE),
      unitsGranted: granted,
      unitsCurrentTarget: granted - cancelled,
      unitsPrice: priceOn(seed.grantDate),
      unitsAttained: vested,
      unitsUnattained: unvested,
      unitsVested: vested,
      unitsUnvested: unvested,
      unitsCancelled: cancelled,
      sharesPending: 0,
      sharesAvailable: available,
      ...(seed.hasPotential && { potentialValue: potentialValue(unvested, STOCK_PRICE) }),
      ...seed.odd,
    },
    details: {
      vested: rows.map(({ vestDate, quantity, delivered, disposition }) => ({
        vestDate,
        fmvCostBasis: priceOn(vestDate),
        currentTargetAwardsUnits: Math.round(quantity / multiplier),
        appliedMultiplier: multiplier,
        unitsAttained: quantity,
        unitsUnattained: 0,
        unitsVested: quantity,
        shareDispositionDetail: disposition,
        sharesPending: 0,
        sharesAvailable: delivered,
      })),
      unvested: coming.map(({ vestDate, quantity }, index) => ({
        vestDate,
        targetAwardsUnits: quantity,
        appliedMultiplier: 1,
        unitsAttained: 0,
        unitsUnattained: quantity,
        actualSharesVesting: quantity,
        // Only the next vesting has its restriction period settled.
        ...(index === 0 && {
          restrictionStartDate: `1/1/${thisYear}`,
          restrictionEndDate: `12/31/${thisYear}`,
        }),
      })),
    },
    coming,
    taxes: taxesOf(rows, priceOn),
  };
}

/** Some three tenths of the vested shares are withheld for taxes; the others are held. */
function delivery(quantity: number) {
  // Rounding down favours the holder: of 33 shares 9 are withheld and 24 delivered. The second
  // figure is the remainder, so both parts add up to the quantity.
  const withheld = Math.floor(quantity * 0.3);
  // The disposition is sent as JSON text inside the record, not as a nested list.
  return {
    delivered: quantity - withheld,
    disposition: JSON.stringify([
      { key: 'common.sdkeywhld', value: withheld },
      { key: 'common.sdkeyhld', value: quantity - withheld },
    ]),
  };
}
