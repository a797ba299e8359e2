import { readStorage } from './storage.ts';

const TOKENS = ['access_token', 'token_type', 'refresh_token'] as const;

type Token = (typeof TOKENS)[number];

/**
 * The headers of requests to the older web application, with the session's tokens where it has any. Its parts have
 * different names for these headers, which `nameOf` gives.
 */
export function readSessionHeaders(nameOf: (token: Token) => string = String): Record<string, string | null> {
  const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
  const tokens = TOKENS.map((token) => [nameOf(token), readStorage(token, 'session')] as const);
  return tokens.some(([, value]) => value) ? { ...json, ...Object.fromEntries(tokens) } : json;
}

interface PostOptions {
  /** A header without a value goes out as "null". */
  headers?: Readonly<Record<string, string | null>>;
  /** Stands before the application's address, where another server passes the request on. */
  prefix?: string;
}

/** Posts to the older web application, which knows the participant by the browser's cookies. */
export const postToWebApplication = (
  path: string,
  body: unknown,
  { headers = {}, prefix = '' }: PostOptions = {},
): Promise<Response> =>
  fetch(`${prefix}${readStorage('baseUrl', 'session') ?? ''}${path}`, {
    method: 'POST',
    credentials: 'include',
    headers: Object.entries(headers).map(([name, value]) => [name, String(value)]),
    body: JSON.stringify(body),
  });
