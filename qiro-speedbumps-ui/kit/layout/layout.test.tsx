/*
 * Runs in a real browser window to check where the width classes begin and end, and when a sticky
 * row leaves the normal flow. One test resizes the window around a small probe component; the
 * other scrolls the page and reads the row's computed style.
 */
import { afterEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import '../tokens/tokens.css';
import { LayoutGrid } from './LayoutGrid.tsx';
import { LayoutGridRow } from './LayoutGridRow.tsx';
import { useSizes } from './useSizes.ts';

function Sizes() {
  const sizes = Object.entries(useSizes());
  // Draws just the names whose flag is true, so the paragraph's text tells the current class.
  return <p>{sizes.flatMap(([name, isCurrent]) => (isCurrent ? [name] : []))}</p>;
}

// Puts the window back to one size, since the width test leaves it at 1280.
afterEach(() => page.viewport(390, 844));

test('each window width belongs to one class', async () => {
  const screen = await render(<Sizes />);
  const classOf: [width: number, name: string][] = [
    [599, 'xsmall'],
    [600, 'small'],
    [1023, 'small'],
    [1024, 'medium'],
    [1279, 'medium'],
    [1280, 'large'],
  ];
  for (const [width, name] of classOf) {
    await page.viewport(width, 800);
    await expect.element(screen.getByRole('paragraph')).toHaveTextContent(name);
  }
});

test('a sticky row stays at the top once the page is scrolled by more than 40 pixels', async () => {
  const screen = await render(
    <LayoutGrid>
      <LayoutGridRow isTopSticky padding={20} paddingTop={8} dataTestId="row">
        Holdings
      </LayoutGridRow>
      <div style={{ height: 2000 }} />
    </LayoutGrid>,
  );
  const row = screen.getByTestId('row');
  await expect.element(row).toHaveStyle({ position: 'static', paddingTop: '8px', paddingBottom: '20px' });
  // 41 is the first whole pixel past the limit; the bottom padding drops from 20 to 5 while the
  // top keeps its 8.
  window.scrollTo(0, 41);
  await expect.element(row).toHaveStyle({ position: 'fixed', paddingTop: '8px', paddingBottom: '5px' });
  // Exactly 40 is not yet past the limit, so the row returns to the flow.
  window.scrollTo(0, 40);
  await expect.element(row).toHaveStyle({ position: 'static' });
});
