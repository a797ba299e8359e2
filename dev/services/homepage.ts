/*
 * Answers two requests from a participant's holdings: one lists value by product type, the other
 * lists the remaining assets one by one. Awards and share lots are summed per type first and only
 * then written as amounts, while other holdings are renamed and joined by a fixed pair of outside
 * assets. The handlers only read the participant, so a repeated request gives the same figures
 * until another service changes the record.
 */
import { endpoints } from './endpoint.ts';
import { cents } from './holdings/amounts.ts';
import { allAwards } from './holdings/endpoints.ts';
import type { Participant } from './participant.ts';

/** What the desktop page of the firm asks for. With "hidden" in the query, no amount is told. */
export const homepageEndpoints = endpoints({
  'GET homepage /homepage/kol-assets': ({ participant, query }) => {
    // Bound to the query once, so the three figures of a row are either all told or all masked.
    // The unavailable part is not stored but derived: a total of 500 with 150 available gives 350.
    const write = amountWriter(query);
    return [...valuesByType(participant)].map(([type, { available, total }]) => ({
      type,
      availableValue: write(available),
      unavailableValue: write(total - available),
      totalValue: write(total),
    }));
  },
  'GET homepage /homepage/other-assets': ({ participant, query }) =>
    [...participant.otherHoldings.map(atHome), ...OUTSIDE_ASSETS].map((asset) => ({
      ...asset,
      amount: query.has('hidden') ? MASK : asset.amount,
    })),
});

/**
 * Takes the place of a number, so a reader of these replies must accept text where an amount is
 * expected.
 */
const MASK = '*****';

/**
 * Only the presence of the parameter counts: "hidden=false" masks as well. Each figure goes out as
 * a list with a single record in it.
 */
const amountWriter = (query: URLSearchParams) => (amount: number) => [
  { value: query.has('hidden') ? MASK : cents(amount) },
];

/** What the company tells of assets that it keeps elsewhere. */
const OUTSIDE_ASSETS = [
  { id: 'C1', source: 'common.company Aldermoor Savings Plan', amount: 18_250.4 },
  { id: 'C2', source: 'Pension Fund', amount: 42_000 },
];

/** The home page calls the same balances by other names than the phone's services. */
const atHome = ({ id, source, amount }: Participant['otherHoldings'][number]) => {
  // Keeps the last word of a source: "homepage.otherassets homepage.tradedatebalance" becomes
  // "homepage.tradedatebalance", and a single word stays as it is. The outside assets skip this
  // step, so their names with spaces stay whole.
  const name = source.split(' ').at(-1) ?? '';
  return { id, source: name === 'homepage.availablebalance' ? 'common.cash' : name, amount };
};

/**
 * Brings awards and share lots to one shape and adds them up by type. An award without an
 * `availableValue` counts as 0 available, so its whole value ends up in the unavailable part.
 */
function valuesByType(participant: Participant) {
  const holdings = [
    ...allAwards(participant).map(({ award }) => ({
      type: award.product,
      available: 'availableValue' in award ? Number(award.availableValue) : 0,
      total: award.todayValue,
    })),
    ...participant.shares.map(({ share }) => ({
      type: 'SHARES',
      available: share.availableValue,
      total: share.availableValue,
    })),
  ];
  // A Map keeps the order in which types are first met, which becomes the order of the reply:
  // award products first, then SHARES.
  const sums = new Map<string, { available: number; total: number }>();
  for (const { type, available, total } of holdings) {
    // A type met for the first time starts from zero. Two awards of one type with 100 of 300 and
    // 50 of 200 available end as 150 of 500.
    const sum = sums.get(type) ?? { available: 0, total: 0 };
    sums.set(type, { available: sum.available + available, total: sum.total + total });
  }
  // Without holdings the map is empty, and the reply is an empty list rather than rows of zero.
  return sums;
}
