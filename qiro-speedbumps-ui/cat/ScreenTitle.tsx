import { classes } from '@zek/responsive-common-ui/classes';
import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import type { ComponentProps } from 'react';
import styles from './ScreenTitle.module.css';

/** The title of a screen, from which keyboard and screen reader go on once the screen before is gone. */
export function ScreenTitle({ className, ...rest }: ComponentProps<'h1'>) {
  return <h1 className={classes(styles.title, className)} tabIndex={-1} ref={takeLostFocus} {...rest} />;
}
