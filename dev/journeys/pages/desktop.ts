/*
 * Works the holdings summary of the desktop page through its data attributes, roles and grid rows,
 * and reads a downloaded file back as text so that a test can compare what is in it.
 */
import { text } from 'node:stream/consumers';
import type { Page } from 'playwright-core';

/** The holdings summary on the desktop page, as a participant uses it. */
export const desktopPage = (page: Page) => ({
  show: (view: 'Chart' | 'Tabular') =>
    page.locator(`[data-unique="MyHoldingsSummary/ToggleView/${view}ViewSelected"]`).click(),
  total: (donut: 'available' | 'unavailable') =>
    page.locator(`[data-unique="homepage-donut-${donut}-chart-total-value"]`).textContent(),
  holding: (name: string) => page.getByRole('link', { name, exact: true }),
  row: (name: string) => page.locator('.gc-grid-content-row').filter({ hasText: name }).first(),
  /** Saves the page's grid, and gives the file. */
  async download(format: string) {
    await page.getByRole('button', { name: 'Download' }).click();
    const dialog = page.getByRole('dialog');
    await dialog.getByLabel('Format').selectOption(format);
    // The wait for the download starts before the click, since an event that fired earlier than
    // the wait would be missed.
    const [file] = await Promise.all([
      page.waitForEvent('download'),
      dialog.getByRole('button', { name: 'Download' }).click(),
    ]);
    return { name: file.suggestedFilename(), text: await text(await file.createReadStream()) };
  },
});
