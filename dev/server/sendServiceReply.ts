/*
 * Translates HTTP requests on service paths into calls of the sample services, and their result
 * back into a JSON or PDF response; other paths go to the next handler.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { createServices, isServicePath } from '../services/index.ts';

const services = createServices('everything');

/** Answers requests that a page sends itself, without a phone app between. */
export async function sendServiceReply(
  request: IncomingMessage,
  response: ServerResponse,
  next: () => void,
): Promise<void> {
  const { url = '' } = request;
  if (!isServicePath(url.replace(/[?#].*/, ''))) {
    next();
    return;
  }
  // The chunks are joined before decoding, since a character of several bytes may be split between
  // two. An empty body becomes undefined.
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part);
  const { status, payload } = services({
    method: request.method ?? 'GET',
    url,
    body: Buffer.concat(parts).toString() || undefined,
  });

  const isFile = payload instanceof Uint8Array;
  response.writeHead(status, { 'Content-Type': isFile ? 'application/pdf' : 'application/json' });
  response.end(isFile ? payload : JSON.stringify(payload));
}
