import { isInReach, reply, type StandInPhone } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { openPortal } from '#testing/openPortal.tsx';
import { standInTagManager } from '#testing/standInTagManager.ts';

const ARTICLE = '/awardtype/RSA/rsa-start/rsa-two-minutes';

/**
 * The given members come last, so a test can replace a default or, with undefined, take it away.
 */
const article = (members: object) => (phone: StandInPhone) =>
  void phone.answer(
    '/article',
    reply({ id: 'a1', name: 'Selling', headline: 'How to sell', awardType: 'Restricted Stock', ...members }),
  );
const reads = ({ requestsTo }: StandInPhone) => requestsTo('/interactions').length;

test('an article counts as read once it shows, and only once', async () => {
  const reports = standInTagManager();
  const { phone, screen } = await openPortal(ARTICLE, { prepare: article({}) });
  await expect.element(screen.getByRole('heading', { name: 'How to sell' })).toBeVisible();
  await expect.poll(() => reads(phone)).toBe(1);
  // Leaving and coming back mounts the article a second time, which must add neither a request nor
  // a page view.
  window.location.hash = '/';
  await expect.element(screen.getByRole('heading', { name: 'How to sell' })).not.toBeInTheDocument();
  window.location.hash = ARTICLE;
  await expect.element(screen.getByRole('heading', { name: 'How to sell' })).toBeVisible();
  expect(reads(phone)).toBe(1);
  const views = reports.filter(({ data }) => data.page.category.pageType === 'Article');
  expect(views).toHaveLength(1);
  expect(views[0]?.data.page.pageInfo.pageName).toBe('Awards Education|Restricted Stock|Selling');
});

test('an article that comes without its id is the one that the address names', async () => {
  const { phone } = await openPortal(ARTICLE, { prepare: article({ id: undefined }) });
  // The reply has no id, so the last part of the address has to stand in for it.
  await expect
    .poll(() => phone.requestsTo('/interactions'))
    .toMatchObject([{ body: { id: 'rsa-two-minutes' } }]);
});

test('links lead to a place of the article, to a page of the portal or out of it, and nowhere else', async () => {
  // Each address as an editor writes it, with the href it should end up with. null means that the
  // link loses its href and leads nowhere.
  const links = {
    '#costs': '#costs',
    '#/myprogress': '#/myprogress',
    '#awardtype/RSA': '#/awardtype/RSA',
    '/AwardType/RSA': '#/AwardType/RSA',
    'awardtype/RSA/basics/a1/': '#/awardtype/RSA/basics/a1',
    '/awardtype/': null,
    '/awardtype/RSA/basics/a1/more': null,
    '#/nowhere': null,
    '/content/terms.pdf': '/content/terms.pdf?mpid=MP-7f3a90',
    'www.firm.example': 'https://www.firm.example?mpid=MP-7f3a90',
    'mailto:awards@firm.example': 'mailto:awards@firm.example',
    'tel:+15550100': 'tel:+15550100',
    'sms:+15550100': 'sms:+15550100',
  };
  const markup = Object.keys(links).map(
    (address) => `<p><a title="Link" href="${address}">${address}</a></p>`,
  );
  // The tall paragraph pushes the target out of view, so that seeing it after the click proves
  // that the page has scrolled.
  const htmlContent = `${markup.join('')}<p style="height: 3000px"></p><a name="costs">What it costs</a>`;
  const { screen } = await openPortal(ARTICLE, { prepare: article({ htmlContent, hasExternalLink: true }) });
  await screen.getByRole('link', { name: '#costs' }).click();
  await expect.element(screen.getByText('What it costs')).toBeInViewport();
  // The portal keeps its route in the hash, so a link to a place in the article must scroll
  // without replacing it.
  expect(location.hash).toBe(`#${ARTICLE}`);
  // The target named 'costs' stands outside the paragraphs, so this selector leaves it out of the
  // comparison.
  const found = [...document.querySelectorAll('.article__body p a')];
  expect(Object.fromEntries(found.map((link) => [link.textContent, link.getAttribute('href')]))).toEqual(
    links,
  );
});

test('what is wider than the phone can be read to its end, and a film can fill the screen', async () => {
  const htmlContent = `<div style="width: 900px"><b style="float: right">End</b><table><tr><td>Fees</td></tr></table></div>
    <video data-nn-params-player="{'options': {'accountId': '1', 'videoId': '2'}}"></video>`;
  const { screen } = await openPortal(ARTICLE, { prepare: article({ htmlContent }) });
  const end = screen.getByText('End');
  // The word floats to the right edge of a box 900 pixels wide, beyond a phone's screen.
  await expect.element(end).not.toBeInViewport();
  end.element().scrollIntoView();
  await expect.element(end).toBeInViewport();

  const film = document.querySelector<HTMLElement>('video-js');
  // Imitates a player that fills the screen. A fixed element is laid out against an ancestor
  // instead of the window if that ancestor has, for example, a transform, and the measured edges
  // would show it.
  film?.classList.add('vjs-fullscreen');
  Object.assign(film?.style ?? {}, { position: 'fixed', inset: 0 });
  expect(film?.getBoundingClientRect()).toMatchObject({ top: 0, right: innerWidth, bottom: innerHeight });
});

test('what editors write can neither run in the page nor cover it or lead it away', async () => {
  const htmlContent = `<p style="height: 90px"></p><script>window.broken = true</script><img src="x:" onerror="window.broken = true" alt="">
    <a href="javascript:alert(1)">run</a> <a class="cta" href="awardtype/OPT/s1/a4" onclick="alert(1)">inside</a>
    <a href="https://firm.example/sell?a=1">outside</a> <video data-nn-params-player="nonsense"></video>
    <iframe src="https://films.example/1" title="Film"></iframe>
    <p style="position: fixed; inset: 0 0 auto; height: 90px">Above all</p>`;
  const { phone, screen } = await openPortal(ARTICLE, {
    prepare: article({ htmlContent, hasExternalLink: true }),
  });
  await expect.element(screen.getByText('run')).toBeVisible();
  // The last paragraph asks for a fixed place over the top 90 pixels. If that took effect, it
  // would lie over the Back button.
  expect(isInReach(screen.getByRole('button', { name: 'Back' }).element())).toBe(true);
  const attributesOf = (text: string) =>
    Object.fromEntries(
      [...screen.getByText(text, { exact: true }).element().attributes].map((a) => [a.name, a.value]),
    );
  expect(attributesOf('run')).toEqual({});
  // The class survives because it is among the attributes that links keep, while onclick is
  // dropped. The address gains the '#/' of a portal route.
  expect(attributesOf('inside')).toEqual({ class: 'cta', href: '#/awardtype/OPT/s1/a4' });
  expect(attributesOf('outside')).toEqual({
    href: 'https://firm.example/sell?a=1?mpid=MP-7f3a90',
    target: '_blank',
    rel: 'noopener',
  });
  expect(Reflect.get(window, 'broken')).toBeUndefined();
  await expect.element(screen.getByTitle('Film')).toHaveAttribute('sandbox');

  // Such an article is read where it leads.
  expect(reads(phone)).toBe(0);
  // Keeps the browser from following the link out of the test. The article's own click handler
  // still runs and records the reading.
  document.addEventListener('click', (event) => event.preventDefault(), { once: true });
  await screen.getByText('outside').click();
  await expect.poll(() => reads(phone)).toBe(1);
});

test('a video is as wide as its cell, and is followed from its first second on', async () => {
  // Handlers are kept by event name, so the test can tell when the article has begun to listen for
  // 'play'.
  const handlers = new Map<string, () => void>();
  const bc = vi.fn(() => ({
    on: (event: string, handler: () => void) => handlers.set(event, handler),
    // Calls back at once, so the player counts as ready as soon as it is made.
    ready: (handler: () => void) => handler(),
  }));
  // Has to be there before the script counts as loaded, because startPlayer gives up if window.bc
  // is missing at that point.
  Object.assign(window, { bc });
  onTestFinished(() => void Reflect.deleteProperty(window, 'bc'));
  // The service's script has come.
  const observer = new MutationObserver((changes) => {
    // loadScript appends its script to the head and waits for the load event. Sending that event
    // by hand lets the start go on without the video service.
    for (const script of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (script instanceof HTMLScriptElement && script.src.includes('/5100/'))
        script.dispatchEvent(new Event('load'));
    }
  });
  observer.observe(document.head, { childList: true });
  onTestFinished(() => observer.disconnect());

  const htmlContent = `<div class="gridcontrol2__cell" style="width: 340px">
    <video data-nn-params-player="{'options': {'accountId': '5100', 'videoId': 'v 1'}}"></video></div>`;
  const { phone } = await openPortal(ARTICLE, { prepare: article({ htmlContent, hasExternalLink: true }) });
  // The player is sized before its ready handler is set, so once 'play' has a handler the size
  // below is final.
  await expect.poll(() => handlers.has('play')).toBe(true);
  const player = document.querySelector<HTMLElement>('video-js');
  // The space in 'v 1' is gone because all white space is removed from the options before they are
  // parsed.
  expect(player?.dataset).toMatchObject({
    account: '5100',
    videoId: 'v1',
    player: 'default',
    embed: 'default',
  });
  // The cell is 340 pixels wide and 20 are kept free, which leaves 320. At 16 to 9 the height is
  // 320 * 9 / 16 = 180.
  expect(player?.style).toMatchObject({ width: '320px', height: '180px' });
  // Listening for 'play' does not count as reading; the video has not been played yet.
  expect(reads(phone)).toBe(0);
});
