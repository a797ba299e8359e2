import { useState } from 'react';
import type { ListedArticle } from '#core/content/article.ts';
import { articleRows } from '#core/content/articleRows.ts';
import { ShowMoreButton } from '#core/sections/ShowMoreButton.tsx';
import { useFocusOnMore } from '#core/sections/useFocusOnMore.ts';
import { Teaser } from '#core/teaser/Teaser.tsx';
import { useTexts } from '#core/texts/useTexts.ts';

const STEP = 10;

export interface PagedArticlesProps {
  /** Names the panel of the list, as its tab does. */
  id: string;
  /** The id of the chosen tab, where several share the panel. */
  tab?: string | undefined;
  place: 'list' | 'search';
  articles: readonly ListedArticle[];
  /** How many there are, with those that have not been asked for yet. */
  total?: number;
  /** Asks for more articles, where those at hand are too few. */
  onRunOut?: () => void;
  onShorten?: () => void;
  /** The list cannot be shortened again. */
  onlyGrows?: boolean;
}

/** The first articles of a list, and a button for more of them. */
export function PagedArticles({
  id,
  tab,
  place,
  articles,
  total = articles.length,
  onRunOut,
  onShorten,
  onlyGrows = false,
}: PagedArticlesProps) {
  const t = useTexts();
  const [limit, setLimit] = useState(STEP);
  const shown = Math.min(limit, articles.length);
  const canGrow = shown < total;
  const { list, keepPlace } = useFocusOnMore(canGrow || !onlyGrows);

  function showMore() {
    keepPlace();
    const next = Math.min(shown + STEP, total);
    setLimit(next);
    if (next > articles.length) onRunOut?.();
  }

  function showLess() {
    setLimit(STEP);
    onShorten?.();
  }

  return (
    <>
      <div
        ref={list}
        role="tabpanel"
        id={`tab-${id}`}
        aria-labelledby={`tab-item-${id}${tab === undefined ? '' : `-${tab}`}`}
      >
        <ul className="aggregatedContent__list">
          {articleRows(articles.slice(0, shown)).map(({ key, article }) => (
            <li key={key}>
              <Teaser article={article} place={place} label={t('awardtype.in.label', article.awardType)} />
            </li>
          ))}
        </ul>
      </div>
      {total > STEP && (canGrow || !onlyGrows) && (
        <ShowMoreButton
          action={canGrow ? 'showMore' : 'showLess'}
          section="sectionNameQA"
          onlyGrows={onlyGrows}
          onClick={canGrow ? showMore : showLess}
        />
      )}
    </>
  );
}
