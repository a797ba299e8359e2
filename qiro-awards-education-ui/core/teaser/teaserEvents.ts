import { useParams } from 'react-router';
import { type EventRecord, eventsTracking } from '#core/analytics/analytics.ts';
import { marksOf } from '#core/analytics/marksOf.ts';
import type { Article } from '#core/content/article.ts';
import type { TeaserPlace } from './teaserLayouts.ts';

type TeaserEvent = Pick<EventRecord, 'eventName' | 'type' | 'section' | 'href' | 'subCategory4'>;

export type TeaserEvents = ReturnType<typeof useTeaserEvents>;

/**
 * Reports a tap on a part of an article's teaser. Where the page is of an award type, the report tells the place of the
 * article in it; the panel beside the page lists articles of all award types.
 */
export function useTeaserEvents({ id, headline, subcategory, sectionId }: Article, place: TeaserPlace) {
  const { id: awardTypeId, articleId } = useParams();
  const placeInPage =
    awardTypeId && place !== 'panel'
      ? { subCategory2: subcategory, subCategory3: sectionId, subCategory4: headline }
      : {};
  const report = (element: Element, event: TeaserEvent) =>
    eventsTracking({
      href: marksOf(element).href,
      ...placeInPage,
      eventAction: 'click',
      eventType: 'event',
      id,
      name: headline,
      ...event,
    });

  return {
    onHeadline: (element: Element) =>
      report(element, {
        eventName: 'Article link',
        type: 'link',
        // Only the page of an article reports which other article was tapped.
        ...(articleId ? {} : { subCategory4: '' }),
      }),
    onImage: (element: Element, href: string) =>
      report(element, { eventName: 'article thumbnail', type: 'thumbnail', href }),
    onAction: (element: Element, eventName: string) =>
      report(element, { eventName, type: 'link', section: sectionId }),
    onStar: (element: Element) =>
      report(element, { eventName: 'favorite button', type: 'button', section: sectionId }),
  };
}
