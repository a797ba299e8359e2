/*
 * Plays the way of a participant through the grant wizard in a real browser: reading, signing,
 * confirming and closing. `standIn` answers for the services and records the requests and the
 * messages to the app around the page, so that the tests can compare what was sent, and how often,
 * with what is on screen. Tests change or hold replies before they open the app. Many also set the
 * hash themselves, since a step can be reached by its address without the buttons that lead to it.
 */
import { reply, replyWith, standIn } from '@zek/dev/testing';
import { expect, onTestFinished, test } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { getOgcWizardLink } from '#core/wizards/wizardLinks.ts';
import { current, earlier, startLine } from '#line';
import { openApp } from '#testing/openApp.tsx';

const GRANT = 'RC-3377';
const NAME = 'Maya Lindqvist';
/**
 * Far higher than the screen, so an agreement that shows it in full size cannot end in view.
 */
const SCAN = '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="3000"/>';

const button = (name: string) => page.getByRole('button', { name, exact: true });
const signature = page.getByTestId('input-field');
const heading = page.getByRole('heading', { level: 1 });

/** Changes the agreement that the services send. */
const changeTerms = (phone: ReturnType<typeof standIn>, members: object) =>
  phone.answer('GET /agreements/grants', replyWith(members));

/**
 * The last segment of the path names the decision, such as "ACCEPT". Repeated ones stay in the
 * list, in the order in which they were sent.
 */
const decisions = (phone: ReturnType<typeof standIn>) =>
  phone.requestsTo('PUT').map(({ path }) => path.split('/').at(-1));

/** Keeps the pictures below "/scans" back. The returned function sends one, or nothing, which is none. */
async function holdScans() {
  const browser = cdp();
  // Paused requests by path. A request stays open until it is fulfilled, so its id is kept here
  // for as long as the test wants the picture to be missing.
  const asked = new Map<string, string>();
  browser.on('Fetch.requestPaused', ({ requestId, request }) => {
    asked.set(new URL(request.url).pathname, requestId);
  });
  // The listener is in place before this, so no paused request goes unnoticed.
  await browser.send('Fetch.enable', { patterns: [{ urlPattern: '*/scans/*' }] });
  // Runs after a failed test as well. Otherwise pictures would stay held back in the tests that
  // follow.
  onTestFinished(async () => {
    await browser.send('Fetch.disable');
  });
  return async (address: string, picture = '') => {
    // The page may not have asked for the picture yet.
    await expect.poll(() => [...asked.keys()]).toContain(address);
    await browser.send('Fetch.fulfillRequest', {
      requestId: asked.get(address) ?? '',
      responseCode: 200,
      responseHeaders: [{ name: 'Content-Type', value: 'image/svg+xml' }],
      body: btoa(picture),
    });
    // A second call for the same address then waits for a new request, as after a refresh, and
    // does not answer the old one again.
    asked.delete(address);
  };
}

/**
 * Filling in the name comes first because it waits for the field, and with it for the agreement,
 * whereas `element()` looks only once. The browser cuts the 100,000 down to the real end of the
 * scrolled section.
 */
async function readAndSign() {
  await signature.fill(NAME);
  page.getByTestId('wizard-agreement').element().closest('section')?.scrollTo(0, 100_000);
}

test('a participant reads an agreement to its end, signs it, and accepts it once', async () => {
  const phone = standIn();
  // A page shows runs of blanks as one.
  changeTerms(phone, { esignatureFullName: NAME.replace(' ', '   ') });
  // Holding the reply keeps the placeholder on screen long enough to be scrolled.
  const release = phone.hold('GET /agreements/grants');
  await openApp(getOgcWizardLink(GRANT));
  // The end of a placeholder is not that of the agreement.
  const content = page.getByRole('region', { name: 'Grant Communications' });
  await expect.element(content).toBeVisible();
  content.element().dispatchEvent(new Event('scroll'));
  release();
  // The right name alone is not enough: the text has not been read to its end yet.
  await signature.fill(NAME);
  await expect.element(button('Accept')).toBeDisabled();
  await readAndSign();
  await expect.element(button('Accept')).toBeEnabled();
  // Blanks are compared loosely, capitals are not: "maya lindqvist" does not sign for "Maya
  // Lindqvist".
  await signature.fill(NAME.toLowerCase());
  await expect.element(signature).toBeInvalid();
  await expect.element(button('Accept')).toBeDisabled();
  await signature.fill(NAME);
  await button('Accept').click();

  await expect.element(heading).toHaveFocus();
  // The second click must not send the decision again. The exact list of requests below would show
  // two.
  await button('Yes, confirm').dblClick();
  await expect.element(heading).toHaveTextContent('Grant Communication accepted');
  await expect
    .element(page.getByRole('paragraph'))
    .toHaveTextContent('A confirmation has been sent to maya.lindqvist@aldermoor.example');
  await button('Done').click();
  expect(phone.requestsTo('PUT')).toEqual([
    { method: 'PUT', path: `/agreements/grants/${GRANT}/action/ACCEPT`, body: undefined },
  ]);
  expect(phone.messages).toEqual([{ appName: 'mobileUI', action: 'closeModal', value: null }]);
});

test('a decision that failed is sent again, and neither of two is taken for the other', async () => {
  const phone = standIn();
  // Refuses decisions until `letThrough` is called.
  const letThrough = phone.answer('PUT', reply('down', 503));
  await openApp(getOgcWizardLink(GRANT));
  await readAndSign();
  await expect.element(button('Accept')).toBeEnabled();
  await button('Decline').click();
  await button('Yes, confirm').click();
  await expect.element(button('Refresh')).toBeVisible();

  // The failure belongs to the declining, so the question about accepting shows as usual and not
  // as an error.
  window.location.hash = `/wizard/ogc/${GRANT}/confirm`;
  await expect.element(heading).toHaveTextContent('Do you want to accept this grant?');
  // Back at the first question the failure is still known, and its refresh repeats DECLINE, not
  // the decision looked at in between.
  window.location.hash = `/wizard/ogc/${GRANT}/decline-confirm`;
  letThrough();
  await button('Refresh').click();
  await expect.element(heading).toHaveTextContent('Grant Communication declined');
  expect(decisions(phone)).toEqual(['DECLINE', 'DECLINE']);
});

test('no decision can be confirmed while another one is on its way', async () => {
  const phone = standIn();
  const letThrough = phone.answer('PUT', reply('down', 503));
  // Held as well as refused: the first decision stays on its way while the participant goes back
  // and chooses the other.
  const release = phone.hold('PUT');
  await openApp(getOgcWizardLink(GRANT));
  await readAndSign();
  await button('Accept').click();
  await button('Yes, confirm').click();
  await button('No, back to agreement').click();
  await button('Decline').click();
  await expect.element(button('Yes, confirm')).toBeDisabled();
  await expect.element(page.getByText('Your request is being sent').first()).toBeVisible();
  // Only now can the second decision be confirmed. With the refusal lifted too, it arrives.
  release();
  letThrough();
  await button('Yes, confirm').click();
  await expect.element(heading).toHaveTextContent('Grant Communication declined');
  expect(decisions(phone)).toEqual(['ACCEPT', 'DECLINE']);
});

test('an agreement whose signature was taken back cannot be accepted', async () => {
  standIn();
  await openApp(getOgcWizardLink(GRANT));
  await readAndSign();
  await button('Accept').click();
  await button('No, back to agreement').click();
  // The text still counts as read. The missing name alone has to close the way to the question.
  await signature.fill('');
  window.location.hash = `/wizard/ogc/${GRANT}/confirm`;
  await expect.poll(() => window.location.hash).toMatch(/start$/);
  // Nor by one that never saw it: a reload, say, opens the question without its page.
  window.location.hash = '/wizard/ogc/RA-20874/confirm';
  await expect.poll(() => window.location.hash).toMatch(/RA-20874\/start$/);
});

test('the next grant is neither read nor signed, and no address alone tells of a success', async () => {
  standIn();
  await openApp(getOgcWizardLink(GRANT));
  await readAndSign();
  await expect.element(button('Accept')).toBeEnabled();

  // Another grant than the one just read and signed, at the step that would announce a success.
  // Nothing was handed in for it, so the participant lands at its agreement, with an empty field.
  window.location.hash = '/wizard/ogc/RA-20874/success';
  await expect.element(heading).toHaveTextContent('Grant Communications');
  await expect.element(signature).toHaveValue('');
  await expect.element(button('Accept')).toBeDisabled();
});

test.each([
  { name: 'current', line: current, file: { url: '/agreements/file/4711' }, opensPages: true },
  {
    name: 'earlier',
    line: earlier,
    file: { url: '/agreements/file/4711', external: false },
    opensPages: false,
  },
])('links of an agreement never lead the $name page away', async ({ line, file, opensPages }) => {
  // The line has to be chosen before the app opens, and is set back afterwards even if the test
  // fails, because the other tests expect the current one.
  startLine(line);
  onTestFinished(() => startLine(current));
  const phone = standIn();
  changeTerms(phone, {
    agreementText: '<a href="/a?vplnId=4711"><b>Plan</b></a> <a href="/elsewhere">Other</a>',
  });
  await openApp(getOgcWizardLink(GRANT));
  // The click lands on the bold text inside the link, not on the link itself, which still has to
  // be found from there.
  await page.getByText('Plan', { exact: true }).click();
  await page.getByText('Other', { exact: true }).click();
  // This link is not in the agreement text set above. The earlier line sends no message for it,
  // hence the shorter list.
  await page.getByText(/More about equity awards/).click();

  const opened = (url: string) => ({ url: { url, external_browser: false } });
  expect(phone.messages.map(({ action, value }) => ({ [action]: value }))).toEqual([
    { openFile: file },
    opened('/elsewhere'),
    ...(opensPages ? [opened('https://www.aldermoor.example/equity')] : []),
  ]);
});

test('a short agreement can be accepted at once, and is not asked for again on the way back', async () => {
  const phone = standIn();
  const sendScan = await holdScans();
  // No full name to sign with, so reading is all that is asked for. The missing permission to
  // decline takes that button away.
  const terms = {
    agreementText: 'Short. <img width="80" height="40" src="/scans/logo"><img width="1" src="/scans/pixel">',
    acceptButtonCode: 1,
    declineAllowed: null,
  };
  phone.answer('GET /agreements/grants', reply(terms));
  await openApp(getOgcWizardLink(GRANT));
  // The page looks for its end after 100 ms: too early, as long as the logo is missing.
  await new Promise((resolve) => setTimeout(resolve, 200));
  await expect.element(button('Accept')).toBeDisabled();
  // The scan is 3000 high by itself, but the markup gives it 80 by 40. The agreement therefore
  // still fits the screen, and counts as read without scrolling.
  await sendScan('/scans/logo', SCAN);
  await expect.element(button('Accept')).toBeEnabled();
  await expect.element(button('Decline')).not.toBeInTheDocument();
  // Declining is not offered here, so its question cannot be reached by address either.
  window.location.hash = `/wizard/ogc/${GRANT}/decline-confirm`;
  await expect.poll(() => window.location.hash).toMatch(/start$/);
  await button('Accept').click();

  // What still comes for the text does not lead back to it.
  await sendScan('/scans/pixel');
  await button('No, back to agreement').click();
  await expect.element(button('Accept')).toBeEnabled();
  expect(phone.requests.map(({ path }) => path)).toEqual([
    '/properties',
    `/agreements/grants/${GRANT}`,
    `/grants/summary/${GRANT}`,
  ]);
});

test.each([
  ['of no given size', '/scans/1', ''],
  ['of a given size', '/scans/2', 'width="300" height="3000"'],
])('scanned pages %s have to be read to their end once they have come', async (_, address, size) => {
  const phone = standIn();
  // Each page is sent twice: first as nothing, which makes it fail, then after the refresh as a
  // real scan.
  const sendScan = await holdScans();
  // The last picture never loads, but at a width of 1 it does not count as a page: after the
  // refresh the agreement stays on screen in spite of it.
  const agreementText = `<img alt="Page 1" ${size} src="${address}"><img width="1" src="data:,">`;
  phone.answer('GET /agreements/grants', reply({ agreementText, acceptButtonCode: 1 }));
  await openApp(getOgcWizardLink(GRANT));
  await sendScan(address);
  await button('Refresh').click();
  const agreement = page.getByTestId('wizard-agreement');
  await expect.element(agreement).toBeVisible();
  const content = agreement.element().closest('section');
  // Until its page has come, the agreement ends in view, or below the place for it.
  for (const place of [100_000, 0]) {
    content?.scrollTo(0, place);
    // `scrollTo` fires no event where the position stays the same, so one is sent by hand.
    content?.dispatchEvent(new Event('scroll'));
    await new Promise(requestAnimationFrame);
  }
  await expect.element(button('Accept')).toBeDisabled();
  // Listens before the scan is sent, so its arrival cannot be missed, and in the capture phase,
  // since `load` does not bubble.
  const hasCome = new Promise((resolve) => agreement.element().addEventListener('load', resolve, true));
  await sendScan(address, SCAN);
  await hasCome;
  await expect.poll(() => content?.scrollHeight).toBeGreaterThan(3000);
  // Gives the page a frame to react to its new height. The end has moved out of view, so the
  // earlier scrolling must not count.
  await new Promise(requestAnimationFrame);
  await expect.element(button('Accept')).toBeDisabled();
  content?.scrollTo(0, 100_000);
  await expect.element(button('Accept')).toBeEnabled();
  // At the end there is nothing more to scroll, however the text is laid out again.
  agreement.element().parentElement?.style.setProperty('margin-right', '5px');
  await new Promise(requestAnimationFrame);
  await button('Accept').click();
  await button('No, back to agreement').click();
  await expect.element(button('Accept')).toBeEnabled();
});

test('pictures have the sizes that an agreement gives them, and shrink in proportion', async () => {
  const phone = standIn();
  // In turn: a given size wins over the picture's own proportions, a lone height of 40 gives a
  // width of 40, a percentage follows the text's width, and 2000 by 1000 shrinks to that width and
  // half of it.
  const sizes = [
    'width="90" height="1"',
    'height="40"',
    'width="100%" height="2"',
    'width="2000" height="1000"',
  ];
  // The scan cut to 300 by 300, so that a side which is not given equals the other.
  const square = `data:image/svg+xml,${encodeURIComponent(SCAN.replace('3000', '300'))}`;
  changeTerms(phone, { agreementText: sizes.map((size) => `<img ${size} src="${square}">`).join('') });
  await openApp(getOgcWizardLink(GRANT));
  const agreement = page.getByTestId('wizard-agreement');
  await expect.element(agreement).toBeVisible();
  const { clientWidth } = agreement.element();
  await expect
    .poll(() => [...agreement.element().querySelectorAll('img')].map(({ width, height }) => [width, height]))
    .toEqual([
      [90, 1],
      [40, 40],
      [clientWidth, 2],
      [clientWidth, clientWidth / 2],
    ]);
});

test('a plan that words nothing itself can be agreed to all the same', async () => {
  const phone = standIn();
  // Without texts from the plan the accept button is labelled with its key, by which it is clicked
  // below.
  phone.answer('/properties', reply([]));
  await openApp(getOgcWizardLink(GRANT));
  await readAndSign();
  await button('newogc.buttonlabel1').click();
  await expect.element(heading).toHaveTextContent('Do you want to accept this grant?');
  await button('Yes, confirm').click();
  await expect.element(heading).toHaveTextContent('Grant Communication accepted');
});

// None of these leaves anything to read: no text, a blank, a script beside an empty paragraph, and
// a page whose picture cannot load.
test.each([
  undefined,
  ' ',
  '<script>agree()</script><p>&nbsp;</p>',
  '<p><img alt="Page 1" src="data:,"></p>',
])('nobody is asked to agree to the text %j', async (agreementText) => {
  const phone = standIn();
  // The returned function brings the usual agreement back, so the refresh finds something to agree
  // to.
  const answerAgain = changeTerms(phone, { agreementText });
  await openApp(getOgcWizardLink(GRANT));
  await expect.element(button('Refresh')).toBeVisible();
  answerAgain();
  await button('Refresh').click();
  await expect.element(button('Accept')).toBeVisible();
});
