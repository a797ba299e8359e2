/*
 * Runs the usePhone hook in a browser with real frames and checks what it posts back to them.
 * Scripts inside the frames send the messages, the hook answers, and the shared mock "heard"
 * collects what arrives in a frame that a test listens to. Each test therefore renders first, then
 * looks up its frames and listens.
 */
import type { HostMessage } from '@zek/responsive-common-ui/host';
import { useRef } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { readSituation, type Situation } from './situation.ts';
import { usePhone } from './usePhone.ts';

/**
 * An empty query leaves every switch on its first option, so the services are normal.
 */
const normal = readSituation('');

/** The phone's two frames with empty pages in them. */
function TwoFrames({ situation = normal }: { situation?: Situation }) {
  const screen = useRef<HTMLIFrameElement>(null);
  const modalFrame = useRef<HTMLIFrameElement>(null);
  // The modal's frame exists only while a modal is open, and its title carries app name and route,
  // so a test finds it by what was asked for.
  const { modal } = usePhone(situation, screen, modalFrame);
  return (
    <>
      <iframe ref={screen} title="Screen" />
      {modal && <iframe ref={modalFrame} title={`${modal.appName} ${modal.route}`} />}
    </>
  );
}

const frameOf = (title: string) => {
  const frame = document.querySelector<HTMLIFrameElement>(`iframe[title="${title}"]`);
  if (!frame?.contentWindow) throw new Error(`There is no frame "${title}"`);
  return frame.contentWindow;
};

/** Posts a message as the page in the frame does: the phone looks at who sends. */
function send(page: Window, message: Partial<HostMessage>) {
  // The script makes the frame's window the source of the message. Posted straight from the test,
  // it would carry the test's own window and the hook would drop it.
  const script = page.document.createElement('script');
  script.textContent = `parent.postMessage(${JSON.stringify({ appName: 'mobileUI', id: 1, ...message })}, '*')`;
  page.document.body.append(script);
}

const heard = vi.fn();
const listenIn = (page: Window) => page.addEventListener('message', ({ data }) => heard(data));

const quote = {
  action: 'fetch',
  value: { method: 'GET', uri: '/QIROVA/market/v1/market/stock-quote' },
} as const;

// The mock is shared, and some tests compare its whole list of calls.
beforeEach(() => heard.mockClear());

test('a request is answered in its own page, under its id', async () => {
  await render(<TwoFrames />);
  listenIn(frameOf('Screen'));
  send(frameOf('Screen'), { ...quote, id: 'fetch-7' });
  await expect
    .poll(() => heard.mock.calls)
    .toEqual([
      [
        {
          action: 'fetch',
          id: 'fetch-7',
          value: { status: 200, payload: { stockPrice: 52.4, currencyCode: 'USD' } },
        },
      ],
    ]);
});

test('services that fail recover under the running page', async () => {
  const view = await render(<TwoFrames situation={{ ...normal, services: 'failing' }} />);
  listenIn(frameOf('Screen'));
  send(frameOf('Screen'), quote);
  await expect.poll(() => heard.mock.lastCall?.[0].value.status).toBe(500);
  // Without the prop the situation is normal again. The hook stays mounted and keeps its services;
  // only the way requests are carried to them changes.
  await view.rerender(<TwoFrames />);
  send(frameOf('Screen'), quote);
  await expect.poll(() => heard.mock.lastCall?.[0].value.status).toBe(200);
});

test('a closed wizard leaves its route on the screen, which is told to refresh its data', async () => {
  const view = await render(<TwoFrames />);
  listenIn(frameOf('Screen'));
  send(frameOf('Screen'), {
    appName: 'transactionUI',
    action: 'openModal',
    value: '/modify?orderRefNumber=1',
  });
  const wizard = view.getByTitle('transactionUI /modify?orderRefNumber=1');
  await expect.element(wizard).toBeInTheDocument();

  // With reload false the screen is not loaded again but gets a refetchData message. A true value
  // would reload it and send none.
  send(frameOf('transactionUI /modify?orderRefNumber=1'), {
    appName: 'transactionUI',
    action: 'closeModal',
    value: { url: '/activity/orders', reload: false },
  });
  await expect.element(wizard).not.toBeInTheDocument();
  // The id is the time of closing, so only its type can be checked.
  await expect
    .poll(() => heard.mock.calls)
    .toEqual([[{ action: 'refetchData', id: expect.any(Number), value: null }]]);
  expect(frameOf('Screen').location.hash).toBe('#/activity/orders');
});

test('a frame inside a page cannot speak for it', async () => {
  await render(<TwoFrames />);
  const { document: page } = frameOf('Screen');
  const partner = page.body.appendChild(page.createElement('iframe'));
  const script = partner.contentDocument?.createElement('script');
  if (!script) throw new Error('The partner has no page');
  // From the inner frame, parent.parent is the window where the hook listens, but the source is
  // neither of the phone's two frames.
  script.textContent = `parent.parent.postMessage({ appName: 'mobileUI', action: 'openModal', id: 1, value: null }, '*')`;
  partner.contentDocument?.body.append(script);
  // A proper request follows the partner's message, so its answer shows that the phone has already
  // passed over the earlier one.
  send(frameOf('Screen'), { ...quote });
  listenIn(frameOf('Screen'));
  await expect.poll(() => heard.mock.calls).toHaveLength(1);
  // Only the screen is counted: the partner's frame belongs to the document inside it, and an
  // opened modal would make two.
  expect(document.querySelectorAll('iframe')).toHaveLength(1);
});
