/*
 * Says how proceeds can be received and how the costs of an exercise can be covered.
 * proceedsOptions goes from a product to its modes, and from each mode to its delivery methods and
 * cover-cost methods, which come from the tables below. Reopened orders use the delivery methods
 * directly. exerciseType goes the other way and turns the choices made into a single code.
 */
import type { Participant } from '../participant.ts';
import { ACCOUNTS } from '../wizards/accounts.ts';

/**
 * The first account alone is marked MAIN. The mark is set before any slicing, so the one account
 * offered for shares, the second, has an empty optionUserCode.
 */
const accounts = () =>
  ACCOUNTS.map(({ accountNumber }, index) => ({ accountNumber, optionUserCode: index === 0 ? 'MAIN' : '' }));

const range = (institutionType: string, tireType: string, feeDetails: string[], rangeDetails: string[]) => ({
  institutionType,
  tireType,
  feeRangeDetails: [{ feeDetails, rangeDetails }],
});

/**
 * The extra fields are spread last, so they override the defaults. This is how methods 3 and 4 are
 * switched off when hasInstructions is false, which proceedsOptions passes for a restricted
 * participant.
 */
const method = (deliveryMethodCode: string, restrictionSofCode: string, more: object = {}) => ({
  deliveryMethodCode,
  deliveryMethodEnabled: true,
  deliveryMethodDesc: '',
  deliveryMethodUserCode: deliveryMethodCode,
  deliveryMethodFeeRange: [],
  restrictionSofCode,
  subOptionDto: [],
  ...more,
});

/** The ways to receive cash, or shares. */
export const deliveryMethods = (mode: 'cash' | 'shares', hasInstructions: boolean) =>
  mode === 'cash'
    ? [
        method('1', '2690', { subOptionDto: accounts() }),
        method('2', '2691', { deliveryMethodFeeRange: [range('CHECK', 'TIER1', ['15', '30'], [])] }),
        method('3', '2693', {
          deliveryMethodEnabled: hasInstructions,
          deliveryMethodFeeRange: [range('US', 'TIER2', ['10', '25'], ['1000'])],
        }),
        method('4', '2692', {
          deliveryMethodEnabled: hasInstructions,
          deliveryMethodFeeRange: [
            range('NONUS', 'TIER3', ['0', '10', '20'], ['500', '10000']),
            range('NONUS', 'TIER3', ['0', '5', '15'], ['500', '2500']),
          ],
        }),
        method('8', '3094', { deliveryMethodFeeRange: [range('ACH', 'TIER1', ['0'], [])] }),
        method('9', '2694'),
      ]
    : [
        method('1', '2690', { subOptionDto: accounts().slice(1, 2) }),
        method('X', '2797'),
        method('8', '3523'),
        method('X_KOL', '2797'),
      ];

const cost = (exerciseMethodCode: string, ...options: string[]) => ({
  exerciseMethodCode,
  coverCostEnabled: true,
  subOptionDto: options.map((optionCode) => ({ optionCode })),
});

/**
 * Products without an entry here, such as SELLSHARES, get an empty list of cover-cost methods.
 */
const COVER_COSTS: Readonly<Record<string, Readonly<Record<'cash' | 'shares', object[]>>>> = {
  ESOP: { cash: [cost('56')], shares: [cost('0'), cost('1'), cost('56'), cost('NSEC', '4084', '4085')] },
  STOCKSETTLEDSAR: { cash: [cost('3462')], shares: [cost('3462'), cost('0')] },
};

/**
 * Products that are not listed, such as ESOP and STOCKSETTLEDSAR, are offered both modes.
 */
const MODES: Readonly<Partial<Record<string, readonly ('cash' | 'shares')[]>>> = {
  SELLSHARES: ['cash'],
  TRANSFERSHARES: ['shares'],
  CASHSETTLEDSAR: ['cash'],
  GETCASH: ['cash'],
};

/** How the proceeds of a product can be received, and its costs be covered. */
export const proceedsOptions = ({ transactions }: Participant, product: string) => ({
  proceedDeliveryCostDto: (MODES[product] ?? (['cash', 'shares'] as const)).map((mode) => ({
    proceedMode: mode === 'cash' ? 'Cash' : 'Shares',
    proceedModeEnabled: true,
    proceedModeAttributes: transactions.blackoutEnabled ? [{ attributeName: 'blackOutFlag' }] : [],
    availableCash: transactions.availableCash,
    deliveryMethodsDto: deliveryMethods(mode, !transactions.isRestricted),
    exerciseCoverCostMethodsDto: COVER_COSTS[product]?.[mode] ?? [],
  })),
});

/** The code of the kind of exercise that the choices make; grants can be barred from it. */
export function exerciseType(proceedMode: string, coverCost: string): number {
  // The cover-cost method is checked first, and the mode counts only if none of these matches:
  // "56" with "Cash" gives 841, and "56" with "Shares" gives 843. The code 4082 is also among the
  // restrictions that lots can carry; the lot at index 3 gets it when the participant is
  // restricted.
  if (coverCost === 'NSEC') return 4082;
  if (coverCost === '3462') return 3462;
  if (coverCost === '1') return 845;
  if (coverCost === '0') return 840;
  return proceedMode.toLowerCase() === 'cash' ? 841 : 843;
}
