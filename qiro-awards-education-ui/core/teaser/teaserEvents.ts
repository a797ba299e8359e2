import type { MouseEvent } from 'react';
import { useParams } from 'react-router';
import { type EventRecord, reportClick } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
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
  const report = (event: MouseEvent, record: TeaserEvent) =>
    reportClick({
      href: targetOf(event).href,
      ...placeInPage,
      id,
      name: headline,
      ...record,
    });

  return {
    onHeadline: (event: MouseEvent) =>
      report(event, {
        eventName: 'Article link',
        // Only the page of an article reports which other article was tapped.
        ...(articleId ? {} : { subCategory4: '' }),
      }),
    onImage: (event: MouseEvent, href: string) =>
      report(event, { eventName: 'article thumbnail', type: 'thumbnail', href }),
    onAction: (event: MouseEvent, eventName: string) => report(event, { eventName, section: sectionId }),
    onStar: (event: MouseEvent) =>
      report(event, { eventName: 'favorite button', type: 'button', section: sectionId }),
  };
}
