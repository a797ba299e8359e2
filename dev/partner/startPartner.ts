import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';

/** Starts the stand-in partner on a port, and so an origin, of its own. Every address shows its one page. */
export async function startPartner(): Promise<{ origin: string; stop(): void }> {
  const page = await readFile(join(import.meta.dirname, 'partner.html'));
  const server = createServer((_, response) => response.setHeader('Content-Type', 'text/html').end(page));
  await new Promise<void>((resolve) => server.listen(0, 'localhost', resolve));
  const { port } = server.address() as AddressInfo;
  return { origin: `http://localhost:${port}`, stop: () => server.close() };
}
