import type { SyntheticEvent } from 'react';

/** A side of a picture as its text gives it. Without a unit, pixels are meant. */
const lengthOf = (picture: HTMLImageElement, side: 'width' | 'height'): string =>
  (picture.style[side] || picture.getAttribute(side) || 'auto').replace(/^[\d.]+$/, '$&px');

/**
 * Has a picture that has come keep the size that its text gives it, and shrink in proportion where it is wider than the
 * page. By itself, it takes the proportions of its file: a square, for a line that is drawn with one pixel.
 */
export function keepPictureSize({ target: picture }: SyntheticEvent): void {
  if (!(picture instanceof HTMLImageElement)) return;
  const { style, naturalWidth, naturalHeight } = picture;
  const width = lengthOf(picture, 'width');
  const height = lengthOf(picture, 'height');
  // Any other height follows from the width.
  if (!(Number.parseFloat(height) > 0) || height.endsWith('%')) return;
  style.height = 'auto';
  if (width === 'auto') style.width = `calc(${height} * ${naturalWidth / naturalHeight})`;
  else if (width.endsWith('%')) style.maxHeight = height;
  else style.aspectRatio = `${Number.parseFloat(width)} / ${Number.parseFloat(height)}`;
}
