import type { IncomingMessage, ServerResponse } from 'node:http';

/** Draws the logo that a company would have on the assets host: its ticker in a frame. */
export function sendCompanyLogo({ url = '' }: IncomingMessage, response: ServerResponse): void {
  const ticker = /\/companies\/([A-Z]{1,6})\/images\/logo_small\.gif$/.exec(url)?.[1];
  if (!ticker) {
    response.writeHead(404).end();
    return;
  }
  response.writeHead(200, { 'Content-Type': 'image/svg+xml' });
  response.end(`<svg xmlns="http://www.w3.org/2000/svg" width="120" height="40" viewBox="0 0 120 40">
  <path d="M6 32 20 8l14 24h-7l-7-13-7 13z" fill="#1d5c4b"/>
  <text x="42" y="28" font-family="Georgia, serif" font-size="22" letter-spacing="1" fill="#1d5c4b">${ticker}</text>
</svg>`);
}
