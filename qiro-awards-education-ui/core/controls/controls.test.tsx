/*
 * Opens the portal with a single control as its part, works it by mouse, keyboard or scrolling,
 * and checks what a participant or the analytics would notice. Where reports matter,
 * `standInTagManager` comes before the portal opens and collects them in a list. Errors are raised
 * through the store, and replies that must differ from the usual ones are set in `prepare`, before
 * the portal asks for them.
 */
import { reply } from '@zek/dev/testing';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { newError } from '#core/errors/portalError.ts';
import { useAppSelector } from '#core/state.ts';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { standInTagManager } from '#testing/standInTagManager.ts';
import { BackToTop } from './BackToTop.tsx';
import { CallToActionLink } from './CallToActionLink.tsx';
import { ErrorBox } from './ErrorBox.tsx';
import { LabelButton } from './LabelButton.tsx';
import { TabList } from './TabList.tsx';

/**
 * The fixed `previousPath` differs from the page the tests open, so the hash tells being led back
 * from staying.
 */
function ShownError() {
  const error = useAppSelector((state) => state.error);
  return error && <ErrorBox error={error} previousPath="/myprogress" />;
}

// A failed search leads back to the previous path, while a favorite that failed leaves the
// participant on the page.
test.each([
  ['error.searchfailed', '#/myprogress', 'search_error'],
  ['error.favorites.notfavorited', '#/awardtype/RSA', 'favoriting_error'],
] as const)('%s closes and leads to %s', async (error, hash, eventAction) => {
  const reports = standInTagManager();
  const { store, screen } = await openPortal('/awardtype/RSA', { part: <ShownError /> });
  store.dispatch(newError(error));
  await expect.element(screen.getByText(/^Sorry, /)).toBeVisible();
  // Arrays must match in length here, so this also proves that the error is reported just once.
  expect(reports).toMatchObject([
    {
      rule: 'error',
      data: { event: { eventInfo: { eventAction }, category: { primaryCategory: 'Awards Education' } } },
    },
  ]);

  await screen.getByRole('button', { name: 'Close' }).click();
  await expect.element(screen.getByRole('alert')).not.toBeInTheDocument();
  expect(location.hash).toBe(hash);
});

test('the message of an article that did not load shows under either of its keys', async () => {
  // Only the second key has a text, so the box has to fall back from `error.article.notloaded` to
  // it.
  const keyValues = { 'error.article.loaded': 'This article did not load.' };
  const { store, screen } = await openPortal('/', {
    part: <ShownError />,
    prepare: (phone) => void phone.answer('/keyvalues', reply({ keyValues })),
  });
  store.dispatch(newError('error.article.notloaded'));
  await expect.element(screen.getByRole('alert')).toHaveTextContent('This article did not load.');
});

// The button needs a loaded dashboard or a build that starts anew after a failure. With settings
// that answer 500 the earlier build has neither, so no button is drawn.
test.each([
  { name: 'a failed start cannot be closed', status: 500, buttons: 0 },
  { name: 'a page whose code was lost can be closed', status: 200, buttons: 1 },
])('in the earlier build, the message of $name', async ({ status, buttons }) => {
  const { store, screen } = await openPortal('/', {
    part: <ShownError />,
    line: earlier,
    prepare: (phone) => void phone.answer('/company-settings', reply({}, status)),
  });
  store.dispatch(newError('error.default'));
  await expect.element(screen.getByRole('alert')).toBeVisible();
  expect(screen.getByRole('button').elements()).toHaveLength(buttons);
});

test('the way back to the top shows from 1024 pixels on', async () => {
  const { screen } = await openPortal('/', {
    part: (
      <div style={{ height: 5000 }}>
        <BackToTop />
      </div>
    ),
  });
  const button = screen.getByRole('button', { name: 'Back to Top' });
  window.scrollTo(0, 1024);
  await expect.element(button).toBeInViewport();
  // One pixel less than the limit takes the button out of the page, rather than just hiding it.
  window.scrollTo(0, 1023);
  await expect.element(button).not.toBeInTheDocument();
  window.scrollTo(0, 2000);
  await button.click();
  // The scrolling is smooth and takes a while, so the position is polled.
  await expect.poll(() => window.scrollY).toBe(0);
});

test('a badge leads somewhere only with a route', async () => {
  const reports = standInTagManager();
  const { screen } = await openPortal('/', {
    part: (
      <>
        <LabelButton label="3 New" linkTo="/content/new/RSA" />
        <LabelButton label="Featured" />
      </>
    ),
  });
  // A badge without a route is a plain span with no click handler, so nothing may be reported.
  await screen.getByText('Featured').click();
  expect(reports).toEqual([]);
  await screen.getByRole('link', { name: '3 New' }).click();
  expect(location.hash).toBe('#/content/new/RSA');
  expect(reports).toMatchObject([
    { rule: 'event', data: { event: { eventInfo: { eventName: 'Label button' } } } },
  ]);
});

test.each([
  ['/go?to=https://firm.example', { href: '/go?to=https://firm.example', target: '_blank', rel: 'noopener' }],
  ['/awardtype/HTTP', { href: '#/awardtype/HTTP' }],
  ['/awardtype/', { target: '_blank', rel: 'noopener' }],
  ['mailto:awards@firm.example', { href: 'mailto:awards@firm.example', target: '_blank', rel: 'noopener' }],
  ['tel:+15550100', { href: 'tel:+15550100', target: '_blank', rel: 'noopener' }],
  ['www.firm.example', { href: 'https://www.firm.example', target: '_blank', rel: 'noopener' }],
  ['//firm.example/a', { href: '//firm.example/a', target: '_blank', rel: 'noopener' }],
  ['javascript:open("http://thief.example")', { target: '_blank', rel: 'noopener' }],
])('an offer at %s leads there, if it can be followed', async (targetUrl, attributes) => {
  const offer = { imageUrl: 'data:,', targetUrl, hiddenText: 'Offer', tooltip: '' };
  const { screen } = await openPortal('/', { part: <CallToActionLink offer={offer} place="right" /> });
  // An anchor without `href` does not have the role of a link, so it is found by its text instead.
  const link = screen.getByText('Offer').element().closest('a');
  // All attributes are compared, so a leftover `href` or `target` would fail the test as much as a
  // missing one.
  expect(Object.fromEntries([...(link?.attributes ?? [])].map(({ name, value }) => [name, value]))).toEqual({
    'data-unique': 'lnk_ctaright',
    ...attributes,
  });
});

test('a report tells of the picture that was pressed, which has no address, and not of the link around it', async () => {
  const reports = standInTagManager();
  const offer = { imageUrl: 'data:,', targetUrl: '/awardtype/RSA', hiddenText: '', tooltip: 'Learn more' };
  const { screen } = await openPortal('/', { part: <CallToActionLink offer={offer} place="right" /> });
  // The click starts at the image, which makes that the event's target although the handler sits
  // on the link.
  screen.container.querySelector('img')?.click();
  expect(reports.at(-1)?.data.event).toMatchObject({
    eventInfo: { eventName: 'Link', type: 'cta' },
    attributes: { itemID: '', itemName: 'Learn more', itemUrl: '' },
  });
});

/**
 * Selects 50 milliseconds late, so that several keys arrive while the old tab is still drawn as
 * selected.
 */
function SlowTabs({ onSelect }: { onSelect: (id: string) => void }) {
  const [selected, setSelected] = useState('b');
  const tabItems = ['a', 'b', 'c'].map((id) => ({
    id,
    label: `Tab ${id}`,
    isSelected: id === selected,
    qa: 'Tab',
  }));
  const selectTabFn = (id: string) => {
    onSelect(id);
    setTimeout(() => setSelected(id), 50);
  };
  return <TabList tabItems={tabItems} selectTabFn={selectTabFn} dashboardName="Awards" isFavourites />;
}

test('arrow keys go around the tabs, also when they come faster than the tabs are drawn', async () => {
  const reports = standInTagManager();
  const onSelect = vi.fn();
  const { screen } = await openPortal('/', { part: <SlowTabs onSelect={onSelect} /> });
  await userEvent.tab();
  // From b at index 1, right gives (1 + 1 + 3) % 3 = 2, which is c; right again gives 0, a; left
  // gives (0 - 1 + 3) % 3 = 2, c. The arrow up has no step and selects nothing. This works only
  // because the focus moves at once, so each key counts from the tab reached last.
  await userEvent.keyboard('{ArrowRight}{ArrowRight}{ArrowLeft}{ArrowUp}');
  expect(onSelect.mock.calls).toEqual([['c'], ['a'], ['c']]);
  await expect.element(screen.getByRole('tab', { name: 'Tab c' })).toHaveFocus();
  await expect.element(screen.getByRole('tab', { name: 'Tab c' })).toHaveAttribute('aria-selected', 'true');
  // The event is named after the tab on which the key was pressed, b, and not after c, which it
  // selects.
  expect(reports[0]).toMatchObject({
    rule: 'tabClickFav',
    data: { event: { eventInfo: { eventName: 'Tab b', eventAction: 'Tab Click Fav', type: 'Awards' } } },
  });
});
