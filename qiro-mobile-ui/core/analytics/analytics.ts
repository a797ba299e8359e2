import {
  type AnalyticsEvent,
  buildComponentClickAnalytics,
  buildEventArgs,
  buildQvtWrapperEvent,
} from '@zek/adobe-analytics';
import type { BannerAppName } from '@zek/responsive-common-ui/banner';
import { tellPhone } from '#core/requests/phone.ts';
import { type TextKey, t } from '#core/texts/index.ts';

declare global {
  interface Window {
    /** What a tag manager collects, where the page has one. */
    adobeDataLayer?: unknown[];
  }
}

/** Hands one analytics record to the phone app or, during development, to the page's tag manager. */
export function handleAnalyticsEvent(event: AnalyticsEvent | undefined): void {
  if (!event) return;
  if (import.meta.env.DEV && window.adobeDataLayer) {
    window.adobeDataLayer.push(event);
    return;
  }
  tellPhone('analytics', buildQvtWrapperEvent(event));
}

/** Records a tap in one part of the app, and what was tapped there. */
export function reportClick(
  componentName: BannerAppName,
  name: string,
  details: { activityType?: string; holdingType?: string } = {},
): void {
  const clickName = name.toLowerCase();
  handleAnalyticsEvent(
    buildEventArgs('componentClick', {
      componentName: t('common.analytics.componentName', { componentName }),
      clickName,
      componentClickName: clickName,
      ...details,
    }),
  );
}

/** The attributes of an element whose taps are recorded. */
export const clickAttributes = (componentName: BannerAppName, clickName: TextKey) =>
  buildComponentClickAnalytics({
    componentName: t('common.analytics.componentName', { componentName }),
    clickName: t.code(clickName),
  });
