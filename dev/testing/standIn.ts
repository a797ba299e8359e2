import { type HostMessage, isRecord } from '@zek/responsive-common-ui/host';
import { onTestFinished } from 'vitest';
import {
  createServices,
  isServicePath,
  type ServiceReply,
  type ServiceRequest,
  shortPath,
  toServiceRequest,
} from '../services/index.ts';

type Respond = (request: ServiceRequest) => ServiceReply | Promise<ServiceReply>;

/** Answers a request itself, or changes what `respond` would have answered. */
type Answer = (request: ServiceRequest, respond: Respond) => ServiceReply | Promise<ServiceReply>;

interface SentRequest {
  method: string;
  /** Without what all requests to a service have in common: "/order/cancel-order/abc". */
  path: string;
  /** The value that the service gets; undefined where there is none. */
  body: unknown;
}

/**
 * The phone app and the services behind it while one test runs. `text` chooses requests by a part of their
 * method and path, such as "/order/" or "PUT /w-tax-form".
 */
export interface StandInPhone {
  requests: SentRequest[];
  requestsTo(text: string): SentRequest[];
  /** What the app told the phone app, apart from requests and analytics. */
  messages: Pick<HostMessage, 'appName' | 'action' | 'value'>[];
  analytics: unknown[];
  /** Every message, requests and analytics too, as the phone app was handed it. */
  handed: HostMessage[];
  /** The returned function lets the services answer again. */
  answer(text: string, answer: Answer): () => void;
  /**
   * Lets the services do what they are asked, and keeps their replies until the returned function is called:
   * with the number of a request, from 1, for its reply; without one for all that are left and to come.
   */
  hold(text: string): (number?: number) => void;
  /**
   * Lets the services do what they are asked, and loses their replies. A direct request ends at once, as after
   * its time-out; one that goes through the phone app waits for it.
   */
  lose(text: string): () => void;
}

/** Stands in for the phone app and the services, which remember a participant, until the test ends. */
export function standIn(participant?: Parameters<typeof createServices>[0]): StandInPhone {
  let respond: Respond = createServices(participant);

  const phone: StandInPhone = {
    requests: [],
    requestsTo: (text) => phone.requests.filter((request) => isTo(text, request)),
    messages: [],
    analytics: [],
    handed: [],
    answer(text, answer) {
      const respondAsBefore = respond;
      let isOver = false;
      respond = (request) =>
        isOver || !isTo(text, readRequest(request))
          ? respondAsBefore(request)
          : answer(request, respondAsBefore);
      return () => {
        isOver = true;
      };
    },
    hold(text) {
      const held: (() => void)[] = [];
      let isHolding = true;
      phone.answer(text, async (request, respondAsBefore) => {
        const released = isHolding && new Promise<void>((resolve) => held.push(resolve));
        const reply = await respondAsBefore(request);
        await released;
        return reply;
      });
      return (number) => {
        if (number === undefined) isHolding = false;
        const released = number === undefined ? held : held.slice(number - 1, number);
        if (number && released.length === 0)
          throw new Error(`There is no request ${number} to "${text}" yet`);
        for (const release of released) release();
      };
    },
    lose: (text) =>
      phone.answer(text, async (request, respondAsBefore) => {
        await respondAsBefore(request);
        throw new DOMException('The reply was lost', 'TimeoutError');
      }),
  };

  async function carry(request: ServiceRequest): Promise<ServiceReply> {
    phone.requests.push(readRequest(request));
    return respond(request);
  }

  const { fetch } = window;
  window.fetch = async (input, init) => {
    const { pathname, search } = new URL(String(input), window.location.href);
    if (!isServicePath(pathname)) return fetch(input, init);
    const request = { method: init?.method ?? 'GET', url: pathname + search, body: init?.body };
    const { status, payload } = await carry(request);
    return new Response(payload instanceof Uint8Array ? payload.slice() : JSON.stringify(payload), {
      status,
    });
  };

  const handler = {
    postMessage(data: HostMessage | string) {
      const message: HostMessage = typeof data === 'string' ? JSON.parse(data) : data;
      const { appName, action, id, value } = message;
      phone.handed.push(message);
      if (action === 'analytics') phone.analytics.push(value);
      else if (action !== 'fetch') phone.messages.push({ appName, action, value });
      else if (isRecord(value)) {
        // A page never hears of a reply that is lost.
        carry(toServiceRequest(value)).then(
          (reply) => sayAsPhone('fetch', reply, id),
          () => {},
        );
      }
    },
  };
  // The awards-education portal knows its handler by a fixed name.
  Object.assign(window, { standInPhone: handler, dataMessageHandler: handler });
  localStorage.setItem('handler', 'standInPhone');

  onTestFinished(() => {
    window.fetch = fetch;
    localStorage.clear();
    sessionStorage.clear();
  });
  return phone;
}

/** Answers every request alike. */
export const reply =
  (payload: unknown, status = 200): Answer =>
  () => ({ status, payload });

/** Answers as the services do, but with these members in the record. */
export const replyWith =
  (members: object): Answer =>
  async (request, respond) => {
    const { status, payload } = await respond(request);
    return { status, payload: { ...Object(payload), ...members } };
  };

/** Lets the page hear an event of the phone app. */
export function sayAsPhone(action: string, value: unknown = null, id: HostMessage['id'] = 1): void {
  window.dispatchEvent(new MessageEvent('message', { data: { action, id, value } }));
}

const isTo = (text: string, { method, path }: SentRequest) => `${method} ${path}`.includes(text);

const readRequest = ({ method = 'GET', url, body }: ServiceRequest): SentRequest => ({
  method,
  path: shortPath(url),
  body: readBody(body),
});

/** Through the phone app, an empty record stands for no body. */
function readBody(body: unknown): unknown {
  if (typeof body === 'string') return body === '' ? undefined : JSON.parse(body);
  return isRecord(body) && Object.keys(body).length === 0 ? undefined : (body ?? undefined);
}
