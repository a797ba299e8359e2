import { classes } from '@zek/responsive-common-ui/classes';
import type { HTMLAttributes } from 'react';
import styles from './layout.module.css';

/** Keeps a page's content in the middle of a wide window. */
export function PageWrapper(props: HTMLAttributes<HTMLDivElement>) {
  return <div {...props} className={classes(styles.page, props.className)} />;
}
