import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { sendFile } from './sendFile.ts';
import { asInWebView } from './webViewHandler.ts';

const DIST = fileURLToPath(new URL('../../dist', import.meta.url));

/** Sends a file of `dist/` as it is, untouched by the development server, as the web view loads it. */
export async function sendBuiltFile({ url = '' }: IncomingMessage, response: ServerResponse): Promise<void> {
  // URL resolves every "..", so that the path stays below the folder.
  const file = join(DIST, new URL(url, 'http://dist').pathname);
  const content = await readFile(file).catch(() => undefined);
  if (content) {
    sendFile(response, file, file.endsWith('.html') ? asInWebView(file, content.toString()) : content);
  } else {
    response.writeHead(404, { 'Content-Type': 'text/plain' });
    response.end('There is no such file in dist/. "npm run build" writes the built pages.');
  }
}
