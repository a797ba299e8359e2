/*
 * Describes stock options as one constant object with a level more than the other award types:
 * `subCategories` take the place of `sections`, and each has an icon and sections of its own. The
 * first explains what an option is and the words around it, the second how to exercise and what
 * taxes follow. Code that walks this data must therefore look in both places for articles, or it
 * would find none here. Besides text, the bodies hold lists, an audio player and a link to another
 * site.
 */
import type { DraftAwardType } from './draft.ts';

/**
 * The examples share one grant price of $40, so a change to it touches several articles. At $55 an
 * option is worth 55 - 40 = $15, and 100 of them give $1,500 of income; at $35 they are under
 * water. Four equal yearly parts make half the grant after two years. `opt-tax-authority` sets
 * both `kind: 'visit'` and `hasExternalLink`: the first picks the words of its link, the second
 * decides when it counts as read. `opt-glossary` is for listening, yet uses a `video` element,
 * with `data-nn-init` set to `playeraudio`.
 */
export const stockOptions: DraftAwardType = {
  id: 'OPT',
  name: 'Stock Options',
  picture: 'key',
  tour: [
    'An option is a right, not a duty: you may buy company shares at a price that was fixed on the day of the grant.',
    '<ul><li>Understand grant price, vesting and expiration</li><li>Compare the ways to exercise</li><li>Know which taxes are due, and when</li></ul>',
  ],
  subCategories: [
    {
      id: 'opt-understand',
      name: 'Understand',
      icon: 'key',
      sections: [
        {
          id: 'opt-basics',
          name: 'The Basics',
          articles: [
            {
              id: 'opt-what-it-is',
              headline: 'What is a stock option?',
              leadText: 'The right to buy a share tomorrow at the price of today.',
              picture: 'key',
              tags: ['Basics', 'Stock options'],
              daysOld: 230,
              isRecommended: true,
              body: [
                'With a grant of options you may buy a number of shares at the grant price, once the options have vested and before they expire.',
                'If the share price rises to $55 and your grant price is $40, each option is worth $15. If it falls below $40, you simply wait.',
              ],
            },
            {
              id: 'opt-under-water',
              headline: 'Options under water',
              leadText: 'What it means when the share price lies below your grant price.',
              picture: 'waves',
              tags: ['Stock options', 'Share price'],
              daysOld: 4,
              body: [
                'Nobody would pay $40 for a share that costs $35 elsewhere. Such options are "under water". They are not lost: until they expire, the price has time to recover.',
              ],
            },
            {
              id: 'opt-vesting',
              headline: 'How your options vest',
              leadText: 'All at once or year by year: how to read a vesting schedule.',
              picture: 'calendar',
              tags: ['Vesting', 'Stock options'],
              daysOld: 150,
              body: [
                'A typical grant vests in four equal parts, one a year. After two years you may exercise half of it.',
                'Vested options stay yours to use until they expire, as long as you work for the company.',
              ],
            },
            {
              id: 'opt-expiration',
              headline: 'Do not let your options expire',
              leadText: 'The most expensive mistake is also the simplest one to avoid.',
              kind: 'check',
              picture: 'hourglass',
              tags: ['To do', 'Stock options'],
              daysOld: 20,
              body: [
                'Options end on their expiration date, usually ten years after the grant. If you leave the company, you often have only 90 days.',
                '<ol><li>Look up the date of each grant.</li><li>Put a reminder into your calendar, six months before.</li><li>Decide in calm, not in the last week.</li></ol>',
              ],
            },
          ],
        },
        {
          id: 'opt-words',
          name: 'Know the Words',
          articles: [
            {
              id: 'opt-kinds',
              headline: 'Incentive and nonqualified options',
              leadText: 'Two kinds of options that look the same until taxes are due.',
              picture: 'scales',
              tags: ['Taxes', 'Stock options'],
              daysOld: 110,
              body: [
                'The gain of a nonqualified option counts as pay on the day on which you exercise. With an incentive option, regular tax may wait until you sell.',
                'The waiting has conditions, and the alternative minimum tax may apply. Your grant agreement names the kind.',
              ],
            },
            {
              id: 'opt-glossary',
              headline: 'Ten words of your grant agreement, explained aloud',
              leadText: 'Spread, strike, cashless: hear what they mean on your way home.',
              kind: 'listen',
              picture: 'sound',
              tags: ['Audio', 'Basics'],
              daysOld: 33,
              body: [
                'A conversation of eight minutes between two people who read such agreements for a living.',
                "<div class=\"gridcontrol2__cell\"><video data-nn-init=\"playeraudio\" data-nn-params-player=\"{'options': {'accountId': '5100', 'videoId': 'ten-words'}}\"></video></div>",
              ],
            },
          ],
        },
      ],
    },
    {
      id: 'opt-exercise',
      name: 'Exercise',
      icon: 'fork',
      sections: [
        {
          id: 'opt-ways',
          name: 'Ways to Exercise',
          articles: [
            {
              id: 'opt-three-ways',
              headline: 'Three ways to exercise',
              leadText: 'With cash, without cash, or by selling just enough.',
              picture: 'fork',
              tags: ['Exercise', 'Stock options'],
              daysOld: 90,
              isRecommended: true,
              body: [
                '<ul><li><strong>Exercise and hold:</strong> you pay the grant price and taxes, and keep all shares.</li><li><strong>Sell to cover:</strong> enough shares are sold to pay for both.</li><li><strong>Same-day sale:</strong> everything is sold, and you receive the gain.</li></ul>',
              ],
            },
            {
              id: 'opt-order-types',
              headline: 'Market, limit, stop: choose your order type',
              leadText: 'Speed or price: an order can promise only one of them.',
              picture: 'chart',
              tags: ['Selling', 'Orders'],
              daysOld: 6,
              body: [
                'A market order sells at once, at the next price. A limit order waits for the price that you name, and may wait for ever.',
                'A stop order sells when the price falls to a level, to limit a loss. Orders that are open can be changed or cancelled under Activity.',
              ],
            },
            {
              id: 'opt-blackout',
              headline: 'Why you cannot trade today',
              leadText: 'Blackout periods protect you as much as your company.',
              picture: 'lock',
              tags: ['Trading windows'],
              daysOld: 200,
              body: [
                'In the weeks before results are published, employees may know more than the market. Companies close trading for that time.',
              ],
            },
          ],
        },
        {
          id: 'opt-taxes',
          name: 'Taxes',
          articles: [
            {
              id: 'opt-tax-day',
              headline: 'What you pay when you exercise',
              leadText: 'The spread is income. An example with real numbers.',
              picture: 'coins',
              tags: ['Taxes', 'Exercise'],
              daysOld: 170,
              body: [
                'Exercising 100 nonqualified options at $40 while a share costs $55 gives $1,500 of income. It appears on your pay statement, and taxes are withheld from it.',
                'What you gain or lose after that day is a capital gain or loss.',
              ],
            },
            {
              id: 'opt-tax-authority',
              headline: 'Official guidance on employee stock options',
              leadText: 'The rules in the words of those who make them.',
              kind: 'visit',
              picture: 'globe',
              tags: ['Taxes'],
              daysOld: 260,
              hasExternalLink: true,
              body: [
                'This guidance is published on another website: <a class="link" href="https://tax-authority.example/topics/stock-options?lang=en">open the guidance</a>.',
              ],
            },
          ],
        },
      ],
    },
  ],
};
