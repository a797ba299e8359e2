/*
 * Holds money advice that is not tied to one kind of stock award, as plain data in the shape of
 * `DraftAwardType`. Unlike the other article modules beside it, which export a single object, it
 * exports a list, here with two award types. Each of them goes straight from `sections` to
 * articles and has no `subCategories`. Nothing is computed here: the annotation lets the type
 * checker refuse a missing field or an unknown `picture`, and order on the page can follow only
 * from the order in the arrays.
 */
import type { DraftAwardType } from './draft.ts';

/**
 * The savings figures belong together, so change them together. At 5% a year, added monthly, $100
 * a month makes about $15,500 after 120 payments, of which $12,000 was paid in. After 360 payments
 * it is about $83,000 with $36,000 paid in, so some $47,000, or 57%, is interest, which is what
 * "more than half" rests on. `isRecommended` can only be `true`; an article that is not
 * recommended leaves it out.
 */
export const financialWellness: DraftAwardType[] = [
  {
    id: 'FW_EVERYDAY',
    name: 'Everyday Money',
    picture: 'coins',
    tour: ['Small habits that make the end of the month less exciting.'],
    sections: [
      {
        id: 'fw-budget',
        name: 'Budgeting',
        articles: [
          {
            id: 'fw-first-budget',
            headline: 'A budget that fits on one page',
            leadText: 'Needs, wishes, savings: three lines are enough to begin.',
            picture: 'signature',
            tags: ['Planning', 'Budget'],
            daysOld: 100,
            isRecommended: true,
            body: [
              'Write down what comes in, what must go out, and what you would like to keep. Look at it again after a month and change it. A budget that is used beats one that is perfect.',
            ],
          },
          {
            id: 'fw-emergency',
            headline: 'Your emergency fund',
            leadText: 'Three months of expenses, and where to keep them.',
            picture: 'lock',
            tags: ['Savings', 'Planning'],
            daysOld: 6,
            body: [
              'Keep this money where you can reach it within a day and where its value does not change. Company shares are neither.',
            ],
          },
          {
            id: 'fw-debt',
            headline: 'Which debt to pay first',
            leadText: 'The dearest or the smallest: two ways that both work.',
            picture: 'scales',
            tags: ['Debt'],
            daysOld: 140,
            body: [
              'Paying the highest rate first saves the most. Paying the smallest debt first keeps you going.',
            ],
          },
        ],
      },
    ],
  },
  {
    id: 'FW_FUTURE',
    name: 'Your Future',
    picture: 'sapling',
    tour: ['Retirement is far away, and that is the good news.'],
    sections: [
      {
        id: 'fw-retire',
        name: 'Retirement',
        articles: [
          {
            id: 'fw-compound',
            headline: 'Time does most of the work',
            leadText: 'What interest on interest makes of $100 a month.',
            picture: 'chart',
            tags: ['Savings', 'Retirement'],
            daysOld: 220,
            body: [
              'At 5% a year, $100 a month grows to about $15,500 in ten years and to about $83,000 in thirty. More than half of the latter is interest.',
            ],
          },
          {
            id: 'fw-stock-and-retirement',
            headline: 'Stock awards and your retirement plan',
            leadText: 'How shares that vest can make room for larger contributions.',
            picture: 'basket',
            tags: ['Retirement', 'Vesting'],
            daysOld: 35,
            body: [
              'If shares that vest pay for a holiday or a car, more of your salary can go into the retirement plan.',
            ],
          },
        ],
      },
    ],
  },
];
