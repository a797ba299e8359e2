import type { Locator, Page } from 'playwright-core';

const TAPPED = ['button', 'menuitem', 'radio', 'checkbox', 'tab', 'link'] as const;

/** The first button, choice or entry of a menu with this part of its text. */
export const findTapped = (page: Page, name: string): Locator =>
  TAPPED.map((role) => page.getByRole(role, { name }))
    .reduce((found, other) => found.or(other))
    .first();

/** Taps one after the other. */
export const tap =
  (...names: string[]) =>
  async (page: Page) => {
    for (const name of names) await findTapped(page, name).click();
  };
