import type { Browser, CDPSession } from 'playwright-core';
import { readWork } from './timing.ts';

export interface Start {
  /** Stands on the page once its first screen is there. */
  text: string;
  /** Runs in the page before its own scripts. */
  prepare?: string;
  /** The page comes over a phone's connection, not from this machine. */
  isOnPhoneNetwork?: boolean;
}

/** A good 4G connection, in ms and bytes a second. */
export const PHONE_NETWORK = {
  offline: false,
  latency: 60,
  // The development server sends files as they are. Compressed, they have a third of their size.
  downloadThroughput: (3 * 9_000_000) / 8,
  uploadThroughput: 9_000_000 / 8,
};

/** How many times slower than this machine's the processor is. */
export const PHONE_SLOWDOWN = 4;

/** How long a page takes, in ms, until it shows a text on a phone's processor. */
export const timeUntilShown = (browser: Browser, address: string, start: Start) =>
  withUnwatchedPage(browser, async (ask) => {
    await ask('Emulation.setCPUThrottlingRate', { rate: PHONE_SLOWDOWN });
    if (start.isOnPhoneNetwork) {
      await ask('Network.enable');
      await ask('Network.emulateNetworkConditions', PHONE_NETWORK);
    }
    return open(ask, address, start);
  });

/**
 * How long this machine's processor works in the page's thread, in ms, until a text is drawn. As a multiple of another
 * page's work, it stays much the same where the machine is busy or has few processors: the time does not.
 */
export const workUntilShown = (browser: Browser, address: string, start: Start) =>
  withUnwatchedPage(browser, async (ask) => {
    await ask('Performance.enable', { timeDomain: 'threadTicks' });
    await open(ask, address, start);
    return readWork(await ask('Performance.getMetrics'));
  });

/** Has the page's own tools do something, one thing at a time. */
type Ask = (method: string, params?: object) => Promise<Record<string, unknown>>;

/**
 * Gives `use` an empty page, in a browser that has seen none before. The pages of the browser library have a debugger
 * attached, for which the browser reads whole scripts again: here none is.
 */
async function withUnwatchedPage(browser: Browser, use: (ask: Ask) => Promise<number>): Promise<number> {
  const session = await browser.newBrowserCDPSession();
  const { browserContextId } = await session.send('Target.createBrowserContext');
  try {
    const { targetId } = await session.send('Target.createTarget', {
      url: 'about:blank',
      browserContextId,
      width: 390,
      height: 844,
    });
    return await use(await attach(session, targetId));
  } finally {
    await session.send('Target.disposeBrowserContext', { browserContextId });
    await session.detach();
  }
}

/** Ends once the page shows the text, and gives the time that this has taken in ms. */
async function open(ask: Ask, address: string, { text, prepare }: Start): Promise<number> {
  if (prepare) {
    await ask('Page.enable');
    await ask('Page.addScriptToEvaluateOnNewDocument', { source: prepare });
  }
  await ask('Page.navigate', { url: address });
  const expression = `(${waitForText})(${JSON.stringify(text)})`;
  const { result } = await ask('Runtime.evaluate', { expression, awaitPromise: true });
  return Number((result as { value: number }).value);
}

async function attach(session: CDPSession, targetId: string): Promise<Ask> {
  const { sessionId } = await session.send('Target.attachToTarget', { targetId, flatten: false });
  let id = 0;
  return async (method, params = {}) => {
    id += 1;
    const reply = new Promise<Record<string, unknown>>((resolve, reject) => {
      const read = ({ message }: { message: string }) => {
        const { id: answered, result, error } = JSON.parse(message);
        if (answered !== id) return;
        session.off('Target.receivedMessageFromTarget', read);
        if (error) reject(new Error(`${method}: ${error.message}`));
        else resolve(result);
      };
      session.on('Target.receivedMessageFromTarget', read);
    });
    await session.send('Target.sendMessageToTarget', {
      sessionId,
      message: JSON.stringify({ id, method, params }),
    });
    return reply;
  };
}

/** Runs in the page. */
const waitForText = (text: string) =>
  new Promise<number>((resolve) => {
    const look = () => {
      if (document.body?.textContent.includes(text)) resolve(performance.now());
      else requestAnimationFrame(look);
    };
    look();
  });
