import { readStorage } from '../host/index.ts';

const TOKENS = {
  accessToken: 'access_token',
  tokenType: 'token_type',
  refreshToken: 'refresh_token',
} as const;

/** The headers of requests to the older web application, with the session's tokens where it has any. */
export function makeHeaders(): Record<string, string | null> {
  const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
  const tokens = Object.entries(TOKENS).map(([name, key]) => [name, readStorage(key, 'session')] as const);
  return tokens.some(([, token]) => token) ? { ...json, ...Object.fromEntries(tokens) } : json;
}

/** Tells the older web application what the participant did. Nobody waits for it or hears how it went. */
export function saveUserActivity(requestUri: string, activity?: unknown): void {
  const path = readStorage('userTrackerUrl', 'session') ?? '/userActivityTracker';
  fetch(`${readStorage('baseUrl', 'session') ?? ''}${path}.do`, {
    method: 'POST',
    credentials: 'include',
    headers: Object.entries(makeHeaders()).flatMap(([name, value]) =>
      value === null ? [] : [[name, value] satisfies [string, string]],
    ),
    body: JSON.stringify({ requestUri, body: JSON.stringify(activity) }),
  }).catch(() => {});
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
