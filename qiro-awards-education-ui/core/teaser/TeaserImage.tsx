/*
 * Draws the linked picture of an article with its flag, and swaps in a drawn placeholder when the
 * picture is missing or broken. The flag goes out as a class, as a data attribute and, on phones,
 * as visible text. `Thumbnail` knows nothing of articles and keeps the only state here, the
 * address that failed.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { useState } from 'react';
import type { ListedArticle } from '#core/content/article.ts';
import { routes } from '#core/routes.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import type { TeaserEvents } from './teaserEvents.ts';

/**
 * The keys have to match the values of an article's flag, since the flag itself is the index.
 */
const flagTexts = { new: 'content.flag.new.label', read: 'content.flag.read.label' } as const;

interface TeaserImageProps {
  article: ListedArticle;
  events: TeaserEvents;
}

/** The picture of an article, which leads to it and tells whether it is new or read. */
export function TeaserImage({ article, events }: TeaserImageProps) {
  const t = useTexts();
  const { id, headline, thumbnailUrl, flag } = article;
  // Kept without the '#', because the click report takes the bare route as its `href`, while the
  // link adds the '#' itself.
  const route = routes.article(article);
  // No flag means no lookup. If the text comes back empty, the attribute and the phone's label are
  // left out, but the class for the flag stays.
  const flagText = flag && t(flagTexts[flag]);
  return (
    <div
      className={classes(
        'teaser__imageWrapper teaser__imageWrapper--flag',
        flag && `teaser__imageWrapper--${flag}`,
      )}
      data-flag={flagText || undefined}
    >
      <a
        href={`#${route}`}
        data-unique={`lnk_articleImage${id}`}
        onClick={(event) => events.onImage(event, route)}
      >
        <Thumbnail address={thumbnailUrl} name={headline} mark={`img_${id}Img`} />
      </a>
      {isPhone && flagText && <span className="teaser__imageWrapper--mobile">{flagText}</span>}
    </div>
  );
}

/** Stands in for a picture that does not load. */
const PLACEHOLDER = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 90"><path d="M0 0h160v90H0z" fill="#eee"/><path d="M52 60l18-22 13 15 8-9 17 16M99 32a4 4 0 1 1 0 .1" fill="none" stroke="#bebebe" stroke-width="3" stroke-linejoin="round"/></svg>',
)}`;

interface ThumbnailProps {
  address: string;
  name: string;
  mark: string;
}

/** A picture in a frame that has its size before the picture comes. */
export function Thumbnail({ address, name, mark }: ThumbnailProps) {
  // Holds the failed address rather than a yes or no, so a new address gets its own try: after
  // a.jpg fails the placeholder shows, and once the prop turns to b.jpg the two differ and b.jpg
  // loads. An empty address goes straight to the placeholder.
  const [failed, setFailed] = useState<string>();
  return (
    <img
      className="teaser__image"
      src={address && address !== failed ? address : PLACEHOLDER}
      alt={name}
      data-unique={mark}
      width={640}
      height={360}
      loading="lazy"
      onError={() => setFailed(address)}
    />
  );
}
