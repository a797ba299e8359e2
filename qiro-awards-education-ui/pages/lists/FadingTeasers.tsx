import { classes } from '@zek/responsive-common-ui/classes';
import { useState } from 'react';
import type { ListedArticle } from '#core/content/article.ts';
import { routes } from '#core/routes.ts';
import { Teaser } from '#core/teaser/Teaser.tsx';
import { useTexts } from '#core/texts/useTexts.ts';

type Phase = 'enter' | 'stay' | 'exit';

interface Item {
  article: ListedArticle;
  phase: Phase;
}

/** A few articles. One that joins them fades in, and one that leaves them fades out before it goes. */
export function FadingTeasers({ articles }: { articles: readonly ListedArticle[] }) {
  const t = useTexts();
  const [{ shown, items }, setState] = useState(() => ({
    shown: articles,
    items: articles.map((article): Item => ({ article, phase: 'stay' })),
  }));
  if (!isSame(shown, articles)) setState({ shown: articles, items: follow(items, articles) });

  return (
    <ul className="favorites__list">
      {items.map(({ article, phase }) => (
        <li
          key={routes.article(article)}
          className={classes('favorites__item', phase !== 'stay' && `favorites__item-${phase}`)}
          inert={phase === 'exit'}
          onAnimationEnd={() => setState((state) => ({ ...state, items: settle(state.items, article) }))}
        >
          <Teaser article={article} place="panel" label={t('awardtype.in.label', article.awardType)} />
        </li>
      ))}
    </ul>
  );
}

const isSame = (one: readonly ListedArticle[], other: readonly ListedArticle[]) =>
  one.length === other.length && one.every((article, index) => article === other[index]);

/** The new articles in their order, and those that leave where they stood. */
function follow(items: readonly Item[], articles: readonly ListedArticle[]): Item[] {
  const before = new Set(items.map(({ article }) => routes.article(article)));
  const after = new Set(articles.map(routes.article));
  const next = articles.map(
    (article): Item => ({ article, phase: before.has(routes.article(article)) ? 'stay' : 'enter' }),
  );
  for (const [index, { article }] of items.entries())
    if (!after.has(routes.article(article))) next.splice(index, 0, { article, phase: 'exit' });
  return next;
}

/** What has faded in stays, and what has faded out goes. */
const settle = (items: readonly Item[], faded: ListedArticle): Item[] =>
  items.flatMap((item) => {
    if (item.article !== faded) return item;
    return item.phase === 'exit' ? [] : { ...item, phase: 'stay' };
  });
