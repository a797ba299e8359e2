import type { Locator } from 'playwright-core';

/** The texts to be seen below an element that are cut off, or reach out of the screen or of their list row. */
export const findCutOff = (element: Locator): Promise<(string | null)[]> =>
  element.evaluate((root) =>
    Array.from(root.querySelectorAll(':not([data-says] *)'))
      .filter(({ childElementCount, textContent }) => childElementCount === 0 && textContent)
      .filter((text) => {
        const isInline = getComputedStyle(text).display === 'inline';
        const hidesText = !isInline && text.scrollWidth > text.clientWidth;
        const { right, top, bottom } = text.getBoundingClientRect();
        const row = text.closest('li')?.getBoundingClientRect();
        const leavesRow = row && (top < row.top || bottom > row.bottom);
        return hidesText || leavesRow || right > innerWidth;
      })
      .map(({ textContent }) => textContent),
  );
