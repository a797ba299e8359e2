/*
 * Lists up to two tags on phones and three elsewhere, each as a link to the route for that tag. A
 * click is handed to analytics with the article's id, headline and route, marked as not reported
 * here. Long tags are cut for display only: one of 23 characters shows its first 20 and "...", one
 * of exactly 20 shows whole, and the link keeps the full tag.
 */
import { eventsTracking } from '#core/analytics/analytics.ts';
import type { Article } from '#core/content/article.ts';
import { routes } from '#core/routes.ts';
import { isPhone } from '#line';

/** How much of a long tag shows. */
const TAG_LENGTH = 20;

/** The first tags of an article; each finds all articles that have it. */
export function TeaserTags({ article }: { article: Article }) {
  // Tags serve as React keys below, so the ones shown have to differ from each other.
  const { id, tags, headline } = article;
  // Leaves no empty wrapper in the teaser's layout.
  if (tags.length === 0) return null;
  return (
    <div className="teaser__tags">
      <ul className="teaser__tagsList">
        {tags.slice(0, isPhone ? 2 : 3).map((tag) => (
          <li key={tag} className="teaser__tagsItem">
            <a
              className="teaser__tagsLink"
              href={`#${routes.tag(tag)}`}
              data-unique={`lnk__tag${tag}_${id}`}
              data-analytics-linktype="Search"
              data-analytics-linkname="Hashtag"
              onClick={() =>
                eventsTracking(
                  {
                    eventName: 'hashtag',
                    eventAction: 'click',
                    type: 'link',
                    eventType: 'hashtag',
                    id,
                    name: headline,
                    href: routes.article(article),
                  },
                  // The page of results reports it.
                  { isReported: false },
                )
              }
            >
              #{tag.length > TAG_LENGTH ? `${tag.slice(0, TAG_LENGTH)}...` : tag}
            </a>
          </li>
        ))}
      </ul>
    </div>
  );
}
