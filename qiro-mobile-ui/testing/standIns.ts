import { createServices, type ServiceReply, type ServiceRequest, type Services } from '@zek/dev/services';
import { type HostAction, type HostMessage, isRecord } from '@zek/responsive-common-ui/host';
import { onTestFinished } from 'vitest';

type Answer = (request: ServiceRequest) => ServiceReply | Promise<ServiceReply>;

interface SentRequest {
  method: string;
  /** Without the service's prefix and the time stamp: "/order/cancel-order/abc". */
  path: string;
  /** The value that a service gets, or what the phone app is handed. */
  body: unknown;
}

/** What stands in for the phone app and the services while one test runs. */
export interface StandIns {
  requests: SentRequest[];
  /** What the app told the phone app, analytics apart. */
  messages: Pick<HostMessage, 'appName' | 'action' | 'value'>[];
  analytics: unknown[];
  /** What both of them were, in their order. */
  actions: HostAction[];
  /** Requests whose path contains `text` are answered by `answer` in place of the services. */
  answer(text: string, answer: Answer): void;
  /** Replies to requests whose path contains `text` wait until the returned function is called. */
  hold(text: string): () => void;
}

/** Stands in for the services and the phone app until the test ends. */
export function standIn(participant?: Parameters<typeof createServices>[0]): StandIns {
  const services: Services = createServices(participant);
  const answers: { text: string; answer: Answer }[] = [];
  const standIns: StandIns = {
    requests: [],
    messages: [],
    analytics: [],
    actions: [],
    answer: (text, answer) => answers.unshift({ text, answer }),
    hold(text) {
      let release = () => {};
      const released = new Promise<void>((resolve) => {
        release = resolve;
      });
      answers.unshift({ text, answer: (request) => released.then(() => services(request)) });
      return release;
    },
  };

  async function respond(request: ServiceRequest, body = request.body): Promise<ServiceReply> {
    const path = request.url.split('/').slice(4).join('/');
    standIns.requests.push({
      method: request.method ?? 'GET',
      path: `/${path.replace(/[?&]timestamp=\d+/, '')}`,
      body,
    });
    const { answer = services } = answers.find(({ text }) => request.url.includes(text)) ?? {};
    return answer(request);
  }

  const { fetch } = window;
  window.fetch = async (input, init) => {
    const { pathname, search } = new URL(String(input), window.location.href);
    if (!pathname.startsWith('/QIROVA/')) return fetch(input, init);
    const body = init?.body;
    const { status, payload } = await respond(
      { method: init?.method ?? 'GET', url: pathname + search, body },
      typeof body === 'string' ? JSON.parse(body) : undefined,
    );
    return new Response(payload instanceof Uint8Array ? payload.slice() : JSON.stringify(payload), {
      status,
    });
  };

  localStorage.setItem('handler', 'standInPhone');
  Object.assign(window, {
    standInPhone: {
      postMessage({ appName, action, id, value }: HostMessage) {
        if (action === 'fetch' && isRecord(value)) {
          const request = { method: String(value.method), url: String(value.uri), body: value.body };
          respond(request).then((reply) => sayAsPhone('fetch', reply, id));
          return;
        }
        standIns.actions.push(action);
        if (action === 'analytics') standIns.analytics.push(value);
        else standIns.messages.push({ appName, action, value });
      },
    },
  });

  onTestFinished(() => {
    window.fetch = fetch;
    localStorage.clear();
  });
  return standIns;
}

/** Answers every request alike. */
export const reply =
  (payload: unknown, status = 200): Answer =>
  () => ({ status, payload });

/** Lets the page hear an event of the phone app. */
export function sayAsPhone(action: string, value: unknown = null, id: HostMessage['id'] = 1): void {
  window.dispatchEvent(new MessageEvent('message', { data: { action, id, value }, source: window }));
}
