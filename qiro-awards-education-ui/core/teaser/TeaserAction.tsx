import type { MouseEvent } from 'react';
import type { ListedArticle } from '#core/content/article.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { favouriteArticle } from '#core/participant/actions.ts';
import { routes } from '#core/routes.ts';
import { useAppDispatch } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone, line } from '#line';
import type { TeaserEvents } from './teaserEvents.ts';

interface TeaserActionProps {
  article: ListedArticle;
  events: TeaserEvents;
}

/** Opens the article by what can be done with it, and keeps it among the saved ones. */
export function TeaserAction({ article, events }: TeaserActionProps) {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const { id, actionIcon, actionLabel, headline } = article;
  const isSaved = article.savedAt !== null;
  const href = `#${routes.article(article)}`;
  const onFollow = (event: MouseEvent) => events.onAction(event, actionLabel);
  const hasIcon = !isPhone && (line.linksMissingIcons || actionIcon.toLowerCase() !== 'none');
  return (
    <div className="teaserAction__base">
      {hasIcon && (
        <a
          className="teaserAction__link teaserAction__link--icon"
          href={href}
          data-unique={`lnk_action${id}`}
          aria-label={actionLabel}
          onClick={onFollow}
        >
          <Icon iconType={actionIcon} unique={`actionIco${id}`} />
        </a>
      )}
      <a
        className="teaserAction__link teaserAction__link--label"
        href={href}
        data-unique={`lnk_actionLabel${id}`}
        onClick={onFollow}
      >
        {actionLabel}
        {isPhone && <Icon iconType="arrowlightright" unique={`actionIco${id}`} />}
      </a>
      <button
        type="button"
        className="teaserAction__link teaserAction__link--star"
        data-unique={`lnk_action_span${id}`}
        aria-label={`${t('favorites.tab.label')}: ${headline}`}
        aria-pressed={isSaved}
        onClick={(event) => {
          dispatch(favouriteArticle(isSaved ? 'delete' : 'add', id));
          events.onStar(event);
        }}
      >
        <Icon iconType={isSaved ? 'starfilled' : 'star'} unique={`actionIco${id}`} />
      </button>
    </div>
  );
}
