/*
 * Adds a route to the Vite server that builds a host page on each request for one, writes the
 * session values into it and puts the native handlers at its top. The partner is started before
 * the route exists, as its origin is part of those values, and stops with the server.
 */
import type { Plugin } from 'vite';
import { buildHostPage, HOST_PAGES } from '../../host-pages/build.ts';
import { fillPlaceholders } from './fillPlaceholders.ts';
import { relayDocument, sessionValues } from './session.ts';
import { startPartner } from './startPartner.ts';

/** The web view's native handlers. What the pages send them stands in the console. */
const NATIVE_HANDLERS = `<script>
  window.YTWebViewHandler = window.FinanceWebViewHandler = {
    postMessage: (text) => console.log('To the phone app:', text),
  };
</script>`;

/** Serves "/host-pages/<page>.html" as the phone app loads it, in a session with the stand-in partner. */
export function partnerHostPages(): Plugin {
  return {
    name: 'partner-host-pages',
    async configureServer({ httpServer, middlewares }) {
      const partner = await startPartner();
      httpServer?.once('close', partner.stop);

      middlewares.use('/host-pages', (request, response, next) => {
        findDocument(request.url ?? '', partner.origin).then((html) => {
          if (html) response.setHeader('Content-Type', 'text/html').end(html);
          else next();
        }, next);
      });
    },
  };
}

async function findDocument(address: string, partnerOrigin: string): Promise<string | undefined> {
  // `/pfm.html?a=1` gives `pfm`; an unknown name ends as `undefined`, and the request passes on.
  const name = address.match(/^\/(\w+)\.html/)?.[1];
  if (name === 'relay') return relayDocument(partnerOrigin);
  const page = HOST_PAGES.find((candidate) => candidate === name);
  if (!page) return undefined;
  const html = fillPlaceholders(await buildHostPage(page), sessionValues(partnerOrigin)[page]);
  // Goes first in the head so that the handlers exist before the scripts of the page run.
  return html.replace('<head>', `<head>${NATIVE_HANDLERS}`);
}
