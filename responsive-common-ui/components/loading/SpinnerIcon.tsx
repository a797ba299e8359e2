/*
 * Draws the spinner picture and calls `useWaiting` with true while mounted. Callers may replace
 * the `alt` and test id, but not `src`, which is set after their props.
 */
import type { ImgHTMLAttributes } from 'react';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import { useWaiting } from '../status/useWaiting.ts';
import styles from './SpinnerIcon.module.css';

export type SpinnerIconProps = ImgHTMLAttributes<HTMLImageElement>;

/** A turning ring in the middle of its container. */
export function SpinnerIcon({ className, ...rest }: SpinnerIconProps) {
  useWaiting(true);
  return (
    <img
      data-testid="spinner"
      alt=""
      {...rest}
      className={classes(styles.icon, className)}
      src={Icon.Spinner}
    />
  );
}
