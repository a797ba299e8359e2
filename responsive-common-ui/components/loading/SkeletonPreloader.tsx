import type { HTMLAttributes } from 'react';
import { classes } from '../classes.ts';
import { useWaiting } from '../status/useWaiting.ts';
import styles from './SkeletonPreloader.module.css';

export interface SkeletonPreloaderProps extends HTMLAttributes<HTMLDivElement> {
  isLoading?: boolean;
}

/** A shimmering bar in place of what is still loading, then its children. */
export function SkeletonPreloader({
  isLoading = true,
  className,
  children,
  ...rest
}: SkeletonPreloaderProps) {
  useWaiting(isLoading);
  return isLoading ? (
    <div data-testid="skeletonpreloader-container" {...rest} className={classes(styles.bar, className)} />
  ) : (
    children
  );
}
