/*
 * Builds orders from the participant's answers and from replies of the service, and checks what
 * follows: the choice still missing, the account taken by default, and how much of an open order
 * can change. New orders go through readProceedsOptions and completeOrder, so raw replies are read
 * on the way. Changed ones come from prepareChange. The first table shares one set of options, so
 * its cases differ by their answers alone.
 */
import { expect, test } from 'vitest';
import { hasNewLimit, readOpenOrder } from '#core/offer/openOrder.ts';
import { readProceedsOptions } from '#core/offer/proceedsOptions.ts';
import { prepareChange } from '../../testing/prepareOrder.ts';
import type { Answers } from './answers.ts';
import { findMissingChoice } from './missingChoice.ts';
import { completeOrder } from './order.ts';

/**
 * Blank codes must not count as choices. An unanswered cost or suboption is '' in the order, so a
 * kept blank would match it, and nothing would be asked for.
 */
const cost = (exerciseMethodCode: string, ...codes: string[]) => ({
  exerciseMethodCode,
  coverCostEnabled: true,
  subOptionDto: codes.map((optionCode) => ({ optionCode })),
});
/**
 * Two modes and several deliveries are offered, so completeOrder takes none of them by itself, and
 * a missing answer stays missing. The 1000 of the first option is the limit for the cash cases.
 */
const proceedsOptions = readProceedsOptions({
  proceedDeliveryCostDto: ['CASH', 'SHARES'].map((proceedMode) => ({
    proceedMode,
    proceedModeEnabled: true,
    availableCash: 1000,
    deliveryMethodsDto: [
      { deliveryMethodCode: '9', deliveryMethodEnabled: true },
      // Without a code, nothing can be chosen.
      { deliveryMethodEnabled: true },
      {
        deliveryMethodCode: '1',
        deliveryMethodEnabled: true,
        subOptionDto: [{ accountNumber: 'A' }, { accountNumber: 'B' }],
      },
      {
        deliveryMethodCode: '2',
        deliveryMethodEnabled: true,
        subOptionDto: [{ optionCode: '2' }],
      },
      {
        deliveryMethodCode: '5',
        deliveryMethodUserCode: '2',
        deliveryMethodEnabled: true,
        subOptionDto: [{ optionCode: '2' }],
      },
    ],
    exerciseCoverCostMethodsDto: [cost(''), cost('0'), cost('56', '4084'), cost('NSEC', '')],
  })),
});

const cash = { productIdentifier: 'GETCASH', deliveryMethod: '9' };
/**
 * Proceeds and a delivery without suboptions are settled here, so the cases that spread this get
 * as far as the costs. The const keeps 'shares' a literal, which the type of the answers needs.
 */
const exercise = { productIdentifier: 'ESOP', proceedsType: 'shares', deliveryMethod: '9' } as const;

// Account "A" is chosen by the value "a". Deliveries 2 and 5 lack nothing without their suboption,
// 5 because of its user code 2. Among the amounts, "." passes the pattern but reads as NaN, which
// is not above 0; "1e2" would read as 100 but fails the pattern; "999.999" lies in the account but
// has three decimals.
test.each<[Partial<Answers>, string | null]>([
  [{ productIdentifier: 'ESOP' }, 'proceedstype'],
  [{ productIdentifier: 'SELLSHARES' }, 'deliverymethod'],
  [{ productIdentifier: 'SELLSHARES', deliveryMethod: '1' }, 'deliverymethodsuboption'],
  [{ productIdentifier: 'SELLSHARES', deliveryMethod: '1', deliveryMethodSubOption: 'a' }, null],
  [{ productIdentifier: 'SELLSHARES', deliveryMethod: '2' }, null],
  [{ productIdentifier: 'SELLSHARES', deliveryMethod: '5' }, null],
  // What was chosen and is offered no longer has to be chosen anew.
  [{ productIdentifier: 'SELLSHARES', deliveryMethod: '3' }, 'deliverymethod'],
  [
    { productIdentifier: 'SELLSHARES', deliveryMethod: '1', deliveryMethodSubOption: 'c' },
    'deliverymethodsuboption',
  ],
  [{ ...exercise, coverCost: '1' }, 'coverCost'],
  [{ ...exercise, coverCost: '56', coverCostSubOption: '4085' }, 'coverCostSuboption'],
  [{ productIdentifier: 'CASHSETTLEDSAR', proceedsType: 'cash', deliveryMethod: '9' }, null],
  [exercise, 'coverCost'],
  [{ ...exercise, coverCost: '0' }, null],
  [{ ...exercise, coverCost: '56' }, 'coverCostSuboption'],
  [{ ...exercise, coverCost: '56', coverCostSubOption: '4084' }, null],
  [{ ...exercise, coverCost: 'NSEC' }, 'coverCostSuboption'],
  [{ ...cash, moveCashAmount: '1000' }, null],
  [{ ...cash, moveCashAmount: '1000.01' }, 'continue'],
  [{ ...cash, moveCashAmount: '12.' }, null],
  [{ ...cash, moveCashAmount: '999.99' }, null],
  [{ ...cash, moveCashAmount: '999.999' }, 'continue'],
  [{ ...cash, moveCashAmount: '0.0000001' }, 'continue'],
  [{ ...cash, moveCashAmount: '.' }, 'continue'],
  [{ ...cash, moveCashAmount: '1e2' }, 'continue'],
  [{ ...cash, moveCashAmount: '-5' }, 'continue'],
  [cash, 'continue'],
])('%j still lacks %s', (answers, missing) => {
  // Without an open order there is no previous delivery, so hasDelivery can rest on the offer
  // alone.
  const order = completeOrder({
    answers,
    circumstances: undefined,
    proceedsOptions,
    accounts: [],
    platformSettings: [],
    openOrder: undefined,
  });
  // A null stays null here, which is what findMissingChoice returns once nothing is left to
  // choose.
  const key =
    missing === 'continue' ? 'button.next.continuetip' : missing && `transaction.${missing}.error.msg`;
  expect(findMissingChoice(order)).toBe(key);
});

// Number turns an empty field into 0. Clearing a limit of 25 is therefore no new limit, while an
// order that had none passes even with nothing typed.
test.each([
  ['25', '25', false],
  ['25', '25.00', false],
  ['25', '', false],
  ['25', '0', false],
  ['25', '26', true],
  ['', '', true],
])('an order with the limit "%s" that is now "%s" is changed: %s', (limitPrice, typed, isChanged) => {
  expect(hasNewLimit({ limit: Number(limitPrice) }, Number(typed))).toBe(isChanged);
});

// For a withdrawal, the account the cash lies in is left out of ["OWN", "A"], which leaves one to
// take. Where it is the single one, completeOrder goes by the full list instead.
test.each([
  ['the only one', 'SELLSHARES', ['A'], 'a'],
  ['none of several', 'SELLSHARES', ['A', 'B'], ''],
  ['the only one that the cash does not lie in', 'GETCASH', ['OWN', 'A'], 'a'],
  ['that of the cash, where it alone is offered', 'GETCASH', ['OWN'], 'own'],
])('of the accounts, %s is chosen by itself', (_, productIdentifier, numbers, expected) => {
  const method = {
    deliveryMethodCode: '1',
    deliveryMethodEnabled: true,
    subOptionDto: numbers.map((accountNumber) => ({ accountNumber })),
  };
  // No delivery is answered: the single one offered is taken first, and its account follows from
  // it.
  const order = completeOrder({
    answers: { productIdentifier },
    circumstances: undefined,
    proceedsOptions: readProceedsOptions({
      proceedDeliveryCostDto: [
        { proceedMode: 'Cash', proceedModeEnabled: true, deliveryMethodsDto: [method] },
      ],
    }),
    accounts: [{ accountNumber: 'OWN', primaryAccount: true }],
    platformSettings: [],
    openOrder: undefined,
  });
  expect(order.deliveryMethodSubOption).toBe(expected);
});

// The account "b" is kept only while the delivery is still that of the open order. Changed from 2
// to 1, the order gets the first account, though there are two. With "PEXE" the delivery is fixed,
// so the answer "2" is ignored and "b" stays.
test.each<[string, Partial<Answers>, string, state?: string]>([
  ['1', {}, 'b'],
  // The participant has looked at another delivery, and come back.
  ['1', { deliveryMethod: '1' }, 'b'],
  ['1', { deliveryMethod: '2' }, ''],
  ['1', { deliveryMethod: '2' }, 'b', 'PEXE'],
  ['2', { deliveryMethod: '1' }, 'a'],
])(
  'an open order by delivery %s that is changed by %j goes to account "%s"',
  (deliveryMethod, answers, account, orderStatusIdentifier) => {
    const { order } = prepareChange(answers, {
      orderStatusIdentifier,
      productIdentifier: 'SELLSHARES',
      deliveryMethod,
      subOptionDeliveryMethod: deliveryMethod === '1' ? 'b' : null,
      accountNumber: 'A',
      deliveryMethodsDto: [
        { deliveryMethodCode: '1', subOptionDto: [{ accountNumber: 'A' }, { accountNumber: 'B' }] },
        { deliveryMethodCode: '2' },
      ],
    });
    expect(order.deliveryMethodSubOption).toBe(account);
  },
);

/**
 * Only the named fields are compared, so a closed order may say anything of its delivery.
 */
const closed = { isClosed: true };
const open = { isClosed: false, hasFixedDelivery: false };
const underWay = { isClosed: false, hasFixedDelivery: true };
const unchangeable = [{ attributeName: 'order.not.modifiable ' }];

// A reply that holds no order counts as closed instead of failing. Some codes end in a blank,
// which must not keep them from being recognised.
test.each([
  [null, closed],
  ['', closed],
  [[], closed],
  [{}, closed],
  [{ productIdentifier: 'ESOP', grantView2Attributes: unchangeable }, closed],
  [{ productIdentifier: 'GETCASH', orderStatusIdentifier: 'DISBURSED ' }, closed],
  [{ productIdentifier: 'SELLSHARES', orderStatusIdentifier: 'EXE' }, closed],
  [{ productIdentifier: 'SELLSHARES', orderStatusIdentifier: 'PEXE ' }, underWay],
  [{ productIdentifier: 'GETCASH', orderStatusIdentifier: 'IN PROGRESS' }, underWay],
  [{ productIdentifier: 'SELLSHARES', orderStatusIdentifier: 'OPN' }, open],
])(
  'of an order that comes as %j, all can change, or all but its delivery, or nothing: %j',
  (reply, expected) => {
    expect(readOpenOrder(reply)).toMatchObject(expected);
  },
);

// Proceeds must come out in the spelling that completeOrder compares with the offered modes. A
// missing one is empty, which lets the product or the answer decide.
test.each([
  ['Cash', 'cash'],
  ['SHARE', 'shares'],
  ['Shares', 'shares'],
  [null, ''],
])('proceeds that come as %j are "%s"', (proceedMode, proceedsType) => {
  expect(readOpenOrder({ proceedMode }).proceedsType).toBe(proceedsType);
});

// The mode of the order itself goes first; that of its lots stands in where it is null.
test.each([
  ['SELECTALL', 'SELECTALL'],
  [null, 'SELECTGRANTSMYSELF'],
])('lots that were picked by %j are picked by %j', (grantsSelectedMode, mode) => {
  const grantsSharesDto = [{ grantsSelectionMode: 'SELECTGRANTSMYSELF' }];
  expect(readOpenOrder({ grantsSelectedMode, grantsSharesDto }).grantsSelectionMode).toBe(mode);
});
