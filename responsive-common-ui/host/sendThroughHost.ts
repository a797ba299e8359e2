import type { ClientProfile, ClientReply, ClientRequest } from './client.ts';
import { listenToHost } from './hostEvent.ts';
import { HIDDEN } from './hostMessage.ts';
import { isRecord } from './isRecord.ts';
import { timedOut } from './requestError.ts';
import { readStorage } from './storage.ts';

interface PendingRequest {
  resolve: (reply: ClientReply) => void;
  timer: ReturnType<typeof setTimeout>;
}

/** Carries requests as `fetch` messages to the phone app, which answers each with a message of the same id. */
export function createHostTransport({
  post,
  randomPart,
  toMethod = (method = 'GET') => method,
  toBody,
  nameRequest = (url) => url,
}: ClientProfile) {
  const pending = new Map<string, PendingRequest>();

  listenToHost((data) => {
    const { action, id, value } = data;
    if (action !== 'fetch' || typeof id !== 'string' || isRequest(value)) return;
    const request = pending.get(id);
    if (!request) return;

    pending.delete(id);
    clearTimeout(request.timer);
    if (isDebugging()) {
      console.log('receiveMessage', { ...data, value: withoutPayload(value) });
      console.timeEnd(id);
    }
    const reply = isRecord(value) ? value : {};
    request.resolve({ status: Number.parseInt(String(reply.status), 10), data: reply.payload });
  });

  return (request: ClientRequest, timeout: number) =>
    new Promise<ClientReply>((resolve, reject) => {
      const ending = [randomPart?.(), nameRequest(request.url)].filter(Boolean).join('-');
      const id = freeId((time) => `fetch-${time}-${ending}`, pending);
      const method = toMethod(request.method);
      const body = toBody(request.data, request.method);
      const timer = setTimeout(() => {
        pending.delete(id);
        if (isDebugging()) console.timeEnd(id);
        reject(timedOut());
      }, timeout);

      pending.set(id, { resolve, timer });
      if (isDebugging()) console.time(id);
      post({
        id,
        value: {
          ...(method && { method }),
          uri: request.url,
          ...(body !== undefined && { body }),
          ...(request.responseType && { responseType: request.responseType }),
          ...(request.attributes && { attributes: request.attributes }),
        },
      });
    });
}

/** Two requests under one id would leave the first without an answer: the second takes the next millisecond's. */
function freeId(idAt: (time: number) => string, pending: ReadonlyMap<string, unknown>): string {
  let time = Date.now();
  while (pending.has(idAt(time))) time += 1;
  return idAt(time);
}

/** A page that nobody embeds posts to itself, and so hears its own requests. Only they have a body. */
function isRequest(value: unknown): boolean {
  return isRecord(value) && ('body' in value || ('uri' in value && !('status' in value)));
}

function isDebugging(): boolean {
  return Boolean(readStorage('useDebug'));
}

function withoutPayload(value: unknown): unknown {
  return isRecord(value) && 'payload' in value ? { ...value, payload: HIDDEN } : value;
}
