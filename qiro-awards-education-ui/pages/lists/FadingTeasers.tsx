/*
 * Keeps its own copy of the list, so that an article can stay in the document while it fades out,
 * after the caller has dropped it. New articles are merged into that copy during render, and the
 * end of each animation settles its row.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { useState } from 'react';
import type { ListedArticle } from '#core/content/article.ts';
import { articleRows } from '#core/content/articleRows.ts';
import { Teaser } from '#core/teaser/Teaser.tsx';
import { useTexts } from '#core/texts/useTexts.ts';

type Phase = 'enter' | 'stay' | 'exit';

interface Item {
  key: string;
  article: ListedArticle;
  phase: Phase;
}

/** A few articles. One that joins them fades in, and one that leaves them fades out before it goes. */
export function FadingTeasers({ articles }: { articles: readonly ListedArticle[] }) {
  const t = useTexts();
  // What is there at the start is at rest, so nothing fades in when the list first shows.
  const [{ shown, items }, setState] = useState(() => ({
    shown: articles,
    items: articleRows(articles).map((row): Item => ({ ...row, phase: 'stay' })),
  }));
  // React allows a component to set its own state while it renders, and then renders it again at
  // once. Storing the new articles as shown makes the comparison hold the next time, which ends
  // the loop.
  if (!isSame(shown, articles)) setState({ shown: articles, items: follow(items, articles) });

  return (
    <ul className="favorites__list">
      {items.map(({ key, article, phase }) => (
        <li
          key={key}
          className={classes('favorites__item', phase !== 'stay' && `favorites__item-${phase}`)}
          inert={phase === 'exit'}
          onAnimationEnd={() => setState((state) => ({ ...state, items: settle(state.items, key) }))}
        >
          <Teaser article={article} place="panel" label={t('awardtype.in.label', article.awardType)} />
        </li>
      ))}
    </ul>
  );
}

/**
 * Compares the articles and not the arrays, so a new array with the same articles in the same
 * order starts nothing.
 */
const isSame = (one: readonly ListedArticle[], other: readonly ListedArticle[]) =>
  one.length === other.length && one.every((article, index) => article === other[index]);

/** The new articles in their order, and those that leave where they stood. */
function follow(items: readonly Item[], articles: readonly ListedArticle[]): Item[] {
  const rows = articleRows(articles);
  // Holds those that are fading out as well: an article that returns in time is simply at rest
  // again.
  const before = new Set(items.map(({ key }) => key));
  const after = new Set(rows.map(({ key }) => key));
  const next = rows.map((row): Item => ({ ...row, phase: before.has(row.key) ? 'stay' : 'enter' }));
  // From A, B, C to A, C, D: the new rows are A, C, D with D entering, and B goes back in at index
  // 1, which gives A, B, C, D. Going upwards keeps the earlier places right; an index past the end
  // appends.
  for (const [index, item] of items.entries())
    if (!after.has(item.key)) next.splice(index, 0, { ...item, phase: 'exit' });
  return next;
}

/** What has faded in stays, and what has faded out goes. */
const settle = (items: readonly Item[], faded: string): Item[] =>
  items.flatMap((item) => {
    if (item.key !== faded) return item;
    // An empty array vanishes in flatMap, which removes the row.
    return item.phase === 'exit' ? [] : { ...item, phase: 'stay' };
  });
