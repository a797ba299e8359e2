/*
 * Checks what a screen reader would tell: where the focus lies, and what is announced without
 * moving it. On a phone the focus goes to the heading of the new page; on a desktop it can stay
 * where it is, and the change is announced.
 */
import { listen, reply } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';

/**
 * A locator searches anew at each use, so this one serves across page changes.
 */
const FIELD = page.getByRole('textbox', { name: 'Search articles' });

async function searchFor(words: string) {
  await FIELD.fill(words);
  await userEvent.keyboard('{Enter}');
}

test('on a phone, the heading of each page that opens is heard', async () => {
  // Listening starts before the portal opens, so nothing said during the start is missed.
  const ears = listen();
  await openPortal('/');
  await page.getByRole('link', { name: 'Read article' }).first().click();
  await expect.poll(ears.focus).toBe('heading "What happens on vest day"');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(ears.focus).toBe('heading "Awards Education"');
  await page.getByRole('link', { name: /My Progress/ }).click();
  await expect.poll(ears.focus).toMatch(/heading "My Progress"$/);
  // The search stands above the dashboard only on a phone, so the test returns there first.
  window.history.back();
  await searchFor('stock');
  await expect.poll(ears.focus).toBe('heading "15 Results for stock"');
});

test('on a desktop, what changes beside the focus is heard as well', async () => {
  const ears = listen();
  await openPortal('/', { line: earlier, isWide: true });
  await searchFor('stock');
  await expect.poll(() => ears.said.at(-1)).toBe('15 Results for stock');
  await searchFor('zebra');
  await expect.poll(() => ears.said.at(-1)).toBe('No articles found');
  await page.getByRole('navigation').getByRole('link', { name: 'Stock Options' }).click();
  await expect.poll(() => ears.said.at(-1)).toBe('Stock Options');
  // The focus stays on the link that was clicked, although the title has changed.
  await expect.poll(ears.focus).toMatch(/link "Stock Options"$/);
});

test('a message is heard, and gives the focus back to what has led to it', async () => {
  const ears = listen();
  const { phone } = await openPortal('/');
  // Set after the opening, so that only the saving of the article fails.
  phone.answer('/bookmarks', reply({}, 500));
  await page.getByRole('button', { name: 'Favorites: What happens on vest day' }).first().click();
  await expect.poll(() => ears.said.at(-1)).toMatch(/^Sorry, /);
  await page.getByRole('alert').getByRole('button', { name: 'Close' }).click();
  await expect.poll(ears.focus).toMatch(/button "Favorites: What happens on vest day"$/);
});
