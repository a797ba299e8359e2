/*
 * Describes awards whose share count depends on measured goals, as one constant object with a
 * tour, a single section and its articles. The articles lead from the idea, through the ways of
 * measuring, to the time when the result is still open. Every `body` entry here is plain text,
 * while the second entry of `tour` is an HTML list.
 */
import type { DraftAwardType } from './draft.ts';

/**
 * The payout example is a straight multiplication of a target of 100 shares: 80% gives 80 and 150%
 * gives 150. None of these articles sets `kind`, which the type allows. `daysOld` is an age in
 * days and not a date, and the articles are not sorted by it: 190, 8, 64.
 */
export const performanceAwards: DraftAwardType = {
  id: 'PSA',
  name: 'Performance Awards',
  picture: 'target',
  tour: [
    'Performance awards grow or shrink with goals that your company has set for itself.',
    '<ul><li>Find your goals and their measures</li><li>Understand target, threshold and maximum</li></ul>',
  ],
  sections: [
    {
      id: 'psa-goals',
      name: 'From Goals to Shares',
      articles: [
        {
          id: 'psa-what-it-is',
          headline: 'What are performance awards?',
          leadText: 'Shares whose number is known only when the goals have been measured.',
          picture: 'target',
          tags: ['Basics', 'Performance'],
          daysOld: 190,
          body: [
            'You are granted a target number of shares. At the end of the performance period, usually three years, the company compares its results with the goals.',
            'At 80% of the target you receive 80 of 100 shares, at 150% you receive 150.',
          ],
        },
        {
          id: 'psa-measures',
          headline: 'How performance is measured',
          leadText: 'Revenue, earnings, shareholder return: what each one says.',
          picture: 'chart',
          tags: ['Performance'],
          daysOld: 8,
          body: [
            'Some goals look at the company alone, others compare it with a group of competitors. With relative goals, an award can pay out well in a weak year, as long as others did worse.',
          ],
        },
        {
          id: 'psa-tbd',
          headline: 'Why your award says "TBD"',
          leadText: 'The result is still open. When you will know more.',
          picture: 'hourglass',
          tags: ['Performance', 'Vesting'],
          daysOld: 64,
          body: [
            'Until the board has confirmed the results, nobody can say how many shares you receive. That takes a few weeks after the period has ended.',
          ],
        },
      ],
    },
  ],
};
