import type { Page } from 'playwright-core';
import type { ServiceReply } from '../services/index.ts';
import { answerRequests, send } from './answerRequests.ts';
import { openPage } from './openPhone.ts';

interface Order {
  /** What is there before the other one comes. */
  first: 'data' | 'code';
  /** The end of the address whose reply stands for all data. */
  data: string;
  /** The reply of the services to a path, or another one; without any, the page waits for it in vain. */
  answer: (path: string, ask: () => ServiceReply) => ServiceReply | undefined;
}

/** For tests in both releases and both orders. */
export const ordersOfArrival = [
  { folder: 'qiro-latest', first: 'data' },
  { folder: 'qiro-latest', first: 'code' },
  { folder: 'yvre-stable', first: 'data' },
  { folder: 'yvre-stable', first: 'code' },
] as const;

/** Opens a built page whose data come before its code, or after it. */
export async function openInOrder(at: string, { first, data, answer }: Order): Promise<Page> {
  const page = await openPage({ width: 390, height: 844 });
  const code = /\/lifecycle-[^/]+\.js$/;
  const firstCame = page
    .waitForResponse((response) =>
      first === 'code' ? code.test(response.url()) : new URL(response.url()).pathname.endsWith(data),
    )
    .then((response) => response.finished());

  await page.route(code, async (route) => {
    if (first === 'data') await firstCame;
    await route.continue();
  });
  await answerRequests(page, {
    async answer(route, ask, path) {
      if (first === 'code') await firstCame;
      const reply = answer(path, ask);
      if (reply) await send(route, reply);
    },
  });
  await page.goto(`/dist/${at}`);
  return page;
}
