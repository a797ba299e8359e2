/**
 * Draws a page for the first time once its data have settled: what is drawn meanwhile would only hold them up. A
 * participant who goes to another address does not wait for them.
 */
export function showWithData(data: Promise<unknown>, show: () => void): void {
  const hasLeft = new Promise((resolve) => window.addEventListener('hashchange', resolve, { once: true }));
  Promise.race([data, hasLeft]).then(show, show);
}
