import { readStorage } from './storage.ts';

const TOKENS = ['access_token', 'token_type', 'refresh_token'] as const;

type Token = (typeof TOKENS)[number];

/**
 * The headers of requests to the older web application, with the session's tokens where it has any. Its parts call
 * them by different names.
 */
export function readSessionHeaders(nameOf: (token: Token) => string = String): Record<string, string | null> {
  const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
  const tokens = TOKENS.map((token) => [nameOf(token), readStorage(token, 'session')] as const);
  return tokens.some(([, value]) => value) ? { ...json, ...Object.fromEntries(tokens) } : json;
}

/** Posts to the older web application, which knows the participant by the browser's cookies. */
export const postToWebApplication = (path: string, body: unknown, headers: Record<string, string> = {}) =>
  fetch(`${readStorage('baseUrl', 'session') ?? ''}${path}`, {
    method: 'POST',
    credentials: 'include',
    headers,
    body: JSON.stringify(body),
  });
