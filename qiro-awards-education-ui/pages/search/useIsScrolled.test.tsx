/*
 * Scrolls a real page to exact positions and checks on which side of its limit `useIsScrolled`
 * switches the header.
 */
import { useRef } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { useIsScrolled } from './useIsScrolled.ts';

function Page() {
  const list = useRef<HTMLDivElement>(null);
  const isScrolled = useIsScrolled(list);
  return (
    <div style={{ position: 'absolute', top: 0, height: 3000 }}>
      <div style={{ height: 400 }}>{isScrolled ? 'small header' : 'large header'}</div>
      <div ref={list}>Articles</div>
    </div>
  );
}

test('the header is small while the list is near the top; a distance of exactly 0 leaves it as it is', async () => {
  const { container } = await render(<Page />);
  for (const [y, header] of [
    [400, 'large'],
    [401, 'small'],
    [400, 'small'],
    [260, 'large'],
    [261, 'small'],
  ] as const) {
    // The list starts at 400, so its distance is 400 - y: 260 gives 140, which is not below the
    // limit, and 261 gives 139, which is. At 400 the distance is 0 and the header keeps its last
    // state, first large, then small.
    window.scrollTo(0, y);
    // The scroll event comes with the next frame, and the header with the one after it.
    for (let frame = 0; frame < 4; frame++) await new Promise(requestAnimationFrame);
    await expect.poll(() => container.textContent).toBe(`${header} headerArticles`);
  }
});
