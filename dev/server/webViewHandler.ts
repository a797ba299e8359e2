import { createHash } from 'node:crypto';
import type { Plugin } from 'vite';

/**
 * The web view gives its pages a message handler before their scripts run. The portal knows it by name, and takes a
 * page without one for a desktop page; so a page gets it only within the phone.
 */
const HANDLER = `
if (parent !== window)
  window.dataMessageHandler = { postMessage: (text) => parent.postMessage(JSON.parse(text), '*') };
`;

/** Lets the script through the policy of the pages, to which a real web view pays no heed. */
export const handlerSource = `'sha256-${createHash('sha256').update(HANDLER).digest('base64')}'`;

const PAGES = /\/qiro-awards-education-ui\/.*\.html$/;

/** The page as the web view has it. */
export const asInWebView = (path: string, html: string): string =>
  PAGES.test(path) ? html.replace('<head>', `<head><script>${HANDLER}</script>`) : html;

/** Does the same for pages that are served live. */
export const webViewHandler: Plugin = {
  name: 'web-view-handler',
  apply: 'serve',
  transformIndexHtml: (html, { path }) => asInWebView(path, html),
};
