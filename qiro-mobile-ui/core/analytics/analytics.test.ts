/*
 * Checks the two destinations of `handleAnalyticsEvent` by sending one click twice, before and
 * after the page gets a data layer.
 */
import { buildEventArgs } from '@zek/adobe-analytics';
import { standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { handleAnalyticsEvent } from './analytics.ts';

test('the phone app gets each record, and during development the tag manager of the page', () => {
  const { analytics } = standIn();
  const click = buildEventArgs('componentClick', { clickName: 'Sell' });

  // A missing record is dropped and reaches neither side.
  handleAnalyticsEvent(undefined);
  handleAnalyticsEvent(click);
  window.adobeDataLayer = [];
  handleAnalyticsEvent(click);

  expect(analytics).toEqual([
    { trackEvent: 'Sell', event: 'componentClick', details: { 'app.componentClickName': 'Sell' } },
  ]);
  expect(window.adobeDataLayer).toEqual([click]);
  // The window outlives the test: a data layer left behind would draw later records away from the
  // phone.
  delete window.adobeDataLayer;
});
