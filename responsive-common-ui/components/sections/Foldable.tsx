import type { HTMLAttributes } from 'react';
import { classes } from '../classes.ts';
import styles from './Foldable.module.css';

interface FoldableProps extends HTMLAttributes<HTMLDivElement> {
  isOpen: boolean;
}

/** Content that folds away to no height. While it is closed, neither keyboard nor screen reader finds it. */
export function Foldable({ isOpen, className, children, ...rest }: FoldableProps) {
  return (
    <div {...rest} className={classes(styles.foldable, className)} data-open={isOpen || undefined}>
      <div className={styles.content}>{children}</div>
    </div>
  );
}
