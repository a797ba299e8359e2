import { hasDotSegment } from './pathSegment.ts';
import { RequestError } from './requestError.ts';
import { sendDirect } from './sendDirect.ts';
import { createHostTransport } from './sendThroughHost.ts';

/** One REST request: `url` is the service path with its query, without a host name. */
export interface ClientRequest {
  url: string;
  /** Where a direct request goes, in place of the profile's. */
  baseUrl?: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** A text is JSON already. */
  data?: unknown;
  responseType?: string | undefined;
  /** Tells the phone app what to do with a file reply; never sent to a service. */
  attributes?: Readonly<Record<string, unknown>> | undefined;
  /** Milliseconds to wait for the reply, in place of the profile's. */
  timeout?: number;
}

export interface ClientReply {
  status: number;
  data: unknown;
}

export type Client = (request: ClientRequest) => Promise<ClientReply>;

/** Where a client's requests go. */
export interface ClientSettings {
  /** Through the phone app, or straight to the services. */
  usesProxy: boolean;
  baseUrl: string;
  headers: Readonly<Record<string, string>>;
}

/** Everything in which the clients of the micro-frontends differ. */
export interface ClientProfile {
  /** Hands a `fetch` message to the phone app. */
  post(message: { id: string; value: unknown }): void;
  /** What tells two requests of one millisecond apart. */
  randomPart?: () => string;
  /** The query item that keeps a reply out of caches, such as "timestamp=1709596800000". */
  cacheBreaker?: (now: number) => string;
  /** How a proxied message names the method; without a value, it names none. */
  toMethod?: (method: ClientRequest['method']) => string | undefined;
  /** What stands in a proxied message's `body`; without a value, the message has none. */
  toBody: (data: unknown, method: ClientRequest['method']) => unknown;
  /** Names a request within its id; without it, its whole address does. */
  nameRequest?: (url: string) => string;
  /** The last status with which the phone app tells of a success. Of a service itself, it is 299. */
  lastSuccessStatus: 299 | 399;
  /** The text of a failure, made of the reply's payload. */
  toFailureText: (payload: unknown) => string;
  timeout: number;
  /** Asked at each request; a profile whose settings are fixed returns the same record each time. */
  settings: () => ClientSettings;
}

const JSON_BODY = { 'Content-Type': 'application/json' };

/**
 * The request client of a micro-frontend: a request in, its reply or a `RequestError` out.
 * It listens for replies as long as the page lives. Nothing is cached or tried again.
 */
export function createClient(profile: ClientProfile): Client {
  const sendThroughHost = createHostTransport(profile);

  return async (request) => {
    // Nothing is sent, so it counts as a refusal.
    if (hasDotSegment(request.url)) throw new RequestError('An id leads elsewhere', 'REQUEST_ERROR', 400);
    const complete = { ...request, url: withCacheBreaker(request.url, profile) };
    const timeout = request.timeout ?? profile.timeout;
    const settings = profile.settings();
    const reply = settings.usesProxy
      ? await sendThroughHost(complete, timeout)
      : await sendDirect(complete, timeout, { ...settings, headers: { ...JSON_BODY, ...settings.headers } });

    const lastSuccessStatus = settings.usesProxy ? profile.lastSuccessStatus : 299;
    if (reply.status >= 200 && reply.status <= lastSuccessStatus) {
      // The phone app may hand a file over as its text.
      const isFile = settings.usesProxy && request.responseType === 'arraybuffer';
      // Where a sign-in or maintenance page answers, no service has taken what was submitted.
      if (!isFile && isMarkup(reply.data))
        throw new RequestError('A web page answered', 'REQUEST_ERROR', reply.status);
      return reply;
    }
    const text = reply.data === undefined ? '' : profile.toFailureText(reply.data);
    const message = text || `Request failed (${reply.status || 'no status'})`;
    throw new RequestError(message, 'REQUEST_ERROR', reply.status || undefined);
  };
}

/** The services answer with data: no text of theirs begins like a page. */
const isMarkup = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

function withCacheBreaker(url: string, { cacheBreaker }: ClientProfile): string {
  if (!cacheBreaker) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${cacheBreaker(Date.now())}`;
}
