/*
 * Catches a page's requests to service paths in the browser and answers them from services in
 * memory. A test can pass its own answer, which may reply by itself or call ask for the usual
 * reply.
 */
import type { Page, Route } from 'playwright-core';
import { createServices, isServicePath, type ParticipantName, type ServiceReply } from '../services/index.ts';

/** `ask` has the services do what the page asks them. */
type Answer = (route: Route, ask: () => ServiceReply, path: string) => Promise<void>;

interface Answering {
  participant?: ParticipantName | undefined;
  answer?: Answer;
}

/** Gives a page services of its own, which no other one has changed. */
export async function answerRequests(
  page: Page,
  { participant, answer = (route, ask) => send(route, ask()) }: Answering = {},
): Promise<void> {
  // Made once for the page and not per request, so that later requests meet the same services.
  const services = createServices(participant);
  await page.route(
    ({ pathname }) => isServicePath(pathname),
    (route) => {
      const request = route.request();
      const { pathname, search } = new URL(request.url());
      const body = request.postData() ?? undefined;
      // Runs only when called: an answer that never asks leaves the services untouched.
      const ask = () => services({ method: request.method(), url: pathname + search, body });
      return answer(route, ask, pathname);
    },
  );
}

/**
 * Bytes go out as they are; as JSON a file would arrive as text.
 */
export const send = (route: Route, { status, payload }: ServiceReply): Promise<void> =>
  payload instanceof Uint8Array
    ? route.fulfill({ status, body: Buffer.from(payload) })
    : route.fulfill({ status, json: payload });
