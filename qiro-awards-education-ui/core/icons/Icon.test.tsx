/*
 * Renders icons in the browser and checks the frame, the drawing inside it and the warning for an
 * unknown name. The build is state that the tests share. A case that needs another build sets it
 * before rendering, and the current one comes back when the case ends.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { current, earlier, type Line, previous, startLine } from '#line';
import { icons } from './drawings.ts';
import { Icon } from './Icon.tsx';

/**
 * Without the reset, later tests would render in the build of this one.
 */
function start(line: Line) {
  startLine(line);
  onTestFinished(() => startLine(current));
}

test('there are 36 names, and some share a drawing', () => {
  expect(Object.keys(icons)).toHaveLength(36);
  // The six variants reuse the very objects of other names, and a Set compares objects by
  // identity: 36 - 6 = 30.
  expect(new Set(Object.values(icons)).size).toBe(30);
});

test('a name is known in any mix of upper and lower case', async () => {
  const { container } = await render(<Icon iconType="ArrowUp" unique="backToTop" />);
  expect(container.querySelector('.icon')?.getAttribute('data-unique')).toBe('ico_backToToparrowup');
  expect(container.querySelector('.icon__item.icon__item--arrowup path')).not.toBeNull();
});

test('an unknown name keeps its place and is told of', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  onTestFinished(() => warn.mockRestore());
  const { container } = await render(<Icon iconType="toString" />);
  expect(container.querySelector('.icon__item--tostring')?.childElementCount).toBe(0);
  // The warning quotes the name as it was given, while the class has it in lower case.
  expect(warn).toHaveBeenCalledWith(expect.stringMatching(/^Icon "toString" has not been found\./));
});

test.each([
  ['current', current, null, null, 0],
  ['previous', previous, null, '26', 0],
  ['earlier', earlier, 'pdf', '26', 1],
])('in the %s build, drawings have its titles and sizes', async (_, line, title, width, emptyFrames) => {
  start(line);
  const pdf = await render(<Icon iconType="pdf" />);
  expect(pdf.container.querySelector('title')?.textContent ?? null).toBe(title);
  expect(pdf.container.querySelector('svg')?.getAttribute('width')).toBe(width);
  // An empty name gives nothing where icons have no titles, and an empty frame where they do.
  const empty = await render(<Icon iconType="" />);
  expect(empty.container.querySelectorAll('.icon')).toHaveLength(emptyFrames);
});
