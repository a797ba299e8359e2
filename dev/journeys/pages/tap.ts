import type { Page } from 'playwright-core';

const TAPPED = ['button', 'menuitem', 'radio', 'checkbox', 'tab', 'link'] as const;

/** Taps one button, choice or entry of a menu after the other, each named by a part of its text. */
export const tap =
  (...names: string[]) =>
  async (page: Page) => {
    for (const name of names)
      await TAPPED.map((role) => page.getByRole(role, { name }))
        .reduce((found, other) => found.or(other))
        .first()
        .click();
  };
