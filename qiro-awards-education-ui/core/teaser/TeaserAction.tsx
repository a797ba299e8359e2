/*
 * Draws the footer links of a teaser: an optional icon link, a text link and the star button. Both
 * links share one address and one click handler, so they differ only in looks and in their
 * `data-unique` mark. The star reports through its own event and takes its state from whether
 * `savedAt` is null.
 */
import type { MouseEvent } from 'react';
import type { ListedArticle } from '#core/content/article.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { routes } from '#core/routes.ts';
import { isPhone, line } from '#line';
import { StarButton } from './StarButton.tsx';
import type { TeaserEvents } from './teaserEvents.ts';

interface TeaserActionProps {
  article: ListedArticle;
  events: TeaserEvents;
}

/** Opens the article by what can be done with it, and keeps it among the saved ones. */
export function TeaserAction({ article, events }: TeaserActionProps) {
  const { id, actionIcon, actionLabel } = article;
  const href = `#${routes.article(article)}`;
  // The visible label is also the event name of the report, so rewording `actionLabel` changes
  // what analytics receives.
  const onFollow = (event: MouseEvent) => events.onAction(event, actionLabel);
  // Phones get an arrow inside the text link instead. On wide screens an icon named 'None' or
  // 'none' drops the link, unless the running line has `linksMissingIcons`.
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
      <StarButton
        className="teaserAction__link teaserAction__link--star"
        data-unique={`lnk_action_span${id}`}
        article={article}
        isSaved={article.savedAt !== null}
        unique={`actionIco${id}`}
        onReport={events.onStar}
      />
    </div>
  );
}
