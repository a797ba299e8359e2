import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { readPolicy } from './policy.ts';
import { sendFile } from './sendFile.ts';
import { asInWebView, handlerSource } from './webViewHandler.ts';

const DIST = fileURLToPath(new URL('../../dist', import.meta.url));

/** Where built pages look for the hosted video player. */
const HOSTED_PLAYER = /https:\/\/players\.[\w.]+/g;

/** Sends a file of `dist/` as the web view loads it, untouched by the development server. */
export async function sendBuiltFile({ url = '' }: IncomingMessage, response: ServerResponse): Promise<void> {
  // URL resolves every "..", so that the path stays below the folder.
  const file = join(DIST, new URL(url, 'http://dist').pathname);
  const content = await readFile(file).catch(() => undefined);
  if (content && file.endsWith('.html')) {
    // The partner pages are templates, which the phone app fills in.
    if (!file.includes('/host-pages/'))
      response.setHeader('Content-Security-Policy', readPolicy(handlerSource));
    sendFile(response, file, asInWebView(file, content.toString()));
  } else if (content && file.endsWith('.js')) {
    sendFile(response, file, content.toString().replace(HOSTED_PLAYER, '/video-player'));
  } else if (content) {
    sendFile(response, file, content);
  } else {
    response.writeHead(404, { 'Content-Type': 'text/plain' });
    response.end('There is no such file in dist/. "npm run build" writes the built pages.');
  }
}
