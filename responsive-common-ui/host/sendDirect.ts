import type { ClientReply, ClientRequest, ClientSettings } from './client.ts';
import { RequestError, timedOut } from './requestError.ts';

/** Calls a service itself, where no phone app carries the requests, with no other headers than those given. */
export async function sendDirect(
  { url, baseUrl, method = 'GET', data, responseType }: ClientRequest,
  timeout: number,
  settings: Pick<ClientSettings, 'baseUrl' | 'headers'>,
): Promise<ClientReply> {
  const hasBody = data !== undefined && data !== null;
  try {
    // Set one by one, a header takes the place of one whose name has other capitals.
    const headers = new Headers();
    for (const [name, value] of Object.entries(settings.headers)) headers.set(name, value);
    const response = await fetch((baseUrl ?? settings.baseUrl).replace(/\/$/, '') + url, {
      method,
      headers,
      ...(hasBody && { body: typeof data === 'string' ? data : JSON.stringify(data) }),
      signal: AbortSignal.timeout(timeout),
    });
    return { status: response.status, data: await readBody(response, responseType) };
  } catch (error) {
    if (error instanceof DOMException && error.name === 'TimeoutError') throw timedOut();
    throw new RequestError(
      `Request failed (${error instanceof Error ? error.message : error})`,
      'REQUEST_ERROR',
    );
  }
}

async function readBody(response: Response, responseType: string | undefined): Promise<unknown> {
  // A web page, such as one that asks to sign in, is not the file that was asked for.
  const isWebPage = response.headers.get('content-type')?.startsWith('text/html');
  if (responseType === 'arraybuffer' && response.ok && !isWebPage) return response.arrayBuffer();
  const text = await response.text();
  try {
    return text === '' ? undefined : JSON.parse(text);
  } catch {
    return text;
  }
}
