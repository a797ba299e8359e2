import type { FrameLocator } from 'playwright-core';

/** Where a participant finds things: a page of its own, or one that the phone shows. */
export type Frame = Pick<FrameLocator, 'getByRole' | 'getByLabel' | 'getByText' | 'getByTestId'>;
