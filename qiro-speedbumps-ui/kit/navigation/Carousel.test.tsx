/*
 * Walks a carousel of three slides from the last to the first and one step on, by chevrons and by
 * a dot. The middle slide is a string, so the image branch is drawn too.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Carousel } from './Carousel.tsx';

test('moves between its first and its last slide', async () => {
  const data = [{ content: <p>One</p> }, { content: 'data:,' }, { content: <p>Three</p> }];
  const screen = await render(<Carousel data={data} initSlide={3} />);
  const previous = screen.getByTestId('carousel-prev-chevron');
  const next = screen.getByTestId('carousel-next-chevron');
  // Reads the index of the current slide from the attribute under its default name.
  const shown = () => screen.container.querySelector('[data-current-slide]')?.getAttribute('data-content-id');

  // The starting slide 3 is counted from 1, which makes it index 2.
  expect(shown()).toBe('2');
  await expect.element(next).toBeDisabled();
  await previous.click();
  expect(shown()).toBe('1');
  await screen.getByRole('button', { name: 'slide 1' }).click();
  expect(shown()).toBe('0');
  await expect.element(previous).toBeDisabled();
  await next.click();
  expect(shown()).toBe('1');
});
