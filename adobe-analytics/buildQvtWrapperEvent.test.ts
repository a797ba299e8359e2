/*
 * Checks the messages built for the phone app under both releases, and the tables that each
 * release exports. The release is module state in `line.ts`, shared by both entry points, so a
 * case picks it with `startLine` before it converts anything.
 */
import { beforeEach, expect, test } from 'vitest';
import * as earlierRelease from './earlier.ts';
import * as currentRelease from './index.ts';
import { current, earlier, startLine } from './line.ts';

const { buildEventArgs, buildQvtWrapperEvent, getDate, pagesMapper } = currentRelease;

// Loading `earlier.ts` ends by switching to the earlier release, and the first test leaves it
// switched too, so each test has to start by going back.
beforeEach(() => startLine(current));

const click = { clickName: 'Sell', componentClickName: 'Sell now', componentName: 'menu' };
/**
 * Both `clickName` and `componentClickName` become `app.componentClickName`. The later entry wins,
 * so "Sell" gives way to "Sell now" and three details turn into two.
 */
const clickDetails = { 'app.componentClickName': 'Sell now', 'app.componentName': 'menu' };
const form = { formName: 'tax', formMilestone: 'start' };
const formDetails = { 'app.formName': 'tax', 'app.formMilestone': 'start' };
const unnamedForm = { formName: 'tax', formMilestone: '' };
const unnamedFormDetails = { 'app.formName': 'tax', 'app.formMilestone': '' };
/**
 * The undefined entry still takes a place when the values are joined, hence the empty middle of
 * "login||CAT".
 */
const state = { section: 'login', siteSection: undefined, siteSubSection: 'CAT' };
const stateDetails = { 'app.section': 'login', 'app.siteSection': undefined, 'app.siteSubSection': 'CAT' };

/** What the phone app receives for an event, in each release; nothing where the event has no record. */
test.each([
  ['componentClick', click, { trackEvent: 'Sell', event: 'componentClick', details: clickDetails }, 'same'],
  ['formTracking', form, { trackEvent: 'start', event: 'formTracking', details: formDetails }, 'same'],
  [
    'formTracking',
    unnamedForm,
    { event: 'formTracking', details: unnamedFormDetails },
    { trackEvent: undefined, event: 'formTracking', details: unnamedFormDetails },
  ],
  [
    'stateTracking',
    state,
    { trackState: 'login||CAT', event: 'stateTracking', details: stateDetails },
    undefined,
  ],
  [
    'stateTracking',
    { siteSection: 'CAT' },
    { event: 'stateTracking', details: { 'app.siteSection': 'CAT' } },
    undefined,
  ],
  ['pageView', pagesMapper('/activity'), { event: 'pageView' }, { trackEvent: undefined, event: 'pageView' }],
  ['toString', {}, undefined, undefined],
])('%s with %j', (name, details, inCurrent, inEarlier) => {
  // A function, because both steps read the release when they run: under the earlier one
  // "stateTracking" must fail to give a record at all.
  const convert = () => {
    const record = buildEventArgs(name, details);
    return record && buildQvtWrapperEvent(record);
  };
  // The strict comparison tells a `trackEvent` that is undefined from one that is absent, which is
  // the very difference between the releases for an empty milestone.
  expect(convert()).toStrictEqual(inCurrent);
  startLine(earlier);
  expect(convert()).toStrictEqual(inEarlier === 'same' ? inCurrent : inEarlier);
});

test('the tracking entry comes first, and the details keep their order', () => {
  const record = buildEventArgs('componentClick', click);
  // Compared as text, since comparing objects would ignore the order of their keys.
  expect(JSON.stringify(record && buildQvtWrapperEvent(record))).toBe(
    '{"trackEvent":"Sell","event":"componentClick","details":{"app.componentClickName":"Sell now","app.componentName":"menu"}}',
  );
});

test('the earlier release offers neither states nor the details that came with them', () => {
  const { buildStateTrackingAnalytics: _, ...others } = currentRelease;
  expect(Object.keys(earlierRelease)).toEqual(Object.keys(others));

  const sizes = (release: typeof earlierRelease | typeof currentRelease) => [
    Object.keys(release.ANALYTICS_EVENTS_NAMES).length,
    Object.keys(release.ANALYTICS_EVENT_DETAILS_KEYS).length,
    release.QVT_KEYS_MAP.size,
    new Set(release.QVT_KEYS_MAP.values()).size,
  ];
  // The last number is one below the number of keys because two click keys share one target: 19
  // keys give 18 targets, and 13 give 12.
  expect(sizes(currentRelease)).toEqual([4, 19, 19, 18]);
  expect(sizes(earlierRelease)).toEqual([3, 13, 13, 12]);
});

test('writes the time of a clock as HTTP does', () => {
  // `Date.UTC` counts months from zero, so 2 is March.
  expect(getDate({ now: () => Date.UTC(2024, 2, 5, 14, 30) })).toBe('Tue, 05 Mar 2024 14:30:00 GMT');
});
