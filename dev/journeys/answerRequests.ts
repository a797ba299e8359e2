import type { Page, Route } from 'playwright-core';
import { createServices, isServicePath, type ServiceReply } from '../services/index.ts';

/** `ask` has the services do what the page asks them. */
type Answer = (route: Route, ask: () => ServiceReply, path: string) => Promise<void>;

/** Gives a page services of its own, which no other one has changed. */
export async function answerRequests(
  page: Page,
  answer: Answer = (route, ask) => send(route, ask()),
): Promise<void> {
  const services = createServices();
  await page.route(
    ({ pathname }) => isServicePath(pathname),
    (route) => {
      const request = route.request();
      const { pathname, search } = new URL(request.url());
      const body = request.postData() ?? undefined;
      const ask = () => services({ method: request.method(), url: pathname + search, body });
      return answer(route, ask, pathname);
    },
  );
}

export const send = (route: Route, { status, payload }: ServiceReply): Promise<void> =>
  payload instanceof Uint8Array
    ? route.fulfill({ status, body: Buffer.from(payload) })
    : route.fulfill({ status, json: payload });
