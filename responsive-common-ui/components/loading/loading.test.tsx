/*
 * Checks the placeholders shown during loading: the skeleton and the icon go through the shared
 * `conforms` checks with the role `status`, and two tests cover the swap to the children and the
 * element a spinner is placed into.
 */
import { describe, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { conforms } from '../conformance.tsx';
import { SkeletonPreloader } from './SkeletonPreloader.tsx';
import { Spinner } from './Spinner.tsx';
import { SpinnerIcon } from './SpinnerIcon.tsx';

describe('SkeletonPreloader', () => {
  conforms({ create: (rest) => <SkeletonPreloader {...rest} />, role: 'status' });
});

describe('SpinnerIcon', () => {
  conforms({ create: (rest) => <SpinnerIcon {...rest} />, role: 'status' });
});

test('a skeleton stands in for its children until they are loaded', async () => {
  const screen = await render(<SkeletonPreloader style={{ width: 38 }}>Total</SkeletonPreloader>);
  await expect.element(screen.getByTestId('skeletonpreloader-container')).toHaveStyle({ width: '38px' });
  // The bar gives way to the bare children, with no element around them.
  await screen.rerender(<SkeletonPreloader isLoading={false}>Total</SkeletonPreloader>);
  await expect.element(screen.getByText('Total')).toBeInTheDocument();
});

test('a spinner is placed into its container, or over the page', async () => {
  const container = document.body.appendChild(document.createElement('div'));
  const screen = await render(<Spinner container={container} />);
  expect(screen.getByTestId('spinner').element().parentElement).toBe(container);
  // Without a container the portal moves to the body; the test id given here replaces the default
  // one.
  await screen.rerender(<Spinner data-testid="loading-spinner" />);
  expect(screen.getByTestId('loading-spinner').element().parentElement).toBe(document.body);
  // Appended by hand above, so it has to be removed by hand too.
  container.remove();
});
