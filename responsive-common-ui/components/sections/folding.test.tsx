/*
 * Puts `ExpandCollapse` and `ShowMore` through the same round: closed at first, open after one
 * tap, closed after another.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ExpandCollapse } from './ExpandCollapse.tsx';
import { ShowMore } from './ShowMore.tsx';

// The title stays the same in both states, while `ShowMore` renames its button, so the second tap
// needs its own name.
test.each([
  { block: <ExpandCollapse title="Why?">Because</ExpandCollapse>, open: 'Why?', close: 'Why?' },
  {
    block: (
      <ShowMore showMoreLabel="More" showLessLabel="Less">
        Because
      </ShowMore>
    ),
    open: 'More',
    close: 'Less',
  },
])('"$open" shows what is folded away at first, and "$close" hides it', async ({ block, open, close }) => {
  const screen = await render(block);
  const content = screen.getByText('Because');
  // Folded content is still rendered, hence a check of visibility, not presence.
  await expect.element(content).not.toBeVisible();
  await screen.getByRole('button', { name: open }).click();
  await expect.element(content).toBeVisible();
  await screen.getByRole('button', { name: close }).click();
  await expect.element(content).not.toBeVisible();
});
