/*
 * Draws a component that throws inside the boundary and compares the texts left on the page: the
 * heading, then the component stack, which starts at the component that threw.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { RootErrorBoundary } from './RootErrorBoundary.tsx';

function BrokenScreen(): never {
  throw new Error('broken');
}

test('in place of an app that cannot be drawn stands where it broke', async () => {
  // React logs caught errors too; this keeps the expected one out of the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { container } = await render(
    <RootErrorBoundary>
      <BrokenScreen />
    </RootErrorBoundary>,
  );
  expect([...container.children].map(({ textContent }) => textContent)).toEqual([
    'Error occurred:',
    expect.stringMatching(/^at BrokenScreen/),
  ]);
});
