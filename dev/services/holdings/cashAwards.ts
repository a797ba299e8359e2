/*
 * Builds the holdings of awards that pay out money instead of shares. Both builders split the seed
 * with vestingsOf, put the totals into the award record and turn past and coming vestings into
 * detail rows. Amounts are handled as quantities with a unit price of 1, which lets the tax and
 * potential value helpers for shares serve here too.
 */
import { cents, type Vesting, vestTaxes } from './amounts.ts';
import {
  type AwardHolding,
  type AwardSeed,
  commonMembers,
  type Performance,
  potentialValue,
  taxesOf,
  vestingsOf,
} from './award.ts';

/**
 * What is unvested is itself today's value, as no stock price applies. The seed's odd members are
 * spread last so that they replace computed ones.
 */
export function restrictedCash(seed: AwardSeed): AwardHolding {
  const { granted, vested, cancelled, unvested, past, coming } = vestingsOf(seed);
  return {
    granted,
    award: {
      ...commonMembers(seed, 'GRANT_RESTRICTED_CASH', unvested),
      ...cashAmounts(granted, vested, cancelled),
      ...seed.odd,
    },
    details: {
      vested: past.map(({ vestDate, quantity }) => ({
        vestDate,
        amountGranted: granted,
        amountVested: quantity,
        ...cashDelivery(quantity),
      })),
      unvested: coming.map(({ vestDate, quantity }) => ({
        vestDate,
        amount: quantity,
      })),
    },
    coming,
    taxes: taxesOf(past, () => 1),
  };
}

export function performanceCash(seed: AwardSeed & Pick<Performance, 'hasPotential'>): AwardHolding {
  const { granted, vested, cancelled, unvested, past, coming } = vestingsOf(seed);
  // A vesting is attained in full or not at all: 500 gives 500 attained once vested, and 500
  // unattained before.
  const target = ({ vestDate, quantity }: Vesting, hasVested: boolean) => ({
    vestDate,
    currentTargetAmount: quantity,
    appliedMultiplier: 1,
    amountAttained: hasVested ? quantity : 0,
    amountUnattained: hasVested ? 0 : quantity,
    amountVested: hasVested ? quantity : 0,
  });
  return {
    granted,
    award: {
      ...commonMembers(seed, 'GRANT_PERFORMANCE_CASH', unvested),
      ...cashAmounts(granted, vested, cancelled),
      currentTargetAmount: granted - cancelled,
      amountAttained: vested,
      amountUnattained: unvested,
      ...(seed.hasPotential && { potentialValue: potentialValue(unvested, 1) }),
      ...seed.odd,
    },
    details: {
      vested: past.map((row) => ({ ...target(row, true), ...cashDelivery(row.quantity) })),
      unvested: coming.map((row) => target(row, false)),
    },
    coming,
    taxes: taxesOf(past, () => 1),
  };
}

/**
 * All that has vested counts as delivered, so nothing is pending.
 */
function cashAmounts(granted: number, vested: number, cancelled: number) {
  return {
    amountGranted: granted,
    amountVested: vested,
    amountUnvested: granted - vested - cancelled,
    amountCancelled: cancelled,
    amountPending: 0,
    amountDelivered: vested,
  };
}

function cashDelivery(amount: number) {
  // At a price of 1 the taxes come out in dollars: 1000 is taxed 356.50, which leaves 643.50 net.
  const { totalTaxesPaid } = vestTaxes(amount, 1);
  return {
    totalTaxesPaid,
    amountDelivered: amount,
    amountPending: 0,
    netAmountDelivered: cents(amount - totalTaxesPaid),
    displayTaxInfo: true,
  };
}
