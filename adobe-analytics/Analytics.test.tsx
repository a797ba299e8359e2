/*
 * Runs the click and page view recording in a real browser page, with a shared mock handler
 * standing for the app. Attributes made by the build functions go onto buttons, a user's click
 * travels up to the listener, and the handler's calls show what was recorded. The release in force
 * is the default one, since nothing here calls `startLine`.
 */
import { Link, MemoryRouter } from 'react-router';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Analytics, buildAnalyticsProps, buildComponentClickAnalytics, pagesMapper } from './index.ts';

const handler = vi.fn();
const marks = buildComponentClickAnalytics({ clickName: 'Sell' });
const record = { event: 'componentClick', componentDetails: { clickName: 'Sell' } };

beforeEach(() => handler.mockReset());

test.each([
  ['a marked element', marks, [record]],
  ['a mark of a page view', buildAnalyticsProps('pageView', {}), []],
  ['an unmarked element', {}, []],
  ['a mark without details', { 'data-analytics-event-name': 'componentClick' }, []],
  ['a mark whose details are not JSON', { ...marks, 'data-analytics-event-details': '{' }, []],
])('a click on %s', async (_, attributes, records) => {
  // Two instances listen to the same window, yet a marked click must give one record: the second
  // finds the window's flag set and adds no listener.
  await render(
    <>
      <Analytics analyticsHandler={handler} />
      <Analytics analyticsHandler={handler} />
      <button type="button" {...attributes}>
        Sell <b>all</b>
      </button>
    </>,
  );
  // This click lands on the bold text, which carries no mark itself. Only the event's target is
  // read, not its ancestors, so even a marked button records nothing here.
  await page.getByText('all').click();
  expect(handler).not.toHaveBeenCalled();
  // Near the corner the pointer meets the button itself, so the target is the marked element.
  await page.getByRole('button').click({ position: { x: 3, y: 3 } });
  expect(handler.mock.calls.flat()).toEqual(records);
});

test('with a wrapper element, only the clicks inside it are recorded', async () => {
  const screen = await render(
    <>
      <Analytics analyticsHandler={handler} useWrapperElement>
        <button type="button" {...marks}>
          Inside
        </button>
      </Analytics>
      <button type="button" {...marks}>
        Outside
      </button>
    </>,
  );
  await screen.getByRole('button', { name: 'Outside' }).click();
  expect(handler).not.toHaveBeenCalled();
  await screen.getByRole('button', { name: 'Inside' }).click();
  expect(handler).toHaveBeenCalledExactlyOnceWith(record);
});

test('records a page view for each route, and none outside a router', async () => {
  const analytics = <Analytics analyticsHandler={handler} trackLocationChange pagesMapper={pagesMapper} />;
  const screen = await render(
    <>
      {analytics}
      <MemoryRouter initialEntries={['/activity']}>
        {analytics}
        <Link to="/holdings">Holdings</Link>
      </MemoryRouter>
    </>,
  );
  await screen.getByRole('link').click();
  const views = () => handler.mock.calls.map(([{ event, pageDetails }]) => [event, pageDetails.pageURL]);
  // Polling gives the effect that follows the navigation time to run. The exact list also proves
  // that the instance outside the router added no view.
  await expect.poll(views).toEqual([
    ['pageView', '/activity'],
    ['pageView', '/holdings'],
  ]);
});
