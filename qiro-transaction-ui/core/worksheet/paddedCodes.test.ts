/*
 * Runs sample replies of the service through their readers twice, once as written and once with
 * two blanks behind each string, and expects equal results. Codes are compared and looked up by
 * their exact text, so a blank that a reader let through would make a known code an unknown one.
 */
import type { Row } from '@zek/responsive-common-ui/resources';
import { expect, test } from 'vitest';
import { readLotsReply } from '#core/offer/lotsReply.ts';
import { readOpenOrder } from '#core/offer/openOrder.ts';
import { readPreferences } from '#core/offer/preferences.ts';
import { readProceedsOptions } from '#core/offer/proceedsOptions.ts';
import { readWorksheet } from './worksheet.ts';

const deliveryMethodsDto = [
  {
    deliveryMethodCode: '1',
    deliveryMethodUserCode: '2',
    restrictionSofCode: '3523',
    subOptionDto: [{ accountNumber: 'AB1', optionUserCode: 'MAIN' }, { optionCode: '2' }],
    deliveryMethodFeeRange: [{ institutionType: 'US', tireType: 'TIER2' }],
  },
];
/**
 * The flags are the text 'true' and no booleans, so they are padded as well, and 'true  ' has to
 * count as 'true'. The open order below spreads these members into its own reply.
 */
const lots = {
  marketStatus: 'OPEN',
  grantsSharesDto: [
    { grantsSelectionMode: 'SELECTALL', selectedGrantOrderTypeMode: [{ orderTypesCode: '1' }] },
  ],
  grantView2Attributes: [{ computedAttributesInfo: { blockAllShares: 'true', showDispCol: 'true' } }],
  shareExercisableDto: [],
};

test.each<[string, (reply: Row) => unknown, Row]>([
  [
    'what can be transacted',
    readPreferences,
    {
      userPreferencesDto: [
        {
          transactionMode: 'REAL',
          transactionModeAttributes: [{ attributeName: 'insiderFlag' }],
          eligibleProducts: [{ productIdentifier: 'ESOP' }],
        },
      ],
    },
  ],
  [
    'how proceeds are received and costs covered',
    readProceedsOptions,
    {
      proceedDeliveryCostDto: [
        {
          proceedMode: 'SHARE',
          deliveryMethodsDto,
          exerciseCoverCostMethodsDto: [{ exerciseMethodCode: '1', subOptionDto: [{ optionCode: '4084' }] }],
        },
      ],
    },
  ],
  ['what can be picked, and when it is sold', readLotsReply, lots],
  [
    'an open order',
    readOpenOrder,
    {
      ...lots,
      productIdentifier: 'GETCASH',
      productCategoryCode: 'CD',
      proceedMode: 'CASH',
      deliveryMethod: '1',
      subOptionDeliveryMethod: 'ab1',
      accountNumber: 'AB1',
      deliveryMethodsDto,
      exerciseCoverCostMethod: '1',
      subOptionExerciseCoverCostTaxMethod: '4084',
      grantsSelectedMode: 'SELECTALL',
      selectedPriorGrantOrderTypeMode: 'MKT',
      orderStatusIdentifier: 'PEXE',
      moveCashAmount: '5',
      limitPrice: '55',
      sharesRequired: '40',
    },
  ],
  [
    'a worksheet',
    (reply) => readWorksheet(reply, 'grants'),
    {
      grantOrders: [
        {
          tradeType: 'FSS',
          grantsNumberList: ['G1;03/05/2024'],
          worksheetReviewGrantsSummaryDto: [{ labelCode: '217', currency: 'USD' }],
        },
      ],
      worksheetReviewAttributes: [{ attributeName: 'wireFormMissing' }],
    },
  ],
])('%s is read without the blanks that codes are padded with', (_, read, reply) => {
  // The reviver visits nested values too, so strings are padded at any depth, while the names of
  // members stay as they are. Going through text also makes a copy: `reply` itself remains
  // unpadded for the second reading.
  const padded = JSON.parse(JSON.stringify(reply), (_key, value) =>
    typeof value === 'string' ? `${value}  ` : value,
  );
  // The same reader gives the expected side, so a reader may change what it returns without a
  // change here, as long as blanks make no difference.
  expect(read(padded)).toEqual(read(reply));
});
