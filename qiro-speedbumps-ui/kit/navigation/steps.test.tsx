/*
 * Checks the arithmetic of the horizontal bar and the way back in the vertical one. The first is
 * read from inline widths, the second from the calls that a press on every marker produces.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { StepProgressBar } from './StepProgressBar.tsx';
import { VStepProgressBar } from './VStepProgressBar.tsx';

// Each row holds the steps done, the width of the earlier part and that of the latest; 9 of 4 must
// look like 4 of 4.
test.for([
  [0, 0, 0],
  [1, 0, 25],
  [3, 50, 25],
  [4, 75, 25],
  [9, 75, 25],
] as const)('with %i of 4 steps done the bar grows from %i by %i percent', async ([step, from, by]) => {
  const screen = await render(
    <StepProgressBar numOfSteps={4} step={step} dataTestId="bar" style={{ width: 400 }} />,
  );
  // Matches the two parts inside the track, in document order.
  const widths = [...screen.getByTestId('bar').element().querySelectorAll(':scope > div > div')].map(
    (part) => part instanceof HTMLElement && part.style.width,
  );
  expect(widths).toEqual([`${from}%`, `${by}%`]);
});

test('only a done step that allows it leads back', async () => {
  const onChange = vi.fn();
  const data = ['details', 'delivery', 'review', 'finish'].map((id, index) => ({
    id,
    label: id,
    ariaLabel: id,
    allowBack: index !== 1,
  }));
  const screen = await render(
    <VStepProgressBar data={data} step={2} onChange={onChange} dataTestId="step" />,
  );
  const markers = screen.getByRole('button').elements();
  expect(markers.map((marker) => marker.getAttribute('tabindex'))).toEqual(['0', '0', '0', '-1']);
  // Forced clicks don't wait for a marker to count as enabled, which those with aria-disabled
  // would not.
  for (const index of [0, 1, 2, 3]) {
    await screen.getByTestId(`step-${index}`).click({ force: true });
  }
  // Step 1 is done but forbids going back, 2 is current and 3 pending, which leaves only 0.
  expect(onChange.mock.calls).toEqual([['details']]);
});
