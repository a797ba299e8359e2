import { replyWith } from '@zek/dev/testing';
import axe from 'axe-core';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { standInTagManager } from '#testing/standInTagManager.ts';

const HIDE = 'POST /participant-content/hidden-quicktour-elements';
const newcomer = 'almostNothing';
const tour = page.getByRole('dialog', { name: /^Quick Tour/ });
/**
 * Goes by the visible text, because the button in the header and the one in the footer share the
 * accessible name "Popup close".
 */
const closeTour = () => tour.getByText('Close', { exact: true }).click();

/**
 * Changes only the hash, so the portal is not loaded again and its store keeps what earlier steps
 * have put there.
 */
async function visit(route: string) {
  window.location.hash = route;
  await expect.element(page.getByRole('main')).toBeVisible();
}

test('a first visit leads from the quick tour to the first trophy', async () => {
  const { store } = await openPortal('/', { participant: newcomer });
  await expect.element(tour).toHaveAccessibleName('Quick Tour: Awards Education');
  await closeTour();
  await expect.element(tour).not.toBeInTheDocument();

  const [awardType] = store.getState().dashboard?.awardTypes ?? [];
  // Takes the sections directly below the award type. The loop rounds up so as not to fall short
  // of a quarter: of 10 articles it visits 3.
  const articles = (awardType?.sections ?? []).flatMap((section) =>
    section.articles.map(({ id }) => `/awardtype/${awardType?.id}/${section.id}/${id}`),
  );
  const interactions = () => store.getState().participant.interactions;
  // A quarter of them earns the trophy.
  for (const [index, address] of articles.slice(0, Math.ceil(articles.length / 4)).entries()) {
    await visit(address);
    // Waits until the visit is counted before going on, as leaving too early could lose it.
    await expect.poll(interactions).toHaveLength(index + 1);
  }
  // Coming back to the dashboard offers the tour again, so this is where closing it without a tick
  // has to hold.
  await visit('/');
  await page.getByRole('link', { name: /My Progress/ }).click();
  await expect.element(page.getByText('Bronze')).toBeVisible();
  await expect.element(tour).not.toBeInTheDocument();
});

test('a tick keeps the tour away for good, also where the Escape key closes it', async () => {
  const { phone } = await openPortal('/', { participant: newcomer });
  const hideForGood = tour.getByRole('checkbox', { name: /Awards Education again$/ });
  await hideForGood.click();
  // Escape does not pass through either button, but the dialog's onClose calls the same function,
  // which sends the tick.
  await userEvent.keyboard('{Escape}');
  await expect.element(tour).not.toBeInTheDocument();
  await expect.poll(() => phone.requestsTo(HIDE)).toHaveLength(1);
  expect(phone.requestsTo(HIDE)[0]?.body).toEqual({
    maskedParticipantId: 'MP-7f3a90',
    screenName: 'awardeducation',
  });
});

test('the tour of an award type shows on request, and leaves that of the dashboard alone', async () => {
  const { phone, store } = await openPortal('/', { participant: newcomer, line: earlier, isWide: true });
  await tour.getByRole('checkbox').click();
  await closeTour();
  const hidden = () => store.getState().participant.hiddenQuickTourElements;
  await expect.poll(hidden).toHaveLength(1);
  // Taken only after the hiding has reached the store, so that later requests can be told from
  // those of the dashboard's tour.
  const { length } = phone.requests;

  await page.getByRole('main').getByRole('button', { name: 'Quick Tour' }).click();
  await expect.element(tour).toHaveAccessibleName('Quick Tour: Restricted Stock');
  // An award type's tour has no tick, even when it opens on the dashboard.
  await expect.element(tour.getByRole('checkbox')).not.toBeInTheDocument();
  await closeTour();

  await visit('/awardtype/RSA');
  // On its own page, the tour of an award type does not open by itself; it takes the button.
  await expect.element(tour).not.toBeInTheDocument();
  await page.getByRole('button', { name: 'Quick Tour of Restricted Stock' }).click();
  await expect.element(tour).toHaveAccessibleName('Quick Tour: Restricted Stock');
  await closeTour();
  expect(JSON.stringify(phone.requests.slice(length))).not.toContain('hideQuickTourElement');
});

test('opening and closing are reported, and the tour works by keyboard alone', async () => {
  // Has to stand ready before the portal opens, since the tour opens at once and its first report
  // would be missed.
  const reports = standInTagManager();
  await openPortal('/', { participant: newcomer });
  await expect.element(tour.getByRole('button').first()).toHaveFocus();
  expect((await axe.run(tour.element(), { runOnly: ['wcag2a', 'wcag2aa', 'wcag21aa'] })).violations).toEqual(
    [],
  );

  // The first button has the focus, so going backwards must wrap around to the last one instead of
  // leaving the dialog. The next Tab wraps the other way.
  await userEvent.tab({ shift: true });
  await expect.element(tour.getByText('Close', { exact: true })).toHaveFocus();
  await userEvent.tab();
  await expect.element(tour.getByRole('button').first()).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  await expect.element(tour).not.toBeInTheDocument();

  const ofTour = reports.flatMap(({ rule, data }) =>
    rule.startsWith('popup') ? [{ rule, event: data.event }] : [],
  );
  // Further fields in an event are ignored, but the length and order of the list count: one
  // opening, then one closing.
  expect(ofTour).toMatchObject(
    ['open', 'close'].map((eventAction) => ({
      rule: eventAction === 'open' ? 'popupOpen' : 'popupClose',
      event: {
        eventInfo: { eventName: 'Quick Tour: Awards Education', eventAction, type: 'quicktour_popup' },
        category: { subCategory6: 'quick tour' },
      },
    })),
  );
});

test('a tour shows its text and links, but runs nothing', async () => {
  // Each piece would betray itself: the script and the image that cannot load would change the
  // title of the document, and the first link holds code instead of an address.
  const markup =
    '<p style="position: absolute">Welcome</p><script>document.title = "script"</script><img src="x:" alt="" onerror="document.title = \'image\'">' +
    '<a href="javascript:alert(1)">Run</a><a href="#top">Top</a><a href="#/myprogress">Progress</a>';
  // Remembered before the portal opens, to be compared after the markup was shown.
  const { title } = document;
  await openPortal('/', {
    participant: newcomer,
    prepare: (phone) => phone.answer('/dashboard', replyWith({ htmlContent: markup })),
  });
  await expect.element(tour.getByText('Welcome')).toHaveStyle({ position: 'absolute' });
  expect(tour.element().querySelector('script, [onerror], [href^="javascript"]')).toBeNull();
  expect(document.title).toBe(title);
  // This link must leave the tour open, or the next click would find nothing. The one to the
  // progress page leaves the dashboard, and the tour closes with it.
  await tour.getByRole('link', { name: 'Top' }).click();
  await tour.getByRole('link', { name: 'Progress' }).click();
  await expect.element(tour).not.toBeInTheDocument();
});
