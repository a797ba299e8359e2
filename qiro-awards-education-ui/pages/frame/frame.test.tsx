/*
 * Opens the whole portal in a browser against a simulated phone app and checks what the frame puts
 * around a page, and what it does when a page or a service fails. Tests move by clicks or by
 * setting the hash, then wait for something visible before they look into the document directly.
 * One test mounts its own part instead, to make a page throw while it is drawn.
 */
import { reply } from '@zek/dev/testing';
import { ErrorBoundary } from '@zek/responsive-common-ui/error-boundary';
import { useLocation } from 'react-router';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { UnshownPage } from './UnshownPage.tsx';

/**
 * Tests that open the portal without these options get the phone's frame.
 */
const wide = { line: earlier, isWide: true };
/**
 * Looks at once and does not wait, so a test has to wait for the page before it calls this.
 */
const mark = (name: string) => document.querySelector(`[data-unique="${name}"]`);
const activeLink = () => document.querySelector('.mainNavigation__link--active')?.textContent;

test('on a desktop the frame names the page, its progress and its neighbours', async () => {
  const { screen } = await openPortal('/', wide);
  await expect.element(page.getByRole('heading', { level: 1 })).toHaveTextContent('Awards Education');
  expect(activeLink()).toBe('Awards Education');
  expect(document.querySelector('.titleBar__progress')).toBeNull();
  expect(mark('lnk_Quicktour')).not.toBeNull();
  // Kept to compare after the navigation: the same element must still stand there, which shows
  // that React updated the frame instead of building it anew.
  const { firstElementChild: frame } = screen.container.querySelector('[data-screen]') ?? {};

  await page.getByRole('navigation').getByRole('link', { name: 'Restricted Stock' }).click();
  await expect
    .element(page.getByRole('banner').getByRole('heading', { level: 1 }))
    .toHaveTextContent('Restricted Stock');
  expect(activeLink()).toBe('Restricted Stock');
  // 3 of 11 articles are read, which is 27 percent when rounded.
  expect(document.querySelector('.titleBar__progress')?.textContent).toMatch(/3.*11.*27/);
  expect(mark('lnk_QuicktourRSA')).not.toBeNull();
  expect(mark('lnk_mainnavrestrictedstock')).not.toBeNull();
  expect(screen.container.querySelector('[data-screen]')?.firstElementChild).toBe(frame);
});

test('without an address, the page about the portal is no link', async () => {
  // Only the label has a text here; the two keys for the address are left out.
  const keyValues = { 'titlebar.pageinfo.label': 'About This Page' };
  await openPortal('/', { ...wide, prepare: (phone) => phone.answer('/keyvalues', reply({ keyValues })) });
  await expect.element(page.getByText('About This Page')).not.toHaveAttribute('href');
});

test('a phone shows neither navigation nor rail, and asks the phone app for the disclosures', async () => {
  const { phone } = await openPortal('/awardtype/RSA');
  await page.getByRole('button', { name: 'Disclosures' }).click();
  expect(phone.messages.at(-1)).toMatchObject({ action: 'disclosure_click' });
  // The page of an award type has no progress in its frame, so a phone draws no header at all, not
  // even an empty one.
  expect(document.querySelector('nav, aside, .grid-header')).toBeNull();
});

// Both routes lie under the same award type, but the second one names an article, whose frame has
// no rail.
test.each([
  { route: '/awardtype/RSA', isShown: true },
  { route: '/awardtype/RSA/basics/rsa-accept', isShown: false },
])('the rail of $route: $isShown', async ({ route, isShown }) => {
  await openPortal(route, wide);
  // Without this wait, the case that expects no rail would pass before the page was there.
  await expect.element(page.getByRole('main')).toBeVisible();
  expect(mark('lnk_ctaright') !== null).toBe(isShown);
});

test('a tag that was cut within an emoji costs no page', async () => {
  await openPortal('/', {
    ...wide,
    prepare: (phone) => {
      // The tag ends in the first half of a surrogate pair. Functions such as encodeURIComponent
      // throw on such a string, which would take the page down with it.
      const articles = [{ id: 'half', tags: ['Rocket \ud83d'], headline: 'Half' }];
      const awardTypes = [{ id: 'RSA', name: 'Stock', sections: [{ id: 'basics', articles }] }];
      phone.answer('/dashboard', reply({ id: 'odd', awardTypes }));
    },
  });
  await expect.element(page.getByText(/^#Rocket/).first()).toBeVisible();
});

function OddPage() {
  const { pathname } = useLocation();
  // Fails for one path only, so the same component can recover when the address changes.
  if (pathname === '/awardtype/odd') throw new Error('Odd');
  return <h1>Next page</h1>;
}

test('a page that cannot be drawn says so in its place, and the next one shows', async () => {
  const part = (
    <ErrorBoundary Failure={UnshownPage}>
      <OddPage />
    </ErrorBoundary>
  );
  const { screen } = await openPortal('/awardtype/odd', { part });
  await expect.element(screen.getByText(/^Sorry/)).toBeVisible();
  // The new address makes the substitute call retry. The boundary then draws the part again, and
  // this time it does not throw.
  window.location.hash = '/awardtype/RSA';
  await expect.element(screen.getByRole('heading', { name: 'Next page' })).toBeVisible();
});

test('where the page before fails as well, closing the message leads to the dashboard', async () => {
  const { phone } = await openPortal('/content/mostpopular/all');
  await expect.element(page.getByRole('heading', { level: 1 })).toHaveTextContent('Most Popular');
  // Set only after the list has shown, so that the first visit succeeds and the way back to it
  // fails.
  phone.answer('/education-content/', reply({ statusCode: 503 }));
  window.location.hash = '/awardtype/RSA/basics/rsa-accept';
  // The first closing leads from the article back to the list, the second from there to the
  // dashboard instead of back to the article.
  for (const hash of ['#/content/mostpopular/all', '#/']) {
    await page.getByRole('alert').getByRole('button').click();
    await expect.poll(() => location.hash).toBe(hash);
  }
  await expect.element(page.getByRole('heading', { name: 'Recommended for You' })).toBeVisible();
});

test('the message in place of a missing article goes with its page', async () => {
  await openPortal('/awardtype/RSA');
  await expect.element(page.getByRole('main')).toBeVisible();
  window.location.hash = '/awardtype/RSA/basics/gone';
  await expect.element(page.getByRole('alert')).toBeVisible();
  window.history.back();
  await expect.element(page.getByRole('main')).toBeVisible();
  // This looks once without waiting. The frame hides the message as the old address is left, so
  // none may remain beside the page.
  expect(page.getByRole('alert').elements()).toHaveLength(0);
});
