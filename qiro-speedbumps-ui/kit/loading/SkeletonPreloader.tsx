import { useWaiting } from '@zek/responsive-common-ui/status';
import type { CSSProperties } from 'react';
import styles from './SkeletonPreloader.module.css';

export interface SkeletonPreloaderProps {
  /** The size of what will stand here. */
  style?: CSSProperties;
}

/** The shimmer that stands for something still loading. */
export function SkeletonPreloader({ style }: SkeletonPreloaderProps) {
  useWaiting(true);
  return <div className={styles.shimmer} style={style} />;
}
