import type { ServiceRequest } from './services.ts';

/** What a page asks of a service by a `fetch` message to the phone app. */
export const toServiceRequest = ({
  method,
  uri,
  body,
}: Readonly<Record<string, unknown>>): ServiceRequest => ({
  method: String(method ?? 'GET').toUpperCase(),
  url: String(uri),
  body,
});

/** A request's address without what all have in common: the service before it, and the time at its end. */
export const shortPath = (url: string): string =>
  url.replace(/^\/QIROVA\/[^/]+\/[^/]+/, '').replace(/[?&](timestamp=)?\d{13}$/, '');
