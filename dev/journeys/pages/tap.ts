import type { Page } from 'playwright-core';

/** Taps one button or entry of a menu after the other, each named by a part of its text. */
export const tap =
  (...names: string[]) =>
  async (page: Page) => {
    for (const name of names)
      await page.getByRole('button', { name }).or(page.getByRole('menuitem', { name })).first().click();
  };
