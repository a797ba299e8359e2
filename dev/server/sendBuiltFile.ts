import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const DIST = fileURLToPath(new URL('../../dist', import.meta.url));

const CONTENT_TYPES: Readonly<Record<string, string>> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

/** Sends a file of `dist/` as it is, untouched by the development server. */
export async function sendBuiltFile({ url = '' }: IncomingMessage, response: ServerResponse): Promise<void> {
  // URL resolves every "..", so that the path stays below the folder.
  const file = join(DIST, new URL(url, 'http://dist').pathname);
  const content = await readFile(file).catch(() => undefined);
  if (content) {
    response.writeHead(200, {
      'Content-Type': CONTENT_TYPES[extname(file)] ?? 'application/octet-stream',
      'Cache-Control': 'no-cache',
    });
    response.end(content);
  } else {
    response.writeHead(404, { 'Content-Type': 'text/plain' });
    response.end('There is no such file in dist/. "npm run build" writes the built pages.');
  }
}
