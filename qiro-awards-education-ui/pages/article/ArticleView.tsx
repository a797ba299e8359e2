/*
 * Draws an article's head and its editors' markup, then starts the hosted players found in that
 * markup. prepareArticle turns links and videos into their final form, and the effect on mounting
 * looks for the resulting video-js elements. Reading is recorded at one of three moments: on
 * mounting, on a click on an outside link or on playing a video, the last two just for articles
 * with an external link.
 */
import { SafeContent } from '@zek/responsive-common-ui/safe-content';
import { type MouseEvent, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { reportClick } from '#core/analytics/analytics.ts';
import type { Article } from '#core/content/article.ts';
import { PageTitle } from '#core/controls/PageTitle.tsx';
import { markAsRead } from '#core/participant/actions.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { StarButton } from '#core/teaser/StarButton.tsx';
import { isPhone } from '#line';
import { FAPortlet } from '../advisor/FAPortlet.tsx';
import { trackVideo } from './trackVideo.ts';
import './article.css';
import { prepareArticle } from './articleContent.ts';
import { startPlayer } from './hostedPlayer.ts';

/**
 * An article's text and videos. It counts as read when it shows; one that leads to another site, when its link is
 * followed or its video is played.
 */
export function ArticleView({ article }: { article: Article }) {
  const { id, hasExternalLink, videoType } = article;
  const dispatch = useAppDispatch();
  const participantId = useAppSelector(({ participant }) => participant.maskedParticipantId);
  // Goes behind the addresses that lead out of the portal, such as '?mpid=MP-7f3a90'. It is empty
  // for articles without an external link.
  const addition = hasExternalLink ? `?mpid=${participantId}` : '';
  // Memoized so that SafeContent gets the same function on each render until the addition changes.
  const prepare = useMemo(() => prepareArticle(addition), [addition]);

  const body = useRef<HTMLDivElement>(null);
  const show = useEffectEvent(() => {
    if (!hasExternalLink) dispatch(markAsRead(id));
    for (const place of body.current?.querySelectorAll<HTMLElement>('video-js') ?? []) {
      // Players start independently of one another: one whose script fails is logged, and the
      // others go on.
      startPlayer(place, videoType === 'wirewax', (player) => {
        if (hasExternalLink) player.on('play', () => dispatch(markAsRead(id)));
        trackVideo(article, player);
        // Without its player, the article can still be read.
      }).catch(console.error);
    }
  });
  // Runs once per mounting, so the markup must be in place by then. Players that appeared later
  // would not be started.
  useEffect(() => show(), []);

  function followLink({ target }: MouseEvent) {
    // The click may land on an element inside the link, such as bold text, so the link is sought
    // upwards from there.
    const isOutside = target instanceof Element && target.closest('a[target="_blank"]');
    if (hasExternalLink && isOutside) dispatch(markAsRead(id));
  }

  return (
    <article className="article__base">
      <header className="article__head">
        <PageTitle className="article__headBlock" aria-label={article.headline}>
          <span className="article__headTitle">{article.headline}</span>
          <Star article={article} />
        </PageTitle>
        {article.leadText && <p className="article__headParagraph">{article.leadText}</p>}
        {!isPhone && <FAPortlet isBoxed />}
      </header>
      <div ref={body}>
        <SafeContent
          className="article__body"
          markup={article.htmlContent}
          prepare={prepare}
          hasFrames
          hasPlacedParts
          onClick={followLink}
        />
      </div>
    </article>
  );
}

function Star({ article }: { article: Article }) {
  const { id, headline, section } = article;
  // Read from the participant's bookmarks rather than kept here, so the star follows the store
  // when they change.
  const isSaved = useAppSelector(({ participant }) => participant.bookmarks.some((each) => each.id === id));
  return (
    <StarButton
      className="article__star"
      data-unique={`lnk_favorite${id}`}
      article={article}
      isSaved={isSaved}
      unique="favorite"
      onReport={() =>
        reportClick({ eventName: 'favorite button', type: 'button', section, id, name: headline })
      }
    />
  );
}
