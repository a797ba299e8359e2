/*
 * Describes restricted stock as one constant object whose three sections follow an award through
 * time: receiving it, vesting and its taxes, and what to do with the shares afterwards. Articles
 * hang directly below the sections, without `subCategories`. Most content is text, but some bodies
 * hold lists, a table or a video, and `kind` marks the articles that are a checklist, a film or an
 * interactive film. One article links to another by a path made of ids, so the ids are more than
 * labels.
 */
import type { DraftAwardType } from './draft.ts';

/**
 * The link in `rsa-what-it-is` spells out award type, section and article:
 * `/awardtype/RSA/rsa-start/rsa-accept`. Renaming one of these ids, or moving the article to
 * another section, means changing that path as well, since the type checker does not look into
 * strings. The numbers in the texts can be checked: 37% of 100 shares is 37, so 63 arrive. In the
 * table an option at $40 is worth the price less 40, but not below zero: $0 at $35, $0 at $40 and
 * $15 at $55.
 */
export const restrictedStock: DraftAwardType = {
  id: 'RSA',
  name: 'Restricted Stock',
  picture: 'sapling',
  tour: [
    'Restricted stock is a promise: your company sets shares aside for you, and they become yours as you stay.',
    '<ul><li>See what each date of your award means</li><li>Learn how taxes are paid when shares vest</li><li>Decide what to do with the shares afterwards</li></ul>',
  ],
  sections: [
    {
      id: 'rsa-start',
      name: 'Getting Started',
      articles: [
        {
          id: 'rsa-what-it-is',
          headline: 'What is restricted stock?',
          leadText:
            'Shares that your company has set aside for you, and what has to happen before they are yours.',
          picture: 'sapling',
          tags: ['Basics', 'Restricted stock'],
          daysOld: 240,
          isRecommended: true,
          body: [
            'Restricted stock is a grant of company shares with a condition. The condition is usually time: you keep working for the company until a date, and on that date the shares are released to you.',
            '<h2>Three dates to know</h2>',
            '<ul><li><strong>Grant date:</strong> the day on which the company makes the award.</li><li><strong>Vest date:</strong> the day on which shares become yours.</li><li><strong>Sale date:</strong> any day after that on which you choose to sell.</li></ul>',
            'Unlike an option, restricted stock costs you nothing to receive, and it is worth something whatever the share price does. <a href="/awardtype/RSA/rsa-start/rsa-accept">Accepting your award</a> is the first step.',
          ],
        },
        {
          id: 'rsa-accept',
          headline: 'Accept your award in time',
          leadText:
            'Some awards lapse when nobody accepts them. Here is where to look and what you agree to.',
          kind: 'check',
          picture: 'signature',
          tags: ['Basics', 'To do'],
          daysOld: 96,
          body: [
            'Your grant agreement is a contract. It says how many shares you were granted, when they vest, and what happens when you leave, retire or change jobs within the company.',
            '<ol><li>Open the award under Holdings.</li><li>Read the agreement and keep a copy.</li><li>Accept it before the date shown.</li></ol>',
            'If the award is not accepted by then, your company may cancel it. Ask your stock plan team when something in the agreement is unclear.',
          ],
        },
        {
          id: 'rsa-two-minutes',
          headline: 'Restricted stock in two minutes',
          leadText: 'From grant to sale, drawn on one page. Press play.',
          kind: 'watch',
          picture: 'screen',
          tags: ['Video', 'Basics', 'Restricted stock'],
          daysOld: 5,
          body: [
            'Follow one award from the day it is granted to the day its shares are sold.',
            "<div class=\"gridcontrol2__cell\"><video class=\"video\" data-nn-params-player=\"{'options': {'accountId': '5100', 'videoId': 'restricted-stock'}}\"></video></div>",
          ],
        },
        {
          id: 'rsa-or-options',
          headline: 'Restricted stock or options: what is the difference?',
          leadText: 'Both tie your pay to the share price. They behave very differently when it falls.',
          picture: 'scales',
          tags: ['Basics', 'Stock options'],
          daysOld: 180,
          body: [
            'A share of restricted stock is worth the price of a share. An option is worth the difference between that price and its grant price, and nothing when the price lies below.',
            '<table><thead><tr><th>Share price</th><th>Restricted share</th><th>Option at $40</th></tr></thead><tbody><tr><td>$35</td><td>$35</td><td>$0</td></tr><tr><td>$40</td><td>$40</td><td>$0</td></tr><tr><td>$55</td><td>$55</td><td>$15</td></tr></tbody></table>',
            'That is why companies usually grant more options than shares for the same value.',
          ],
        },
        {
          id: 'rsa-dividends',
          headline: 'Dividends while you wait',
          leadText: 'Unvested shares may earn dividends or their equivalent. Your agreement tells which.',
          picture: 'coins',
          tags: ['Dividends'],
          daysOld: 60,
          body: [
            'Some plans pay dividends on unvested shares right away, some hold them until the shares vest, and some pay none.',
            'Amounts that are held back are taxed like pay when they reach you, and show on your statement as dividend equivalents.',
          ],
        },
      ],
    },
    {
      id: 'rsa-taxes',
      name: 'Vesting and Taxes',
      articles: [
        {
          id: 'rsa-vest-day',
          headline: 'What happens on vest day',
          leadText: 'Shares arrive, taxes leave. Why you receive fewer shares than the number that vested.',
          picture: 'calendar',
          tags: ['Taxes', 'Vesting'],
          daysOld: 3,
          isRecommended: true,
          body: [
            'On the vest date, the value of the shares counts as income, just as if it had been paid in cash. Taxes are due the same day.',
            'Most companies keep back as many shares as the taxes cost. With 100 shares and 37% withheld, 63 arrive in your account.',
            'You can see the exact figures under Activity a few days later.',
          ],
        },
        {
          id: 'rsa-pay-taxes',
          headline: 'Three ways to pay the taxes',
          leadText: 'Give up shares, sell some, or pay in cash. Each leaves you with something else.',
          picture: 'fork',
          tags: ['Taxes', 'Tax election'],
          daysOld: 45,
          body: [
            '<ul><li><strong>Withhold shares:</strong> simple, and the usual way.</li><li><strong>Sell to cover:</strong> shares are sold at the market price of the day.</li><li><strong>Pay cash:</strong> you keep every share and need the money at hand.</li></ul>',
            'Not every plan offers all three. Your election is open until a date before the vest date, and the last choice that you saved counts.',
          ],
        },
        {
          id: 'rsa-withholding-gap',
          headline: 'Why you may owe more in April',
          leadText: 'The rate that is withheld is rarely the rate that you pay.',
          picture: 'gap',
          tags: ['Taxes', 'Planning'],
          daysOld: 130,
          body: [
            'Withholding on stock income follows a flat rate. Your own rate depends on everything that you earn in the year.',
            'When yours is higher, the difference is due with your tax return. Set money aside when shares vest, or ask a tax adviser about estimated payments.',
          ],
        },
        {
          id: 'rsa-moving-abroad',
          headline: 'Moving to another country before your shares vest',
          leadText: 'Two countries may want a part of the same award. Tell your company early.',
          picture: 'globe',
          tags: ['Taxes', 'Living and working abroad'],
          daysOld: 300,
          body: [
            'Many countries tax an award by the time that you worked there between grant and vesting. A move in the middle divides it.',
            'Your company reports what it knows, so let the stock plan team know of a move before it happens.',
          ],
        },
      ],
    },
    {
      id: 'rsa-after',
      name: 'After Your Shares Vest',
      articles: [
        {
          id: 'rsa-keep-or-sell',
          headline: 'Keep or sell?',
          leadText:
            'One question makes the choice easier: would you buy these shares today with the same money?',
          kind: 'explore',
          picture: 'fork',
          tags: ['Selling', 'Planning', 'Interactive'],
          daysOld: 7,
          body: [
            'Touch the points in the film to see where each choice leads.',
            "<div class=\"gridcontrol2__cell\"><video data-nn-params-player=\"{'options': {'accountId': '5100', 'videoId': 'keep-or-sell'}}\"></video></div>",
          ],
        },
        {
          id: 'rsa-one-basket',
          headline: 'When your pay and your savings hang on one company',
          leadText: 'How much company stock is too much, and how to reduce it step by step.',
          picture: 'basket',
          tags: ['Planning', 'Diversification'],
          daysOld: 75,
          body: [
            'If your company has a bad year, your bonus, your shares and perhaps your job suffer together. Spreading your savings is a way to sleep better.',
            'Some people sell a fixed part of every vesting. A rule that was made in calm weather is easier to keep than a decision on a day when the price jumps.',
          ],
        },
      ],
    },
  ],
};
