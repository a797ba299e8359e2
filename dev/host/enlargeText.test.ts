/*
 * Checks enlargeText in a real frame with a factor of 1.5, reading the styles that the browser
 * computes. The classes stand for the ways a size can be given: through a token, in a nested rule,
 * in a sheet added later, inline, or not at all.
 */
import { expect, onTestFinished, test } from 'vitest';
import { enlargeText } from './enlargeText.ts';

test('texts grow with their lines and boxes stay, also where a style comes later', async () => {
  const frame = document.body.appendChild(document.createElement('iframe'));
  onTestFinished(() => frame.remove());
  const page = frame.contentDocument;
  if (!page) throw new Error('The frame has no page');
  // The font of .token has no size of its own to multiply; it grows because --body turns into
  // "15px / 30px".
  page.head.innerHTML = `<style>
    :root { --body: 10px / 20px; }
    .token { font: var(--body) Arial; width: 50px }
    @media all { .plain { font-size: 10px; line-height: 20px } }
  </style>`;
  page.body.innerHTML = ['token', 'plain', 'late', 'bare']
    .map((name) => `<p class="${name}">Text</p>`)
    .concat('<p class="inline" style="font-size: 10px; line-height: 20px">Text</p>')
    .join('');

  // Must run before the late sheet is added, or the first pass would already cover it and the
  // observer would go untested.
  enlargeText(page, 1.5);
  const late = page.createElement('style');
  late.textContent = '.late { font: 10px / 20px Arial }';
  page.head.append(late);

  const styleOf = (name: string) => {
    const element = page.querySelector(`.${name}`);
    return element ? getComputedStyle(element) : undefined;
  };
  // Polled, because a mutation observer reports the late sheet only after the current code has
  // finished.
  for (const name of ['token', 'plain', 'late', 'inline']) {
    await expect.poll(() => styleOf(name)).toMatchObject({ fontSize: '15px', lineHeight: '30px' });
  }
  // No rule names a size here, so the base of 16px for the body counts: 16 × 1.5 = 24.
  expect(styleOf('bare')?.fontSize).toBe('24px');
  expect(styleOf('token')?.width).toBe('50px');
});
