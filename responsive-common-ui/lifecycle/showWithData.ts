import { sayWhile } from '../components/status/index.ts';

/**
 * Draws a page for the first time once its data have settled: what is drawn meanwhile would only hold them up. A
 * participant who goes to another address does not wait for them. Screen readers say that the page loads, in the words
 * of its index.html.
 */
export function showWithData(data: Promise<unknown>, show: () => Promise<void>): void {
  const hasLeft = new Promise((resolve) => window.addEventListener('hashchange', resolve, { once: true }));
  sayWhile(Promise.race([data, hasLeft]).then(show, show), '');
}
