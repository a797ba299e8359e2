import type { ComponentProps, MouseEvent } from 'react';
import type { Article } from '#core/content/article.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { favouriteArticle } from '#core/participant/actions.ts';
import { useAppDispatch } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';

export interface StarButtonProps extends ComponentProps<'button'> {
  article: Pick<Article, 'id' | 'headline'>;
  isSaved: boolean;
  /** Tells its icon apart in test marks. */
  unique: string;
  /** Reports the press. */
  onReport: (event: MouseEvent) => void;
}

/** Puts an article on the list of saved ones, or takes it off. */
export function StarButton({ article, isSaved, unique, onReport, ...rest }: StarButtonProps) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  return (
    <button
      type="button"
      {...rest}
      aria-label={`${t('favorites.tab.label')}: ${article.headline}`}
      aria-pressed={isSaved}
      onClick={(event) => {
        dispatch(favouriteArticle(isSaved ? 'delete' : 'add', article.id));
        onReport(event);
      }}
    >
      <Icon iconType={isSaved ? 'starfilled' : 'star'} unique={unique} />
    </button>
  );
}
