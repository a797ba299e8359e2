/*
 * Drives the slider in a real browser by drags, keys and its handle, and reads back which slides
 * are on view. Each test renders through one helper, whose readers are functions, so that polling
 * sees the slides anew while they glide.
 */
import { type ComponentProps, createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Slider, type SliderHandle } from './Slider.tsx';

/**
 * The given props come after the defaults and replace them. A slide is 30 pixels high per letter,
 * so "one" gets 90 and "three" 150, which lets a test tell heights apart.
 */
async function show(props: Partial<ComponentProps<typeof Slider<string>>>) {
  const onTap = vi.fn();
  const handle = createRef<SliderHandle>();
  const screen = await render(
    <Slider label="Articles" items={['one', 'two', 'three']} ref={handle} {...props}>
      {(item) => (
        <button type="button" onClick={onTap} style={{ width: '100%', height: item.length * 30 }}>
          {item}
        </button>
      )}
    </Slider>,
  );
  // The neighbours drawn out of view are inert, and are left out here.
  const onView = () =>
    screen
      .getByRole('button')
      .elements()
      .filter((button) => !button.closest('[inert]'));
  const names = () => onView().map(({ textContent }) => textContent);
  const slider = screen.getByRole('region', { name: 'Articles' });
  const drag = (from: number, to: number) =>
    userEvent.dragAndDrop(slider, slider, {
      sourcePosition: { x: from, y: 40 },
      targetPosition: { x: to, y: 40 },
    });
  return { handle, names, onView, slider, drag, onTap };
}

test('a drag moves to the next slide or back, and is no tap', async () => {
  const { names, drag, onTap } = await show({ wraps: true });
  expect(names()).toEqual(['one']);
  await drag(300, 40);
  await expect.poll(names).toEqual(['two']);
  await drag(40, 300);
  await expect.poll(names).toEqual(['one']);
  // From the first of three slides a step back wraps to index (0 - 1 + 3) % 3 = 2, the last one.
  await drag(40, 300);
  await expect.poll(names).toEqual(['three']);
  expect(onTap).not.toHaveBeenCalled();
});

test('where no slide comes, a drag changes nothing, and a tap works after it', async () => {
  const { names, drag, onView, onTap } = await show({});
  // Without wrapping nothing lies before the first slide, so the slides glide back to where they
  // were. The click that follows must not be swallowed as the end of that drag.
  await drag(40, 300);
  await userEvent.click(onView()[0] as Element);
  expect(names()).toEqual(['one']);
  expect(onTap).toHaveBeenCalledOnce();
});

test('arrow keys move the slides from anything that has the focus in them', async () => {
  const { names, onView, slider } = await show({ items: ['one', 'two'], wraps: true });
  // The first press reaches the slider itself, which takes the focus when it has more slides than
  // fit; the second reaches the button inside it.
  await userEvent.tab();
  await userEvent.tab();
  expect(document.activeElement).toBe(onView()[0]);
  await userEvent.keyboard('{ArrowLeft}');
  await expect.poll(names).toEqual(['two']);
  // The focused button has gone out of view, so the slider must hold the focus for the next key to
  // work.
  await expect.element(slider).toHaveFocus();
  await userEvent.keyboard('{ArrowLeft}');
  await expect.poll(names).toEqual(['one']);
});

test('without wrapping, slides stop at both ends', async () => {
  const onMove = vi.fn();
  const { handle, names } = await show({ slidesOnView: 2, onMove });
  handle.current?.move(-1);
  expect(names()).toEqual(['one', 'two']);
  handle.current?.move(1);
  await expect.poll(names).toEqual(['two', 'three']);
  // With three items and two on view the last possible first index is 3 - 2 = 1. This move is
  // refused, as was the one to -1, so onMove has heard of one move only.
  handle.current?.move(1);
  expect(onMove.mock.calls).toEqual([[1]]);
});

test('what lies below stays where it is', async () => {
  const { handle, names, slider } = await show({ items: ['eleven', 'one', 'two', 'six'], wraps: true });
  const height = slider.element().clientHeight;
  // Two moves are needed: after the first, "eleven" is still drawn as the neighbour on the left.
  // After the second it is gone, and only the kept minimum height stands in for its 180 pixels.
  for (const next of ['one', 'two']) {
    handle.current?.move(1);
    await expect.poll(names).toEqual([next]);
    expect(slider.element().clientHeight).toBe(height);
  }
});
