/*
 * Prices an order before it is placed. The rows of the body become lots with a key, a quantity and
 * a cost; these are split into whole shares and fractions, and each of the two groups becomes a
 * trade with its own reference. A trade consists of labeled lines, each with a total and, for most
 * figures, the part of every lot. Nothing is stored on the participant, but each worksheet uses up
 * references of the counter that orders share.
 */
import { bodyList, bodyMember, bodyText, optionalText } from '../endpoint.ts';
import { cents, STOCK_PRICE } from '../holdings/amounts.ts';
import type { Participant } from '../participant.ts';
import { newReference } from './placeOrder.ts';

const TRADE_TYPES: Readonly<Partial<Record<string, string>>> = {
  1: 'DAY',
  2: 'GTC',
  3: 'SELLBACK',
  4: 'BATCH',
};

interface TradedLot {
  /**
   * Names the lot in the details of a line, so no two lots of a trade may share it.
   */
  key: string;
  quantity: number;
  /**
   * Price per share that was paid for the purchase, or that the grant asks for.
   */
  cost: number;
}

/** Prices an order as it stands. Parts of a share are traded apart from whole ones. */
export function worksheet({ forms }: Participant, body: unknown) {
  const product = bodyText(body, 'productIdentifier');
  const isShares = product === 'SELLSHARES' || product === 'TRANSFERSHARES';
  const lots = isShares ? sharesOf(body) : grantsOf(body);
  const limit = Number(optionalText(body, 'limitPrice'));
  const price = limit || STOCK_PRICE;
  // The defaults apply only when a rate is absent: a submitted "0" stays 0. Rates are percentages,
  // not fractions.
  const rates = {
    federal: Number(optionalText(body, 'federalTaxRate') ?? 22),
    state: Number(optionalText(body, 'stateTaxRate') ?? 5),
  };

  const tradeOf = (tradeType: string, traded: readonly TradedLot[]) => ({
    tradeType,
    uniqueOrderReferenceId: newReference(),
    grantsNumberList: traded.map(({ key }) => key),
    worksheetReviewGrantsSummaryDto: [
      ...(limit ? [amountLine('410', STOCK_PRICE), amountLine('411', limit)] : []),
      ...(isShares
        ? shareLines(traded, price, product === 'SELLSHARES' ? '223' : '404')
        : grantLines(traded, price, {
            ...rates,
            isSwap: bodyMember(body, 'exerciseCoverCostMethod') === '1',
          })),
    ],
  });
  // A lot of 10.125 shares is split into 10 here and 0.125 below.
  const whole = lots.map((lot) => ({ ...lot, quantity: Math.floor(lot.quantity) }));
  // Rounding to three places removes the noise of the remainder: 2.3 % 1 is slightly less than
  // 0.3, and becomes 0.3.
  const parts = lots.map((lot) => ({ ...lot, quantity: Number((lot.quantity % 1).toFixed(3)) }));
  // The first trade is there even if no lot has a whole share, while FSS is added only for
  // fractions. A whenToSell that TRADE_TYPES does not list counts as MARKET.
  const trades = [
    tradeOf(TRADE_TYPES[optionalText(body, 'whenToSell') ?? ''] ?? 'MARKET', whole.filter(hasShares)),
    ...(parts.some(hasShares) ? [tradeOf('FSS', parts.filter(hasShares))] : []),
  ];

  return {
    phoneNumber: '800-555-0142',
    fairMarketValue: STOCK_PRICE,
    taxRatesEnabled: !isShares,
    [isShares ? 'shareOrders' : 'grantOrders']: trades,
    worksheetReviewAttributes: isFormMissing(forms, bodyMember(body, 'deliveryMethod'))
      ? [{ attributeName: 'wireFormMissing', attributeEnabled: true, computedAttributesInfo: {} }]
      : [],
    disclaimerTextDto: [
      ...(isShares ? [] : taxDisclaimers()),
      {
        attributeName: isShares ? 'orderentry.feeapprox' : 'orderentry.taxandfeeapprox',
        attributeEnabled: false,
      },
      // A model is sent nowhere.
      ...(bodyMember(body, 'modelEnabled') === true
        ? []
        : [
            {
              attributeName: 'orderentry.byclicking',
              attributeEnabled: true,
              computedAttributesInfo: { 0: 'button.placeorder' },
            },
          ]),
    ],
  };
}

const hasShares = ({ quantity }: TradedLot) => quantity > 0;

/**
 * One form of any kind is enough. Delivery methods other than these three need none.
 */
const isFormMissing = (forms: Participant['forms'], method: unknown) =>
  (method === '3' || method === '4' || method === '8') && Object.keys(forms).length === 0;

const grantsOf = (body: unknown): TradedLot[] =>
  bodyList(body, 'grantExercisableDto').map((row) => ({
    key: keyOf(bodyText(row, 'grantNumber'), bodyMember(row, 'option_date')),
    quantity: Number(bodyText(row, 'grantExerciseQuantity')),
    cost: Number(bodyText(row, 'option_price')),
  }));

/**
 * Share rows count only if they are selected. Grant rows are all taken, and those with a quantity
 * of 0 drop out later through hasShares.
 */
const sharesOf = (body: unknown): TradedLot[] =>
  bodyList(body, 'shareExercisableDto')
    .filter((row) => bodyMember(row, 'shareSelectedEnabled') === true)
    .map((row) => ({
      key: keyOf(bodyText(row, 'purchaseNumber'), bodyText(row, 'purchaseDate').slice(0, 10).split('-')),
      quantity: Number(bodyText(row, 'shareExerciseQuantity')),
      cost: Number(bodyText(row, 'purchasePrice')),
    }));

/** "G1      ;03/05/2024": the service pads numbers to eight characters. */
function keyOf(number: string, date: unknown): string {
  // Grants bring the date as an array and purchases as text that is split into one, so parts may
  // be numbers or strings; String and padStart bring both to two digits. The date belongs in the
  // key because purchases of a plan have the same number.
  const [year, month, day] = Array.isArray(date) ? date : [];
  return `${number.trim().padEnd(8)};${String(month).padStart(2, '0')}/${String(day).padStart(2, '0')}/${year}`;
}

/** One amount of the whole trade. */
const amountLine = (labelCode: string, total: number) => ({
  labelCode,
  display: true,
  total,
  currency: 'USD',
});

/** One figure of each lot, and their sum. */
function line(
  labelCode: string,
  lots: readonly TradedLot[],
  figure: (lot: TradedLot) => number,
  currency?: string,
) {
  // The total sums the figures themselves, while the details are keyed by lot. Two lots with one
  // key would leave a single detail beside a total that counts both.
  const figures = lots.map((lot) => [lot.key, figure(lot)] as const);
  return {
    labelCode,
    display: true,
    total: Number(figures.reduce((sum, [, value]) => sum + value, 0).toFixed(3)),
    ...(currency && { currency }),
    grantLevelSummaryDetails: Object.fromEntries(figures.map(([key, value]) => [key, String(value)])),
  };
}

function shareLines(lots: readonly TradedLot[], price: number, code: string) {
  const gross = ({ quantity }: TradedLot) => cents(quantity * price);
  // For 10 shares at 120, the gross is 1200, the fee 2.40 and the net 1197.60. Code 404, used for
  // transfers, shows the quantity alone.
  const fee = (lot: TradedLot) => cents(gross(lot) * 0.002);
  return [
    line(code, lots, ({ quantity }) => quantity),
    ...(code === '223'
      ? [
          line('401', lots, gross, 'USD'),
          line('402', lots, fee, 'USD'),
          line('403', lots, (lot) => cents(gross(lot) - fee(lot)), 'USD'),
        ]
      : []),
  ];
}

interface GrantTerms {
  federal: number;
  state: number;
  /** Shares pay for the exercise. */
  isSwap: boolean;
}

function grantLines(lots: readonly TradedLot[], price: number, { isSwap, ...rates }: GrantTerms) {
  // For 10 options that cost 45 each, at a price of 100, the gain is 550. Rates of 22 and 5 make a
  // tax of 148.50, which leaves 401.50. A swap needs 450 / 100 = 4.5 shares, rounded up to 5, as
  // the cost must be covered in full.
  const gain = ({ quantity, cost }: TradedLot) => cents(quantity * (price - cost));
  const tax = (lot: TradedLot) => cents((gain(lot) * (rates.federal + rates.state)) / 100);
  const rate = (labelCode: string, total: number) => ({ labelCode, display: true, total });
  return [
    line('206', lots, ({ quantity }) => quantity),
    line('208', lots, ({ quantity }) => cents(quantity * price), 'USD'),
    line('209', lots, ({ quantity, cost }) => cents(quantity * cost), 'USD'),
    line('234', lots, gain, 'USD'),
    rate('407', rates.federal),
    rate('408', rates.state),
    line('2001', lots, tax, 'USD'),
    ...(isSwap ? [line('217', lots, ({ quantity, cost }) => Math.ceil((quantity * cost) / price))] : []),
    line('2006', lots, (lot) => cents(gain(lot) - tax(lot)), 'USD'),
  ];
}

/**
 * The lower bounds repeat the default rates of the worksheet, 22 and 5, so a change to one calls
 * for a change to the other.
 */
const taxDisclaimers = () =>
  [
    ['fedmin', '= 22'],
    ['fedmax', '= 37'],
    ['statemin', '= 5'],
    ['statemax', '= 12'],
  ].map(([name, bound]) => ({
    attributeName: `reviewpage.disclaimer.${name}`,
    attributeEnabled: false,
    computedAttributesInfo: { 0: bound },
  }));
