import { readStorage } from './storage.ts';
import { postToWebApplication, readSessionHeaders } from './webApplication.ts';

const HEADERS = {
  access_token: 'accessToken',
  token_type: 'tokenType',
  refresh_token: 'refreshToken',
} as const;

/** The headers of requests to the older web application, with the session's tokens where it has any. */
export const makeHeaders = () => readSessionHeaders((token) => HEADERS[token]);

/** Tells the older web application what the participant did. Nobody waits for it or hears how it went. */
export function saveUserActivity(requestUri: string, activity?: unknown): void {
  const path = readStorage('userTrackerUrl', 'session') ?? '/userActivityTracker';
  const headers = Object.fromEntries(Object.entries(makeHeaders()).filter(([, value]) => value !== null));
  postToWebApplication(`${path}.do`, { requestUri, body: JSON.stringify(activity) }, { headers }).catch(
    () => {},
  );
}

/** Records the click on an element that is marked for it, or on a child of one. */
export function dataCollection({ target }: { target: EventTarget | null }, prefix: string): void {
  if (!(target instanceof Element)) return;
  const marked = [target, target.parentElement].find(
    (element) => element?.getAttribute('data-dctype') && element.getAttribute('data-unique'),
  );
  if (!marked) return;
  const name = marked.getAttribute('data-unique') ?? '';
  const source = marked.getAttribute('data-dccontent') ?? undefined;
  saveUserActivity(prefix === '' ? name : `${prefix}/${name}`, { source });
}
