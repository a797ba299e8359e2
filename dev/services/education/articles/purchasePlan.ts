/*
 * Describes the stock purchase plan as one constant object, with a tour and two sections: first
 * how saving and buying work, then taxes and selling. Award type, section and article each carry
 * an `id`, and the article ids share the prefix `espp-`. Bodies mix plain paragraphs with entries
 * that are markup from their first character, such as the numbered steps and the video. The module
 * only holds data; a reader of it has to walk from `sections` to `articles` to `body`.
 */
import type { DraftAwardType } from './draft.ts';

/**
 * The discount example divides by the price paid, not by the market price: 100 - 15 = 85, and 15 /
 * 85 is 17.6%. With a look back and a price that rose from $100 to $120, the buyer still pays $85
 * and gains $35, about 41%. In the video entry the string and its HTML attribute both use double
 * quotes, so those of the attribute are escaped and the settings inside use single quotes. A plain
 * double quote there would end the attribute early. That body has no words outside its tags, so a
 * text search finds nothing in it.
 */
export const purchasePlan: DraftAwardType = {
  id: 'ESPP',
  name: 'Employee Stock Purchase Plan',
  picture: 'basket',
  tour: [
    'With the purchase plan you save a part of each paycheck and buy company shares with it, usually below the market price.',
    '<ul><li>Choose how much you put aside</li><li>See how the discount works</li><li>Know what selling early costs</li></ul>',
  ],
  sections: [
    {
      id: 'espp-plan',
      name: 'How the Plan Works',
      articles: [
        {
          id: 'espp-what-it-is',
          headline: 'Your purchase plan, step by step',
          leadText: 'Enroll, save, buy: half a year in four pictures.',
          picture: 'basket',
          tags: ['Basics', 'Purchase plan'],
          daysOld: 210,
          body: [
            '<ol><li>You enroll and name a part of your pay.</li><li>The company puts it aside with every paycheck.</li><li>At the end of the period, it buys shares for you.</li><li>You keep them or sell them.</li></ol>',
          ],
        },
        {
          id: 'espp-discount',
          headline: 'What a 15% discount is really worth',
          leadText: 'More than 15%, as a small calculation shows.',
          picture: 'chart',
          tags: ['Purchase plan', 'Discount'],
          daysOld: 2,
          isRecommended: true,
          body: [
            'You pay $85 for what is worth $100. That is a gain of $15 on $85: 17.6%.',
            'If your plan looks back to the first day of the period and the price has risen since, the gain is larger still.',
          ],
        },
        {
          id: 'espp-how-much',
          headline: 'How much should you contribute?',
          leadText: 'Start from what you can miss each month, not from the maximum.',
          picture: 'coins',
          tags: ['Planning', 'Purchase plan'],
          daysOld: 84,
          body: [
            'Money in the plan is out of reach until the purchase. Keep enough for rent, for emergencies and for your retirement plan first.',
            'You can usually lower the contribution during the period, but not always raise it.',
          ],
        },
        {
          id: 'espp-leaving',
          headline: 'If you leave before the purchase',
          leadText: 'Your savings come back to you. What else to expect.',
          picture: 'key',
          tags: ['Purchase plan'],
          daysOld: 320,
          body: ['What you have saved is paid back with your last paycheck, in most plans without interest.'],
        },
      ],
    },
    {
      id: 'espp-taxes',
      name: 'Taxes and Selling',
      articles: [
        {
          id: 'espp-holding',
          headline: 'Two dates that decide your taxes',
          leadText: 'Qualifying or not: what the holding periods change.',
          picture: 'calendar',
          tags: ['Taxes', 'Purchase plan', 'Selling'],
          daysOld: 120,
          body: [
            'Sell at least two years after the offering began and one year after the purchase, and a larger part of your gain is taxed as a capital gain.',
            'Selling earlier is allowed. The discount then counts as pay.',
          ],
        },
        {
          id: 'espp-quick-sale',
          headline: 'Selling right after the purchase',
          leadText: 'Takes the discount home and leaves the risk behind.',
          kind: 'watch',
          picture: 'screen',
          tags: ['Selling', 'Video'],
          daysOld: 52,
          body: [
            "<div class=\"gridcontrol2__cell\"><video data-nn-params-player=\"{'options': {'accountId': '5100', 'videoId': 'quick-sale'}}\"></video></div>",
          ],
        },
        {
          id: 'espp-tax-form',
          headline: 'Reading your yearly statement',
          leadText: 'Which of its numbers belong on your tax return.',
          picture: 'signature',
          tags: ['Taxes'],
          daysOld: 280,
          body: [
            'The statement lists each purchase with the price that you paid and the price of the day. Keep it until you have sold the shares: the cost basis on the form of your broker may lack the part that was taxed as pay.',
          ],
        },
      ],
    },
  ],
};
